import { buildUserActor } from '../data/audit/auditActors'
import { auditService } from '../data/audit/auditService'
import type { EmailLogEntry } from '../data/records/audit'
import { currentTexts } from '../data/state/currentTexts'
import { useSettings } from '../data/state/settings'
import { logHistory } from '../jobs/writeChange'
import type { MailChannel } from './channels/mail'
import { classifyAttachmentDocKind } from './classifyAttachmentDocKind'
import type { DeliveredMail } from './mailDraft'

const CHANNEL_LABELS: Record<MailChannel, string> = {
  smtp: 'SMTP',
  resend: 'Resend',
  native: 'Mail-App',
}

/** So much of the text is kept. */
const PREVIEW_LENGTH = 500

export type SentDocument = {
  entityType: 'estimate' | 'invoice'
  entityId: string
  /** "Arbeitsrapport 2025-0012" */
  name: string
  /** Its first word. */
  docKind: string
  /** The document as it was sent. */
  versionId: string | undefined
  isCopy: boolean
  /** All documents of the mail. */
  count: number
}

/** Keeps each PDF as it went out, and tells the sending in the mail log and in the history. */
export async function logSentDocument(document: SentDocument, mail: DeliveredMail) {
  await keepPdfs(document, mail)
  const log = await auditService.logEmail(describeMail(document, mail))
  tellHistory(document, mail, log)
}

/** Without a work folder there is no place for them, and that is no failure. */
async function keepPdfs({ entityType, entityId, versionId }: SentDocument, mail: DeliveredMail) {
  const pdfs = mail.attachments.filter(
    ({ file, isRecorded }) => isRecorded !== false && file.type.includes('pdf'),
  )
  for (const { file } of pdfs) {
    const variant = classifyAttachmentDocKind(file.name, entityType === 'invoice')
    const { name: filename } = file
    const request = { entityType, entityId, variant, pdfBlob: file, filename, versionId }
    await auditService.snapshotPdfToVault(request)
  }
}

const describeMail = (
  { entityType, entityId, versionId }: SentDocument,
  { channel, to, subject, body, attachments }: DeliveredMail,
): Omit<EmailLogEntry, 'id' | 'timestamp'> => ({
  ...buildUserActor(useSettings.getState().company),
  entityType,
  entityId,
  channel,
  recipients: { to: [to] },
  subject,
  bodyPreview: body.slice(0, PREVIEW_LENGTH),
  attachments: attachments.map(({ file }) => ({
    filename: file.name,
    mimeType: file.type || 'application/pdf',
    sizeBytes: file.size,
  })),
  deliveryResult: 'success',
  versionId,
})

function tellHistory(
  { entityType, entityId, name, docKind, isCopy, count }: SentDocument,
  { channel, to, subject, attachments }: DeliveredMail,
  log: EmailLogEntry,
) {
  const { auditInvoiceEmailCopy, auditEmailSentTo } = currentTexts()
  const what = isCopy
    ? `${name} — ${auditInvoiceEmailCopy} → ${to}`
    : `${name} ${auditEmailSentTo} ${to}`
  const copyEvent = entityType === 'invoice' ? 'invoice.email.copy' : 'document.email.copy'
  logHistory({ entityType }, entityId, () => ({
    eventCategory: 'email',
    eventName: isCopy ? copyEvent : 'email.sent',
    severity: 'audit',
    summary: `${what} (${CHANNEL_LABELS[channel]})`,
    metadata: {
      emailLogId: log.id,
      to,
      subject,
      channel,
      docKind,
      attachments: attachments.map(({ historyLabel, file }) => historyLabel ?? file.name),
      ...(count > 1 && { bulk: count }),
      ...(isCopy && { isCopy }),
    },
  }))
}
