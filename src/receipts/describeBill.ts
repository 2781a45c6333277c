import { resolveDocumentLanguage } from '../data/documentLanguage'
import type { EstimateRecord } from '../data/records/estimate'
import { describeRecipient } from '../documents/invoicePdf/recipient'
import { loadDocumentTexts } from '../documents/loadDocumentTexts'
import { buildInvoiceDraft } from '../invoicing/fromJobs/buildInvoiceDraft'
import type { BillingContext } from '../jobs/pricing/priceStoredJob'
import { joinSearchDetails } from '../utils/joinTexts'

/** What a receipt takes from its job: the same cent as on the invoice that the job would have got. */
export async function describeBill(job: EstimateRecord, context: BillingContext) {
  const { userSettings } = context
  const { totals, currency, customerSnapshot } = buildInvoiceDraft([job], context)
  const { netTotal = 0, vatAmount = 0, vatRate = 0, gross: grossTotal = 0 } = totals ?? {}
  const { t } = await loadDocumentTexts(resolveDocumentLanguage(userSettings))
  const recipient = describeRecipient(customerSnapshot ?? undefined, t, userSettings.region)
  const { customerName, customerCompany = '', customerAddress = '', customerCountry } = recipient
  const { vehicle, repairDate, documentDate } = job.estimatePayload ?? {}
  const vehicleSummary = joinSearchDetails([vehicle?.make, vehicle?.model, job.rego])
  const description = [job.reportNumber, vehicleSummary].filter(Boolean).join(' — ')
  return {
    rapportId: job.id,
    rapportNumber: job.reportNumber ?? '',
    customerName: customerName ?? '',
    customerCompany,
    customerAddress,
    ...(customerCountry && { customerCountry }),
    ...(vehicleSummary && { vehicleSummary }),
    repairDate: repairDate || documentDate,
    currency,
    netTotal,
    vatRate,
    vatAmount,
    grossTotal,
    isMwstPflichtig: userSettings.mwstPflichtig !== false,
    items: [
      {
        description: description || t.quittungBreakdownRapport,
        quantity: 1,
        unitPrice: netTotal,
        lineTotal: netTotal,
      },
    ],
  }
}

export type ReceiptBill = Awaited<ReturnType<typeof describeBill>>
