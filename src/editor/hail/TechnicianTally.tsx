import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { useSettledJob, useSettledTotals } from '../jobTotals'
import { useWorkText } from '../shared/useWorkText'
import { toneOf } from './TechnicianBadge'
import { useAssignableTechnicians } from './technicians'
import { tallyTechnicians } from './technicianTally'

/** How much of the repair each technician has. */
export function TechnicianTally() {
  const { t } = useI18n()
  const technicians = useAssignableTechnicians()
  const job = useSettledJob().currentEstimate
  const totals = useSettledTotals()
  const write = useWorkText()
  const tally = technicians && tallyTechnicians(job, totals, technicians.names)
  if (!tally) return null
  const { sums, sharedPanels } = tally
  const shared = sharedPanels === 1 ? t.hagelTechSharedOne : t.hagelTechSharedMany
  const unit = totals.austrian ? t.stdUnit : t.aw
  return (
    <div className="border-rule min-h-control flex flex-wrap items-center gap-x-4 gap-y-1 border-t px-4 py-1">
      <span className="text-ink-soft">{t.hagelTechTallyLabel}:</span>
      {sums.map((amount, index) => (
        <span key={technicians.initials[index]} className="flex items-center gap-1.5 tabular-nums">
          <Badge tone={toneOf(index)} title={technicians.names[index]}>
            {technicians.initials[index]}
          </Badge>
          {write(amount)} {unit}
        </span>
      ))}
      {sharedPanels > 0 && (
        <span className="text-ink-soft ml-auto">{shared.replace('{n}', String(sharedPanels))}</span>
      )}
    </div>
  )
}
