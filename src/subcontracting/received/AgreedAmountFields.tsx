/*
 * A form that stores either an agreed amount or a percentage share for a received job. A typed
 * amount takes precedence over a changed share, so one submit stores just one of them. The parent
 * hears of it through onStored.
 */
import { type SubmitEvent, useState } from 'react'
import { storeAgreedAmount, storeAgreedShare } from '../../invoicing/principals/storeAgreedTerms'
import { acceptsAgreedPercent } from '../../jobs/pricing/agreedShare'
import { useI18n } from '../../locales/LocaleProvider'
import { SUB_PERCENT_MAX, SUB_PERCENT_MIN } from '../../records/subPayment/agreedPercent'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { NumberField } from '../../ui/NumberField'
import { focusUnreadable } from '../../ui/unreadable'
import { useAction } from '../../ui/useAction'
import type { ReceivedJob } from './describeReceivedJob'

type Props = { received: ReceivedJob; onStored: () => void }

/** Where the principal's terms give nothing, both have agreed on an amount, or on a share of the job. */
export function AgreedAmountFields({ received, onStored }: Props) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const { job, origin, model, amount, currency } = received
  // The model's percentage can be edited only where ownTerms is 'model'; for other terms it is
  // ignored here.
  const ownShare = origin.ownTerms === 'model' ? model?.percentage : undefined
  // An existing share can be changed whatever the amount is. A new one is asked for only while
  // there is no amount and the job accepts a percentage.
  const isShareAsked = ownShare !== undefined || (amount <= 0 && acceptsAgreedPercent(job))
  const [share, setShare] = useState(ownShare)
  // Stays empty beside an own share, because a prefilled amount would count as typed and keep a
  // changed share from being stored. An amount of 700 without such a share is prefilled.
  const [typed, setTyped] = useState(ownShare || amount <= 0 ? undefined : amount)
  // Changing 70 to 75 makes this true; going back to 70, emptying the field or typing an amount
  // makes it false.
  const isShareMended = !typed && share !== undefined && share !== ownShare
  async function store() {
    if (isShareMended) await storeAgreedShare(job.id, share)
    else if (typed) await storeAgreedAmount(job.id, typed)
    // Reached only if storing did not throw, so after a failure the parent keeps the form open.
    onStored()
  }
  function submit(event: SubmitEvent<HTMLFormElement>) {
    event.preventDefault()
    if (!focusUnreadable(event.currentTarget) && (isShareMended || typed)) void run(store)
  }
  return (
    <form noValidate onSubmit={submit} className="grid gap-2">
      <div className="flex flex-wrap items-end gap-2">
        {isShareAsked && (
          <NumberField
            label={t.subZeroResolvePercentLabel}
            unit="%"
            min={SUB_PERCENT_MIN}
            max={SUB_PERCENT_MAX}
            value={share}
            onChange={setShare}
            className="w-32"
          />
        )}
        <NumberField
          label={t.subAgreedAmount}
          unit={currency}
          min={0}
          value={typed}
          onChange={setTyped}
          className="w-40"
        />
        <Button
          type="submit"
          variant={amount > 0 ? 'secondary' : 'primary'}
          busy={isBusy}
          disabled={!isShareMended && !typed}
        >
          {t.subAgreedAmountSave}
        </Button>
      </div>
      {problem && <Notice tone="error">{problem}</Notice>}
    </form>
  )
}
