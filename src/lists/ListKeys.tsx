import type { TextTable } from '../locales/types'
import { type KeyMeaning, KeysHelp } from '../ui/KeysHelp'
import { canSelect } from './canSelect'
import { useJobList } from './loadEstimatesList'
import { listKeyActions, useRowParts } from './rowParts'
import { useSelection } from './selection'

/** What `useRowKeys` listens to. */
export function ListKeys() {
  const parts = useRowParts()

  /** The actions name themselves, each by the first job that offers it. */
  function listActions(t: TextTable) {
    const { jobs = [] } = useJobList.getState()
    const labels = new Map<string, string>()
    for (const { key = '', describe } of listKeyActions(parts)) {
      const job = labels.has(key) ? undefined : jobs.find((one) => describe(one, t))
      const label = job && describe(job, t)?.label
      if (label) labels.set(key, label)
    }
    return [...labels].map(([key, label]): KeyMeaning => [[key], label])
  }

  const listKeys = (t: TextTable): readonly KeyMeaning[] => [
    [['↓', '↑', 'j', 'k'], t.keysRows],
    [['Enter'], t.documentsOpen],
    ...(canSelect(parts) ? listSelecting(t) : []),
    [['.'], t.invoiceTableActions],
    ...listActions(t),
    [['/'], t.keysSearch],
    [[t.globalSearchKeys], t.globalSearchButtonTitle],
  ]
  const hasRows = useSelection(({ page }) => page.length > 0)
  return hasRows && <KeysHelp listKeys={listKeys} />
}

const listSelecting = (t: TextTable): readonly KeyMeaning[] => [
  [['x'], t.selectJob],
  [['Shift', '↓', '↑'], t.selectRange],
  [['Esc'], t.clearSelection],
]
