/*
 * Shows a dent as one line with its size, surcharges, note and price, and unfolds the fields that
 * change it. Line and fields both compute the price from the dent and the settings, so no price is
 * held in state here. The fields write to the open job through changeEstimate, and the changed
 * dent comes back as a prop. Which row is open is decided by the parent; the row only reports the
 * click.
 */
import { ChevronRight, Copy, Trash2 } from 'lucide-react'
import { memo } from 'react'
import { formatMoney, formatNumber } from '../../../engine/format'
import { calculateDentTableDent } from '../../../engine/parking/dentTable'
import type { DentSurcharge } from '../../../engine/parking/dentTableDefaults'
import {
  type DentTableSettings,
  localizeDentTableLabel,
} from '../../../engine/parking/dentTableSettings'
import { numberOrZero } from '../../../engine/values'
import { useI18n } from '../../../locales/LocaleProvider'
import { changeEstimate } from '../../../state/openJob'
import { cx } from '../../../ui/cx'
import { IconButton } from '../../../ui/IconButton'
import { Select } from '../../../ui/Select'
import { TextField } from '../../../ui/TextField'
import { ToggleChip } from '../../../ui/ToggleChip'
import { useWriteNumber } from '../../../ui/useWriteNumber'
import { gridCell } from '../../shared/gridKeys'
import { TypedNumberField } from '../../shared/TypedNumberField'
import { useJobMoney } from '../../shared/useJobMoney'
import { ChipLine } from '../DamageWords'
import { type Dent, patchDent } from './dentTableChanges'

type Props = {
  dent: Dent
  /** Of its panel, read aloud. */
  name: string
  /**
   * Supplies the prices as well as the choices of size, depth and other surcharges.
   */
  settings: DentTableSettings
  isOpen: boolean
  /**
   * Gets the id of the clicked dent, also when its row is open already; closing it is up to the
   * receiver.
   */
  onToggle: (id: string | undefined) => void
  onDuplicate: (dent: Dent) => void
  onRemove: (dent: Dent) => void
}

/** One dent: a line that tells all of it, and unfolds to be changed. */
export const DentRow = memo(function DentRow(props: Props) {
  // memo skips the row while its props are the same by reference. The parent therefore has to pass
  // stable callbacks, or every row renders with each change of the table.
  const { dent, name, settings, isOpen, onToggle, onDuplicate, onRemove } = props
  const { t } = useI18n()
  const { currency, round } = useJobMoney()
  // A typed price takes the place of the computed one in subtotal: with 180 typed over a computed
  // 210, the line shows 180 and isOverride colours it.
  const { subtotal, isOverride, appliedSurcharges } = calculateDentTableDent(dent, settings, round)
  // Only surcharges that the calculation applied are named in the line, not everything the dent
  // has stored.
  const words = appliedSurcharges.map(({ id, label }) => localizeDentTableLabel(id, label, t))
  return (
    <li data-dent={dent.id} className={cx('border-rule border-t', isOpen && 'bg-accent-soft')}>
      <div className="flex items-center pr-2">
        <button
          type="button"
          aria-expanded={isOpen}
          onClick={() => onToggle(dent.id)}
          className="hover:bg-quiet coarse:min-h-12 flex min-h-9 min-w-0 flex-1 items-center gap-2 py-1 pl-4 text-left -outline-offset-2"
        >
          <ChevronRight
            aria-hidden
            className={cx(
              'text-ink-soft size-4 shrink-0 transition-transform',
              isOpen && 'rotate-90',
            )}
          />
          <span className="sr-only">{name}</span>
          <span className="shrink-0 font-medium tabular-nums">{numberOrZero(dent.sizeCm)} cm</span>
          <span className="text-ink-soft min-w-0 flex-1 truncate">
            {[...words, dent.note].filter(Boolean).join(' · ')}
          </span>
          <span className={cx('pr-1 font-semibold tabular-nums', isOverride && 'text-orange-700')}>
            {formatNumber(subtotal, currency)}
          </span>
        </button>
        <IconButton
          icon={Copy}
          size="sm"
          label={`${t.parkDuplicate}: ${name}`}
          onClick={() => onDuplicate(dent)}
        />
        <IconButton
          icon={Trash2}
          size="sm"
          label={`${t.parkDelete}: ${name}`}
          onClick={() => onRemove(dent)}
        />
      </div>
      {isOpen && <DentFields dent={dent} settings={settings} />}
    </li>
  )
})

/**
 * Mounted only while the row is open, so a closed row has no inputs for the keyboard to land in.
 */
function DentFields({ dent, settings }: Pick<Props, 'dent' | 'settings'>) {
  const { t } = useI18n()
  const { currency, round } = useJobMoney()
  // computed leaves the typed price out. It stays visible as placeholder and hint, so the user
  // sees what emptying the field brings back.
  const { computed, isOverride } = calculateDentTableDent(dent, settings, round)
  // The dent is named by its id. A row opens only for a dent that has one, so the id is present
  // here.
  const patch = (change: Partial<Dent>) => changeEstimate((job) => patchDent(job, dent.id, change))
  // A dent may have no list yet. The chips below build a new array for each change and leave the
  // stored one untouched.
  const chosen = dent.surchargeIds ?? []
  const price = formatNumber(round(computed), currency)
  // Sorted by the translated label, so the order follows the language. map has made a new array by
  // then, and sort does not reorder the settings.
  const others = settings.otherSurcharges
    .map((surcharge) => ({
      surcharge,
      label: localizeDentTableLabel(surcharge.id, surcharge.label, t),
    }))
    .sort((a, b) => a.label.localeCompare(b.label))
  const writeNumber = useWriteNumber()
  // A negative value brings its own minus, the others get a plus: 15 in percent mode reads +15%. A
  // depth of 0 is shown without a figure, since the chip leaves this text out.
  const writeValue = ({ mode, value }: DentSurcharge) =>
    `${value < 0 ? '' : '+'}${mode === 'PERCENT' ? `${writeNumber(value)}%` : formatMoney(value, currency)}`
  return (
    <div className="grid gap-3 px-4 pt-1 pb-4 sm:pl-10">
      <div className="grid grid-cols-2 items-start gap-3 sm:grid-cols-[11rem_10rem_1fr]">
        <Select
          {...gridCell(0)}
          label={t.parkDentTableSizeCm}
          value={numberOrZero(dent.sizeCm)}
          options={listSizes(dent, settings, (amount) => formatMoney(amount, currency))}
          onChange={(sizeCm) => patch({ sizeCm })}
        />
        <TypedNumberField
          {...gridCell(1)}
          fixed
          label={t.parkDentTableManualOverride}
          unit={currency.symbol}
          placeholder={price}
          hint={isOverride && `${t.parkDentTableComputedHint}: ${price}`}
          value={isOverride ? numberOrZero(dent.manualOverride) : undefined}
          onChange={(manualOverride) => patch({ manualOverride })}
        />
        <TextField
          {...gridCell(2)}
          className="max-sm:col-span-2"
          label={t.notiz}
          placeholder={t.optionaleNotiz}
          value={dent.note}
          onChange={(note) => patch({ note: note || undefined })}
        />
      </div>
      <ChipLine label={t.parkDentTableDepth}>
        {settings.depthSurcharges.map((depth) => (
          <ToggleChip
            key={depth.id}
            tone="accent"
            pressed={dent.depthId === depth.id}
            onChange={() => patch({ depthId: depth.id })}
          >
            {localizeDentTableLabel(depth.id, depth.label, t)}
            {depth.value !== 0 && ` ${writeValue(depth)}`}
          </ToggleChip>
        ))}
      </ChipLine>
      {others.length > 0 && (
        <ChipLine label={t.parkDentTableOtherSurchargesHeading}>
          {others.map(({ surcharge, label }) => (
            <ToggleChip
              key={surcharge.id}
              pressed={chosen.includes(surcharge.id)}
              onChange={(isOn) =>
                patch({
                  surchargeIds: isOn
                    ? [...chosen, surcharge.id]
                    : chosen.filter((id) => id !== surcharge.id),
                })
              }
            >
              {label} {writeValue(surcharge)}
            </ToggleChip>
          ))}
        </ChipLine>
      )}
    </div>
  )
}

/** A stored size that the table no longer lists stays what it is. */
function listSizes(
  dent: Dent,
  { sizeTable }: DentTableSettings,
  writeMoney: (amount: number) => string,
) {
  // Read the same way as the value of the select, so that one of the options matches it.
  const own = numberOrZero(dent.sizeCm)
  // Keys of an object are strings, and whole numbers come first among them. Without the numeric
  // sort, a size of 1.5 would stand after 10.
  const sizes = Object.entries(sizeTable)
    .map(([size, price]) => ({ value: Number(size), label: `${size} cm · ${writeMoney(price)}` }))
    .sort((a, b) => a.value - b.value)
  // With 1, 2 and 3 in the table and 2.5 stored, the list is 2.5, 1, 2, 3. The added size has no
  // price in its label because the table holds none for it.
  return sizes.some(({ value }) => value === own)
    ? sizes
    : [{ value: own, label: `${own} cm` }, ...sizes]
}
