/*
 * Works out how an insurer and his claim are named for a job, and carries that into his bill while
 * the bill may still change. `updateInsurerBill` goes from the job to its case and on to the bill,
 * builds the renamed bill and compares it before writing. The condition for a free bill is tested
 * on the bill as read and once more on the newest record inside the write.
 */
import { resolveInsurerAddress } from '../../records/contacts/insurerAddress'
import { hasGoneOut } from '../../records/invoices/invoiceFacts'
import { hasInsurer } from '../../records/jobs/jobKind'
import { sameContent } from '../../records/merging/fieldRules'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { changeStoredInvoice, isFixed } from '../changeStoredInvoice'
import { printAnew } from '../storeRecalculation'
import { readCurrentAssignment } from './caseInsurer'
import { readCaseBilling } from './readCaseBilling'

/** The insurer, and by which numbers he knows the claim. */
export type BilledInsurer = { name: string; claimNumber: string; policyNumber: string }

/** The job counts; what it doesn't say may stand on the paper that the customer signed. */
export async function readBilledInsurer(
  job: EstimateRecord,
  officeId: string | undefined,
): Promise<BilledInsurer> {
  const { insurance, schadenNr, policyNumber } = job.estimatePayload?.vehicle ?? {}
  // Gives nothing once the job names another insurer, so the numbers of a former claim can't fill
  // the gaps of the present one.
  const assignment = await readCurrentAssignment(job)
  const { insuranceCompanies } = useMasterLists.getState()
  return {
    name: resolveInsurerAddress(insuranceCompanies, insurance, { officeId }).name,
    claimNumber: schadenNr || assignment?.claimNumber || '',
    policyNumber: policyNumber || assignment?.policyNumber || '',
  }
}

const isFree = (bill: InvoiceRecord) => !isFixed(bill) && !hasGoneOut(bill)

/** Until it has gone out, his bill says of the insurer and of the claim what the job says. */
export async function updateInsurerBill(jobId: string) {
  const job = await estimateRepo.get(jobId)
  if (!job || !hasInsurer(job)) return
  const { insuranceCase, billing } = await readCaseBilling(jobId)
  const { insuranceInvoice: bill } = billing
  if (!bill || !isFree(bill)) return
  const { name: customerName, ...numbers } = await readBilledInsurer(job, insuranceCase?.officeId)
  // Used for the comparison and for the write, so both apply the same change. It takes the bill as
  // an argument because the write has to start from the newest record; other fields of the
  // snapshot stay.
  const name = ({ customerSnapshot, ...newest }: InvoiceRecord): InvoiceRecord => ({
    ...newest,
    customerName,
    customerSnapshot: { ...customerSnapshot, ...numbers },
  })
  // Without this, a bill that already says the same would be written again, its files passed
  // through `printAnew` and an event logged for nothing.
  if (sameContent(name(bill), bill)) return
  await changeStoredInvoice(bill.id, {
    right: 'always',
    isAutomatic: true,
    // It may have gone out since it was read.
    change: (newest) =>
      isFree(newest) ? { ...name(newest), writtenFiles: printAnew(newest.writtenFiles) } : newest,
    // Only names and numbers were touched, hence `amountsChanged: false`. A bill without a number
    // is called a draft in the summary.
    event: (_, { id: invoiceId, invoiceNumber = '' }) => ({
      eventCategory: 'document',
      eventName: 'invoice.recalculated',
      severity: 'audit',
      summary: fillPlaceholders(currentTexts().auditRefreshed, {
        nr: invoiceNumber || currentTexts().draftBadge,
      }),
      metadata: { invoiceId, invoiceNumber, amountsChanged: false },
    }),
  })
}
