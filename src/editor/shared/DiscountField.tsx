/*
 * Edits the job's discount in percent and, when it is above 0, shows the amount it comes to in the
 * label. Both figures arrive as props; a change goes straight to the open job.
 */
import { memo } from 'react'
import { formatNumber } from '../../engine/format'
import type { CurrencyFormat } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import type { JobPayload } from '../../records/types/estimate'
import { changeEstimate } from '../../state/openJob'
import { TypedNumberField } from './TypedNumberField'

type Props = { percent: number; amount: number; currency: CurrencyFormat }

/**
 * A discount of 0 shows as an empty field, and undefined from the field is stored as 0.
 */
export const DiscountField = memo(function DiscountField({ percent, amount, currency }: Props) {
  const { t } = useI18n()
  return (
    <TypedNumberField
      label={percent > 0 ? `${t.rabatt} (${formatNumber(amount, currency)})` : t.rabatt}
      unit="%"
      max={100}
      placeholder="0"
      value={percent || undefined}
      onChange={(discount = 0) => changeEstimate((job) => setDiscount(job, discount))}
    />
  )
})

/**
 * The job type decides which property holds the percentage; the other is left as it was.
 */
const setDiscount = (job: JobPayload, discount: number): JobPayload =>
  job.jobType === 'PARKSCHADEN'
    ? { ...job, parkDiscountPercent: discount }
    : { ...job, discountUsed: discount }
