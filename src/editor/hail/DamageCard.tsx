import { Plus } from 'lucide-react'
import type { MouseEvent } from 'react'
import { flushSync } from 'react-dom'
import { useI18n } from '../../locales/LocaleProvider'
import { changeEstimate } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { DamageFrame } from '../shared/DamageFrame'
import { useHasLines } from '../shared/PanelGrid'
import { AssignRestMenu } from './AssignRestMenu'
import { GridHints } from './GridHints'
import { GridSums } from './GridSums'
import { HailGrid } from './HailGrid'
import { ImportEstimateButton } from './ImportEstimateButton'
import { createCustomPanel } from './panelChanges'
import { TechnicianHint } from './TechnicianHint'
import { TechnicianTally } from './TechnicianTally'
import { usePanelIds } from './usePanelIds'

/** Where the damage is entered: by panel, or as one figure. */
export function DamageCard() {
  const { t } = useI18n()
  const { standardIds } = usePanelIds()
  // In the table it is the head of a column.
  const hasLines = useHasLines()
  return (
    <DamageFrame
      panelIds={standardIds}
      pauschalHint={t.pauschalVorbereitungHint}
      action={
        <>
          <ImportEstimateButton />
          {hasLines && <AssignRestMenu />}
        </>
      }
    >
      <Damage />
    </DamageFrame>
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
