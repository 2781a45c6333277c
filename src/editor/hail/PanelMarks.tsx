import { findTechnicianIndex } from '../../engine/technicians/technicians'
import { useI18n } from '../../locales/LocaleProvider'
import { hasDamage } from '../../records/jobs/panelRules'
import { type SurchargeParts, WITH_ALUMINIUM } from './surchargeParts'
import { useAssignableTechnicians } from './technicians'
import { usePanel } from './usePanel'

/** In small words what the closed line of a panel does not show: surcharges and technician. */
export function PanelMarks({ panelId }: { panelId: string }) {
  const { t } = useI18n()
  const technicians = useAssignableTechnicians()
  const panel = usePanel(panelId, (one) => {
    const surcharges: SurchargeParts<string | false | undefined> = {
      aluminium: (one.aluminium || one.hfSteel) && t.aluHf,
      hfSteel: WITH_ALUMINIUM,
      glueTech: one.glueTech && hasDamage(one) && t.glueTech,
      vordrucken: one.vordrucken && t.vordrucken,
    }
    return {
      surcharges: Object.values(surcharges).filter(Boolean).join(' · '),
      techniker: one.techniker,
    }
  })
  const index = findTechnicianIndex(panel?.techniker, technicians?.names ?? [])
  const initials = index === null ? undefined : technicians?.initials[index]
  if (!panel?.surcharges && !initials) return null
  return (
    <span className="flex gap-1.5 text-xs font-medium group-data-in-use/line:hidden">
      <span className="truncate text-emerald-800 empty:hidden">{panel?.surcharges}</span>
      <span className="text-ink-soft">{initials}</span>
    </span>
  )
}
