/*
 * Shows the amount agreed for a received job with its terms and gross line. While isAmountOpen
 * holds, it can be entered or corrected: with no amount yet the fields show at once, otherwise
 * they wait behind the edit button. AgreedAmountFields does the storing and calls back to close
 * them.
 */
import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Figure } from '../../ui/Figure'
import { GrossLine, TermsLine } from '../PayLines'
import { AgreedAmountFields } from './AgreedAmountFields'
import type { ReceivedJob } from './describeReceivedJob'

/** What the principal owes, as his bill will name it. */
export function AgreedAmount({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const [isMending, setMending] = useState(false)
  const { amount, totals, model, input, isByModel, currency, isAmountOpen } = received
  // An open job with amount 0 shows a dash, the hint and the fields. With 250 it shows the sum and
  // the edit button, and isMending decides about the fields.
  const isAsked = isAmountOpen && amount <= 0
  return (
    <section className="grid gap-3">
      <div className="flex flex-wrap items-end gap-x-6 gap-y-1">
        <Figure large label={t.subAgreedAmount}>
          {amount > 0 ? formatMoney(amount, getCurrencyFormat(currency)) : '—'}
        </Figure>
        <div className="text-ink-soft min-w-0 flex-1 basis-64 tabular-nums">
          {(isByModel || amount <= 0) && <TermsLine {...{ model, input, currency }} />}
          <GrossLine totals={totals} currency={currency} />
        </div>
        {isAmountOpen && !isAsked && !isMending && (
          <Button size="sm" onClick={() => setMending(true)}>
            {t.edit}
          </Button>
        )}
      </div>
      {isAsked && <p>{t.subAgreedAmountManualHint}</p>}
      {(isAsked || (isAmountOpen && isMending)) && (
        <AgreedAmountFields received={received} onStored={() => setMending(false)} />
      )}
    </section>
  )
}
