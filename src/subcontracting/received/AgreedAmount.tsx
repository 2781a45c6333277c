import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { numberOrZero } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { describeSubPaymentModelShort } from '../../records/subPayment/termsTexts'
import { Button } from '../../ui/Button'
import { Figure } from '../../ui/Figure'
import { useRegion } from '../../ui/region'
import { AgreedAmountFields } from './AgreedAmountFields'
import type { ReceivedJob } from './describeReceivedJob'

/** What the principal owes, as his bill will name it. */
export function AgreedAmount({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const region = useRegion()
  const [isMending, setMending] = useState(false)
  const { amount, totals, model, isByModel, currency, isAmountOpen } = received
  const write = (money: number | undefined) =>
    formatMoney(numberOrZero(money), getCurrencyFormat(currency))
  const hasVat = numberOrZero(totals?.vatAmount) > 0
  const isAsked = isAmountOpen && amount <= 0
  return (
    <section className="grid gap-3">
      <div className="flex flex-wrap items-end gap-x-6 gap-y-1">
        <Figure large label={t.subAgreedAmount}>
          {amount > 0 ? write(amount) : '—'}
        </Figure>
        <div className="text-ink-soft min-w-0 flex-1 basis-64 tabular-nums">
          {(isByModel || amount <= 0) && <p>{describeSubPaymentModelShort(model, t, currency)}</p>}
          {hasVat && (
            <p>
              + {getVatLabel(t, region)} ({totals?.vatRate}%) {write(totals?.vatAmount)} ={' '}
              {write(totals?.gross)}
            </p>
          )}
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
