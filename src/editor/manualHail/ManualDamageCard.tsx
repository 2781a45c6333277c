/*
 * Shows the hail modes and, below them, the input that belongs to the mode stored in the job.
 * Per-panel modes get the panel list and the removal items, or the ordering view in their place;
 * FLAT and TRIAGE each get one block of their own. A job whose mode is not a manual one falls
 * through to a flat-rate block or a hint to pick a method. The mode lives in the job, while the
 * ordering switch is local to the card.
 */
import { useState } from 'react'
import { isManualHailMode } from '../../engine/hail/hailPricingModes'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Card } from '../../ui/Card'
import { Notice } from '../../ui/Notice'
import { usePanelIds } from '../hail/usePanelIds'
import { PanelOrder } from '../shared/PanelOrder'
import { PanelReorderToggle } from '../shared/PanelReorderToggle'
import { PauschalBlock } from '../shared/PauschalBlock'
import { useJobMoney } from '../shared/useJobMoney'
import { HailModeSelect } from './HailModeSelect'
import { ManualPanels } from './ManualPanels'
import { RnRItems } from './RnRItems'
import { TriageTiers } from './TriageTiers'
import { VehiclePrice } from './VehiclePrice'

/** How the hail is billed, and the figures for it. */
export function ManualDamageCard() {
  const { t } = useI18n()
  const mode = useOpenJob((job) => job.currentEstimate.hailPricingMode)
  const { standardIds } = usePanelIds()
  const [reorderMode, setReorderMode] = useState(false)
  const isPerPanel = mode === 'MANUAL_PRICE' || mode === 'MANUAL_HOURS'
  // The switch keeps its position when the mode changes, so it is combined with isPerPanel here;
  // otherwise the ordering view could appear under FLAT or TRIAGE, where its toggle is not shown.
  const isOrdering = isPerPanel && reorderMode
  return (
    <Card
      flush
      title={t.damageInput}
      action={
        isPerPanel && (
          <PanelReorderToggle
            reorderMode={reorderMode}
            onToggleMode={() => setReorderMode(!reorderMode)}
          />
        )
      }
    >
      <HailModeSelect />
      {isOrdering && <PanelOrder panelIds={standardIds} />}
      {isPerPanel && !isOrdering && (
        // Fields of one mode must not keep what was typed in the other.
        <div key={mode}>
          <ManualPanels isByHours={mode === 'MANUAL_HOURS'} />
          <RnRItems isByHours={mode === 'MANUAL_HOURS'} />
        </div>
      )}
      {mode === 'FLAT' && <VehiclePrice />}
      {mode === 'TRIAGE' && <TriageTiers />}
      {!isManualHailMode(mode) && <NoMode />}
    </Card>
  )
}

/** Jobs from elsewhere may have a flat rate of the other regions. */
function NoMode() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  // Picking a mode above clears the flat-rate fields of the job, and this block then gives way to
  // the input of that mode.
  const isFlatRate = useOpenJob((job) => isPauschalRecord(job.currentEstimate))
  return isFlatRate ? (
    <PauschalBlock currency={currency} hint={t.pauschalVorbereitungHint} />
  ) : (
    <Notice className="m-4 mt-0">{t.hailPickMethodHint}</Notice>
  )
}
