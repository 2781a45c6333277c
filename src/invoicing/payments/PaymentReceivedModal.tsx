/*
 * Enters money that came in for an invoice or was paid back, and lets earlier payments be taken
 * out. The figures and the list follow the newest invoice in the list, while the invoice as it was
 * when the dialog opened is kept beside it. Saving compares the two to see whether something was
 * changed, and hands the opened one to recordPayment. Amounts are typed without a sign; the chosen
 * kind supplies it.
 */
import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { getWaitingAmount } from '../../records/invoices/invoiceBalance'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { DateField } from '../../ui/DateField'
import { Dialog } from '../../ui/Dialog'
import { NumberField } from '../../ui/NumberField'
import { RadioGroup } from '../../ui/RadioGroup'
import { TextField } from '../../ui/TextField'
import { todayIso } from '../../utils/days'
import { OwedFigures } from './OwedFigures'
import { PaymentList } from './PaymentList'
import { type OwedInvoice, paymentTarget, useNewestOwed } from './paymentTargets'
import { getLatestPaymentDay, recordPayment } from './recordPayment'

/**
 * The key starts another invoice with empty fields rather than with those of the last one.
 */
export function PaymentReceivedModal() {
  const owed = paymentTarget.use()
  return owed && <Payment key={owed.id} opened={owed} />
}

/** Nobody should have to type what is to be paid back. */
const getSurplus = ({ invoice, balance }: OwedInvoice) =>
  getWaitingAmount(invoice, balance) || Math.max(0, -balance.outstanding) || undefined

function Payment({ opened }: { opened: OwedInvoice }) {
  const { t } = useI18n()
  // Moves on when a payment is taken out below, whereas opened stays as it was.
  const owed = useNewestOwed(opened)
  const { invoice, balance } = owed
  const isCancelled = isInvoiceCancelled(invoice)
  // For a cancelled invoice nothing more is expected, so the dialog starts with paying back, and
  // with the surplus filled in.
  const [kind, setKind] = useState<'received' | 'returned'>(isCancelled ? 'returned' : 'received')
  const [typed, setTyped] = useState(isCancelled ? getSurplus(owed) : undefined)
  const [day, setDay] = useState<string | undefined>(todayIso())
  const [note, setNote] = useState('')
  const isReturned = kind === 'returned'
  // Money paid back is stored as a negative amount: 50 typed under returned becomes -50. An empty
  // field stays undefined and a zero stays falsy, which save and the error below both rely on.
  const amount = typed && (isReturned ? -typed : typed)
  // Holds back the error about a missing amount until the first attempt to save.
  const [isChecked, setChecked] = useState(false)

  const save = async () => {
    setChecked(true)
    // Whoever has only taken a payment out is done.
    const isDone = balance.received !== opened.balance.received
    // With no amount and no change in what was received, the dialog stays open and shows the error
    // at the field.
    if (!amount && !isDone) return
    // Who meant one that was cancelled meanwhile is told.
    if (amount) await recordPayment(opened, { amount, day, note: note.trim() || undefined })
    // Not reached when recordPayment refuses, so the fields keep what was typed.
    paymentTarget.close()
  }
  return (
    <Dialog
      size="sm"
      title={t.paymentReceivedTitle}
      onClose={paymentTarget.close}
      onSubmit={save}
      footer={
        <>
          <Button onClick={paymentTarget.close}>{t.cancel}</Button>
          <Button variant="primary" type="submit">
            {t.save}
          </Button>
        </>
      }
    >
      <div className="grid grid-cols-1 gap-3">
        <OwedFigures owed={owed} />
        <PaymentList owed={owed} />
        {balance.received > 0 && (
          <RadioGroup
            hideLabel
            look="buttons"
            label={t.paymentAmountLabel}
            value={kind}
            onChange={(chosen) => {
              setKind(chosen)
              // Reads the surplus afresh, since a payment may have been taken out since the dialog
              // opened. Switching back to received empties the field, as a surplus is no guess for
              // money still to come.
              setTyped(chosen === 'returned' ? getSurplus(owed) : undefined)
            }}
            options={[
              { value: 'received', label: t.paymentFurther },
              { value: 'returned', label: t.paymentReturned },
            ]}
          />
        )}
        <NumberField
          key={kind}
          autoFocus
          fixed
          min={0}
          label={isReturned ? t.paymentReturned : t.paymentAmountLabel}
          unit={getCurrencyFormat(balance.currency).symbol}
          value={typed}
          onChange={setTyped}
          error={isChecked && !amount && t.gutschriftBetragUngueltig}
        />
        {amount && !isCancelled ? (
          <Difference rest={balance.outstanding - amount} owed={owed} />
        ) : null}
        <DateField
          label={t.paymentDateLabel}
          max={getLatestPaymentDay()}
          value={day}
          onChange={setDay}
        />
        <TextField
          label={t.paymentNoteLabel}
          placeholder={t.paymentNotePlaceholder}
          value={note}
          onChange={setNote}
        />
      </div>
    </Dialog>
  )
}

/** Below a centime it is a matter of rounding. */
const LEAST_DIFFERENCE = 0.01

/** What is missing or too much once this is stored. */
function Difference({ rest, owed }: { rest: number; owed: OwedInvoice }) {
  const { t } = useI18n()
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(owed.balance.currency))
  // With 581 open, a payment of 500 leaves 81 short, one of 600 leaves -19 and is shown as 19 too
  // much. A rest of 0.004 is neither, and reads as no difference.
  const isShort = rest >= LEAST_DIFFERENCE
  const isOver = rest <= -LEAST_DIFFERENCE
  return (
    <p
      role="status"
      className={cx(
        'font-medium',
        isOver && 'text-amber-800',
        !isShort && !isOver && 'text-green-800',
      )}
    >
      {isShort && `${t.invoiceTableOutstanding}: ${write(rest)}`}
      {isOver && `${t.paymentOverpayment}: ${write(-rest)}`}
      {!isShort && !isOver && t.paymentNoDifference}
    </p>
  )
}
