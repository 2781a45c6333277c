/*
 * Lets the user choose whether an hour has 10 or 12 work units, and rescales the entered work in
 * the same change.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { changeEstimate } from '../../state/openJob'
import { ToggleChip } from '../../ui/ToggleChip'
import { patchFields } from '../../utils/patchFields'
import { convertWork } from '../job/demontageUnits'
import { useJobTotals } from '../jobTotals'

const DIVIDERS = [10, 12]

/** The edition of the German list. Work that was entered in units stays as long as it was. */
export function DividerBar() {
  const { t } = useI18n()
  // Anything but 12 counts as 10, so one chip is always pressed.
  const current = useJobTotals().pins.divider === 12 ? 12 : 10
  // Going from 10 to 12 gives a factor of 1.2: 5 units of 6 minutes become 6 units of 5 minutes,
  // still 30 minutes. Divider and work must change together.
  const choose = (divider: number) =>
    changeEstimate((job) => patchFields(job, { divider, ...convertWork(job, divider / current) }))
  return (
    <div className="flex flex-wrap items-center gap-1.5 px-4 pb-2">
      <span className="text-ink-soft">{t['divider.label']}:</span>
      {DIVIDERS.map((divider) => (
        <ToggleChip
          key={divider}
          tone="accent"
          pressed={divider === current}
          onChange={() => choose(divider)}
        >
          {divider}er
        </ToggleChip>
      ))}
      <span className="text-ink-soft">
        (1 {t.aw} = {60 / current} min)
      </span>
    </div>
  )
}
