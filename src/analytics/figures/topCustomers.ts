/*
 * Shows who the invoices go to, once as a ranking of customers and once as a split by kind of
 * customer. Both stream the filtered invoices and sum per currency, but treat credit notes
 * differently: the ranking lets them into revenue with their sign, while the split leaves them out
 * and adds plain gross amounts. Its totals can therefore differ from the revenue in the ranking.
 */
import {
  getInvoiceCurrency,
  isCreditNote,
  isInsuranceHalfInvoice,
  signedInvoiceGross,
} from '../../records/invoices/invoiceFacts'
import { filterInvoicesForStats, type StatsFilter } from '../../records/statistics/statsFilter'
import type { StatsSources } from '../../records/statistics/statsSources'
import { addAmount, rankOf, type Sums } from '../../records/statistics/sums'
import type { InvoiceRecord } from '../../records/types/invoice'
import { getOpenAmount } from './receivables'

export type TopCustomer = {
  customerName: string
  revenueByCurrency: Sums
  invoiceCount: number
  lastInvoiceDate: string | undefined
  openBalanceByCurrency: Sums
}

/** Who brought the most comes first. */
export async function computeTopCustomers(
  filter: StatsFilter,
  sources: Pick<StatsSources, 'invoiceChunks' | 'balances'>,
  limit = 10,
): Promise<TopCustomer[]> {
  const customers = new Map<string, ReturnType<typeof beginCustomer>>()
  for await (const chunk of sources.invoiceChunks) {
    for (const invoice of filterInvoicesForStats(chunk, filter)) {
      // Customers are told apart by name alone, and invoices without one are gathered under the
      // dash.
      const name = invoice.customerName || '—'
      const customer = customers.get(name) ?? beginCustomer(name)
      customers.set(name, customer)
      const currency = getInvoiceCurrency(invoice)
      const { createdAt = '' } = invoice
      // Comes before credit notes are told apart, so a credit note can also set the last date. An
      // invoice without a date never does.
      if (createdAt > (customer.lastInvoiceDate ?? '')) customer.lastInvoiceDate = createdAt
      addAmount(customer.revenueByCurrency, currency, signedInvoiceGross(invoice))
      // A credit note changes the revenue, but is not one more invoice.
      if (!isCreditNote(invoice)) customer.invoiceCount += 1
      const open = getOpenAmount(invoice, sources)
      // Credit notes and settled invoices have 0 open, so a customer who owes nothing keeps an
      // empty map.
      if (open > 0) addAmount(customer.openBalanceByCurrency, currency, open)
    }
  }
  // The cut comes after sorting, so the limit keeps the highest ranks over all currencies
  // together.
  return [...customers.values()]
    .sort((a, b) => rankOf(b.revenueByCurrency) - rankOf(a.revenueByCurrency))
    .slice(0, limit)
}

const beginCustomer = (customerName: string) => ({
  customerName,
  revenueByCurrency: new Map<string, number>(),
  invoiceCount: 0,
  lastInvoiceDate: undefined as string | undefined,
  openBalanceByCurrency: new Map<string, number>(),
})

/**
 * The order here is the order of the rows in the split, and the type below is derived from it: a
 * new kind needs a place in this list and a case in getCustomerType.
 */
const CUSTOMER_TYPES = ['private', 'business', 'insurance_direct'] as const

type CustomerType = (typeof CUSTOMER_TYPES)[number]
export type CustomerTypeShare = { label: CustomerType; count: number; grossByCurrency: Sums }

function getCustomerType(invoice: InvoiceRecord): CustomerType {
  // Asked first, because this bill goes to the insurer whatever type the customer's snapshot
  // names.
  if (isInsuranceHalfInvoice(invoice)) return 'insurance_direct'
  const { customerType, company } = invoice.customerSnapshot ?? {}
  // An invoice that was written by hand names no type.
  if (!customerType) return company?.trim() ? 'business' : 'private'
  // Any named type other than private counts as a business. An invoice with no snapshot at all has
  // ended as private above.
  return customerType === 'private' ? 'private' : 'business'
}

/** Who is billed: people, businesses, or the insurer itself. */
export async function computeCustomerTypeSplit(
  filter: StatsFilter,
  { invoiceChunks }: Pick<StatsSources, 'invoiceChunks'>,
): Promise<CustomerTypeShare[]> {
  // All kinds start with a row, so one without invoices is returned with a count of 0.
  const shares = CUSTOMER_TYPES.map((label) => ({
    label,
    count: 0,
    grossByCurrency: new Map<string, number>(),
  }))
  for await (const chunk of invoiceChunks) {
    for (const invoice of filterInvoicesForStats(chunk, filter)) {
      const type = getCustomerType(invoice)
      const share = shares.find(({ label }) => label === type)
      // The test for a missing share satisfies the type of find; each type that can come back has
      // its row.
      if (isCreditNote(invoice) || !share) continue
      share.count += 1
      addAmount(share.grossByCurrency, getInvoiceCurrency(invoice), invoice.totals?.gross ?? 0)
    }
  }
  return shares
}
