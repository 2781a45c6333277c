/*
 * Describes the replacement car of a case that is already billed, as one summary line with a
 * notice for each warning.
 */
import type { SplitCars, SplitFacts } from '../../../invoicing/split/readSplitFacts'
import { useI18n } from '../../../locales/LocaleProvider'
import { Notice } from '../../../ui/Notice'
import { useRegion } from '../../../ui/region'
import { describeBilledCar } from './describeBilledCar'

type Props = { facts: SplitFacts; cars: SplitCars | undefined }

export function BilledCar({ facts, cars }: Props) {
  const { t } = useI18n()
  // The warnings serve as keys below, so two with the same text would clash.
  const { summary, warnings } = describeBilledCar(facts, cars, t, useRegion())
  return (
    <div className="grid gap-2">
      <p className="text-ink-soft">{summary}</p>
      {warnings.map((warning) => (
        <Notice key={warning} tone="warning">
          {warning}
        </Notice>
      ))}
    </div>
  )
}
