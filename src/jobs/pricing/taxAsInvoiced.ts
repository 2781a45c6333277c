import { isSplitOrSubTypeInvoice } from '../../engine/invoiceTotals'
import { getMoneyRules } from '../../engine/moneyRules'
import { readNumber } from '../../engine/values'
import { resolveJobVatRate } from '../../records/jobs/jobMoney'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { patchFields } from '../../utils/patchFields'
import { netOfJob } from './netOfJob'
import type { BillingContext } from './priceStoredJob'
import { pickTaxFacts } from './vat'

/**
 * Customer and business may have changed since the job was saved, and its invoice is taxed as they
 * are now. From then on the job is too, with the total that it is billed with.
 */
export function taxAsInvoiced(
  job: EstimateRecord,
  invoice: InvoiceRecord,
  context: BillingContext,
): EstimateRecord {
  const { estimatePayload: payload, customerSnapshot } = job
  const vatRate = invoice.totals?.vatRate
  if (!payload || vatRate === undefined || isSplitOrSubTypeInvoice(invoice)) return job
  const isSettled = readNumber(payload.mwstRateUsed) !== undefined
  if (isSettled && resolveJobVatRate(job) > 0 === vatRate > 0) return job
  const net = netOfJob(job, vatRate, context)
  const { round } = getMoneyRules(job, 'job')
  return {
    ...job,
    totalCHF: round(net + round((net * vatRate) / 100)),
    estimatePayload: { ...payload, mwstRateUsed: vatRate },
    ...(customerSnapshot && {
      customerSnapshot: patchFields(customerSnapshot, pickTaxFacts(invoice.customerSnapshot)),
    }),
  }
}
