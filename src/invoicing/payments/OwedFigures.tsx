/*
 * Sums up an invoice above the fields of a payment dialog: its number, its gross and what is still
 * open, all in the currency of its balance.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { Figure } from '../../ui/Figure'
import type { OwedInvoice } from './paymentTargets'

/** Which invoice it is, and how it stands. */
export function OwedFigures({ owed: { invoice, balance } }: { owed: OwedInvoice }) {
  const { t } = useI18n()
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(balance.currency))
  // A cancelled invoice has no rest to ask for, so the last figure tells what came in for it, and
  // the separate received figure is dropped.
  const isCancelled = isInvoiceCancelled(invoice)
  // The label carries the sign: an outstanding of -50 reads as 50 overpaid.
  const label = balance.outstanding < 0 ? t.overpaidBadge : t.invoiceTableOutstanding
  return (
    <div className="bg-quiet flex flex-wrap justify-between gap-x-4 gap-y-2 rounded-md p-3">
      <Figure label={t.rechnung}>{invoice.invoiceNumber || t.draftBadge}</Figure>
      <Figure label={t.invoiceTableGross}>{write(balance.invoiced)}</Figure>
      {balance.received > 0 && !isCancelled && (
        <Figure label={t.invoiceTableReceived}>{write(balance.received)}</Figure>
      )}
      <Figure label={isCancelled ? t.waitingPayments : label}>
        <strong className="font-semibold">
          {write(isCancelled ? balance.received : Math.abs(balance.outstanding))}
        </strong>
      </Figure>
    </div>
  )
}
