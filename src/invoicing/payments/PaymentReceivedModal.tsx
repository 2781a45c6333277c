import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { round2 } from '../../engine/money'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { DateField } from '../../ui/DateField'
import { Dialog } from '../../ui/Dialog'
import { NumberField } from '../../ui/NumberField'
import { RadioGroup } from '../../ui/RadioGroup'
import { TextField } from '../../ui/TextField'
import { todayIso } from '../../utils/days'
import { OwedFigures } from './OwedFigures'
import { type OwedInvoice, paymentTarget } from './paymentTargets'
import { getExpected, LEAST_DIFFERENCE, recordPayment } from './recordPayment'

export function PaymentReceivedModal() {
  const owed = paymentTarget.use()
  return owed && <Payment key={owed.id} owed={owed} />
}

function Payment({ owed }: { owed: OwedInvoice }) {
  const { t } = useI18n()
  const { invoice, balance } = owed
  const recorded = invoice.actualPaymentAmount
  const hasPaid = Boolean(recorded)
  const [kind, setKind] = useState<'further' | 'whole'>(hasPaid ? 'further' : 'whole')
  const [typed, setTyped] = useState<number>()
  const [day, setDay] = useState<string | undefined>(todayIso())
  const [note, setNote] = useState(invoice.paymentNote ?? '')
  const format = getCurrencyFormat(balance.currency)
  const isFurther = kind === 'further'
  const amount =
    typed === undefined ? undefined : round2(isFurther ? (recorded ?? 0) + typed : typed)

  const save = async () => {
    // A field that was left empty means no further payment; a recorded one can be taken out that way.
    if (amount !== undefined || (hasPaid && !isFurther)) {
      const payment =
        amount === undefined ? undefined : { amount, day, note: note.trim() || undefined }
      await recordPayment(owed, payment)
    }
    paymentTarget.close()
  }
  const clear = async () => {
    await recordPayment(owed, undefined)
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
          {recorded !== undefined && (
            <Button variant="ghost" className="mr-auto" onClick={clear}>
              {t.paymentClear}
            </Button>
          )}
          <Button onClick={paymentTarget.close}>{t.cancel}</Button>
          <Button variant="primary" type="submit">
            {t.save}
          </Button>
        </>
      }
    >
      <div className="grid gap-3">
        <OwedFigures owed={owed} />
        {hasPaid && (
          <RadioGroup
            hideLabel
            look="buttons"
            label={t.paymentAmountLabel}
            value={kind}
            onChange={(chosen) => {
              setKind(chosen)
              setTyped(chosen === 'whole' ? recorded : undefined)
              // Whoever mends the amount does not mean another day.
              setDay((chosen === 'whole' && invoice.paymentReceivedAt) || todayIso())
            }}
            options={[
              { value: 'further', label: t.paymentFurther },
              { value: 'whole', label: t.paymentWhole },
            ]}
          />
        )}
        <NumberField
          key={kind}
          autoFocus
          fixed
          min={0}
          label={t.paymentAmountLabel}
          unit={format.symbol}
          value={typed}
          onChange={setTyped}
        />
        {amount !== undefined && <Difference rest={getExpected(balance) - amount} owed={owed} />}
        <DateField label={t.paymentDateLabel} value={day} onChange={setDay} />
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

/** What is missing or too much once this is stored. */
function Difference({ rest, owed }: { rest: number; owed: OwedInvoice }) {
  const { t } = useI18n()
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(owed.balance.currency))
  const isShort = rest >= LEAST_DIFFERENCE
  const isOver = rest <= -LEAST_DIFFERENCE
  return (
    <p
      role="status"
      className={cx(
        'font-medium',
        isShort ? 'text-red-700' : isOver ? 'text-amber-800' : 'text-green-800',
      )}
    >
      {isShort && `${t.paymentShortfall}: ${write(rest)}`}
      {isOver && `${t.paymentOverpayment}: ${write(-rest)}`}
      {!isShort && !isOver && t.paymentNoDifference}
    </p>
  )
}
