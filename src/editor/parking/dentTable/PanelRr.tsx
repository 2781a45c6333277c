/*
 * Shows the removal work of one panel with its cost and lets the user add, re-time and delete
 * positions. The rows come from the open job, while names and default hours come from the
 * catalogue in the settings passed in. Each edit goes back through changeEstimate, and the new job
 * state draws the rows again. A typed name becomes a catalogue position through addCustomRrItem,
 * unless the catalogue has it already. Local state holds only whether the naming form is open.
 */
import { Plus } from 'lucide-react'
import { useState } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { formatNumber } from '../../../engine/format'
import { calculateDentTablePanelRr } from '../../../engine/parking/dentTable'
import {
  type DentTableSettings,
  localizeDentTableLabel,
  MAX_RR_CATALOGUE_ITEMS,
} from '../../../engine/parking/dentTableSettings'
import { useI18n } from '../../../locales/LocaleProvider'
import { changeEstimate, useOpenJob } from '../../../state/openJob'
import { Button } from '../../../ui/Button'
import { Select } from '../../../ui/Select'
import { shortRandomId } from '../../../utils/shortRandomId'
import { PricedRow } from '../../extras/PricedRow'
import { PriceField } from '../../extras/PriceField'
import { removeRow } from '../../extras/pricedRows'
import { useJobMoney } from '../../shared/useJobMoney'
import { addCustomRrItem } from './dentSettings'
import { addRrItem, listPanelRr, type RrItem, setPanelRr } from './dentTableChanges'
import { OwnEntryForm } from './OwnEntryForm'

type Props = {
  /**
   * The key under which the job stores the work. Stored names are trimmed before they are compared
   * with it, so it must come without outer spaces.
   */
  panelName: string
  /** As people call the panel. */
  shownName: string
  settings: DentTableSettings
  /** Otherwise only what is in the list takes room. */
  isInUse: boolean
}

/** The parts that are removed and refitted to reach the dents of a panel. */
export function PanelRr({ panelName, shownName, settings, isInUse }: Props) {
  const { t } = useI18n()
  const { currency, round } = useJobMoney()
  // listPanelRr builds a new array on each read. useShallow compares the entries instead of the
  // array, so a change elsewhere in the job needn't draw this panel again.
  const items = useOpenJob(useShallow((job) => listPanelRr(job.currentEstimate, panelName)))
  const [isNaming, setNaming] = useState(false)
  const { cost } = calculateDentTablePanelRr({ items }, settings, round)
  const isFull = settings.rrCatalogue.length >= MAX_RR_CATALOGUE_ITEMS
  // Labels are put into the user's language once, here, so that the rows, the select and the
  // comparison in addNamed all work with the name the user sees.
  const catalogue = settings.rrCatalogue.map(({ id, label, defaultHours }) => ({
    id,
    defaultHours,
    label: localizeDentTableLabel(id, label, t),
  }))
  // A position the catalogue doesn't have is shown by its bare id, so its row can still be edited
  // and deleted.
  const nameOf = ({ itemId = '' }: RrItem) =>
    catalogue.find(({ id }) => id === itemId)?.label ?? itemId
  // Replaces the panel's whole list. Deleting the last row passes an empty one, and setPanelRr
  // then drops the panel's entry altogether.
  const setItems = (next: RrItem[]) => changeEstimate((job) => setPanelRr(job, panelName, next))
  // Appends to the list as it stands in the job at the time of the change, not to the items of
  // this render.
  const add = (itemId: string, hours: number) =>
    changeEstimate((job) => addRrItem(job, panelName, { itemId, hours }))

  /** Who types a name that the list has means that one. */
  function addNamed(label: string, hours: number) {
    // OwnEntryForm has trimmed the typed label, so only the other side needs it: "door trim"
    // matches "Door Trim ".
    const isSame = (other: string) => other.trim().toLowerCase() === label.toLowerCase()
    const known = catalogue.find((position) => isSame(position.label))
    // The hours just typed count for a known position too, not its default: 0.5 typed for one with
    // 1.2 adds 0.5 and leaves the catalogue alone.
    if (known) add(known.id, hours)
    else addCustomRrItem(panelName, { id: `cust-${shortRandomId()}`, label, defaultHours: hours })
  }

  // An open naming form keeps the block in sight even when the panel is no longer in use, so a
  // half-typed entry isn't lost.
  const canAdd = isInUse || isNaming
  if (!canAdd && items.length === 0) return null
  return (
    <div className="border-rule grid gap-2 border-t px-4 py-2 sm:pl-10">
      {items.length > 0 && (
        <>
          <p className="flex justify-between font-medium">
            {t.parkDentTableRrHeading}
            {cost > 0 && (
              <span className="coarse:pr-17 pr-13 font-semibold tabular-nums">
                {formatNumber(cost, currency)}
              </span>
            )}
          </p>
          <ul className="grid gap-1">
            {items.map((item, index) => (
              <PricedRow
                key={index}
                label={nameOf(item)}
                onRename={undefined}
                onDelete={() => setItems(removeRow(items, index))}
              >
                <PriceField
                  fixed={false}
                  unit="h"
                  label={`${shownName}, ${nameOf(item)}: ${t.hailHoursLabel}`}
                  price={item.hours ?? undefined}
                  onChange={(hours = 0) =>
                    setItems(items.map((one) => (one === item ? { ...one, hours } : one)))
                  }
                />
              </PricedRow>
            ))}
          </ul>
        </>
      )}
      {canAdd && (
        <div className="flex flex-wrap gap-2">
          {catalogue.length > 0 && (
            <Select
              data-add-row
              className="w-72 max-w-full border-dashed"
              aria-label={`${t.parkDentTableAddRrItem}: ${shownName}`}
              placeholder={`+ ${t.parkDentTableAddRrItem}`}
              value={undefined}
              options={catalogue.map(({ id, label, defaultHours }) => ({
                value: id,
                label: `${label} (${defaultHours} h)`,
              }))}
              onChange={(id) => add(id, catalogue.find((one) => one.id === id)?.defaultHours ?? 0)}
            />
          )}
          <Button
            variant="ghost"
            icon={Plus}
            disabled={isFull}
            onClick={() => setNaming(!isNaming)}
          >
            {isFull ? t.parkDentTableMaxReached : t.parkDentTableAddCustomRr}
          </Button>
        </div>
      )}
      {isNaming && (
        <OwnEntryForm
          title={t.parkDentTableCustomRrTitle}
          hint={t.parkDentTableCustomRrSavedHint}
          unit="h"
          min={0}
          placeholder="0.0"
          onAdd={addNamed}
          onClose={() => setNaming(false)}
        />
      )}
    </div>
  )
}
