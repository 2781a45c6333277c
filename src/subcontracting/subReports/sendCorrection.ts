/*
 * Returns a report that was changed here to the subcontractor who wrote it, as a file to download
 * or to mail. Open entries are saved first, then a payment already made is confirmed, the
 * recipient and key are found and the file is written. Both channels pass on the same
 * `SentPartnerFile`, which ties the file to the job and the time of writing. Known obstacles are
 * thrown as translated texts, and a refusal by the user simply ends the run.
 */
import { showConfirm } from '../../dialogs/confirm'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { ownEntry } from '../../engine/values'
import { downloadBlob } from '../../host/downloads'
import { exportAuftraggeberCorrection } from '../../jobs/partnerFiles/writing/exportAuftraggeberCorrection'
import { getVonSubDue } from '../../jobs/pricing/vonSubAmount'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { notePartnerFile, type SentPartnerFile } from '../../jobs/subWork/notePartnerFile'
import type { TextKey } from '../../locales/types'
import { findPartnerEncryptionKey } from '../../records/contacts/partnerIdentity'
import { codeOf } from '../../records/jobFiles/subImportError'
import type { OriginatedBySub } from '../../records/types/partnerWork'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { ensureSubSenderId } from '../../storage/stores/ensureSubSenderId'
import { useMasterLists } from '../../storage/stores/masterLists'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { mailPartnerFile } from '../sending/mailPartnerFile'
import { resolvePartnerKey } from '../sending/resolvePartnerKey'
import { findAuthor } from './findAuthor'

/** What the subcontractor can't be told stands in the way of it. */
const REFUSALS: { readonly [code: string]: TextKey } = {
  SUB_CORRECTION_TEILE_BLOCKED: 'subCorrectionTeileBlocked',
  SUB_CORRECTION_FREMD_BLOCKED: 'subCorrectionFremdBlocked',
  SUB_CORRECTION_DEMONTAGE_PAUSCHAL_BLOCKED: 'demontagePauschalSubDelegationBlocked',
  SUB_CORRECTION_NEBENKOSTEN_BLOCKED: 'nebenkostenSubDelegationBlocked',
}

/**
 * A known refusal code becomes the user's text, with the first error kept as `cause`; any other
 * failure is passed on unchanged.
 */
const writeFile = (order: Parameters<typeof exportAuftraggeberCorrection>[0]) =>
  exportAuftraggeberCorrection(order).catch((failure: unknown) => {
    const refusal = ownEntry(REFUSALS, codeOf(failure))
    throw refusal ? new Error(currentTexts()[refusal], { cause: failure }) : failure
  })

/** Where and under which key files reach who wrote the report. */
function findRecipient(origin: OriginatedBySub) {
  const sub = findAuthor(origin)
  // The address from the report wins over the address book, and an empty one counts as missing.
  const email = origin.subBranding?.email || sub?.email
  if (sub) return { sub, email, key: resolvePartnerKey(sub) }
  const { subcontractors, auftraggeber } = useMasterLists.getState()
  const { subCompany } = origin
  // An author without an entry of his own can still have a key, looked up by company and email.
  // Such a key is not embedded in the file.
  const encryptionKey = findPartnerEncryptionKey(subCompany, email, subcontractors, auftraggeber)
  return { email, key: { encryptionKey, embedKey: false } }
}

/** Nothing of a payment changes by it. */
function confirmPaid(origin: OriginatedBySub, amount: string) {
  const t = currentTexts()
  return showConfirm({
    title: t.subCorrectionPaidTitle,
    message: fillPlaceholders(t.subCorrectionPaidMessage, {
      sub: origin.subCompany ?? '—',
      amount,
    }),
    confirmLabel: t.subCorrectionPaidConfirm,
    variant: 'danger',
  })
}

/**
 * Sends a report that was changed here back to the subcontractor who wrote it. Throws what to tell the
 * user.
 */
export async function sendCorrectionToSub(jobId: string, channel: 'email' | 'download') {
  const t = currentTexts()
  // The job is read from storage below and the export gets just its id, so unsaved entries would
  // be missing from the file.
  if (!(await saveEntriesOf(jobId))) throw new Error(t.subExportSaveFailed)
  const job = await estimateRepo.get(jobId)
  const origin = job?.originatedBySub
  // A job that is gone, or was not written by a subcontractor, ends this without a message.
  if (!origin) return
  // Without a separate `paid`, the whole amount counts as paid in the question below. With 500
  // paid of 620, it names 500.
  const { amount, paid = amount, currencyCode } = getVonSubDue(job, job.region)
  // Asked for paid reports alone. Declining writes no file and throws nothing, though the entries
  // saved above stay saved.
  if (
    origin.paidAt &&
    !(await confirmPaid(origin, formatMoney(paid, getCurrencyFormat(currencyCode))))
  )
    return

  const { sub, email, key } = findRecipient(origin)
  // Checked before the file is made, so a missing address leaves neither file nor note behind. A
  // download needs no address.
  if (channel === 'email' && !email) throw new Error(t.subCorrectionNoEmail)
  ensureSubSenderId()
  // Taken before the file is written, so a change saved in the meantime bears a later time than
  // the correction.
  const writtenAt = new Date().toISOString()
  const file = await writeFile({ estimateId: jobId, ...key })
  const partnerFile: SentPartnerFile = {
    subId: sub?.id,
    subName: origin.subCompany ?? '',
    isEncrypted: Boolean(key.encryptionKey),
    isKeyEmbedded: key.embedKey,
    correction: { jobId, writtenAt },
  }
  if (channel === 'download') {
    // The note comes after the download; if that rejects, the correction is not recorded as sent.
    await downloadBlob(file, file.name)
    await notePartnerFile(partnerFile, { sentAt: new Date().toISOString() })
    showToast({ text: t.subCorrectionDownloadedToast, tone: 'success' })
    return
  }
  // The subcontractor's own number goes first, since the mail is for him; the number used here is
  // the fallback.
  const number = origin.subRapportNumber || job.reportNumber || ''
  // The key is handed over only if it is to be embedded. The file is already written by now, so
  // leaving it out changes nothing about its encryption.
  await mailPartnerFile({
    id: jobId,
    file,
    to: email,
    key: key.embedKey ? key.encryptionKey : undefined,
    write: (words) => ({
      subject: `${words.subCorrectionEmailSubject} ${number}`,
      text: fillPlaceholders(words.subCorrectionEmailBody, { number }),
    }),
    partnerFile,
  })
}
