/*
 * Lets the user choose a way of payment and shows the one figure that belongs to it. The model
 * comes from the caller and goes back to him whole on each change, so nothing is stored here. The
 * type of the model decides which number field appears; without a type there is none.
 */
import { countsHours } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { SUB_PERCENT_MAX } from '../../records/subPayment/agreedPercent'
import type { PaymentModel } from '../../records/types/paymentModel'
import { NumberField } from '../../ui/NumberField'
import { RadioGroup } from '../../ui/RadioGroup'
import { useRegion } from '../../ui/region'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { getKeptPercentage } from './keptPercentage'

type Props = {
  label: string
  hint?: string
  /** Parking damage is never paid by the hour. */
  types: readonly NonNullable<PaymentModel['type']>[]
  /** What stands in an empty field for the percentage, and what it is taken of. */
  percentage: { placeholder: string; hint: string }
  model: PaymentModel
  /**
   * Gets the complete model, not just the changed field.
   */
  onChange: (model: PaymentModel) => void
}

/** How a subcontractor is paid. The figures of the other ways stay for whoever comes back to them. */
export function PaymentModelFields({ label, hint, types, percentage, model, onChange }: Props) {
  const { t } = useI18n()
  // Changes only the hint below the rate; the number goes into awRate either way.
  const isInHours = countsHours(useRegion())
  // Spreading the old model first keeps the other figures: 80 percent is still there after a
  // switch to fixed and back.
  const change = (changes: PaymentModel) => onChange({ ...model, ...changes })
  // Has a text for each type, while the types that the caller passes decide which are offered and
  // in what order.
  const labels = {
    aw_rate: t.subPayModelAwRate,
    percentage: t.subPayModelPercentage,
    fixed: t.subPayModelFixed,
  }
  // An empty field counts as 0, which hides the line about who keeps what.
  const share = model.percentage ?? 0
  const write = useWriteNumber()
  // A share of 80 leaves 20 for the user; 33.33 leaves 66.7, as the rest is rounded to one
  // decimal.
  const kept = { sub: write(share), user: write(getKeptPercentage(share)) }
  return (
    <div className="grid gap-2">
      <div>
        <h3 className="font-semibold">{label}</h3>
        {hint && <p className="text-ink-soft text-xs">{hint}</p>}
      </div>
      <RadioGroup
        look="buttons"
        hideLabel
        label={label}
        options={types.map((type) => ({ value: type, label: labels[type] }))}
        value={model.type}
        onChange={(type) => change({ type })}
      />
      {model.type === 'aw_rate' && (
        <NumberField
          min={0}
          label={t.subAwRateLabel}
          hint={isInHours ? t.pdfStundenansatz : t.subPayModelAwRateHint}
          placeholder="145"
          value={model.awRate}
          onChange={(awRate) => change({ awRate })}
        />
      )}
      {model.type === 'percentage' && (
        <NumberField
          min={0}
          max={SUB_PERCENT_MAX}
          label={t.subPercentageLabel}
          hint={
            <>
              {share > 0 && (
                <span className="text-ink block text-base">
                  {fillPlaceholders(t.subKeepsLabel, kept)}
                </span>
              )}
              {percentage.hint}
            </>
          }
          placeholder={percentage.placeholder}
          value={model.percentage}
          onChange={(share) => change({ percentage: share })}
        />
      )}
      {model.type === 'fixed' && (
        <NumberField
          min={0}
          label={t.subFixedAmountLabel}
          hint={t.subPayModelFixedHint}
          value={model.fixedAmount}
          onChange={(fixedAmount) => change({ fixedAmount })}
        />
      )}
    </div>
  )
}
