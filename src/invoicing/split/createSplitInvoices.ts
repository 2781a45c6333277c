/*
 * Bills an insured repair from the user's order to the issued invoices. Questions come first: the
 * facts are checked, then the user is asked about a discount, the VAT status and a gap in the
 * numbers. The rest runs inside the creation queue, where the facts are read and checked again,
 * the split is computed and compared with what the screen showed, and drafts, job and case are
 * stored together before the issue. An error up to the storing leaves no new drafts behind.
 * History and messages follow after the queue.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { computeInsuranceSplit } from '../../engine/insuranceSplit'
import { readBilledInsurer } from '../../jobs/insurance/billedInsurer'
import { readCurrentAssignment } from '../../jobs/insurance/caseInsurer'
import { priceForInsurer } from '../../jobs/insurance/priceForInsurer'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import type { BillingContext } from '../../jobs/pricing/priceStoredJob'
import { storeBilling } from '../../jobs/storeBilling'
import { isAssignmentSigned } from '../../records/assignments'
import { getRentalShare } from '../../records/insurance/splitChoices'
import {
  compareInvoiceNumbers,
  isCreditNote,
  isInvoiceCancelled,
} from '../../records/invoices/invoiceFacts'
import { getPayer, listJobsOfInvoice } from '../../records/invoices/paymentPlaces'
import { getJobDiscount, hasDiscount } from '../../records/jobs/jobDiscount'
import { hasInsurer } from '../../records/jobs/jobKind'
import { isJobVatExempt } from '../../records/jobs/jobMoney'
import { hasTransferLink } from '../../records/jobs/jobState'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { listNearInvoices } from '../../storage/repository/listNearInvoices'
import { currentTexts } from '../../storage/stores/currentTexts'
import { ascending } from '../../utils/ascending'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { enqueueCreation } from '../billingQueue'
import { chooseVatStatus, readInvoicePrice, withVatStatus } from '../fromJobs/chooseVatStatus'
import { refuseJobs } from '../fromJobs/refuseJobs'
import { removeUselessDraft, removeWholeDrafts } from '../fromJobs/removeUselessDraft'
import { offerInvoiceNumberGap } from '../issuing/invoiceNumberGap'
import { issueInvoiceCore } from '../issuing/issueInvoiceCore'
import { tellIssue } from '../issuing/tellIssue'
import { buildSplitDrafts } from './buildSplitDrafts'
import { logSplitDrafts } from './logSplitDrafts'
import { readSplitCars, readSplitFacts, type SplitFacts } from './readSplitFacts'
import { rememberSplit } from './rememberSplit'
import { confirmRemoval, DISCOUNT_REMOVAL, withoutDiscount } from './splitDiscount'
import type { SplitBill } from './splitLines'
import type { SplitOrder } from './splitOrder'

/**
 * Bills a repair to the insurer, and to the customer what he owes of it. Gives the invoices, drafts when
 * the issue did not end well; nothing when the user gave up. Throws why it can't be billed.
 */
export async function createSplitInvoices(order: SplitOrder) {
  const asked = await readSplitFacts(order.jobId)
  // Checked here too, so that nobody answers questions for a job that can't be billed anyway.
  await refuseSplit(asked)
  if (hasDiscount(asked.job) && !(await confirmRemoval(asked.job))) return undefined
  // An exempt job has no VAT status to choose, so nothing is asked and the context gets no change
  // from it.
  const status = isJobVatExempt(asked.job)
    ? {}
    : await chooseVatStatus(await findFormerPrice(order.jobId))
  const gap = await offerInvoiceNumberGap()
  if (gap.aborted) return undefined
  const { bill, result } = await enqueueCreation(async () => {
    // The answers took time, and the job may have changed meanwhile. Only these facts are used for
    // the bill; the earlier ones serve for comparison.
    const facts = await readSplitFacts(order.jobId)
    await refuseSplit(facts)
    // The user agreed to remove one particular discount. If it was 50 and is now 80, or has
    // appeared since, that consent doesn't cover it.
    if (getJobDiscount(facts.job) !== getJobDiscount(asked.job)) {
      throw new Error(currentTexts().quittungRentalStaleAck)
    }
    const context = withVatStatus(getBillingContext(), status)
    const bill = await prepareBill(order, { ...facts, job: withoutDiscount(facts.job) }, context)
    const drafts = buildSplitDrafts(bill, context)
    // The discount is taken from the facts, because the job inside the bill has already lost it.
    const [main] = await storeSplit(order, bill, drafts, getJobDiscount(facts.job))
    const id = main?.id ?? ''
    // Comes after the storing, so a failure in preparing or storing the split leaves the older
    // drafts as they were.
    await removeWholeDrafts(order.jobId)
    try {
      return { bill, result: await issueInvoiceCore(id, gap) }
    } catch (failure) {
      // The split is stored by now, so a failed issue has to clean up its draft before the error
      // goes on to the caller.
      await removeUselessDraft(id)
      throw failure
    }
  })
  const { halves } = result
  // Without a number the issue hasn't told of these invoices, so their creation is logged as
  // drafts.
  if (!result.invoice.invoiceNumber) logSplitDrafts(order, bill, halves)
  await tellIssue(result)
  const [insuranceInvoice, customerInvoice = null] = halves
  return { insuranceInvoice, customerInvoice }
}

/** By the bill that the new ones stand for: the last one that was cancelled. */
async function findFormerPrice(jobId: string) {
  const invoices = await listNearInvoices([{ id: '', jobIds: [jobId] }])
  // Credit notes and bills to the principal don't count. The latest cancellation comes first, one
  // without a time sorts last, and equal times are decided by the invoice number. With no match
  // the result is undefined.
  const [former] = invoices
    .filter((invoice) => listJobsOfInvoice(invoice).includes(jobId) && !isCreditNote(invoice))
    .filter((invoice) => isInvoiceCancelled(invoice) && getPayer(invoice) !== 'principal')
    .toSorted(
      (a, b) =>
        ascending(b.cancelledAt ?? '', a.cancelledAt ?? '') ||
        compareInvoiceNumbers(a.invoiceNumber, b.invoiceNumber),
    )
  return former && readInvoicePrice(former)
}

/** Before anything is stored, so that no draft is left that could never be issued. */
async function refuseSplit({ job, billing }: SplitFacts) {
  const t = currentTexts()
  if (hasTransferLink(job)) throw new Error(t.jobTransferBlockInsuranceOnJob)
  if (!hasInsurer(job)) throw new Error(t.insuranceNotNamed)
  await refuseJobs([job])
  // A pair of drafts that is still waiting has to be issued or discarded before another split.
  if (billing.state === 'drafts') throw new Error(t.insuranceRentalPendingSplitHint)
}

async function prepareBill(
  order: SplitOrder,
  { job, price: shownPrice }: SplitFacts,
  context: BillingContext,
): Promise<SplitBill> {
  const t = currentTexts()
  const { choices, expected } = order
  // Priced anew from the job without its discount and with the chosen VAT status, whereas
  // shownPrice is the one from the facts.
  const price = priceForInsurer(job, context)
  const car = await readCar(order, { job, price })
  // Without a car the share is asked for with 'none', so both computations below get the same
  // rental.
  const rental = getRentalShare(car?.rental, car?.billedTo ?? 'none')
  const split = computeInsuranceSplit({ ...price, ...choices, rental })
  // The screen knows nothing of another VAT status, which was asked for since.
  const shown = computeInsuranceSplit({ ...shownPrice, ...choices, rental })
  // If the deductible leaves nothing of the repair to the insurer, there is no bill for him. The
  // message names the net total of the repair as the limit.
  if (split.insuranceRepairAmount <= 0) {
    const limit = formatMoney(split.repairNetTotal, getCurrencyFormat(price.currency))
    throw new Error(fillPlaceholders(t.insuranceDeductibleLimit, { limit }))
  }
  // Compared exactly and against the price that the screen used: 899.99 instead of an expected 900
  // is refused. Comparing the new price instead would refuse every order whose amounts a newly
  // chosen VAT status alters.
  const isAsShown =
    shown.insuranceAmount === expected.insuranceAmount &&
    shown.effectiveCustomerAmount === expected.effectiveCustomerAmount &&
    shown.workshopAbsorptionAmount === expected.workshopAbsorptionAmount
  if (!isAsShown) throw new Error(t.quittungRentalStaleAck)
  return {
    job,
    split,
    car,
    currency: price.currency,
    isCompany: choices.vatMode === 'company_full_deduction',
    insurer: await readBilledInsurer(job, order.officeId),
  }
}

/** Another document may have billed the car since it was chosen. */
async function readCar({ car }: SplitOrder, { job, price }: Pick<SplitFacts, 'job' | 'price'>) {
  if (!car) return undefined
  const { candidates } = await readSplitCars(job, price, [])
  const chosen = candidates.find(({ rental }) => rental.id === car.agreementId)
  // A car that is no longer among the candidates ends the same way as one that may not be billed.
  // Going on without it would give a bill that the user didn't order.
  if (!chosen?.eligible) throw new Error(currentTexts().insuranceRentalIneligibleAbort)
  return { rental: chosen.rental, billedTo: car.billedTo }
}

/**
 * Both bills, the deductible of the job, its price without a discount and the case that knows them are
 * stored together.
 */
async function storeSplit(
  order: SplitOrder,
  bill: SplitBill,
  drafts: readonly InvoiceRecord[],
  discount: number,
) {
  const { jobId } = order
  const [insurance, customer] = drafts
  const { deductible } = bill.split
  // Read ahead, because the change of the case below runs synchronously and can't wait for it.
  const assignment = await readCurrentAssignment(bill.job)
  const remember = rememberSplit(order, bill, drafts, discount)
  const { invoices } = await storeBilling({
    added: { invoices: drafts },
    jobs: [
      {
        id: jobId,
        // Works on the stored job rather than on the one in the bill, so other edits to it
        // survive. A missing deductible counts as 0: with 0 in the split the job stays as it is,
        // while 500 stored against 300 is written as 300.
        change(stored) {
          const job = withoutDiscount(stored)
          return (job.selbstbehalt ?? 0) === deductible ? job : { ...job, selbstbehalt: deductible }
        },
        ...(discount > 0 ? DISCOUNT_REMOVAL : { keep: () => undefined }),
      },
    ],
    cases: [
      {
        id: jobId,
        // The steps are merged, so those not named here keep their state.
        change: (stored) => ({
          ...remember(stored),
          steps: {
            ...stored.steps,
            insuranceCaseConfirmed: true,
            assignmentReady: isAssignmentSigned(assignment),
            splitInvoiceCreated: true,
          },
        }),
      },
    ],
  })
  // A single bill has no partner to be linked with. The link is not awaited, so the issue doesn't
  // wait for it.
  if (insurance && customer) {
    const link = { sourceId: insurance.id, targetId: customer.id, linkType: 'split_pair' }
    void auditService.createLink(link)
  }
  return invoices
}
