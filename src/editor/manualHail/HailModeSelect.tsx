/*
 * Draws the chips that choose how hail is billed and writes the choice to the open job through
 * setHailPricingMode. Which chip is pressed is read back from the job, so the component holds no
 * state of its own. The region of the job settings decides whether there is anything to choose.
 */
import { getHailPricingModes } from '../../engine/hail/hailPricingModes'
import { useJobSettings } from '../../jobs/jobSettings'
import { useI18n } from '../../locales/LocaleProvider'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { ToggleChip } from '../../ui/ToggleChip'
import { AU_HAIL_MODE_GROUPS, AU_TRIAGE_OPTION } from '../shared/auHailModes'
import { readFlatUnit, setHailPricingMode } from './setHailPricingMode'

type Option = typeof AU_TRIAGE_OPTION

/** Offered where there is a choice; a job that came from Australia keeps its mode elsewhere. */
export function HailModeSelect() {
  const { t } = useI18n()
  const region = useJobSettings((settings) => settings.region)
  const mode = useOpenJob((job) => job.currentEstimate.hailPricingMode)
  const unit = useOpenJob((job) => readFlatUnit(job.currentEstimate))
  // This return has to stay below the hooks, which React needs in the same order at each render.
  if (getHailPricingModes(region).length < 2) return null
  // An option without a flatUnit is pressed by its mode alone. The two for the whole car share the
  // mode FLAT, so they are told apart by the unit.
  const renderOption = (option: Option) => (
    <ToggleChip
      key={option.label}
      tone="accent"
      pressed={mode === option.mode && (!option.flatUnit || option.flatUnit === unit)}
      onChange={() =>
        changeEstimate((job) => setHailPricingMode(job, option.mode, option.flatUnit))
      }
    >
      {t[option.label]}
    </ToggleChip>
  )
  return (
    <div className="flex flex-wrap items-end gap-x-6 gap-y-3 px-4 pt-1 pb-4">
      {AU_HAIL_MODE_GROUPS.map(({ label, options }) => (
        <fieldset key={label}>
          <legend className="text-ink-soft mb-1 text-xs font-medium">{t[label]}</legend>
          <div className="flex gap-1.5">{options.map(renderOption)}</div>
        </fieldset>
      ))}
      {renderOption(AU_TRIAGE_OPTION)}
    </div>
  )
}
