import { getPanelLabel } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { CountCell } from '../shared/CountCell'
import type { DentBand } from './dentBands'
import { setDentCount } from './panelChanges'
import { usePanel } from './usePanel'

type Props = {
  panelId: string
  band: DentBand
  column: number
  look: 'cell' | 'box'
}

export function DentCell({ panelId, band: { size, label }, column, look }: Props) {
  const { t } = useI18n()
  const panel = usePanel(panelId, (one) => ({
    name: getPanelLabel(one, t),
    count: one.dentSizes?.[size],
    isNew: one.neuTeil,
  }))
  if (!panel) return null
  return (
    <CountCell
      look={look}
      label={`${panel.name}, ${t[label]}`}
      column={column}
      count={panel.count}
      isLocked={panel.isNew}
      onCount={(count) => setDentCount(panelId, size, count)}
    />
  )
}
