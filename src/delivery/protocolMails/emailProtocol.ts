/*
 * Loads a job by id, checks that it has a protocol and that its customer may be written to, then
 * proposes a mail with the protocol page as its one attachment. Text and document number come from
 * the protocol's snapshot where it has them. The time of signing travels along in the draft's
 * documents, so that after sending recordSentProtocols can tell whether the stored protocol is
 * still the one that went out.
 */
import { showAlert } from '../../dialogs/notice'
import { type DocumentPage, makePdf } from '../../documents/makePdf'
import { loadProtocolPage } from '../../documents/protocol/protocolPdf'
import { formatDate } from '../../engine/format'
import { emailKindLabels, resolveRecipientEmails } from '../../records/contacts/emailRecipients'
import { getTranslations } from '../../records/getTranslations'
import type { AbnahmeProtokoll } from '../../records/types/acceptanceProtocol'
import type { EstimateRecord } from '../../records/types/estimate'
import { resolveEstimateDocumentLanguage } from '../../storage/documentLanguage'
import { writeUsualMail } from '../../storage/mailTexts/writeMail'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { resolveJobCustomer } from '../jobMails/jobRecipients'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'
import { proposeMail } from '../proposeMail'

/** Proposes the mail with which the customer gets what he has signed. */
export async function emailProtocol(id: string) {
  const t = currentTexts()
  const job = await estimateRepo.get(id)
  const protocol = job?.abnahmeProtokoll
  if (!protocol) return showToast({ text: t.abnahmeNotFound, tone: 'error' })
  // Checked before the page is loaded, because attaching it starts the printing at once.
  if (job.subJobOrigin?.permissions?.noCustomerContact) {
    return showAlert(t.subAbnahmeBlockedNoCustomerContact)
  }
  const page = await loadProtocolPage(job)
  if (!page) return
  const { toPrimary: to, availableEmails } = resolveRecipientEmails({
    resolved: resolveJobCustomer(job),
    labels: emailKindLabels(t),
    prefer: 'billing',
  })
  // The warning is set only for the signature type 'none'; otherwise the key is absent from the
  // draft. The signedAt is the one read above, not one read again on sending.
  await proposeMail({
    to,
    availableEmails,
    ...writeProtocolMail(job, protocol),
    ...(protocol.signatureType === 'none' && { warning: t.abnahmeEmailUnsignedWarning }),
    attachments: [attachProtocol(page, id)],
    documents: { kind: 'protocols', ids: [id], signedAt: protocol.signedAt },
  })
}

/** The page that was signed goes out, whatever is signed while the mail is on screen. */
function attachProtocol(page: DocumentPage, jobId: string): MailAttachment {
  // The reload hands back the same page each time, so its html never differs and the first print
  // is kept; only a print that gave no file is started again. With a reload from storage, a
  // protocol signed anew would replace the one the mail was written for.
  const label = currentTexts().abnahmePdfTitle
  return {
    id: `protocol_${jobId}`,
    filename: page.filename,
    getFile: printNewest(page, { reload: async () => page, print: makePdf }),
    isBeingMade: true,
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: jobId,
    isTicked: true,
    isLocked: true,
  }
}

function writeProtocolMail(job: EstimateRecord, { signedAt, snapshot }: AbnahmeProtokoll) {
  const settings = useSettings.getState()
  const language = resolveEstimateDocumentLanguage(settings, job)
  const { abnahmeEmailSubject: subject, abnahmeEmailBody: body } = getTranslations(language).t
  // The number as it was at signing comes first, even if the job has been renumbered since. An
  // empty number counts as missing too, and both placeholder names get the same value.
  const nummer = snapshot?.reportNumber || job.reportNumber || ''
  return writeUsualMail(
    { subject, body },
    { settings, language },
    { nummer, reportNumber: nummer, datum: formatDate(signedAt) },
  )
}
