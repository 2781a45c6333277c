import { isVatExempt } from '../../engine/taxTreatment'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import type { BillingContext } from '../../jobs/pricing/priceStoredJob'
import type { NewRecipient } from '../../jobs/saving/billingPort'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import {
  getInvoiceCurrency,
  isWithCustomer,
  keepsAmounts,
} from '../../records/invoices/invoiceFacts'
import { buildTaxContext } from '../../records/invoices/invoiceTaxes'
import { getJobCurrency } from '../../records/jobs/jobCurrency'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { readJobs } from './billedJobs'
import { describeRecipient, sortByDay } from './buildInvoiceDraft'

type Jobs = readonly EstimateRecord[]

const customerIdOf = ({ estimatePayload }: EstimateRecord) => estimatePayload?.customerId

/** The VAT of a car that was lent is agreed with the car, and can't change with the customer. */
function keepsRentalVat(
  { lines = [], customerSnapshot }: InvoiceRecord,
  next: CustomerSnapshot | null,
  { userSettings }: BillingContext,
) {
  const isExempt = (customer: CustomerSnapshot | null | undefined) =>
    isVatExempt(buildTaxContext(userSettings, customer))
  const hasRental = lines.some(({ reportNumber }) => reportNumber === 'RENTAL')
  return !hasRental || isExempt(customerSnapshot) === isExempt(next)
}

/**
 * What an invoice takes over once its jobs have got another customer. Nothing where it stays with the
 * one it names: he may hold it or have paid on it.
 */
export function takeNewRecipient(invoice: InvoiceRecord, jobs: Jobs, context: BillingContext) {
  const { region } = context.userSettings
  const [first] = sortByDay(jobs)
  const customerId = first && customerIdOf(first)
  if (!customerId || customerId === invoice.customerId) return undefined
  const isFree =
    !keepsAmounts(invoice) &&
    !isWithCustomer(invoice) &&
    computeInvoiceBalance(invoice, [], region).paymentState === 'open' &&
    jobs.every((job) => customerIdOf(job) === customerId) &&
    jobs.every((job) => getJobCurrency(job) === getInvoiceCurrency(invoice, region))
  if (!isFree) return undefined
  const { createdAt = new Date().toISOString() } = invoice
  const recipient = {
    paymentTermsDays: undefined,
    dueDate: undefined,
    buyerReference: undefined,
    ...describeRecipient(first, context, createdAt),
  }
  return keepsRentalVat(invoice, recipient.customerSnapshot, context) ? recipient : undefined
}

/** Before `job` is saved; nothing where the invoice names its customer already. */
export async function findNewRecipient(
  invoice: InvoiceRecord,
  job: EstimateRecord,
): Promise<NewRecipient | undefined> {
  const customerId = customerIdOf(job)
  const isForPrincipal = invoice.invoiceSubType === 'sub_invoice'
  // It also stays with him when his job has nobody any more.
  if (isForPrincipal || (customerId || null) === (invoice.customerId || null)) return undefined
  const stored = await readJobs(invoice.jobIds ?? [])
  const jobs = stored.map((one) => (one.id === job.id ? job : one))
  const taken = takeNewRecipient(invoice, jobs, getBillingContext())
  return {
    takenBy: taken?.customerName,
    isShared: jobs.some((one) => customerIdOf(one) !== customerId),
  }
}
