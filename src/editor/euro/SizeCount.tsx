/*
 * Binds one count field to one size of one panel. The tariff decides how a column number maps to
 * the stored count, both for reading and for writing, so this code works under either list.
 */
import { getPanelLabel } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { changeEstimate } from '../../state/openJob'
import { findPanel, patchPanel } from '../hail/panelChanges'
import { usePanel } from '../hail/usePanel'
import { CountCell } from '../shared/CountCell'
import { useTariff } from './tariffs'

type Props = { panelId: string; column: number; look: 'cell' | 'tile' }

/** How many dents of one size a panel has. Those of a new part are billed too. */
export function SizeCount({ panelId, column, look }: Props) {
  const { t } = useI18n()
  const tariff = useTariff()
  const panel = usePanel(panelId, (one) => ({
    name: getPanelLabel(one, t),
    count: tariff.readCount(one, column) ?? 0,
  }))
  if (!panel) return null
  const size = `${tariff.listSizes(t)[column]}${tariff.sizeUnit}`
  return (
    <CountCell
      look={look}
      label={look === 'tile' ? size : `${panel.name}, ${size}`}
      column={column}
      count={panel.count}
      onCount={(count) =>
        changeEstimate((job) => {
          // The panel is looked up afresh in the job being changed, so the count is set on its
          // latest state. If it is gone, the job is returned unchanged.
          const newest = findPanel(job, panelId)
          return newest ? patchPanel(job, panelId, tariff.setCount(newest, column, count)) : job
        })
      }
    />
  )
}
