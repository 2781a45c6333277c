import { isSplitOrSubTypeInvoice } from '../../engine/invoiceTotals'
import { getMoneyRules } from '../../engine/moneyRules'
import { readNumber } from '../../engine/values'
import { isSplitHalf } from '../../records/invoices/invoiceFacts'
import { resolveJobVatRate } from '../../records/jobs/jobMoney'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { patchFields } from '../../utils/patchFields'
import { netOfJob } from './netOfJob'
import { type BillingContext, getStoredPricing, priceStoredJob } from './priceStoredJob'
import { pickTaxFacts } from './vat'

/** The halves of a split are stored without VAT, and name the rate beside their totals. */
function getBilledRate(invoice: InvoiceRecord) {
  if (isSplitHalf(invoice)) return invoice.customerSnapshot?.repairVatRate
  return isSplitOrSubTypeInvoice(invoice) ? undefined : invoice.totals?.vatRate
}

/**
 * Customer and business may have changed since the job was saved. From its invoice on it is taxed as that
 * is, with the total that it is billed with.
 */
export function taxAsInvoiced(
  job: EstimateRecord,
  invoice: InvoiceRecord,
  today: BillingContext,
): EstimateRecord {
  const { estimatePayload: payload, customerSnapshot } = job
  const vatRate = getBilledRate(invoice)
  if (!payload || vatRate === undefined) return job
  const isSettled = readNumber(payload.mwstRateUsed) !== undefined
  // A save by a business that charges none keeps the rate, but leaves the VAT out of the total.
  const isSavedAlike = vatRate === 0 || today.userSettings.mwstPflichtig !== false
  const isTaxedAlike = isSavedAlike && resolveJobVatRate(job) > 0 === vatRate > 0
  // The insurer has the report by then: it doesn't become another one just to name the rate.
  if (isSettled ? isTaxedAlike : isSplitHalf(invoice)) return job
  // The invoice may stand for one from a time when the business charged VAT, or charged none yet.
  const userSettings = { ...today.userSettings, mwstPflichtig: vatRate > 0 }
  const context = { ...today, userSettings }
  const estimatePayload = { ...payload, mwstRateUsed: vatRate }
  const { total } = priceStoredJob(job, estimatePayload, context)
  // The half of the insurer knows no VAT id of the customer.
  const customer = isSplitHalf(invoice)
    ? getStoredPricing(job, payload, context).customer
    : invoice.customerSnapshot
  return {
    ...job,
    totalCHF: total ?? addVat(job, vatRate, context),
    estimatePayload,
    ...(customerSnapshot && {
      customerSnapshot: patchFields(customerSnapshot, pickTaxFacts(customer)),
    }),
  }
}

/** For a tariff that this release doesn't know. */
function addVat(job: EstimateRecord, vatRate: number, context: BillingContext) {
  const net = netOfJob(job, vatRate, context)
  const { round } = getMoneyRules(job, 'job')
  return round(net + round((net * vatRate) / 100))
}
