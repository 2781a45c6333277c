import { useI18n } from '../../locales/LocaleProvider'
import type { PaymentModel } from '../../records/types/paymentModel'
import { Checkbox } from '../../ui/Checkbox'
import { ConsumablesShareInput } from './ConsumablesShareInput'
import { PaymentModelFields } from './PaymentModelFields'

type Props = {
  model: PaymentModel
  onChange: (model: PaymentModel) => void
  label: string
  hint?: string
  /** Where not all of them make sense. */
  types?: readonly NonNullable<PaymentModel['type']>[]
  /** Of the customer of the job that is given away. */
  discountPercent?: number
  /** Why the subcontractor can't get his part of it: the job has none, or the customer does it. */
  missing?: { consumables?: string | false | undefined; preparation?: string | false | undefined }
}

const ALL_TYPES = ['aw_rate', 'percentage', 'fixed'] as const

/** What a subcontractor gets for a job, and which parts of it belong to him. */
export function HailPayment({
  model,
  onChange,
  label,
  hint,
  types = ALL_TYPES,
  discountPercent,
  missing = {},
}: Props) {
  const { t } = useI18n()
  const change = (changes: PaymentModel) => onChange({ ...model, ...changes })
  const isByHour = model.type === 'aw_rate'
  return (
    <div className="grid gap-2">
      <PaymentModelFields
        label={label}
        hint={hint}
        types={types}
        percentage={{ placeholder: '80', hint: t.subPercentageBaseFixed }}
        model={model}
        onChange={change}
      />
      {model.type !== 'fixed' && (
        <>
          <Checkbox
            disabled={Boolean(missing.consumables)}
            label={t.subInclConsumables}
            hint={
              missing.consumables ||
              (isByHour ? t.subInclConsumablesHintAwRate : t.subInclConsumablesHint)
            }
            checked={!missing.consumables && model.subGetsConsumables !== false}
            onChange={(subGetsConsumables) => change({ subGetsConsumables })}
          />
          {isByHour && !missing.consumables && model.subGetsConsumables !== false && (
            <ConsumablesShareInput
              discountPercent={discountPercent}
              value={model.consumablesSharePct}
              onChange={(consumablesSharePct) => change({ consumablesSharePct })}
            />
          )}
          <Checkbox
            disabled={Boolean(missing.preparation)}
            label={t.subInclVorbereitung}
            hint={missing.preparation || t.subInclVorbereitungHint}
            checked={!missing.preparation && model.subGetsVorbereitung !== false}
            onChange={(subGetsVorbereitung) => change({ subGetsVorbereitung })}
          />
        </>
      )}
    </div>
  )
}
