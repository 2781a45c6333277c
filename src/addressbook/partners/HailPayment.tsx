/*
 * Edits the default payment model inside a subcontractor form held by the parent. The kind of
 * payment steers which further questions appear: a fixed price asks none, and the share of
 * consumables is asked only for an hourly rate whose consumables go to the subcontractor.
 */
import type { PaymentModel } from '../../data/records/paymentModel'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { ConsumablesShareInput } from './ConsumablesShareInput'
import { PaymentModelFields } from './PaymentModelFields'
import type { SubFormProps } from './subcontractorForm'

/** What a subcontractor gets for hail jobs, and which parts of a job belong to it. */
export function HailPayment({ form, onChange }: SubFormProps) {
  const { t } = useI18n()
  const model = form.defaultPaymentModel ?? {}
  // onChange swaps the whole model, so the present one is spread first. From { type: 'aw_rate',
  // awRate: 50 }, a change of { subGetsConsumables: false } keeps the type and the 50.
  const change = (changes: PaymentModel) =>
    onChange({ defaultPaymentModel: { ...model, ...changes } })
  const isByHour = model.type === 'aw_rate'
  // Both checkboxes read a missing value as ticked, because only false counts as no. A model
  // without a type isn't 'fixed' either, so it shows them too. Hiding them doesn't clear the
  // answers already in the model.
  return (
    <div className="grid gap-2">
      <PaymentModelFields
        label={t.subHagelPaymentModel}
        hint={t.subPaymentModelHint}
        types={['aw_rate', 'percentage', 'fixed']}
        percentage={{ placeholder: '80', hint: t.subPercentageBaseFixed }}
        model={model}
        onChange={change}
      />
      {model.type !== 'fixed' && (
        <>
          <Checkbox
            label={t.subInclConsumables}
            hint={isByHour ? t.subInclConsumablesHintAwRate : t.subInclConsumablesHint}
            checked={model.subGetsConsumables !== false}
            onChange={(subGetsConsumables) => change({ subGetsConsumables })}
          />
          {isByHour && model.subGetsConsumables !== false && (
            <ConsumablesShareInput
              value={model.consumablesSharePct}
              onChange={(consumablesSharePct) => change({ consumablesSharePct })}
            />
          )}
          <Checkbox
            label={t.subInclVorbereitung}
            hint={t.subInclVorbereitungHint}
            checked={model.subGetsVorbereitung !== false}
            onChange={(subGetsVorbereitung) => change({ subGetsVorbereitung })}
          />
        </>
      )}
    </div>
  )
}
