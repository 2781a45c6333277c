import { getPanelLabel } from '../../engine/format'
import { hasManualHours } from '../../engine/hail/austrianEngine'
import { billsNewParts } from '../../engine/hail/hailPanels'
import { useI18n } from '../../locales/LocaleProvider'
import { hasDamage } from '../../records/jobs/panelRules'
import type { JobPanel } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { AwCell } from '../shared/AwCell'
import { usePanelWork } from './hailTariff'
import { updateHailPanel } from './panelChanges'
import { usePanel } from './usePanel'

type Props = { panelId: string; unit?: string }

/** The work units of the panel's repair. */
export function PanelWork({ panelId, unit }: Props) {
  const { t } = useI18n()
  const panel = usePanel(panelId, (one) => ({ one }))?.one
  const isEditing = useOpenJob((job) => job.editingAWPanel === panelId)
  const isNewPartBilled = useOpenJob((job) => billsNewParts(job.currentEstimate.profileId))
  if (!panel) return null
  if (panel.neuTeil && !isNewPartBilled) {
    return <span className="font-semibold text-rose-700">{t.neuTeil}</span>
  }
  if (!hasDamage(panel) && !isEditing) return <span className="text-ink-soft">–</span>
  return <RepairedPanelWork panel={panel} panelId={panelId} unit={unit} />
}

function RepairedPanelWork({ panel, panelId, unit }: Props & { panel: JobPanel }) {
  const { t } = useI18n()
  const { aw, isOutOfTariff } = usePanelWork(panel)
  const isImported = useOpenJob(({ currentEstimate: { docImportBatch } }) =>
    Boolean(docImportBatch?.manualAwPanels?.includes(panelId)),
  )
  const manualSource = isImported ? 'imported' : 'manual'
  return (
    <AwCell
      panelId={panelId}
      panelName={getPanelLabel(panel, t)}
      aw={aw}
      source={hasManualHours(panel) ? manualSource : 'tariff'}
      isOutOfTariff={isOutOfTariff}
      unit={unit}
      onChange={(manualAW) => updateHailPanel(panelId, { manualAW })}
    />
  )
}
