/*
 * Takes the discount off a job before its insurer is billed, and words the question and the
 * history entry for it. withoutDiscount computes the changed job but stores nothing, so
 * confirmRemoval can use it as a trial run and the caller can apply it later. DISCOUNT_REMOVAL
 * goes with that change: it says which right is needed, under what trigger the old job is kept,
 * and what the history tells.
 */
import { showConfirm } from '../../dialogs/confirm'
import { computeInvoiceRowFigures } from '../../documents/invoice/rowFigures'
import { formatMoney } from '../../engine/format'
import { computeTechnicianSplit } from '../../engine/technicians/technicianSplit'
import { classifyChange } from '../../jobs/classifyChange'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { priceStoredJob } from '../../jobs/pricing/priceStoredJob'
import { markChange } from '../../jobs/saving/markChange'
import type { HistoryLine } from '../../jobs/writeChange'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import { getJobDiscount, hasDiscount } from '../../records/jobs/jobDiscount'
import { isParkingJob } from '../../records/jobs/jobKind'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'

/** "7,5", and "10" without decimals. */
export const writePercent = (percent: number) =>
  String(Number(percent.toFixed(2))).replace('.', ',')

/**
 * The amount that the invoice row would show, 0 if it has none. It has to be read from the job as
 * it was, before the discount goes.
 */
const readAmount = (job: EstimateRecord) =>
  computeInvoiceRowFigures(job, getBillingContext()).discountAmount ?? 0

/**
 * As the insurer is billed, who knows nothing of it. Throws when this release can't tell what the job
 * costs then.
 */
export function withoutDiscount(job: EstimateRecord): EstimateRecord {
  // Without a discount the same object comes back, unmarked, so a caller can apply this to a job
  // twice.
  if (!hasDiscount(job)) return job
  const prices = getBillingContext()
  // A parking job has a percentage of its own that has to go as well, or the new price would still
  // be reduced.
  const isParking = isParkingJob(job)
  const payload = {
    ...job.estimatePayload,
    discountUsed: 0,
    ...(isParking && { parkDiscountPercent: 0 }),
  }
  const { total, calc, austrian } = priceStoredJob(job, payload, prices)
  if (total === undefined) {
    throw new Error(
      fillPlaceholders(prices.t.insuranceDiscountStays, { rapportNr: job.reportNumber ?? '' }),
    )
  }
  // The technicians' share follows from the price, so it is worked out anew from the same
  // calculation. Parking jobs keep the field as it is.
  const changed = patchFields(job, {
    estimatePayload: payload,
    totalCHF: total,
    ...(!isParking && { technicianShareDerived: computeTechnicianSplit(payload, calc, austrian) }),
  })
  const change = classifyChange(job, changed, payload, { isRepairAction: false }, prices.t)
  return markChange(changed, job, change)
}

/** Asks whether it may go. */
export function confirmRemoval(job: EstimateRecord): Promise<boolean> {
  const t = currentTexts()
  // Before the question: it would promise too much.
  withoutDiscount(job)
  // Percentage and amount come from the untouched job; the result of the trial run above is
  // dropped.
  return showConfirm({
    title: t.insuranceDiscountWarningTitle,
    message: fillPlaceholders(t.insuranceDiscountWarningBody, {
      rapportNr: job.reportNumber ?? '',
      pct: writePercent(getJobDiscount(job)),
      amount: formatMoney(readAmount(job), getJobCurrencyFormat(job)),
    }),
    confirmLabel: t.insuranceDiscountWarningConfirm,
    cancelLabel: t.insuranceDiscountWarningCancel,
    variant: 'warning',
  })
}

/** How the removal is stored and told. The job as it was stays to be looked up. */
export const DISCOUNT_REMOVAL = {
  right: 'canEdit',
  keep: () => ({ trigger: 'pre_edit', metadata: { trigger: 'discount_removed_for_insurance' } }),
  // Gets the job from before the removal, as the changed one has no discount left to name. The
  // summary has the percentage as text, such as "7,5", the metadata as a number.
  event(before: EstimateRecord): HistoryLine {
    const { reportNumber = '' } = before
    const percent = getJobDiscount(before)
    return {
      eventCategory: 'lifecycle',
      eventName: 'rapport.discount_removed_for_insurance',
      severity: 'info',
      summary: fillPlaceholders(currentTexts().auditDiscountRemoved, {
        percent: writePercent(percent),
        nr: reportNumber,
      }),
      metadata: {
        reportNumber,
        clearedDiscountPercent: percent,
        clearedDiscountAmount: readAmount(before),
      },
    }
  },
} as const
