/*
 * Shows a dialog while a question about a missing share is pending, and hands the percentage back
 * through the question's `answer`. What is typed is parsed on each render, and a valid percentage
 * is run through the question's own `preview`, whose amounts decide whether the answer may be
 * given. Giving up answers with undefined.
 */
import { useMemo, useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import {
  parsePercentInput,
  SUB_PERCENT_MAX,
  SUB_PERCENT_MIN,
} from '../../records/subPayment/agreedPercent'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { TextField } from '../../ui/TextField'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { missingShareQuestion } from '../questions'

export function SubRemunerationPromptModal() {
  // Without a pending request nothing is rendered. `Question` is mounted anew for the next one
  // after that, so its input starts from the default again.
  const request = missingShareQuestion.use()
  return request && <Question {...request} />
}

type Props = NonNullable<ReturnType<typeof missingShareQuestion.use>>

/** Asks for the agreed share of jobs that would be billed with nothing, and shows what it makes. */
function Question({ question, answer }: Props) {
  // `numbers` and the amounts from `preview` are matched by index in the list below, so both must
  // have the same order and length.
  const { numbers, currency, principal, preview } = question
  const { t } = useI18n()
  // Kept as raw text, so that half-typed or invalid input stays in the field while the error
  // shows.
  const [typed, setTyped] = useState('100')
  const percentage = parsePercentInput(typed)
  // Invalid input gives an empty list, which hides the amounts and blocks the button.
  const amounts = useMemo(
    () => (percentage === undefined ? [] : preview(percentage)),
    [percentage, preview],
  )
  // The length has to be tested as well, since `every` is true for an empty list. Amounts of 120
  // and 80 can be applied; 120 and 0 can't, and the job with 0 is marked in the list.
  const isBillable = amounts.length > 0 && amounts.every((amount) => amount > 0)
  const limits = { min: SUB_PERCENT_MIN, max: SUB_PERCENT_MAX }
  // Cancelling and closing both end here, so whoever asked gets a reply and can tell it from a
  // percentage.
  const giveUp = () => answer(undefined)
  return (
    <Dialog
      title={t.subZeroResolveTitle}
      onClose={giveUp}
      onSubmit={() => isBillable && answer(percentage)}
      footer={
        <>
          <Button onClick={giveUp}>{t.abbrechen}</Button>
          <Button variant="primary" type="submit" disabled={!isBillable}>
            {t.subZeroResolveApply}
          </Button>
        </>
      }
    >
      <div className="grid gap-4">
        <p>
          {fillPlaceholders(t.subZeroResolveBody, {
            list: numbers.join(', '),
            auftraggeber: principal || t.subAuftraggeber,
          })}
        </p>
        <p>{t.subZeroResolveEnterHint}</p>
        <TextField
          autoFocus
          label={t.subZeroResolvePercentLabel}
          hint={t.subZeroResolvePercentHint}
          error={
            percentage === undefined
              ? fillPlaceholders(t.subZeroResolvePercentInvalid, limits)
              : undefined
          }
          inputMode="decimal"
          unit="%"
          value={typed}
          onChange={setTyped}
          onFocus={(event) => event.target.select()}
          className="max-w-72"
        />
        {amounts.length > 0 && (
          <ul className="divide-rule border-rule divide-y border-y">
            {amounts.map((amount, index) => (
              <li key={numbers[index]} className="flex justify-between gap-4 py-1.5">
                <span>{numbers[index]}</span>
                {amount > 0 ? (
                  <span className="font-semibold tabular-nums">
                    {formatMoney(amount, getCurrencyFormat(currency))}
                  </span>
                ) : (
                  <span className="text-red-700">{t.subZeroResolveStillZero}</span>
                )}
              </li>
            ))}
          </ul>
        )}
        <p className="text-ink-soft">{t.subZeroResolveStoredNote}</p>
      </div>
    </Dialog>
  )
}
