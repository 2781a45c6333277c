import { auditService } from '../storage/audit/auditService'
import { classifyAttachmentDocKind } from './classifyAttachmentDocKind'
import { logMail, type MailedEntity, type MailStory } from './logMail'
import type { DeliveredMail } from './mailDraft'

export type SentDocument = MailedEntity &
  Pick<MailStory, 'logged' | 'metadata'> & {
    number: string
    /** The document as it was sent. */
    versionId: string | undefined
    isCopy: boolean
  }

/** Keeps each PDF as it went out, and tells the sending in the mail log and in the history. */
export async function logSentDocument(document: SentDocument, mail: DeliveredMail) {
  // Nobody waits for a work folder that is far away.
  void keepPdfs(document, mail)
  const { entityType, number, versionId, isCopy, logged, metadata } = document
  const copyEvent = entityType === 'invoice' ? 'invoice.email.copy' : 'document.email.copy'
  await logMail(document, mail, {
    eventName: isCopy ? copyEvent : 'email.sent',
    summarize(t, docKind) {
      const name = `${docKind} ${number}`.trim()
      return isCopy
        ? `${name} — ${t.auditInvoiceEmailCopy} → ${mail.to}`
        : `${name} ${t.auditEmailSentTo} ${mail.to}`
    },
    logged: { versionId, ...logged },
    metadata: { ...(isCopy && { isCopy }), ...metadata },
  })
}

/** Without a work folder there is no place for them, and that is no failure. */
async function keepPdfs({ entityType, entityId, versionId }: SentDocument, mail: DeliveredMail) {
  const pdfs = mail.attachments.filter(
    ({ file, isRecorded }) => isRecorded !== false && file.type.includes('pdf'),
  )
  for (const { file, ownerId = entityId } of pdfs) {
    // A report may go along with the invoice.
    const isInvoice = entityType === 'invoice' && ownerId === entityId
    const variant = classifyAttachmentDocKind(file.name, isInvoice)
    const { name: filename } = file
    const request = { entityType, entityId, variant, pdfBlob: file, filename, versionId }
    await auditService.snapshotPdfToVault(request)
  }
}
