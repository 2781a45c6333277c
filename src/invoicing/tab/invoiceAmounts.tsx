/*
 * Three cells about the money of a row: what was invoiced, what waits to be paid back or billed
 * anew, and what is still open. Each takes the whole row and writes in the currency of its
 * balance. The last two draw nothing when there is nothing to tell.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { isFiniteNumber } from '../../engine/values'
import type { InvoiceRow } from '../../jobs/invoiceActions'
import { useWriteAmount } from '../../lists/useWriteAmount'
import { useI18n } from '../../locales/LocaleProvider'
import { getOwedAmount, getWaitingAmount } from '../../records/invoices/invoiceBalance'
import { isCreditNote } from '../../records/invoices/invoiceFacts'
import { cx } from '../../ui/cx'
import { useRegion } from '../../ui/region'
import { openWithInvoice, paymentTarget } from '../payments/paymentTargets'

export function InvoicedAmount(row: InvoiceRow) {
  const { t } = useI18n()
  const home = getDefaultCurrencyCode(useRegion())
  const write = useWriteAmount(row.balance.currency)
  const { invoice } = row
  const { manualChfAmount, manualChfNote } = invoice
  const isCredit = isCreditNote(invoice)
  // Credit notes are written with the sign turned, so an amount of 300 stands as -300, in red.
  const sign = isCredit ? -1 : 1
  // The second amount is written in the default currency of the region, whatever the field is
  // called, and only if the invoice itself uses another one. Zero is a finite number and is shown
  // as well.
  const hasHomeAmount = isFiniteNumber(manualChfAmount) && row.balance.currency !== home
  return (
    <span className={cx('whitespace-nowrap tabular-nums', isCredit && 'text-red-700')}>
      {write(sign * getOwedAmount(invoice))}
      {hasHomeAmount && (
        <span
          title={manualChfNote || t.manualLocalAmountTooltip.replaceAll('{currency}', home)}
          className="text-ink-soft block text-xs"
        >
          {formatMoney(sign * manualChfAmount, getCurrencyFormat(home))}
        </span>
      )}
    </span>
  )
}

/** Whoever cancels a paid invoice owes the money, until it is billed anew: press it to pay it back. */
export function WaitingAmount(row: InvoiceRow) {
  const { t } = useI18n()
  const write = useWriteAmount(row.balance.currency)
  const amount = getWaitingAmount(row.invoice, row.balance)
  // Nothing waits, so there is no button that would open the payment.
  if (amount === 0) return null
  return (
    <button
      type="button"
      onClick={() => openWithInvoice(paymentTarget)(row.id)}
      className="block max-w-full text-left text-xs text-amber-800 hover:underline"
    >
      {t.waitingPayment.replace('{amount}', write(amount))}
    </button>
  )
}

/** What is missing, or came in too much. */
export function OpenAmount(row: InvoiceRow) {
  const { t } = useI18n()
  const write = useWriteAmount(row.balance.currency)
  const { balance, invoice, isOverdue } = row
  const { outstanding, received } = balance
  // A cancelled invoice shows nothing here, even if its balance is not zero.
  if (outstanding === 0 || invoice.invoiceStatus === 'Storniert') return null
  // The rest is negative when too much came in: 350 received on 300 leaves -50, written as "+50"
  // in amber.
  const isOverpaid = outstanding < 0
  // Parts that do not apply are false or empty and are filtered out below; if none is left, the
  // title is undefined instead of an empty string.
  const details = [
    received > 0 && `${t.invoiceTableReceived}: ${write(received)}`,
    invoice.paymentNote,
  ]
  return (
    <span
      title={details.filter(Boolean).join('\n') || undefined}
      className={cx(
        'whitespace-nowrap font-semibold',
        isOverdue && 'text-red-700',
        isOverpaid && 'text-amber-800',
      )}
    >
      {isOverpaid && '+'}
      {write(Math.abs(outstanding))}
    </span>
  )
}
