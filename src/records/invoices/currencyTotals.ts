import { sum } from '../../engine/sum'
import type { InvoiceRecord } from '../types/invoice'
import { getOwedAmount, getWaitingAmount, type InvoiceBalance } from './invoiceBalance'
import { isCreditNote } from './invoiceFacts'

/** What the invoice list adds up for one currency. */
export type CurrencyTotals = {
  invoiced: number
  received: number
  outstanding: number
  overpaid: number
  /** Came in for cancelled invoices that nobody has billed anew. */
  waiting: number
}

export const zeroCurrencyTotals = (): CurrencyTotals => ({
  invoiced: 0,
  received: 0,
  outstanding: 0,
  overpaid: 0,
  waiting: 0,
})

/** Sums of many amounts end a little beside 0. */
export const LEAST_AMOUNT = 0.005

export const hasCurrencyTotals = (totals: CurrencyTotals) =>
  Object.values(totals).some((amount) => Math.abs(amount) > LEAST_AMOUNT)

const CURRENCIES = ['CHF', 'EUR', 'AUD'] as const

type Currency = (typeof CURRENCIES)[number]

type Listed = { invoice: InvoiceRecord; balance: InvoiceBalance }

const bucketOf = ({ currency }: InvoiceBalance): Currency =>
  CURRENCIES.find((code) => code === currency) ?? 'CHF'

const isPutAside = ({ invoiceStatus, isArchived }: InvoiceRecord) =>
  isArchived || invoiceStatus === 'Storniert'

/** What the listed invoices add up to. A credit note counts in the balance of its invoice. */
export function computeCurrencyTotals(
  listed: readonly Listed[],
  invoiceIds: ReadonlySet<string>,
): Record<Currency, CurrencyTotals> {
  const totals = {
    CHF: zeroCurrencyTotals(),
    EUR: zeroCurrencyTotals(),
    AUD: zeroCurrencyTotals(),
  }
  for (const { invoice, balance } of listed) {
    const sums = totals[bucketOf(balance)]
    sums.waiting += getWaitingAmount(invoice, balance)
    if (isPutAside(invoice)) continue
    if (isCreditNote(invoice)) {
      // That of an invoice that is gone still has to be paid out.
      const isCounted = invoiceIds.has(invoice.creditNoteForInvoiceId ?? '')
      if (!isCounted) sums.outstanding -= getOwedAmount(invoice)
      continue
    }
    sums.invoiced += balance.invoiced
    sums.received += balance.received
    if (balance.outstanding < 0) sums.overpaid -= balance.outstanding
    else sums.outstanding += balance.outstanding
  }
  for (const sums of Object.values(totals)) {
    if (sums.outstanding >= 0) continue
    sums.overpaid -= sums.outstanding
    sums.outstanding = 0
  }
  return totals
}

/** What credit notes and write-offs took off the listed invoices of a currency. */
export const sumDeductions = (listed: readonly Listed[], currency: string) =>
  sum(
    listed
      .filter(({ invoice, balance }) => !isPutAside(invoice) && bucketOf(balance) === currency)
      .map(({ balance }) => balance.credited + balance.writtenOff),
  )
