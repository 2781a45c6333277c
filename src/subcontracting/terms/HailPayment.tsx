import type { PaymentModel } from '../../data/records/paymentModel'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { ConsumablesShareInput } from './ConsumablesShareInput'
import { PaymentModelFields } from './PaymentModelFields'

type Props = {
  model: PaymentModel
  onChange: (model: PaymentModel) => void
  label: string
  hint: string
  /** Of the customer of the job that is given away. */
  discountPercent?: number
  /** What the job lacks, so that the question about it means nothing. */
  hints?: { consumables?: string | undefined; preparation?: string | undefined }
}

/** What a subcontractor gets for hail jobs, and which parts of a job belong to it. */
export function HailPayment({ model, onChange, label, hint, discountPercent, hints = {} }: Props) {
  const { t } = useI18n()
  const change = (changes: PaymentModel) => onChange({ ...model, ...changes })
  const isByHour = model.type === 'aw_rate'
  return (
    <div className="grid gap-2">
      <PaymentModelFields
        label={label}
        hint={hint}
        types={['aw_rate', 'percentage', 'fixed']}
        percentage={{ placeholder: '80', hint: t.subPercentageBaseFixed }}
        model={model}
        onChange={change}
      />
      {model.type !== 'fixed' && (
        <>
          <Checkbox
            label={t.subInclConsumables}
            hint={
              hints.consumables ??
              (isByHour ? t.subInclConsumablesHintAwRate : t.subInclConsumablesHint)
            }
            checked={model.subGetsConsumables !== false}
            onChange={(subGetsConsumables) => change({ subGetsConsumables })}
          />
          {isByHour && model.subGetsConsumables !== false && (
            <ConsumablesShareInput
              discountPercent={discountPercent}
              value={model.consumablesSharePct}
              onChange={(consumablesSharePct) => change({ consumablesSharePct })}
            />
          )}
          <Checkbox
            label={t.subInclVorbereitung}
            hint={hints.preparation ?? t.subInclVorbereitungHint}
            checked={model.subGetsVorbereitung !== false}
            onChange={(subGetsVorbereitung) => change({ subGetsVorbereitung })}
          />
        </>
      )}
    </div>
  )
}
