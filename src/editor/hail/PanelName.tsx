import { X } from 'lucide-react'
import { getPanelLabel } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { hasDamage } from '../../records/jobs/panelRules'
import { changeEstimate, changeOpenJob, recallJob, useOpenJob } from '../../state/openJob'
import { IconButton } from '../../ui/IconButton'
import { TextField } from '../../ui/TextField'
import { showToast } from '../../ui/toasts'
import { focusFirstCell } from '../shared/gridKeys'
import { findPanel, isCustomPanel, removeCustomPanel, updateHailPanel } from './panelChanges'
import { usePanel } from './usePanel'

type Props = { panelId: string }

/** Panels of the user's own are named here. */
export function PanelName({ panelId }: Props) {
  const { t } = useI18n()
  const panel = usePanel(panelId, (one) => ({
    name: getPanelLabel(one, t),
    customLabel: one.customLabel,
  }))
  if (!isCustomPanel(panelId)) {
    // Two lines of it are no higher than a row.
    return (
      <span className="block leading-[1.1] font-medium wrap-anywhere hyphens-auto">
        <WithSide name={panel?.name} />
      </span>
    )
  }
  return (
    <TextField
      data-panel-name
      look="cell"
      className="mr-0!"
      aria-label={t.customPanel}
      placeholder={t.customPanelPlaceholder}
      value={panel?.customLabel}
      onChange={(text) => updateHailPanel(panelId, { customLabel: text })}
      onKeyDown={(event) => event.key === 'Enter' && focusFirstCell(event.currentTarget)}
    />
  )
}

/**
 * Left and right stay with the part: alone in the next line they would seem to be another one's. Only
 * where large letters leave no room for both, they are better read there than not at all.
 */
function WithSide({ name = '' }: { name: string | undefined }) {
  const end = /\S+ \S{1,2}$/.exec(name)?.[0]
  if (!end) return name
  return (
    <>
      {name.slice(0, -end.length)}
      <span className="inline-block">{end}</span>
    </>
  )
}

/** Nobody is asked before; a slip is taken back afterwards, and only that. */
function removeWithUndo(panelId: string, t: TextTable) {
  const { session, currentEstimate } = useOpenJob.getState()
  const panel = findPanel(currentEstimate, panelId)
  changeEstimate((job) => removeCustomPanel(job, panelId))
  if (!panel || !hasDamage(panel)) return
  const putBack = () => {
    const job = recallJob(session)
    if (!job) return
    const customPanels = [...(job.currentEstimate.customPanels ?? []), panel]
    changeOpenJob(job.session, { currentEstimate: { ...job.currentEstimate, customPanels } })
  }
  const text = t.parkDamageRemoved.replace('{bauteil}', () => getPanelLabel(panel, t))
  showToast({ text, action: { label: t.vaultScanUndo, onClick: putBack } })
}

export function RemovePanelButton({ panelId }: Props) {
  const { t } = useI18n()
  if (!isCustomPanel(panelId)) return null
  return (
    <IconButton
      icon={X}
      size="sm"
      label={t.removeCustomPanel}
      onClick={() => removeWithUndo(panelId, t)}
    />
  )
}
