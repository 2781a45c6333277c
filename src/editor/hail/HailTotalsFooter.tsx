import type { EstimateCalc } from '../../engine/hail/estimateCalc'
import { round2 } from '../../engine/money'
import type { CurrencyFormat } from '../../engine/types'
import { useSubFlags } from '../../jobs/subFlags'
import { useI18n } from '../../locales/LocaleProvider'
import { patchEstimate } from '../shared/patchEstimate'
import { RateFields } from '../shared/RateFields'
import { TypedNumberField } from '../shared/TypedNumberField'
import { AssignedField } from './AssignedField'
import { PreparationField } from './PreparationField'

/** An hour of hail repair never costs more. */
export const MAX_HAIL_RATE = 200

type Props = { calc: EstimateCalc; currency: CurrencyFormat }

/** What makes the price under a Swiss tariff or a flat rate. */
export function HailTotalsFooter({ calc, currency }: Props) {
  const { t } = useI18n()
  const { isVonSub } = useSubFlags()
  return (
    <>
      <RateFields
        currency={currency}
        hourlyRate={calc.effectiveHourlyRate}
        demontageRate={calc.effectiveDemontageRate || calc.effectiveHourlyRate}
        hasDemontage={calc.demontageAW > 0}
        maxRate={MAX_HAIL_RATE}
      />
      <AssignedField
        subject={t.verbrauchsmat}
        assignee="materialTechniker"
        isBilled={calc.consumables > 0}
      >
        <TypedNumberField
          fixed
          label={t.verbrauchsmat}
          unit={currency.symbol}
          value={round2(calc.consumables)}
          onChange={(consumablesOverride) => patchEstimate({ consumablesOverride })}
        />
      </AssignedField>
      {!isVonSub && <PreparationField preparationAW={calc.preparationAW} />}
    </>
  )
}
