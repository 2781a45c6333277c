/*
 * Lists the payments of an invoice, each with a button that takes it out again. The rows come from
 * the invoice and balance handed in, so an entry changes its look once the parent passes newer
 * ones. Removals go through one shared useAction, which supplies the busy state and the error
 * shown below the list.
 */
import { Trash2 } from 'lucide-react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDate, formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { listCounting, listReceived } from '../../records/invoices/payments'
import type { InvoicePayment } from '../../records/types/invoice'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'
import type { OwedInvoice } from './paymentTargets'
import { removePayment } from './recordPayment'

/** What came in and was paid back so far. One that was taken out stays legible, to be entered anew. */
export function PaymentList({ owed }: { owed: OwedInvoice }) {
  const { t } = useI18n()
  const invoice = listReceived(owed.invoice, owed.balance)
  const counting = listCounting(invoice)
  // Keeps what counts towards the balance and what was taken back, and leaves out zero amounts as
  // well as payments that neither count nor were taken back.
  const shown = (invoice.payments ?? []).filter(
    (payment) => payment.amount !== 0 && (payment.takenBackAt || counting.includes(payment)),
  )
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render.
  const { isBusy, problem, run } = useAction()
  if (shown.length === 0) return null
  return (
    <>
      <ul aria-label={t.invoiceTableReceived} className="divide-rule divide-y">
        {shown.map((payment) => (
          <Entry
            key={payment.id}
            payment={payment}
            currency={owed.balance.currency}
            isBusy={isBusy}
            onRemove={() => run(() => removePayment(owed.id, payment.id))}
          />
        ))}
      </ul>
      {problem && <Notice tone="error">{problem}</Notice>}
    </>
  )
}

type EntryProps = {
  payment: InvoicePayment
  currency: string
  isBusy: boolean
  onRemove: () => void
}

/**
 * A payment taken back is struck through and has no button. An empty box as wide as the button
 * stands in its place, so that the amounts stay aligned.
 */
function Entry({ payment, currency, isBusy, onRemove }: EntryProps) {
  const { t } = useI18n()
  const { amount, day, note, takenBackAt } = payment
  return (
    <li
      className={cx(
        'min-h-control flex items-center gap-3',
        takenBackAt && 'text-ink-soft line-through',
      )}
    >
      <span className="tabular-nums">{formatDate(day)}</span>
      <span className="text-ink-soft min-w-0 flex-1 truncate" title={note}>
        {note}
      </span>
      <span className="tabular-nums">{formatMoney(amount, getCurrencyFormat(currency))}</span>
      {takenBackAt ? (
        <span className="size-7 shrink-0" />
      ) : (
        <IconButton
          size="sm"
          icon={Trash2}
          label={t.paymentClear}
          disabled={isBusy}
          onClick={onRemove}
        />
      )}
    </li>
  )
}
