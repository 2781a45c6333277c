import { getPanelLabel } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { hasDamage } from '../../records/jobs/panelRules'
import { updateHailPanel } from './panelChanges'
import { type BadgeLook, TechnicianBadge } from './TechnicianBadge'
import { usePanel } from './usePanel'

/** Who repairs a panel. Nobody repairs a new part. */
export function PanelTechnician({ panelId, look }: { panelId: string; look: BadgeLook }) {
  const { t } = useI18n()
  const panel = usePanel(panelId, (one) => ({
    name: getPanelLabel(one, t),
    techniker: one.techniker,
    isNew: one.neuTeil,
    hasWork: hasDamage(one),
  }))
  if (!panel || panel.isNew) return null
  return (
    <TechnicianBadge
      look={look}
      subject={panel.name}
      value={panel.techniker}
      isQuiet={!panel.hasWork}
      onChange={(techniker) => updateHailPanel(panelId, { techniker })}
    />
  )
}
