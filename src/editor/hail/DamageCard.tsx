import { Plus } from 'lucide-react'
import { lazy, type MouseEvent, Suspense, useState } from 'react'
import { flushSync } from 'react-dom'
import { changeEstimate, useOpenJob } from '../../app/state/openJob'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { useI18n } from '../../locales/LocaleProvider'
import { translateKey } from '../../locales/translateKey'
import { Button } from '../../ui/Button'
import { Card } from '../../ui/Card'
import { useHasLines } from '../shared/PanelGrid'
import { PanelReorderToggle } from '../shared/PanelReorderToggle'
import { PauschalBlock } from '../shared/PauschalBlock'
import { useJobMoney } from '../shared/useJobMoney'
import { AssignRestMenu } from './AssignRestMenu'
import { GridHints } from './GridHints'
import { GridSums } from './GridSums'
import { HailGrid } from './HailGrid'
import { createCustomPanel } from './panelChanges'
import { TechnicianHint } from './TechnicianHint'
import { TechnicianTally } from './TechnicianTally'
import { usePanelIds } from './usePanelIds'

const PanelReorderList = lazy(async () => ({
  default: (await import('../shared/PanelReorderList')).PanelReorderList,
}))

/** Where the damage is entered: by panel, or as one figure. */
export function DamageCard() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const isFlatRate = useOpenJob((job) => isPauschalRecord(job.currentEstimate))
  const hasLines = useHasLines()
  const [reorderMode, setReorderMode] = useState(false)
  if (isFlatRate) {
    return (
      <Card title={t.damageInput} flush>
        <PauschalBlock currency={currency} hint={t.pauschalVorbereitungHint} />
      </Card>
    )
  }
  const actions = (
    <>
      {/* In the table it is the head of a column. */}
      {hasLines && !reorderMode && <AssignRestMenu />}
      <PanelReorderToggle
        reorderMode={reorderMode}
        onToggleMode={() => setReorderMode(!reorderMode)}
      />
    </>
  )
  return (
    <Card title={t.damageInput} action={actions} flush>
      {reorderMode ? <PanelOrder /> : <Damage />}
    </Card>
  )
}

function Damage() {
  const { standardIds, customIds, allowsCustom } = usePanelIds()
  return (
    <>
      <TechnicianHint />
      <HailGrid panelIds={[...standardIds, ...customIds]} />
      <GridSums action={allowsCustom && <AddPanelButton />} />
      <TechnicianTally />
      <GridHints />
    </>
  )
}

function PanelOrder() {
  const { t } = useI18n()
  const { standardIds } = usePanelIds()
  const panels = standardIds.map((id) => ({ id, name: translateKey(t, id, id) }))
  return (
    <Suspense>
      <PanelReorderList panels={panels} />
    </Suspense>
  )
}

/** The new row waits for its name. */
function AddPanelButton() {
  const { t } = useI18n()
  function add({ currentTarget }: MouseEvent<HTMLElement>) {
    flushSync(() => changeEstimate(createCustomPanel))
    const names = currentTarget.closest('section')?.querySelectorAll<HTMLElement>(NEW_PANEL_NAME)
    names?.item(names.length - 1).focus()
  }
  return (
    <Button variant="ghost" size="sm" icon={Plus} className="-ml-2" onClick={add}>
      {t.hailAddCustomPanel}
    </Button>
  )
}

const NEW_PANEL_NAME = 'input[data-panel-name]'
