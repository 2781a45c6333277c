import { getCurrencyFormat } from '../../engine/currencies'
import type { DocumentStatus } from '../../engine/documentTypes'
import { formatMoney } from '../../engine/format'
import { round2 } from '../../engine/money'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled, isInvoicePaid } from '../../records/invoices/invoiceFacts'
import { listCounting, returnedPaymentId, sumPayments } from '../../records/invoices/payments'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listNearInvoices } from '../../storage/repository/listNearInvoices'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { ascending } from '../../utils/ascending'
import { todayIso } from '../../utils/days'
import { refuseCancelled } from '../refuseCancelled'
import { recordPayment, removePayment } from './recordPayment'

type Invoices = readonly InvoiceRecord[]

/** The invoices on which entries of this kind count, whichever have them by now. */
const findHolders = (invoices: Invoices, isMeant: (paymentId: string) => boolean) =>
  invoices
    .filter((invoice) => listCounting(invoice).some(({ id }) => isMeant(id)))
    .toSorted((a, b) => ascending(a.id, b.id))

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
  if (findHolders(invoices, (id) => id.startsWith(prefix)).length > 0) return undefined
  const known = invoices.flatMap(({ payments = [] }) => payments.map((payment) => payment.id))
  const before = new Set(known.filter((id) => id.startsWith(prefix)))
  let rest = Math.abs(creditNote.totals?.gross ?? 0)
  const open: string[] = []
  // Of a bill over several cars, the bills for each of them have a part of the money.
  for (const holder of findHolders(invoices, (id) => came.includes(id))) {
    const amount = Math.min(rest, sumPayments(listCounting(holder)))
    if (amount <= 0) continue
    rest = round2(rest - amount)
    // Two devices enter it once; where it was taken back before, it is another one.
    const id = `${prefix}-${before.size}`
    before.add(id)
    await recordPayment(describeOwed(holder, invoices), {
      id,
      amount: -amount,
      day: todayIso(),
      note: creditNote.invoiceNumber,
    })
    if (!isInvoiceCancelled(holder)) open.push((await describeRest(holder)) ?? '')
  }
  return open.filter(Boolean).join(', ') || undefined
}

async function takeBackReturn(credited: InvoiceRecord, invoices: Invoices) {
  const isMeant = (id: string) => id.startsWith(returnedPaymentId(credited.id))
  for (const holder of findHolders(invoices, isMeant)) {
    for (const { id } of listCounting(holder)) if (isMeant(id)) await removePayment(holder.id, id)
  }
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
