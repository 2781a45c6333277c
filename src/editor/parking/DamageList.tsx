/*
 * Shows the damages of the open job beside the car diagram and keeps what the list itself must
 * remember: the unfolded row, the newest item and whether the panel picker is open. The items live
 * in the open job store and are changed through changeItems. A new panel from the car or the
 * picker goes to add, which stores the item, unfolds its row and moves there; a panel on the car
 * that is damaged already goes to open. SMART and BVAT show a card per panel, other modes a row
 * per item, so the key of a row depends on the mode.
 */
import { Plus } from 'lucide-react'
import { useCallback, useState } from 'react'
import { flushSync } from 'react-dom'
import { useShallow } from 'zustand/react/shallow'
import { type ParkMode, readParkMode } from '../../engine/parking/parkModes'
import { trimmedText } from '../../engine/values'
import { getCurrentPricing } from '../../jobs/pricing/currentPricing'
import { getParkAnsatz } from '../../jobs/pricing/parkingJobs'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { gridCell } from '../shared/gridKeys'
import { useJobMoney } from '../shared/useJobMoney'
import { useStartInGrid } from '../shared/useStartInGrid'
import { changeItems } from './changeParkJob'
import { DamagedCar } from './DamagedCar'
import { FlatPriceLink } from './FlatPrice'
import { goOnToNextValue } from './goOnToNextValue'
import { goToDamage } from './goToDamage'
import { ItemRow } from './ItemRow'
import { PanelCard } from './PanelCard'
import { PanelPickerModal } from './PanelPickerModal'
import { createItem, isOnPanel, listItems } from './parkItemChanges'
import { useAwList } from './useParkTables'

/** The damages of the car, and the way to add one. */
export function DamageList() {
  const { t } = useI18n()
  const mode = useOpenJob((job) => readParkMode(job.currentEstimate.parkPricingMode))
  // The selector builds a new array on each run. useShallow compares the names one by one, so
  // typing a price or a count does not render the whole list again.
  const names = useOpenJob(useShallow((job) => listPanelNames(job.currentEstimate)))
  const isList = mode === 'SMART' || mode === 'BVAT'
  const [isPicking, setPicking] = useState(false)
  const [newId, setNewId] = useState<string>()
  const folding = useFolding()
  const list = useStartInGrid()

  function add(panelName: string, isCustom: boolean) {
    const item = createItem(panelName, isCustom)
    const id = item.id ?? ''
    // React has to render the new row before goToDamage looks for it. Without flushSync these
    // updates would still be waiting when the next statement runs.
    flushSync(() => {
      changeItems((items) => [...items, item])
      // This has to be the key that the rows ask isOpen about: the panel name for a card, the item
      // id for a row.
      folding.open(isList ? panelName : id)
      setNewId(id)
      setPicking(false)
    })
    goToDamage(id)
  }
  function open(panelName: string) {
    const items = listItems(useOpenJob.getState().currentEstimate)
    const index = items.findIndex(isOnPanel(panelName))
    // An item without an id goes by its position, as in ItemRows. If the first item on the panel
    // is third in the list and has no id, the row is "2".
    const row = isList ? panelName : (items[index]?.id ?? String(index))
    flushSync(() => folding.open(row))
    goToDamage(row)
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys belong to the fields inside
    <div ref={list} onKeyDown={goOnToNextValue}>
      <DamagedCar panelNames={names} onAdd={add} onOpen={open}>
        {names.length > 0 && (
          <ul aria-label={t.parkschadenTitle} className="border-rule border-t">
            {isList ? (
              <PanelCards names={names} folding={folding} />
            ) : (
              <ItemRows mode={mode} newId={newId} folding={folding} />
            )}
          </ul>
        )}
        <div className="flex flex-wrap justify-between px-4 py-2">
          <Button
            {...gridCell(0)}
            data-add-damage
            variant="ghost"
            icon={Plus}
            className="-ml-3"
            onClick={() => setPicking(true)}
          >
            {isList && names.length > 0 ? t.parkBvatAddPanel : t.parkAddDamage}
          </Button>
          <FlatPriceLink />
        </div>
      </DamagedCar>
      {isPicking && (
        <PanelPickerModal usedPanels={names} onSelect={add} onClose={() => setPicking(false)} />
      )}
    </div>
  )
}

/**
 * Several items may sit on one panel, and the Set keeps the first place of each name: items on A,
 * B and A give A, B.
 */
const listPanelNames = (job: Parameters<typeof listItems>[0]) => [
  ...new Set(listItems(job).map((item) => trimmedText(item.panelName))),
]

type Folding = ReturnType<typeof useFolding>

function PanelCards({ names, folding }: { names: readonly string[]; folding: Folding }) {
  const awList = useAwList()
  const ansatz = useOpenJob((job) => getParkAnsatz(job.currentEstimate, getCurrentPricing(job)))
  const { currency } = useJobMoney()
  // The cards can't work out a figure without the list, so nothing is drawn until there is one.
  if (!awList) return null
  return names.map((name) => (
    <PanelCard
      key={name}
      panelName={name}
      list={awList}
      ansatz={ansatz}
      currency={currency}
      isOpen={folding.isOpen(name)}
      onToggle={folding.toggle}
    />
  ))
}

type RowsProps = { mode: ParkMode; newId: string | undefined; folding: Folding }

function ItemRows({ mode, newId, folding }: RowsProps) {
  const items = useOpenJob(useShallow((job) => listItems(job.currentEstimate)))
  const { currency } = useJobMoney()
  return items.map((item, index) => {
    const id = item.id ?? String(index)
    return (
      <ItemRow
        key={id}
        item={item}
        id={id}
        mode={mode}
        currency={currency}
        isNew={id === newId}
        isOpen={folding.isOpen(id)}
        onToggle={folding.toggle}
      />
    )
  })
}

/** Only the damage in use lies open, so that thirty of them stay in sight. */
function useFolding() {
  const [inUse, setInUse] = useState<string>()
  // The update function reads the current value itself, so the callback needs no dependencies and
  // stays the same. The memoised rows rely on that.
  const toggle = useCallback((id: string) => setInUse((now) => (now === id ? undefined : id)), [])
  // isOpen is a new function on each render. Rows therefore get its result as a boolean, and a
  // click renders just the row that closes and the one that opens.
  return { isOpen: (id: string) => id === inUse, open: setInUse, toggle }
}
