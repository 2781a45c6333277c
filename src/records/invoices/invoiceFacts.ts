import { isSplitOrSubTypeInvoice } from '../../engine/invoiceTotals'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import type { TextKey } from '../../locales/types'
import type { InvoiceLine, InvoiceRecord } from '../types/invoice'

const DELIVERED_INVOICE_STATUSES: ReadonlySet<string | undefined> = new Set([
  'Rechnung zugestellt',
  'Rechnung bezahlt',
  'Zahlungserinnerung',
  'Rechnung mahnen',
  '1. Mahnung',
  '2. Mahnung',
  '3. Mahnung',
  'Gutschrift zugestellt',
  'Gutschrift bezahlt',
])

export const isInvoiceDelivered = (invoice: InvoiceRecord) =>
  Boolean(invoice.emailSentAt || invoice.deliveredAt) ||
  DELIVERED_INVOICE_STATUSES.has(invoice.invoiceStatus)

/** Also one that was handed over at the counter, whose time to pay hasn't begun. */
export const isWithCustomer = (invoice: InvoiceRecord) =>
  isInvoiceDelivered(invoice) || Boolean(invoice.printedAt)

/** A customer holds it or has paid it: from then on it is kept, and nobody else gets its number. */
export const hasGoneOut = (invoice: InvoiceRecord) =>
  isWithCustomer(invoice) || Boolean(invoice.paymentReceivedAt) || hasPayments(invoice)

/** Money came in for it, wherever that counts by now. */
export const hasPayments = ({ payments = [], actualPaymentAmount, invoiceStatus }: InvoiceRecord) =>
  Boolean(actualPaymentAmount) ||
  invoiceStatus === 'Rechnung bezahlt' ||
  payments.some(({ amount, takenBackAt }) => amount !== 0 && !takenBackAt)

export const isInvoiceCancelled = ({ invoiceStatus }: Pick<InvoiceRecord, 'invoiceStatus'>) =>
  invoiceStatus === 'Storniert'

export const isCreditNote = (invoice: InvoiceRecord) =>
  invoice.invoiceType === 'credit_note' || Boolean(invoice.creditNoteForInvoiceId)

export const isInvoicePaid = ({ invoiceStatus }: InvoiceRecord) =>
  invoiceStatus === 'Rechnung bezahlt' || invoiceStatus === 'Gutschrift bezahlt'

/** An issued invoice follows its jobs until it has left the house, or a credit note answers it. */
export const isInvoiceLiveRecalcEligible = (invoice: InvoiceRecord | null | undefined) =>
  invoice?.invoiceStatus === 'Rechnung erstellt' &&
  invoice.invoiceType !== 'manual' &&
  !keepsAmounts(invoice) &&
  !isCreditNote(invoice) &&
  !isWithCustomer(invoice)

/** It keeps its amounts whatever becomes of its jobs. */
export const keepsAmounts = (invoice: InvoiceRecord) =>
  isSplitOrSubTypeInvoice(invoice) || Boolean(invoice.creditedByInvoiceId)

/** One that keeps them until it is replaced where the job for the principal is looked after. */
export const isPrincipalBill = ({ invoiceSubType }: InvoiceRecord) =>
  invoiceSubType === 'sub_invoice'

/** What to tell of a bill that keeps its amounts. */
export const keptBillText = (invoice: InvoiceRecord): TextKey =>
  isPrincipalBill(invoice) && !invoice.creditedByInvoiceId
    ? 'principalBillStays'
    : 'linkedInvoiceStays'

export const isInsuranceHalfInvoice = ({
  invoiceSubType,
}: {
  invoiceSubType?: InvoiceRecord['invoiceSubType'] | undefined
}) => invoiceSubType === 'insurance_direct' || invoiceSubType === 'insurance_full'

type Split = Partial<Pick<InvoiceRecord, 'invoiceSubType' | 'customerSnapshot'>>

/** One of the two bills for a repair that an insurer pays in part. */
export const isSplitHalf = ({ invoiceSubType }: Split) =>
  isInsuranceHalfInvoice({ invoiceSubType }) || invoiceSubType === 'customer_deductible'

/** Such a bill, or a credit note for one: that tells it by the customer whom it copies. */
export const isOfSplit = (invoice: Split) => {
  const { vatMode, deductibleAmount } = invoice.customerSnapshot ?? {}
  return isSplitHalf(invoice) || vatMode !== undefined || deductibleAmount !== undefined
}

/** That of the insurer, or a credit note for it: both keep the customer whose damage he pays beside him. */
export const isForInsurer = (invoice: Split) =>
  isInsuranceHalfInvoice(invoice) ||
  (invoice.invoiceSubType === undefined &&
    isOfSplit(invoice) &&
    invoice.customerSnapshot?.insuranceAmount === undefined)

/** Of such a bill or its credit note. A company's insurer pays none, and some workshops charge none. */
export function includesVat({ customerSnapshot }: Split) {
  const { vatMode, repairVatRate, insuranceAmount } = customerSnapshot ?? {}
  const isForCustomer = insuranceAmount !== undefined
  return repairVatRate !== 0 && (vatMode !== 'full_vat' || isForCustomer)
}

export function signedInvoiceGross({ totals, invoiceType }: InvoiceRecord) {
  const gross = totals?.gross ?? 0
  return invoiceType === 'credit_note' ? -gross : gross
}

export const getInvoiceCurrency = (invoice: InvoiceRecord, defaultRegion = 'CH') =>
  invoice.currency || getDefaultCurrencyCode(invoice.region || defaultRegion)

/** An invoice without a time of issue counts as the latest. */
function isIssuedBefore(a: InvoiceRecord, b: InvoiceRecord) {
  if (a.issuedAt === b.issuedAt) return a.id < b.id
  return Boolean(a.issuedAt) && (!b.issuedAt || (a.issuedAt ?? '') < b.issuedAt)
}

/** The list must not be empty. */
export const pickEarliestIssuedInvoice = (invoices: readonly InvoiceRecord[]) =>
  invoices.reduce((earliest, invoice) => (isIssuedBefore(invoice, earliest) ? invoice : earliest))

const naturalOrder = new Intl.Collator('en', { numeric: true, sensitivity: 'base' })

/** RE-9 comes before RE-10. */
export const compareInvoiceNumbers = (a = '', b = '') => naturalOrder.compare(a, b)

/** To which the jobs of a deleted invoice are pointed. */
export function firstOtherNumberedInvoice(
  invoices: readonly InvoiceRecord[],
  invoiceId: string,
): InvoiceRecord | undefined {
  const others = invoices.filter((invoice) => invoice.invoiceNumber && invoice.id !== invoiceId)
  const byNumber = (a: InvoiceRecord, b: InvoiceRecord) =>
    (a.invoiceNumber ?? '').localeCompare(b.invoiceNumber ?? '')
  return others.sort(byNumber)[0]
}

const BESIDE_JOBS: readonly (string | undefined)[] = ['DEDUCTION', 'INSURANCE_COVER', 'RENTAL']

/** Such a line keeps its amount, and what it has in place of a number is for nobody's eyes. */
export const isBesideJobs = ({ reportNumber }: InvoiceLine) => BESIDE_JOBS.includes(reportNumber)

export const reportNumbersOf = ({ lines = [] }: InvoiceRecord) =>
  lines.flatMap((line) => (isBesideJobs(line) ? [] : line.reportNumber?.trim() || []))

/** Names the jobs that a group of invoices bills, by their numbers or else by the signature. */
export function invoiceGroupJobLabel(invoices: readonly InvoiceRecord[], jobSignature: string) {
  const numbers = invoices.map(reportNumbersOf).find((list) => list.length > 0)
  if (numbers) return numbers.sort().join(', ')
  const signature = jobSignature.replace(/^sub:/, '')
  return signature.startsWith('rpt:') ? signature.slice(4).replaceAll('|', ', ') : ''
}
