import type { ReactNode } from 'react'
import { isChOrAtRegion } from '../../engine/regions/regionDefaults'
import { getTaxRegion } from '../../engine/taxTreatment'
import type { CurrencyFormat } from '../../engine/types'
import { readNumber } from '../../engine/values'
import { useJobSettings } from '../../jobs/jobSettings'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Notice } from '../../ui/Notice'
import { ToggleChip } from '../../ui/ToggleChip'
import { patchEstimate } from './patchEstimate'
import { TypedNumberField } from './TypedNumberField'

type Props = {
  currency: CurrencyFormat
  /** What else there is to enter by hand on such a job. */
  hint: ReactNode
}

/** A job without tariff table: the repair is one figure, in work units or as money. */
export function PauschalBlock({ currency, hint }: Props) {
  const { t } = useI18n()
  const region = useJobSettings((settings) => settings.region)
  const { pauschalMode, pauschalAW, pauschalCHF } = useOpenJob((job) => job.currentEstimate)
  const isMoney = pauschalMode === 'CHF'
  const offersUnits = useOpenJob((job) => isChOrAtRegion(getTaxRegion(job.currentEstimate, region)))
  const money = currency.code
  return (
    <div className="grid gap-3 px-4 pt-1 pb-4">
      <Notice>{t.pauschalModeHint}</Notice>
      {(offersUnits || !isMoney) && (
        <div className="flex gap-1.5">
          <ToggleChip
            tone="accent"
            pressed={!isMoney}
            onChange={() => patchEstimate({ pauschalMode: 'AW', pauschalCHF: undefined })}
          >
            {t.pauschalModeAW}
          </ToggleChip>
          <ToggleChip
            tone="accent"
            pressed={isMoney}
            onChange={() => patchEstimate({ pauschalMode: 'CHF', pauschalAW: undefined })}
          >
            {t.pauschalModeMoney.replaceAll('{currency}', money)}
          </ToggleChip>
        </div>
      )}
      <TypedNumberField
        key={String(isMoney)}
        className="max-w-56"
        label={`${t.ausbeulenPauschal} — ${isMoney ? money : t.aw}`}
        value={readNumber(isMoney ? pauschalCHF : pauschalAW)}
        onChange={(value) => patchEstimate({ [isMoney ? 'pauschalCHF' : 'pauschalAW']: value })}
      />
      <p className="text-ink-soft">{hint}</p>
    </div>
  )
}
