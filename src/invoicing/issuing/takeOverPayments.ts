import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { sum } from '../../engine/sum'
import {
  getInvoiceCurrency,
  isCreditNote,
  isInvoiceCancelled,
} from '../../records/invoices/invoiceFacts'
import { type MovedPayment, moveTooMuch } from '../../records/invoices/moveTooMuch'
import {
  billsAnew,
  knowsSumAlone,
  placePayments,
  takesPlaceOf,
} from '../../records/invoices/paymentPlaces'
import {
  addPayments,
  listCounting,
  sumPayments,
  withPayments,
} from '../../records/invoices/payments'
import type { InvoicePayment, InvoiceRecord } from '../../records/types/invoice'
import { getDeviceId } from '../../storage/deviceIdentity'
import { listNearInvoices } from '../../storage/repository/listNearInvoices'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { ascending } from '../../utils/ascending'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { pickFields } from '../../utils/pickFields'
import type { Halves } from '../invoiceHalves'

/** A cancelled invoice for the same jobs, and what waits there. */
export type Replaced = {
  invoice: InvoiceRecord
  payments: readonly InvoicePayment[]
  /** The half that replaces it, which gets its money only from the same customer. */
  half: InvoiceRecord | undefined
}

/** Found from what is stored: the window that has cancelled them may be gone. The last one comes first. */
export async function findReplaced(halves: Halves): Promise<readonly Replaced[]> {
  const invoices = await listNearInvoices(halves)
  const [main] = halves
  const isNew = !main.invoiceNumber && !isInvoiceCancelled(main)
  const place = placePayments(invoices)
  const isMeant = (invoice: InvoiceRecord) =>
    halves.some(({ id }) => id === invoice.replacedByInvoiceId)
  const found: Replaced[] = invoices
    .filter((invoice) => isInvoiceCancelled(invoice) && !isCreditNote(invoice))
    .filter((invoice) => isMeant(invoice) || (isNew && billsAnew(main, invoice)))
    .map((invoice) => ({
      invoice,
      payments: listCounting(place(invoice)),
      half: halves.find(
        (half) => half.id === invoice.replacedByInvoiceId || takesPlaceOf(half, invoice),
      ),
    }))
  const isReplaced = ({ invoice, payments }: Replaced) =>
    isMeant(invoice) || main.replacesInvoiceIds?.includes(invoice.id) || sumPayments(payments) !== 0
  // A split is replaced as a whole, also where one of its payers has paid nothing.
  const replaced = found.filter(isReplaced).map(({ invoice }) => invoice.splitPairInvoiceId)
  return found
    .filter((one) => isReplaced(one) || (one.half && replaced.includes(one.invoice.id)))
    .toSorted((a, b) => ascending(b.invoice.cancelledAt ?? '', a.invoice.cancelledAt ?? ''))
}

const getCurrency = (invoice: InvoiceRecord) =>
  getInvoiceCurrency(invoice, useSettings.getState().region)

const isForPayer = ({ invoice, half }: Replaced) =>
  half !== undefined && takesPlaceOf(half, invoice)

/** What was paid in another currency is not the sum that the new invoice asks for. */
const isTaken = (one: Replaced) =>
  isForPayer(one) && one.half !== undefined && getCurrency(one.half) === getCurrency(one.invoice)

const HOME_AMOUNT = ['manualChfAmount', 'manualChfNote', 'manualChfSetAt'] as const

/** What a half gets together with its number. */
export function takePlaces(half: InvoiceRecord, replaced: readonly Replaced[]): InvoiceRecord {
  const own = replaced.filter((one) => one.half?.id === half.id)
  const [last] = own
  const taken = own.filter(isTaken)
  const payments = taken.flatMap((one) => one.payments)
  // What the bank has booked for the money goes along with it.
  const booked = taken.find(({ invoice }) => invoice.manualChfAmount !== undefined)
  const ids = [...(half.replacesInvoiceIds ?? []), ...own.map(({ invoice }) => invoice.id)]
  return addPayments(
    {
      ...half,
      ...(booked && payments.length > 0 && pickFields(booked.invoice, HOME_AMOUNT)),
      ...(!knowsSumAlone(half) && { replacesInvoiceIds: [...new Set(ids)] }),
      ...(last && {
        replacesInvoiceId: last.invoice.id,
        replacesInvoiceNumber: last.invoice.invoiceNumber ?? '',
      }),
    },
    payments,
  )
}

/** The cancelled invoice keeps the entries, but they count on the new one. */
export function giveUpPayments(invoice: InvoiceRecord, one: Replaced): InvoiceRecord {
  const { payments = [], paymentsElsewhere = [] } = invoice
  const taken = isTaken(one) ? one.payments.map(({ id }) => id) : []
  return withPayments(invoice, payments, [...paymentsElsewhere, ...taken])
}

/** What is too much on other bills pays this one, as far as it came in for the same cancelled one. */
export async function findMoved(
  halves: Halves,
  replaced: readonly Replaced[],
  recordedAt: string,
): Promise<readonly MovedPayment[]> {
  const invoices = await listNearInvoices(halves)
  const { region } = useSettings.getState()
  const replacedIds = replaced.map(({ invoice }) => invoice.id)
  const facts = { region, replacedIds, recordedAt, recordedByDeviceId: getDeviceId() }
  return halves.flatMap((half) => moveTooMuch(takePlaces(half, replaced), invoices, facts))
}

export function tellPayments(
  [main]: Halves,
  replaced: readonly Replaced[],
  moved: readonly MovedPayment[],
) {
  const t = currentTexts()
  const paid = replaced.filter(({ payments }) => sumPayments(payments) > 0)
  const write = (amounts: readonly number[], invoice: InvoiceRecord) =>
    formatMoney(sum(amounts), getCurrencyFormat(getCurrency(invoice)))
  const taken = [
    ...paid.filter(isTaken).map(({ payments }) => sumPayments(payments)),
    ...moved.map(({ payment }) => Math.max(0, payment.amount)),
  ]
  if (taken.length > 0) {
    showToast({ text: t.paymentCarriedOver.replace('{amount}', write(taken, main)) })
  }
  // Whoever issued the one before was told.
  const left = paid.filter((one) => !isTaken(one) && !one.invoice.replacedByInvoiceNumber)
  for (const one of left) {
    const text = isForPayer(one) ? t.paymentNotCarriedOver : t.paymentOfOtherPayer
    const amount = write([sumPayments(one.payments)], one.invoice)
    const facts = { amount, nummer: one.invoice.invoiceNumber }
    showToast({ text: fillPlaceholders(text, facts), tone: 'warning' })
  }
}
