import { type ReactNode, useState } from 'react'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Card } from '../../ui/Card'
import { PanelOrder } from './PanelOrder'
import { PanelReorderToggle } from './PanelReorderToggle'
import { PauschalBlock } from './PauschalBlock'
import { useJobMoney } from './useJobMoney'

type Props = {
  /** Those that can be put in another order. */
  panelIds: readonly string[]
  /** What else there is to enter by hand where the repair is one figure. */
  pauschalHint: string
  action?: ReactNode
  children: ReactNode
}

/** Where the damage is entered: by panel, or as one figure. */
export function DamageFrame({ panelIds, pauschalHint, action, children }: Props) {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const isFlatRate = useOpenJob((job) => isPauschalRecord(job.currentEstimate))
  const [reorderMode, setReorderMode] = useState(false)
  if (isFlatRate) {
    return (
      <Card title={t.damageInput} flush>
        <PauschalBlock currency={currency} hint={pauschalHint} />
      </Card>
    )
  }
  const actions = (
    <>
      {!reorderMode && action}
      <PanelReorderToggle
        reorderMode={reorderMode}
        onToggleMode={() => setReorderMode(!reorderMode)}
      />
    </>
  )
  return (
    <Card title={t.damageInput} action={actions} flush>
      {reorderMode ? <PanelOrder panelIds={panelIds} /> : children}
    </Card>
  )
}
