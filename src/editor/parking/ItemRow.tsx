/*
 * Shows one damage as a folding row, with its price or work in the header and its description in
 * the body. The mode decides on the header field: ITEMIZED asks for a price, AW_BASED for work,
 * and FLAT for neither. Edits go to the store through patchItem and return as a new item prop, so
 * no draft is kept here. The row is memoised, which pays off as long as the list passes a stable
 * onToggle.
 */
import { Copy, Trash2 } from 'lucide-react'
import { memo } from 'react'
import { SIZE_MATERIAL_GROUPS } from '../../engine/parking/parkCatalogue'
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import type { ParkMode } from '../../engine/parking/parkModes'
import { getParkWorkUnit, readsParkHours } from '../../engine/parking/parkWorkText'
import type { CurrencyFormat } from '../../engine/types'
import { numberOrZero, readNumber, trimmedText } from '../../engine/values'
import { getFullLabel } from '../../locales/getFullLabel'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { useRegion } from '../../ui/region'
import { shortRandomId } from '../../utils/shortRandomId'
import { gridCell } from '../shared/gridKeys'
import { TypedNumberField } from '../shared/TypedNumberField'
import { changeItems, patchItem } from './changeParkJob'
import { DamageNote } from './DamageNote'
import { DamageRow } from './DamageRow'
import { DamageWords, RepairResult } from './DamageWords'
import { DentCount } from './DentCount'
import { goToDamage } from './goToDamage'
import { duplicateItem } from './parkItemChanges'
import { removeDamage } from './removeDamage'
import { useMoreOptions } from './useMoreOptions'
import { WorkField } from './WorkField'

type Props = {
  item: ParkDamageItem
  /**
   * The key for folding and for data-damage. It may be a position instead of item.id, so changes
   * to the item go by the object and not by this id.
   */
  id: string
  mode: ParkMode
  currency: CurrencyFormat
  isOpen: boolean
  isNew: boolean
  /**
   * Takes the id, so that the list can hand the same function to all rows. A closure for each row
   * would be new on each render and defeat memo.
   */
  onToggle: (id: string) => void
}

/** A damage whose price, or work, the user sets. */
export const ItemRow = memo(function ItemRow(props: Props) {
  const { item, id, mode, currency, isOpen, isNew, onToggle } = props
  const { t, pdfFullLabels } = useI18n()
  const panelName = trimmedText(item.panelName)
  const name = getFullLabel(pdfFullLabels, panelName)
  // An item without a readable count is treated as one dent.
  const count = readNumber(item.dentCount) ?? 1
  // Goes into the folded line after the count, so a closed row still tells what is wrong with the
  // panel.
  const words = (item.descriptors ?? []).map((word) => getFullLabel(pdfFullLabels, word))
  const more = useMoreOptions(item, { isNew })
  function duplicate() {
    // The id is made here and not while copying, because both the copy and the jump to it need the
    // same one.
    const copyId = shortRandomId()
    changeItems((items) => duplicateItem(items, item, copyId))
    goToDamage(copyId)
  }
  // In FLAT mode the header has no field to fill in, so the dent count takes over as the stop for
  // Enter through isValue. The bin compares by reference, which keeps a second damage with the
  // same contents in place.
  return (
    <DamageRow
      id={id}
      panelName={panelName}
      isCustom={item.isCustomPanel === true}
      detail={[`${count} ${count === 1 ? t.dentSingular : t.parkDentCount}`, ...words].join(', ')}
      isOpen={isOpen}
      onToggle={() => onToggle(id)}
      figures={
        <>
          {mode === 'ITEMIZED' && (
            <TypedNumberField
              {...gridCell(0)}
              fixed
              className="w-32"
              aria-label={`${name}: ${t.price}`}
              placeholder="0.00"
              unit={currency.symbol}
              value={numberOrZero(item.priceCHF) || undefined}
              onChange={(priceCHF = 0) => patchItem(item, { priceCHF })}
            />
          )}
          {mode === 'AW_BASED' && <ItemWork item={item} name={name} />}
          <IconButton
            icon={Trash2}
            label={`${t.parkDelete}: ${name}`}
            onClick={() => removeDamage(name, (one) => one === item, t)}
          />
        </>
      }
    >
      <DentCount
        label={name}
        isValue={mode === 'FLAT'}
        count={count}
        onChange={(dentCount) => patchItem(item, { dentCount })}
      />
      <DamageWords item={item} groups={SIZE_MATERIAL_GROUPS} />
      <RepairResult keepsReasons item={item} />
      {more.options}
      <div className="flex flex-wrap items-start gap-x-6">
        <span className="coarse:-mx-3 -mx-2">{more.button}</span>
        <DamageNote note={item.note} onChange={(note) => patchItem(item, { note })} />
        <Button
          variant="ghost"
          size="sm"
          className="coarse:-mx-3 -mx-2"
          icon={Copy}
          onClick={duplicate}
        >
          {t.parkDuplicate}
        </Button>
      </div>
    </DamageRow>
  )
})

function ItemWork({ item, name }: { item: ParkDamageItem; name: string }) {
  const { t } = useI18n()
  const region = useRegion()
  // The field shows 0 as empty, and a cleared field is stored as 0. The clock text appears just
  // for work above 0, and not in regions that already enter hours.
  const aw = numberOrZero(item.awValue)
  return (
    <>
      {aw > 0 && !readsParkHours(region) && (
        <span className="text-ink-soft mr-2 tabular-nums max-sm:hidden">
          {writeClock(aw)} {t.perHour}
        </span>
      )}
      <WorkField
        {...gridCell(0)}
        className="w-28"
        aria-label={`${name}: ${getParkWorkUnit(region)}`}
        placeholder="0"
        value={aw || undefined}
        onChange={(awValue = 0) => patchItem(item, { awValue })}
      />
    </>
  )
}

/** 25 work units are 2:30. */
function writeClock(aw: number) {
  // One unit counts as 6 minutes. Rounding comes before the split into hours and minutes, so 9.95
  // units give 59.7, then 60, and read 1:00 instead of 0:60.
  const minutes = Math.round(aw * 6)
  // Minutes are padded to two digits: 10.5 units are 63 minutes and read 1:03, not 1:3.
  return `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`
}
