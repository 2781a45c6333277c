import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { round2 } from '../../engine/money'
import { sum } from '../../engine/sum'
import { numberOrZero } from '../../engine/values'
import { computeInvoiceBalance, type InvoiceBalance } from '../../records/invoices/invoiceBalance'
import {
  getInvoiceCurrency,
  isCreditNote,
  isInvoiceCancelled,
} from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { ascending } from '../../utils/ascending'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/** A cancelled invoice that a new one stands for, with what had come in for it. */
export type Replaced = { invoice: InvoiceRecord; balance: InvoiceBalance }

/** What a principal has paid is not the customer's. */
const isForPrincipal = ({ invoiceSubType }: InvoiceRecord) => invoiceSubType === 'sub_invoice'

const billsSameJobs = (one: InvoiceRecord, other: InvoiceRecord) =>
  isForPrincipal(one) === isForPrincipal(other) &&
  Boolean(one.jobIds?.some((id) => other.jobIds?.includes(id)))

/** Whoever has paid a cancelled invoice has paid the next one for its jobs, and only that one. */
export function hasWaitingPayment(invoice: InvoiceRecord, invoices: readonly InvoiceRecord[]) {
  const isReplaceable =
    isInvoiceCancelled(invoice) && !isCreditNote(invoice) && !invoice.replacedByInvoiceNumber
  if (!isReplaceable || !invoice.actualPaymentAmount || !invoice.jobIds?.length) return false
  const { cancelledAt = invoice.createdAt ?? '' } = invoice
  const isBilledSince = invoices.some(
    (other) =>
      other.id !== invoice.id &&
      Boolean(other.invoiceNumber) &&
      !isCreditNote(other) &&
      billsSameJobs(other, invoice) &&
      (other.createdAt ?? '') > cancelledAt,
  )
  return !isBilledSince && computeInvoiceBalance(invoice, invoices).received > 0
}

/**
 * Found from what is stored: the window that has cancelled them may be gone. The last one cancelled
 * comes first.
 */
export async function findReplaced(main: InvoiceRecord): Promise<readonly Replaced[]> {
  const invoices = await estimateRepo.listInvoices()
  const { region } = useSettings.getState()
  const isNew = !main.invoiceNumber && !isInvoiceCancelled(main)
  return invoices
    .filter(
      (invoice) =>
        invoice.replacedByInvoiceId === main.id ||
        (isNew && billsSameJobs(invoice, main) && hasWaitingPayment(invoice, invoices)),
    )
    .toSorted((a, b) => ascending(b.cancelledAt ?? '', a.cancelledAt ?? ''))
    .map((invoice) => ({ invoice, balance: computeInvoiceBalance(invoice, invoices, region) }))
}

/** Those that no issued invoice has replaced yet: what is paid in the same currency counts for this one. */
function findPaid(main: InvoiceRecord, replaced: readonly Replaced[]) {
  const { region } = useSettings.getState()
  const currency = getInvoiceCurrency(main, region)
  const paid = replaced.filter(
    ({ invoice, balance }) => !invoice.replacedByInvoiceNumber && balance.received > 0,
  )
  return {
    counting: paid.filter(({ balance }) => balance.currency === currency),
    foreign: paid.filter(({ balance }) => balance.currency !== currency),
  }
}

const sumUp = (paid: readonly Replaced[]) =>
  round2(sum(paid.map(({ balance }) => balance.received)))

/** What the new invoice gets together with its number. */
export function takeOverPayments(
  main: InvoiceRecord,
  replaced: readonly Replaced[],
  now: string,
): Partial<InvoiceRecord> {
  const [last] = replaced
  const { counting } = findPaid(main, replaced)
  const [lastPaid] = counting
  return {
    ...(last && {
      replacesInvoiceId: last.invoice.id,
      replacesInvoiceNumber: last.invoice.invoiceNumber ?? '',
    }),
    ...(lastPaid && {
      actualPaymentAmount: round2(numberOrZero(main.actualPaymentAmount) + sumUp(counting)),
      paymentReceivedAt: lastPaid.invoice.paymentReceivedAt,
      paymentNote: lastPaid.invoice.paymentNote,
      paymentRecordedAt: now,
    }),
  }
}

export function tellPayments(main: InvoiceRecord, replaced: readonly Replaced[]) {
  const t = currentTexts()
  const { counting, foreign } = findPaid(main, replaced)
  const write = (amount: number, currency: string | undefined) =>
    formatMoney(amount, getCurrencyFormat(currency))
  if (counting.length > 0) {
    const amount = write(sumUp(counting), counting[0]?.balance.currency)
    showToast({ text: t.paymentCarriedOver.replace('{amount}', amount) })
  }
  for (const { invoice, balance } of foreign) {
    const amount = write(balance.received, balance.currency)
    const text = fillPlaceholders(t.paymentNotCarriedOver, {
      amount,
      nummer: invoice.invoiceNumber,
    })
    showToast({ text, tone: 'warning' })
  }
}
