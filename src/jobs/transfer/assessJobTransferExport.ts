/*
 * Judges whether a job may be handed over, from its own fields and from the assignment, receipts,
 * insurance case and rentals stored for it. The result has blockers, which forbid the transfer,
 * and warnings, which only inform. checkTransfer reads all of this anew and throws on blockers,
 * while refuseBlockedTransfer is synchronous and sees the job's own fields alone, so it can't
 * stand in for checkTransfer.
 */
import type { TextKey } from '../../locales/types'
import { isTransferredOut } from '../../records/jobs/jobState'
import { isReceiptCancelled } from '../../records/receipts/receiptFacts'
import { isRentalFeatureOn } from '../../records/rentals/billRental'
import type { EstimateRecord } from '../../records/types/estimate'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'

/**
 * The literal keys become BlockerCode, so a new blocker starts with an entry here.
 */
const BLOCKER_TEXTS = {
  notFound: 'jobTransferBlockNotFound',
  wrongDocumentType: 'jobTransferBlockDocType',
  subRelated: 'jobTransferBlockSubRelated',
  alreadyInvoiced: 'jobTransferBlockInvoiced',
  alreadyReceipted: 'jobTransferBlockReceipted',
  blockedStatus: 'jobTransferBlockStatus',
  insuranceWorkflow: 'jobTransferBlockInsurance',
} as const satisfies { [code: string]: TextKey }

type BlockerCode = keyof typeof BLOCKER_TEXTS
type WarningCode = 'alreadyTransferred' | 'openRentalAgreement'

type Finding<Code> = { code: Code; detail?: string | undefined }

export type TransferAssessment = {
  blockers: Finding<BlockerCode>[]
  warnings: Finding<WarningCode>[]
}

/**
 * Typed as unknown so that includes takes any value. A missing document type is not in the list
 * and therefore blocks.
 */
const TRANSFERRED_TYPES: readonly unknown[] = ['kostenvoranschlag', 'arbeitsrapport']
const TRANSFER_BLOCKED_STATUSES: readonly unknown[] = ['Storniert', 'Übergeben', 'Archiviert']

/**
 * The condition counts by truthiness, so an id such as invoiceId can stand for it directly.
 */
type When<Code> = [applies: unknown, code: Code, detail?: string | undefined]

/**
 * Findings keep the order of the cases, and an empty detail is dropped.
 */
const listFindings = <Code>(cases: readonly When<Code>[]): Finding<Code>[] =>
  cases.flatMap(([applies, code, detail]) => (applies ? { code, ...(detail && { detail }) } : []))

/** What other records say of the job. */
type Links = { isDelegated?: boolean; isReceipted?: boolean; hasInsuranceCase?: boolean }

/**
 * Several blockers can apply at once: 'sub_arbeitsrapport' gives both wrongDocumentType and
 * subRelated. Without links, delegation, receipts and insurance count as absent.
 */
function findBlockers(job: EstimateRecord, links: Links = {}) {
  const { documentType } = job.estimatePayload ?? {}
  const isSubJob = job.subJobOrigin || job.originatedBySub || job.subcontractorAssignmentId
  // The archive flag wins over the status: an archived job that is 'Erledigt' is blocked, with
  // 'Archiviert' as the detail.
  const status = job.isArchived ? 'Archiviert' : job.status
  return listFindings<BlockerCode>([
    [!TRANSFERRED_TYPES.includes(documentType), 'wrongDocumentType', documentType],
    [documentType === 'sub_arbeitsrapport' || isSubJob || links.isDelegated, 'subRelated'],
    [job.invoiceId, 'alreadyInvoiced'],
    [links.isReceipted, 'alreadyReceipted'],
    [TRANSFER_BLOCKED_STATUSES.includes(status), 'blockedStatus', status],
    [links.hasInsuranceCase, 'insuranceWorkflow'],
  ])
}

/**
 * Receipts that point to the job come first, then the one that the job itself names. If the job
 * names 'q', a cancelled 'q' leaves it free, but a 'q' that can't be found counts as a receipt.
 */
async function isReceipted({ id, quittungId }: EstimateRecord) {
  const receipts = await estimateRepo.listReceiptsForRapport(id)
  if (receipts.some((receipt) => !isReceiptCancelled(receipt))) return true
  const named = quittungId ? await estimateRepo.getReceipt(quittungId) : undefined
  // One that is missing may be on its way from another device.
  return Boolean(quittungId) && !(named && isReceiptCancelled(named))
}

async function findLinks(job: EstimateRecord): Promise<Links> {
  const assignment = await estimateRepo.getSubAssignmentForEstimate(job.id)
  return {
    isDelegated: assignment !== undefined && assignment.workStatus !== 'Storniert',
    isReceipted: await isReceipted(job),
    hasInsuranceCase: Boolean(await estimateRepo.getInsuranceWorkflowForEstimate(job.id)),
  }
}

/** Lent, or back and not billed in any way. */
const isOpen = ({ status, returnedAt, invoiceId, receiptId }: RentalAgreementRecord) =>
  status !== 'cancelled' && !(returnedAt && (invoiceId || receiptId))

async function findWarnings(job: EstimateRecord) {
  const isOn = isRentalFeatureOn(useSettings.getState())
  // A failed read of the rentals counts as none, since a warning must not hold up the assessment.
  // Failed reads for the blockers are not caught and reject it.
  const rentals = isOn ? await estimateRepo.listRentalsForRapport(job.id).catch(() => []) : []
  const open = rentals.filter(isOpen)
  const numbers = open.flatMap(({ rentalNumber }) => rentalNumber || []).join(', ')
  return listFindings<WarningCode>([
    [isTransferredOut(job), 'alreadyTransferred', job.transferredTo?.recipientLabel],
    [open.length > 0, 'openRentalAgreement', numbers],
  ])
}

/** Whether the job may go to another workshop, and what to know before. */
export async function assessJobTransferExport(
  job: EstimateRecord | undefined,
): Promise<TransferAssessment> {
  if (!job) return { blockers: [{ code: 'notFound' }], warnings: [] }
  return {
    blockers: findBlockers(job, await findLinks(job)),
    warnings: await findWarnings(job),
  }
}

export function describeBlocker({ code, detail }: Finding<BlockerCode>) {
  const text = currentTexts()[BLOCKER_TEXTS[code]]
  return detail ? `${text} (${detail})` : text
}

/**
 * All blockers go into one error, a line for each, so the user learns every reason at once.
 */
function refuse(blockers: readonly Finding<BlockerCode>[]) {
  if (blockers.length > 0) throw new Error(blockers.map(describeBlocker).join('\n'))
}

/** For a change of the stored job, which can't wait for other records. */
export const refuseBlockedTransfer = (job: EstimateRecord) => refuse(findBlockers(job))

/** Another window may have billed the job since it was offered here. */
export async function checkTransfer(jobId: string) {
  // A job that is gone gives notFound and so throws as well.
  refuse((await assessJobTransferExport(await estimateRepo.get(jobId))).blockers)
}
