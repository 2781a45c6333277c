/*
 * Imports a job file from a principal and makes the result visible to the user. The flow looks up
 * an earlier copy of the job, brings the principal's address book entry up to date, saves the job,
 * and then records the customer, writes a history line, shows the job and raises a toast. The
 * principal must come before the save because his id goes into the job and into the choice of its
 * number. Everything after the save works with the estimateId and reportNumber that it returned.
 */
import { keepChangeNote } from '../../delivery/principalMails/changeNoteQuestion'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import {
  findResentJob,
  importSubJob,
  type SubJobImport,
} from '../../jobs/partnerFiles/importSubJob'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { type HistoryLine, logHistory } from '../../jobs/writeChange'
import { showJob } from '../../lists/switchDocumentTab'
import type { PartyId } from '../../records/types/stamp'
import {
  snapshotToAuftraggeberCustomer,
  upsertAuftraggeberCustomer,
} from '../../storage/contacts/upsertAuftraggeberCustomer'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { numberReceivedJob } from './numberReceivedJob'
import { recognisePrincipal } from './recognisePrincipal'
import { tellNewNumber } from './tellNewNumber'

function describeImport(
  { manifest }: PartnerFile,
  auftraggeberId: PartyId,
  { reportNumber, updated, changed }: SubJobImport,
): HistoryLine {
  const { auditSubJobUpdated, auditSubImported } = currentTexts()
  const { company: senderCompany = '' } = manifest.sender
  const { reportNumber: originalReportNumber = '' } = manifest.job
  // An empty company name becomes a dash here too, which the default above would not do; the
  // metadata keeps the name as it was sent.
  const sender = senderCompany || '—'
  const metadata = { senderCompany, originalReportNumber, auftraggeberId, reportNumber }
  const line = { eventCategory: 'lifecycle', severity: 'info' } as const
  // A resend is named by the number it has here, a first import by the sender's number: sent as
  // "A-5" and stored as "B-9", the first summary ends in "A-5" and that of a resend in "B-9".
  return updated
    ? {
        ...line,
        eventName: 'document.delegated_resend_imported',
        summary: `${auditSubJobUpdated}: ${sender} — ${reportNumber}`,
        metadata: { ...metadata, updated, changed },
      }
    : {
        ...line,
        eventName: 'document.imported',
        summary: `${auditSubImported} ${sender} — ${originalReportNumber || reportNumber}`,
        metadata,
      }
}

function tellImport({ reportNumber: number, updated }: SubJobImport) {
  const { subJobUpdatedToast, subJobImported } = currentTexts()
  const text = updated ? fillPlaceholders(subJobUpdatedToast, { number }) : subJobImported
  showToast({ text, tone: 'success', isPassing: true })
}

/**
 * Takes over a job that a principal gives to this workshop, together with what the file says of him and
 * of his customer. False when the user's own entries in the job could not be saved.
 */
export async function importReceivedJob(file: PartnerFile) {
  const { manifest } = file
  // Before anything is written: a file that is refused changes nothing.
  const known = await findResentJob(manifest)
  const { id: auftraggeberId } = await recognisePrincipal(manifest)
  const store = (reportNumber: string) => importSubJob(file, { reportNumber, auftraggeberId })
  // A known job keeps its number and needs no new one. A new job is saved inside
  // numberReceivedJob, which holds the numbering until store is done.
  const imported = known
    ? await store(known.reportNumber ?? '')
    : await numberReceivedJob(manifest.job.reportNumber, auftraggeberId, store)
  if (!imported) return false
  // The change that it was to explain is gone.
  if (imported.changed) keepChangeNote(imported.estimateId, undefined)

  const customer = file.job?.customerSnapshot
  if (customer) {
    upsertAuftraggeberCustomer(auftraggeberId, snapshotToAuftraggeberCustomer(customer), 'snapshot')
  }
  logHistory(STORED_JOBS, imported.estimateId, () => describeImport(file, auftraggeberId, imported))
  const job = await estimateRepo.get(imported.estimateId)
  if (job) showJob(job)
  tellImport(imported)
  // After a resend the number is the one the user already has, so there is nothing to announce.
  if (!known) tellNewNumber(manifest, imported.reportNumber)
  return true
}
