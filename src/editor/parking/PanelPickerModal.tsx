/*
 * Offers car panels by search, by button, by a click on the drawing or by a typed name. Inside the
 * dialog, listed panels are handled by id, and `select` turns the id into the stored name just
 * before the callback, while a typed name goes out trimmed and marked as custom. The search text
 * drives two things: the list of hits, which takes the place of the car as long as the text isn't
 * blank, and the proposal in the field for an own name.
 */
import { Search } from 'lucide-react'
import { type ReactNode, type SubmitEvent, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import {
  findParkPanelId,
  getPanelDisplayLabel,
  isCustomParkPanel,
  PANEL_PICKER_GROUPS,
  searchParkPanels,
  translateParkPanel,
} from '../../records/jobs/parkPanels'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Dialog } from '../../ui/Dialog'
import { EnterKey } from '../../ui/Kbd'
import { TextField } from '../../ui/TextField'
import { ParkingCarDiagram } from './ParkingCarDiagram'

type Props = {
  /** Gets the name under which damages store the panel. The dialog stays open. */
  onSelect: (panelName: string, isCustom: boolean) => void
  onClose: () => void
  /** Stored names of the panels that are damaged already. They can be chosen again. */
  usedPanels?: readonly string[]
}

export function PanelPickerModal({ onSelect, onClose, usedPanels = [] }: Props) {
  const { t, pdfFullLabels } = useI18n()
  const [search, setSearch] = useState('')
  // Stays undefined until someone edits the field for an own name. From then on it wins over the
  // search text even when empty, since `??` passes over null and undefined only. So clearing a
  // proposed `Stossstange` leaves the field empty instead of filling it again.
  const [typedName, setTypedName] = useState<string>()
  const isSearching = search.trim() !== ''
  const hits = isSearching ? searchParkPanels(search, t, pdfFullLabels) : []
  // Who looked for a panel that the list lacks needn't type its name again.
  const ownName = typedName ?? (isSearching && hits.length === 0 ? search : '')

  // Buttons and drawing are marked by id, so the stored names are looked up first. A name without
  // an id becomes an empty array, which `flatMap` drops, and names that lead to the same id mark
  // one panel.
  const used = new Set(usedPanels.flatMap((name) => findParkPanelId(name, t) ?? []))
  const select = (id: string) => onSelect(getPanelDisplayLabel(id), isCustomParkPanel(id))
  // Used for the hits and for the groups around the car, so a used panel looks the same in both
  // and can still be clicked.
  const button = (id: string, after?: ReactNode) => (
    <Button
      key={id}
      onClick={() => select(id)}
      className={cx('w-full', used.has(id) && 'border-rose-400! bg-rose-50! text-rose-700!')}
    >
      {translateParkPanel(id, t)}
      {after}
    </Button>
  )
  const buttons = (ids: readonly string[]) => ids.map((id) => button(id))

  // The search and the own name are separate forms, so that Enter does a different thing in each:
  // it chooses the first hit, or adds the typed name. Without a hit `hits[0]` is undefined and
  // Enter in the search does nothing. Hits and car share one grid cell, which keeps the height
  // steady, but below the `sm` width the car is taken out of the layout altogether.
  return (
    <Dialog title={t.parkSelectPanel} size="lg" onClose={onClose} closeOnBackdrop>
      <div className="grid gap-4">
        <form onSubmit={onEnter(() => hits[0] && select(hits[0]))}>
          <TextField
            type="search"
            icon={Search}
            label={t.parkSearchPanel}
            hideLabel
            placeholder={t.parkSearchPanel}
            value={search}
            onChange={setSearch}
          />
        </form>
        {/* The car keeps its room while a search hides it, so that the dialog doesn't jump. */}
        <div className="grid *:[grid-area:1/1]">
          {isSearching && (
            <div className="grid grid-cols-2 content-start gap-2 sm:grid-cols-3">
              {hits.map((id, index) => button(id, index === 0 && <EnterKey />))}
              {hits.length === 0 && <p className="text-ink-soft">{t.keinTreffer}</p>}
            </div>
          )}
          <div className={cx(COLUMNS, isSearching && 'invisible max-sm:hidden')}>
            <div className="grid gap-2">{buttons(PANEL_PICKER_GROUPS.left)}</div>
            <div className="grid justify-items-center gap-2 max-sm:order-first max-sm:col-span-2">
              {buttons(PANEL_PICKER_GROUPS.front)}
              <ParkingCarDiagram usedPanelIds={used} onPanelClick={onSelect} />
              {buttons(PANEL_PICKER_GROUPS.centre)}
            </div>
            <div className="grid gap-2">{buttons(PANEL_PICKER_GROUPS.right)}</div>
          </div>
        </div>
        <form
          className="flex items-end gap-2"
          onSubmit={onEnter(() => ownName.trim() && onSelect(ownName.trim(), true))}
        >
          <TextField
            label={t.parkCustomPanel}
            placeholder={t.customPanelPlaceholder}
            value={ownName}
            onChange={setTypedName}
            className="grow"
          />
          <Button type="submit" disabled={!ownName.trim()}>
            {t.parkCustomPanelAdd}
          </Button>
        </form>
      </div>
    </Dialog>
  )
}

/**
 * On narrow screens there are two columns, and the block with the car comes first and spans both.
 * From `sm` on the car has a middle column of 300px. This constant and `onEnter` may stand below
 * the component because they are read only when it renders.
 */
const COLUMNS = 'grid grid-cols-2 items-center gap-2 sm:grid-cols-[1fr_300px_1fr] sm:gap-4'

/**
 * Prevents the default first, since the browser would otherwise submit the form itself and load
 * the page anew. The result of `act` is ignored, which lets callers pass short `condition &&
 * call()` expressions.
 */
const onEnter = (act: () => unknown) => (event: SubmitEvent<HTMLFormElement>) => {
  event.preventDefault()
  act()
}
