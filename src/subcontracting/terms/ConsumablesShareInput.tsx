import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { NumberField } from '../../ui/NumberField'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { getKeptPercentage } from './keptPercentage'

type Props = {
  value: number | undefined
  onChange: (share: number | undefined) => void
  /** Of the customer: who pays less for the material can pass on less of it. */
  discountPercent?: number
  className?: string
}

/** Which part of a job's consumables its subcontractor gets; all of them while the field is empty. */
export function ConsumablesShareInput({ discountPercent = 0, ...field }: Props) {
  const { t } = useI18n()
  const write = useWriteNumber()
  const paid = getKeptPercentage(discountPercent)
  const filled = { discount: write(discountPercent), share: write(paid) }
  return (
    <NumberField
      {...field}
      min={0}
      max={100}
      label={t.subConsumablesShareLabel}
      placeholder="100"
      hint={
        <>
          {t.subConsumablesShareHint}
          {discountPercent > 0 && (
            <span className="flex flex-wrap items-center gap-x-2">
              {fillPlaceholders(t.subConsumablesShareDiscountHint, filled)}
              <Button size="sm" variant="ghost" onClick={() => field.onChange(paid)}>
                {fillPlaceholders(t.subConsumablesShareApply, filled)}
              </Button>
            </span>
          )}
        </>
      }
    />
  )
}
