import { getCurrencyFormat } from '../../engine/currencies'
import type { DocumentStatus } from '../../engine/documentTypes'
import { formatMoney } from '../../engine/format'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled, isInvoicePaid } from '../../records/invoices/invoiceFacts'
import { listCounting, returnedPaymentId, sumPayments } from '../../records/invoices/payments'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listNearInvoices } from '../../storage/repository/listNearInvoices'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { todayIso } from '../../utils/days'
import { refuseCancelled } from '../refuseCancelled'
import { recordPayment, removePayment } from './recordPayment'

type Invoices = readonly InvoiceRecord[]

/** The invoice on which an entry of this kind counts, whichever has it by now. */
const findHolder = (invoices: Invoices, isMeant: (paymentId: string) => boolean) =>
  invoices.find((invoice) => listCounting(invoice).some(({ id }) => isMeant(id)))

/**
 * What a paid credit note gives back counts on the invoice that it credits. Once that is cancelled, its
 * money may pay the next bill for the same work, and has to go from there: else that bill would stay
 * paid by money that the customer has again. Gives what is open by it, to be told.
 */
export async function returnCredited(creditNoteId: string, status: DocumentStatus | undefined) {
  const creditNote = await estimateRepo.getInvoice(creditNoteId)
  const isPaid = status === 'Gutschrift bezahlt'
  if (!creditNote?.creditNoteForInvoiceId || isInvoicePaid(creditNote) === isPaid) return undefined
  const credited = await estimateRepo.getInvoice(creditNote.creditNoteForInvoiceId)
  if (!credited || !isInvoiceCancelled(credited)) return undefined
  refuseCancelled(creditNote)
  const invoices = await listNearInvoices([credited])
  return isPaid ? giveBack(creditNote, credited, invoices) : takeBackReturn(credited, invoices)
}

async function giveBack(creditNote: InvoiceRecord, credited: InvoiceRecord, invoices: Invoices) {
  const prefix = returnedPaymentId(credited.id)
  const came = (credited.payments ?? []).map(({ id }) => id)
  const holder = findHolder(invoices, (id) => came.includes(id))
  const isReturned = findHolder(invoices, (id) => id.startsWith(prefix)) !== undefined
  if (!holder || isReturned) return undefined
  const credit = Math.abs(creditNote.totals?.gross ?? 0)
  const amount = Math.min(credit, sumPayments(listCounting(holder)))
  if (amount <= 0) return undefined
  const known = invoices.flatMap(({ payments = [] }) => payments.map((payment) => payment.id))
  const before = new Set(known.filter((id) => id.startsWith(prefix)))
  await recordPayment(describeOwed(holder, invoices), {
    // Two devices enter it once; where it was taken back before, it is another one.
    id: `${prefix}-${before.size}`,
    amount: -amount,
    day: todayIso(),
    note: creditNote.invoiceNumber,
  })
  return isInvoiceCancelled(holder) ? undefined : describeRest(holder)
}

async function takeBackReturn(credited: InvoiceRecord, invoices: Invoices) {
  const isMeant = (id: string) => id.startsWith(returnedPaymentId(credited.id))
  const holder = findHolder(invoices, isMeant)
  const entry = holder && listCounting(holder).find(({ id }) => isMeant(id))
  if (holder && entry) await removePayment(holder.id, entry.id)
  // A bill that came since takes the money after all.
  await relinkRecords([credited.id], () => false)
  return undefined
}

const describeOwed = (invoice: InvoiceRecord, invoices: Invoices) => {
  const { region } = useSettings.getState()
  return { id: invoice.id, invoice, balance: computeInvoiceBalance(invoice, invoices, region) }
}

async function describeRest(holder: InvoiceRecord) {
  const invoices = await listNearInvoices([holder])
  const invoice = invoices.find(({ id }) => id === holder.id)
  if (!invoice) return undefined
  const { outstanding, currency } = describeOwed(invoice, invoices).balance
  const rest = formatMoney(outstanding, getCurrencyFormat(currency))
  return `${holder.invoiceNumber}: ${currentTexts().invoiceTableOutstanding} ${rest}`
}
