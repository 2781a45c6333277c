/*
 * Shows a panel's work units, or a dash while it has no dents. The outer component asks for the
 * result; the inner one draws it, as plain text for a new part and as an editable cell otherwise.
 * An edit is stored as manualAW.
 */
import { memo } from 'react'
import { getPanelLabel } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { updateHailPanel } from '../hail/panelChanges'
import { usePanel } from '../hail/usePanel'
import { AwCell } from '../shared/AwCell'
import { useWorkText } from '../shared/useWorkText'
import { type PanelResult, usePanelResult } from './panelResults'

type Props = { panelId: string }

/** The work units of the panel's repair. */
export function PanelWork({ panelId }: Props) {
  const result = usePanelResult(panelId)
  if (!result?.totalDents) return <span className="text-ink-soft">–</span>
  // Spread into single props, so that memo compares the fields and not the identity of the result
  // object.
  return <RepairedPanelWork panelId={panelId} {...result} />
}

/** A key changes one panel, and all of them ask for their result. */
const RepairedPanelWork = memo(function RepairedPanelWork({
  panelId,
  aw,
  isManual,
  isOutOfTariff,
  size,
}: Props & PanelResult) {
  const { t } = useI18n()
  const write = useWorkText()
  const panel = usePanel(panelId, (one) => ({
    name: getPanelLabel(one, t),
    isNew: one.neuTeil === true,
  }))
  // While this panel's units are being edited, the size beside them is hidden.
  const isEditing = useOpenJob((job) => job.editingAWPanel === panelId)
  // Work units set by hand don't count for a new part.
  if (panel?.isNew) return <span className="font-semibold text-rose-700">{write(aw)}</span>
  return (
    <>
      {size !== undefined && !isEditing && (
        <span className="text-ink-soft mr-auto text-xs max-xl:hidden">Ø{size}mm</span>
      )}
      <AwCell
        panelId={panelId}
        panelName={panel?.name ?? ''}
        aw={aw}
        source={isManual ? 'manual' : 'tariff'}
        isOutOfTariff={isOutOfTariff}
        onChange={(manualAW) => updateHailPanel(panelId, { manualAW })}
      />
    </>
  )
})
