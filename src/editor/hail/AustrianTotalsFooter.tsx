import { formatMoney } from '../../engine/format'
import type { AustrianEstimateResult } from '../../engine/hail/austrianEngine'
import type { CurrencyFormat } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import { patchEstimate } from '../shared/patchEstimate'
import { RateFields } from '../shared/RateFields'
import { TypedNumberField } from '../shared/TypedNumberField'
import { AssignedField } from './AssignedField'
import { MAX_HAIL_RATE } from './HailTotalsFooter'

type Props = { result: AustrianEstimateResult; currency: CurrencyFormat }

/** What makes the price under the Austrian table. */
export function AustrianTotalsFooter({ result, currency }: Props) {
  const { t } = useI18n()
  return (
    <>
      <RateFields
        currency={currency}
        hourlyRate={result.ansatz}
        demontageRate={result.demontageAnsatz}
        hasDemontage={result.totalDemontageAW > 0}
        maxRate={MAX_HAIL_RATE}
      />
      <AssignedField
        subject={t.vorrichten}
        assignee="vorbereitungTechniker"
        isBilled={result.vorrichtenCost > 0}
      >
        <TypedNumberField
          label={t.vorrichten}
          unit={t.stdUnit}
          hint={formatMoney(result.vorrichtenCost, currency)}
          value={result.vorrichtenStd}
          onChange={(vorrichtenStd) => patchEstimate({ vorrichtenStd })}
        />
      </AssignedField>
      <AssignedField
        subject={t.kleinmaterial}
        assignee="materialTechniker"
        isBilled={result.kleinmaterialAmount > 0}
      >
        <TypedNumberField
          label={t.kleinmaterial}
          unit="%"
          hint={formatMoney(result.kleinmaterialAmount, currency)}
          value={result.kleinmaterialPercent}
          onChange={(kleinmaterialPercent) => patchEstimate({ kleinmaterialPercent })}
        />
      </AssignedField>
    </>
  )
}
