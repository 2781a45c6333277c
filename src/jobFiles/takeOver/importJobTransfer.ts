/*
 * Turns a transfer that has been read into a job of this workshop. takeOverJob is the way in from
 * the dialog: it has importJobTransfer build a draft, obtain a number and store job and photos
 * together, then shows the job and a toast. The address book and the history are written only once
 * the job is stored, so a failed import leaves no trace in them.
 */
import { getDefaultStatus, isParkingPayload } from '../../engine/documentTypes'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { issueReportNumber } from '../../jobs/issueReportNumber'
import { type HistoryLine, logHistory } from '../../jobs/writeChange'
import { showJob } from '../../lists/switchDocumentTab'
import { customerDisplayName } from '../../records/contacts/customerNames'
import type { CustomerRecord } from '../../records/types/customer'
import type { EstimateRecord } from '../../records/types/estimate'
import type { TransferOrigin } from '../../records/types/partnerWork'
import { addCustomer, newCustomer } from '../../storage/contacts/saveRecords'
import { storablePhotos } from '../../storage/jobFiles/packagePhotos'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'
import type { IncomingTransfer } from './readTransfer'

/** What becomes of the customer of the other workshop. */
export type TransferCustomerChoice =
  { kind: 'link' | 'created'; customer: CustomerRecord } | { kind: 'none' }

/**
 * Keeps where the job came from. The transferId in it is what later recognises a second import of
 * the same file.
 */
const describeOrigin = ({ manifest }: IncomingTransfer, importedAt: string): TransferOrigin => {
  const { transferId, mode, formatVersion, message, sender, job } = manifest
  return {
    transferId,
    mode,
    senderCompany: sender.company ?? '',
    senderContact: sender.contact,
    senderEmail: sender.email,
    senderPhone: sender.phone,
    originalReportNumber: job.originalReportNumber ?? '',
    importedAt,
    formatVersion,
    message,
  }
}

/** The kind of document that it is here: older releases had a report of its own for parking damage. */
function kindOf({ estimatePayload = {} }: EstimateRecord) {
  // Whatever isn't a Kostenvoranschlag becomes an Arbeitsrapport, a missing type included.
  const isEstimate = estimatePayload.documentType === 'kostenvoranschlag'
  const documentType = isEstimate ? 'kostenvoranschlag' : 'arbeitsrapport'
  const jobType = isParkingPayload(estimatePayload) ? 'PARKSCHADEN' : 'HAGEL'
  return { documentType, jobType } as const
}

/**
 * Without a chosen customer the job keeps its name, or takes the manifest's if that is empty, and
 * the snapshot that came with it stays. With one, name and snapshot are both replaced, so they
 * can't disagree.
 */
function customerFields(job: EstimateRecord, customer: CustomerRecord | undefined, named = '') {
  if (!customer) return { customerName: job.customerName || named }
  return {
    customerName: customerDisplayName(customer),
    customerSnapshot: patchFields(customer, { times: undefined }),
  }
}

/** A new job of this workshop, without its number. It keeps the prices of the other one. */
function becomeOwn(transfer: IncomingTransfer, job: EstimateRecord, customer?: CustomerRecord) {
  // One moment for creation, update and import, so the three are equal on a new job.
  const now = new Date().toISOString()
  const { documentType, jobType } = kindOf(job)
  const status = getDefaultStatus(documentType)
  // The order matters: the fields after the spread override what the other workshop sent. Status
  // stands both on the job and in its payload and must be the same in each, and customerId becomes
  // null where no customer was chosen, so no foreign id remains.
  return {
    ...job,
    ...customerFields(job, customer, transfer.manifest.job.customerName),
    kvaNr: '',
    status,
    createdAt: now,
    updatedAt: now,
    region: useSettings.getState().region || 'CH',
    transferOrigin: describeOrigin(transfer, now),
    estimatePayload: {
      ...job.estimatePayload,
      documentType,
      jobType,
      status,
      customerId: customer?.id ?? null,
    },
  }
}

/**
 * The number is kept in two places, on the job and in its payload. Setting it through here keeps
 * them equal.
 */
const withNumber = (job: EstimateRecord, reportNumber: string): EstimateRecord => ({
  ...job,
  reportNumber,
  estimatePayload: { ...job.estimatePayload, reportNumber },
})

function describeImport({ manifest, photos }: IncomingTransfer, reportNumber = ''): HistoryLine {
  const { transferId, mode: transferMode, sender, job } = manifest
  return {
    eventCategory: 'lifecycle',
    eventName: 'document.transferred_in',
    severity: 'audit',
    summary: `${reportNumber}: ${currentTexts().auditTransferredIn} — ${sender.company || '—'}`,
    metadata: {
      reportNumber,
      transferId,
      transferMode,
      senderCompany: sender.company ?? '',
      originalReportNumber: job.originalReportNumber ?? '',
      photosImported: photos.length,
    },
  }
}

/**
 * Asks the repository rather than the list in memory, which findTransferBlock used when the dialog
 * was drawn. Throwing ends the import with the text for the user.
 */
async function refuseSecondImport(transferId: string) {
  const taken = await estimateRepo.findTransferredJob(transferId)
  if (!taken) return
  const { jobTransferBlockDuplicateBody: text } = currentTexts()
  throw new Error(fillPlaceholders(text, { nr: taken.reportNumber || '—' }))
}

/**
 * Makes the job one of this workshop, with all of its photos or not at all. Throws what to tell the
 * user, who can then try again.
 */
export async function importJobTransfer(
  transfer: IncomingTransfer,
  choice: TransferCustomerChoice,
): Promise<EstimateRecord> {
  const { manifest, job: sent, photos } = transfer
  // The dialog offers no import in this case, as a missing job is a "version" block.
  if (!sent) throw new Error('Transfer preflight incomplete')
  const isNew = choice.kind === 'created'
  const chosen = choice.kind === 'none' ? undefined : choice.customer
  // What newCustomer supplies comes last and so wins over the same fields in the snapshot. A
  // linked customer is used unchanged.
  const customer = chosen && (isNew ? { ...chosen, ...newCustomer() } : chosen)
  const draft = becomeOwn(transfer, sent, customer)
  // The rows are made for the draft's id, so they belong to the job that is stored with them
  // below.
  const rows = storablePhotos(photos, draft.id, draft.createdAt)
  const { documentType, jobType } = draft.estimatePayload
  // The callback gets the number and does the storing. The check for a second import stands
  // directly before the write, so a refusal stores neither job nor photos.
  const job = await issueReportNumber(documentType, jobType, async (reportNumber) => {
    // Another window may have been quicker.
    await refuseSecondImport(manifest.transferId)
    return estimateRepo.addWithPhotos(withNumber(draft, reportNumber), rows)
  })
  // Behind the job, which has to come in even where the address book can't be written.
  if (isNew && customer) addCustomer(customer)
  // Runs after storing because it needs the final id and number.
  logHistory(STORED_JOBS, job.id, () => describeImport(transfer, job.reportNumber))
  return job
}

/**
 * If the import throws, neither the job nor the success toast is shown, and the error reaches the
 * caller.
 */
export async function takeOverJob(transfer: IncomingTransfer, choice: TransferCustomerChoice) {
  const job = await importJobTransfer(transfer, choice)
  showJob(job)
  const text = fillPlaceholders(currentTexts().jobTransferImported, { nr: job.reportNumber })
  showToast({ text, tone: 'success' })
}
