/*
 * Hands a received report on to another workshop, by mail or as a saved file. Both ways begin with
 * prepare, which saves typed entries, checks the job, settles the key and writes the file. Where
 * no file results, they return false; a refusal is thrown with a text for the user. The file is
 * accompanied by a note of whom it went to, and if wanted the principal gets a mail of his own
 * afterwards.
 */
import { proposeMail } from '../../delivery/proposeMail'
import { showConfirm } from '../../dialogs/confirm'
import { isAndroid } from '../../host/detect'
import { downloadBlob } from '../../host/downloads'
import { exportSubForward } from '../../jobs/partnerFiles/writing/exportSubForward'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { notePartnerFile, type SentPartnerFile } from '../../jobs/subWork/notePartnerFile'
import {
  findAuftraggeberOfOrigin,
  resolveAuftraggeberEmail,
} from '../../records/contacts/emailRecipients'
import {
  findPartnerByIdentity,
  findPartnerEncryptionKey,
} from '../../records/contacts/partnerIdentity'
import { generateEncryptionKey } from '../../records/contacts/partnerKey'
import { codeOf } from '../../records/jobFiles/subImportError'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import type { PartyId } from '../../records/types/stamp'
import { onSaveSubcontractor } from '../../storage/contacts/saveRecords'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { ensureSubSenderId } from '../../storage/stores/ensureSubSenderId'
import { useMasterLists } from '../../storage/stores/masterLists'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNameParts } from '../../utils/joinTexts'
import { writeSubMail } from '../papers/writeSubMail'
import { mailPartnerFile } from '../sending/mailPartnerFile'
import { resolvePartnerKey } from '../sending/resolvePartnerKey'

/**
 * What the dialog collected. A picked contact comes with subId, a typed workshop without it but
 * with saveAsContact.
 */
export type ForwardRecipient = {
  /** Of the address book. */
  subId?: PartyId | undefined
  company: string
  email: string
  saveAsContact?: boolean
  notifyAuftraggeber?: boolean
}

/** For whom the report is, also where his record was made anew. */
export const findPrincipalToTell = (origin: SubJobOrigin) => {
  // Reads the lists as they are at the call, without subscribing to them. A component that calls
  // this has to watch the list itself to stay up to date.
  const { auftraggeber } = useMasterLists.getState()
  const { senderCompany: company = '', senderEmail: email = '' } = origin
  return (
    findAuftraggeberOfOrigin(origin, auftraggeber) ??
    findPartnerByIdentity(auftraggeber, { company, email })
  )
}

/** A workshop that nobody has noted gets a key too, which it can keep for the next time. */
function getKey({ subId, company, email, saveAsContact }: ForwardRecipient) {
  // Tries three sources in turn: the record of the picked contact, a key already noted under this
  // name and address, and last a new one. embedKey tells whether the key has to travel with the
  // file.
  const { subcontractors, auftraggeber } = useMasterLists.getState()
  // A typed workshop has no subId. Without the test for undefined it would match the first record
  // that lacks an id.
  const contact = subcontractors.find(({ id }) => id !== undefined && id === subId)
  if (contact) return { subId, ...resolvePartnerKey(contact) }
  const known = findPartnerEncryptionKey(company, email, subcontractors, auftraggeber)
  if (known) return { subId, encryptionKey: known, embedKey: false }
  const encryptionKey = generateEncryptionKey()
  // Nothing here keeps this key, so a later delivery to the same workshop gets another one unless
  // it has been entered by then.
  if (!saveAsContact) return { subId, encryptionKey, embedKey: true }
  // The id is made here and not left to the saving, because the note about the sent file has to
  // point to the new record.
  const id = Date.now()
  onSaveSubcontractor({
    ...{ id, companyName: company, email, encryptionKey },
    ...{ hasZelvano: true, isActive: true },
  })
  return { subId: id, encryptionKey, embedKey: true }
}

/**
 * Codes of failures in the export, each with the key of the text that explains it. The literal
 * types let that key index the text table.
 */
const REFUSALS = {
  SUB_FORWARD_NO_RATE_SNAPSHOT: 'subForwardNoRateSnapshot',
  SUB_FORWARD_CHAIN_BLOCKED: 'subForwardBlockedChained',
  SUB_FORWARD_NOT_SUB_ORIGINATED: 'subForwardBlockedImported',
} as const

async function writeFile(...[forward]: Parameters<typeof exportSubForward>) {
  try {
    // The await matters: a promise returned without it would reject outside this try, and the
    // codes would never be translated.
    return await exportSubForward(forward)
  } catch (failure) {
    const code = codeOf(failure)
    const key = code && code in REFUSALS && REFUSALS[code as keyof typeof REFUSALS]
    // A failure without a known code goes on unchanged; a translated one keeps the original as its
    // cause.
    throw key ? new Error(currentTexts()[key], { cause: failure }) : failure
  }
}

/** The file for the other workshop. Nothing when the user stopped; throws what to tell him. */
async function prepare(jobId: string, recipient: ForwardRecipient) {
  const t = currentTexts()
  // Comes before the read, since the job is then taken from storage: entries still being typed
  // would otherwise be missing from the checks and the mail.
  if (!(await saveEntriesOf(jobId))) throw new Error(t.subExportSaveFailed)
  const job = await estimateRepo.get(jobId)
  if (!job?.subJobOrigin) throw new Error(t.subNotASubRapport)
  if (job.invoiceId) throw new Error(t.subForwardBlockedInvoiced)
  const auftraggeber = findPrincipalToTell(job.subJobOrigin)
  if (!auftraggeber?.rateSnapshot) throw new Error(t.subForwardNoRateSnapshot)
  ensureSubSenderId()
  // Splits off the id, which only the note needs; the key and embedKey go to the export as they
  // are.
  const { subId, ...key } = getKey(recipient)
  const file = await writeFile({ estimateId: jobId, auftraggeber, ...key })
  if (!file) return undefined
  const { company: subCompany, email: subEmail } = recipient
  const partnerFile: SentPartnerFile = {
    subId,
    subName: subCompany,
    isEncrypted: true,
    isKeyEmbedded: key.embedKey,
    forward: { jobId, subCompany, ...(subEmail && { subEmail }) },
  }
  // The key is passed on only where it is embedded. For a key found under the name of the workshop
  // it stays undefined.
  return { job, file, partnerFile, key: key.embedKey ? key.encryptionKey : undefined }
}

const nameCar = ({ estimatePayload }: EstimateRecord) =>
  joinNameParts(estimatePayload?.vehicle?.make, estimatePayload?.vehicle?.model)

/** Tells the principal who does his work from now on. Without a file: that comes from there. */
async function notifyPrincipal(job: EstimateRecord, sub: string) {
  const to = resolveAuftraggeberEmail(job.subJobOrigin, useMasterLists.getState().auftraggeber)
  // Make and model, or else the licence plate. With neither, the bracket around the placeholder is
  // cut from the text below, so that no empty one remains.
  const vehicle = nameCar(job) || job.estimatePayload?.vehicle?.licensePlate
  const facts = { number: job.reportNumber ?? '', vehicle, sub }
  const written = await writeSubMail((t) => {
    const text = vehicle
      ? t.subForwardNotifyBody
      : t.subForwardNotifyBody.replace(' ({vehicle})', '')
    return {
      subject: fillPlaceholders(t.subForwardNotifySubject, facts),
      text: fillPlaceholders(text, facts),
    }
  })
  await proposeMail({
    to,
    availableEmails: [],
    ...written,
    attachments: [],
    allowNoAttachments: true,
    documents: {
      kind: 'partnerFiles',
      ids: [job.id],
      partnerFile: { subName: job.subJobOrigin?.senderCompany ?? '' },
    },
  })
}

/** Proposes the mail with the report. It is handed on only once that is out. False when the user stopped. */
export async function mailForward(jobId: string, recipient: ForwardRecipient) {
  const prepared = await prepare(jobId, recipient)
  if (!prepared) return false
  const { job, file, partnerFile, key } = prepared
  const { reportNumber: number = '', subJobOrigin } = job
  const facts = { number, auftraggeber: subJobOrigin?.senderCompany ?? '' }
  // The result is not looked at: true means that the mail was proposed. The mail to the principal
  // is passed along as the next step and not opened here, so the two proposals do not compete.
  await mailPartnerFile({
    id: jobId,
    file,
    to: recipient.email,
    key,
    write: (t) => ({
      subject: [`${t.subForwardEmailSubject} ${number}`, nameCar(job)].filter(Boolean).join(' — '),
      text: fillPlaceholders(t.subForwardEmailBody, facts),
    }),
    partnerFile,
    ...(recipient.notifyAuftraggeber && {
      next: { open: () => notifyPrincipal(job, recipient.company) },
    }),
  })
  return true
}

/** On the phone nobody knows what became of the file that was offered to other apps. */
function isFileOut(sub: string) {
  // Gives a plain true or a promise; the caller awaits either. Only on Android is the user asked.
  if (!isAndroid()) return true
  const t = currentTexts()
  return showConfirm({
    title: t.jobTransferConfirmTitle,
    message: fillPlaceholders(t.subForwardFileOut, { sub }),
    variant: 'warning',
    confirmLabel: t.jobTransferConfirmYes,
  })
}

/** Saves the file with the report, to be handed over in another way. False when the user stopped. */
export async function downloadForward(jobId: string, recipient: ForwardRecipient) {
  const prepared = await prepare(jobId, recipient)
  if (!prepared) return false
  const { job, file, partnerFile } = prepared
  await downloadBlob(file, file.name)
  // A no leaves the saved file where it is, but nothing is noted and the principal is not told.
  // The dialog stays open, and the user can try again.
  if (!(await isFileOut(recipient.company))) return false
  // Noted before the principal's mail, so a failure in that mail cannot prevent the note.
  await notePartnerFile(partnerFile, { sentAt: new Date().toISOString() })
  if (recipient.notifyAuftraggeber) await notifyPrincipal(job, recipient.company)
  return true
}
