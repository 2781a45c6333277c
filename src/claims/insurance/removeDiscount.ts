import { showConfirm } from '../../dialogs/confirm'
import { computeInvoiceRowFigures } from '../../documents/invoice/rowFigures'
import { formatMoney } from '../../engine/format'
import { computeTechnicianSplit } from '../../engine/technicians/technicianSplit'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { classifyChange } from '../../jobs/classifyChange'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { priceStoredJob } from '../../jobs/pricing/priceStoredJob'
import { markChange } from '../../jobs/saving/markChange'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import { getJobDiscount } from '../../records/jobs/jobDiscount'
import { isParkingJob } from '../../records/jobs/jobKind'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'

/** "7,5", and "10" without decimals. */
const writePercent = (percent: number) => String(Number(percent.toFixed(2))).replace('.', ',')

/** Throws when this release can't tell what the job costs then. */
function withoutDiscount(job: EstimateRecord): EstimateRecord {
  const prices = getBillingContext()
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
  const changed = patchFields(job, {
    estimatePayload: payload,
    totalCHF: total,
    ...(!isParking && { technicianShareDerived: computeTechnicianSplit(payload, calc, austrian) }),
  })
  const change = classifyChange(job, changed, payload, { isRepairAction: false }, prices.t)
  return markChange(changed, job, change)
}

/** Tells whether it is gone. The job as it was stays to be looked up. */
export async function removeDiscount(job: EstimateRecord): Promise<boolean> {
  const t = currentTexts()
  const percent = getJobDiscount(job)
  const { discountAmount = 0 } = computeInvoiceRowFigures(job, getBillingContext())
  // Before the question: it would promise too much.
  withoutDiscount(job)
  const { reportNumber = '' } = job
  const isAgreed = await showConfirm({
    title: t.insuranceDiscountWarningTitle,
    message: fillPlaceholders(t.insuranceDiscountWarningBody, {
      rapportNr: reportNumber,
      pct: writePercent(percent),
      amount: formatMoney(discountAmount, getJobCurrencyFormat(job)),
    }),
    confirmLabel: t.insuranceDiscountWarningConfirm,
    cancelLabel: t.insuranceDiscountWarningCancel,
    variant: 'warning',
  })
  if (!isAgreed) return false
  await changeStoredJob(job.id, {
    right: 'canEdit',
    keep: () => ({ trigger: 'pre_edit', metadata: { trigger: 'discount_removed_for_insurance' } }),
    change: withoutDiscount,
    event: (before) => ({
      eventCategory: 'lifecycle',
      eventName: 'rapport.discount_removed_for_insurance',
      severity: 'info',
      summary: fillPlaceholders(currentTexts().auditDiscountRemoved, {
        percent: writePercent(getJobDiscount(before)),
        nr: reportNumber,
      }),
      metadata: {
        reportNumber,
        clearedDiscountPercent: getJobDiscount(before),
        clearedDiscountAmount: discountAmount,
      },
    }),
  })
  return true
}
