/*
 * Lists what is billed beside the dents and lets the user add, remove and price it. Edits to the
 * list go through `changeSurcharges`, which hands the current list to a function and stores what
 * it returns. A row finds its own entry there by object identity, so entries must be replaced and
 * never mutated or copied without need. In `AW_BASED` mode some types can follow the work, and
 * their price is then reckoned again with each entry. `SMART` mode adds the choice of a volume
 * tariff.
 */
import { useShallow } from 'zustand/react/shallow'
import { formatMoney } from '../../engine/format'
import {
  ENGINE_PRICED_SURCHARGE_TYPES,
  PARK_SURCHARGE_TYPES,
} from '../../engine/parking/parkCatalogue'
import { readParkMode } from '../../engine/parking/parkModes'
import { sumSurcharges } from '../../engine/parking/parkWork'
import { numberOrZero } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import {
  getSurchargeName,
  surchargeType,
  translateSurchargeType,
} from '../../records/jobs/surchargeNames'
import type { ParkSurcharge } from '../../records/types/parkingPayload'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { Card } from '../../ui/Card'
import { Section } from '../../ui/Section'
import { TextField } from '../../ui/TextField'
import { ToggleChip } from '../../ui/ToggleChip'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { SectionSummary } from '../extras/SectionSummary'
import { useHasLines } from '../shared/PanelGrid'
import { patchEstimate } from '../shared/patchEstimate'
import { TypedNumberField } from '../shared/TypedNumberField'
import { useJobMoney } from '../shared/useJobMoney'
import { getParkLabour, listSurcharges, priceSurcharge, toggleSurcharge } from './parkSurcharges'
import { useParkTables } from './useParkTables'
import { WorkField } from './WorkField'

/**
 * Compared with the stored type, so it is data and not a label. With another value, existing
 * entries of this type would lose their field for a name.
 */
const OWN_TYPE = 'Benutzerdefiniert'

/**
 * The list is read inside the update, so a change builds on the newest estimate and not on the one
 * last rendered.
 */
const changeSurcharges = (change: (surcharges: ParkSurcharge[]) => ParkSurcharge[]) =>
  changeEstimate((job) => ({ ...job, parkSurcharges: change(listSurcharges(job)) }))

/** What is billed beside the dents. */
export function SurchargeSection() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const mode = useOpenJob((job) => readParkMode(job.currentEstimate.parkPricingMode))
  // Compared entry by entry, so a new array with the same entries causes no render.
  const surcharges = useOpenJob(useShallow((job) => listSurcharges(job.currentEstimate)))
  const isNarrow = useHasLines()
  const pricesWork = mode === 'SMART' || mode === 'BVAT'
  // In `SMART` and `BVAT` the types that the engine prices itself aren't offered. The default
  // covers entries without a type.
  const isOffered = (type = '') => !pricesWork || !ENGINE_PRICED_SURCHARGE_TYPES.includes(type)
  // Hides entries without deleting them, so they show again once the mode changes. Names and the
  // count of unpriced entries follow this shorter list, while the total gets the full list
  // together with the mode.
  const shown = surcharges.filter((surcharge) => isOffered(surcharge.type))
  const nameOf = (surcharge: ParkSurcharge) => getSurchargeName(surcharge, t)
  return (
    <Card flush>
      <Section
        title={t.parkSurchargesAndDiscounts}
        defaultOpen={!isNarrow}
        detail={shown.map(nameOf).join(', ')}
        summary={
          <SectionSummary
            unpriced={shown.filter(({ priceCHF }) => numberOrZero(priceCHF) === 0).length}
            total={sumSurcharges(surcharges, mode)}
            currency={currency}
          />
        }
      >
        <div className="grid gap-3">
          <div className="coarse:gap-2 flex flex-wrap gap-1.5">
            {PARK_SURCHARGE_TYPES.filter(isOffered).map((type) => (
              <ToggleChip
                key={type}
                pressed={surcharges.some((surcharge) => surchargeType(surcharge) === type)}
                onChange={() => changeSurcharges((list) => toggleSurcharge(list, type))}
              >
                {translateSurchargeType(type, t)}
              </ToggleChip>
            ))}
          </div>
          {shown.length > 0 && (
            <ul className="grid gap-1.5">
              {shown.map((surcharge, index) => (
                <SurchargeRow
                  key={surcharge.id ?? index}
                  surcharge={surcharge}
                  label={nameOf(surcharge)}
                  followsWork={mode === 'AW_BASED'}
                />
              ))}
            </ul>
          )}
          {mode === 'SMART' && <VolumeTariff />}
        </div>
      </Section>
    </Card>
  )
}

function VolumeTariff() {
  const { t } = useI18n()
  // A job that lacks the field counts as retail, so exactly one of the two chips is pressed.
  const isVolume = useOpenJob((job) => job.currentEstimate.parkWholesale === true)
  // Serves the texts alone: with no setting the chosen chip reads `−25%`. What a click stores is
  // just the yes or no, not the percentage.
  const percent = useWriteNumber()(useParkTables().parkSmartSettings?.wholesaleDiscountPct ?? 25)
  const hint = t.parkPriceModeWholesaleHint.replace('{pct}', percent)
  const choice = (parkWholesale: boolean, label: string) => (
    <ToggleChip
      tone="accent"
      title={hint}
      pressed={isVolume === parkWholesale}
      onChange={() => patchEstimate({ parkWholesale })}
    >
      {label}
    </ToggleChip>
  )
  return (
    <div className="flex gap-1.5">
      {choice(false, t.parkPriceModeRetail)}
      {choice(true, `${t.parkPriceModeWholesale}${isVolume ? ` −${percent}%` : ''}`)}
    </div>
  )
}

/** How the price of a surcharge can follow the work. */
const WORK_MODES: { readonly [type: string]: 'PERCENT' | 'AW' } = {
  Material: 'PERCENT',
  Vorbereitung: 'AW',
}

/**
 * `followsWork` is true in `AW_BASED` mode alone. Without it a row has no switch between money and
 * work.
 */
type RowProps = { surcharge: ParkSurcharge; label: string; followsWork: boolean }

/**
 * Offers one way to set the price at a time. An entry that follows the work has a field for
 * percent or units and shows the resulting price as plain text. Any other entry has an editable
 * price.
 */
function SurchargeRow({ surcharge, label, followsWork }: RowProps) {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const { type = '', days, percent, awValue, priceCHF } = surcharge
  // With `followsWork`, `Material` gives `PERCENT` and `Vorbereitung` gives `AW`. Other types have
  // no entry and keep a plain price.
  const workMode = followsWork ? WORK_MODES[type] : undefined
  /** They are a remark: nobody counts the price by them. */
  const isForDays = type === 'Ersatzwagen'
  // The check for undefined matters: an entry without `inputMode` would otherwise equal a missing
  // `workMode` and lose its price field.
  const isByWork = workMode !== undefined && surcharge.inputMode === workMode
  // Replaces the entry that is this very object and keeps the others as they are. Once it is
  // replaced, a call that still holds the old object matches nothing, so handlers have to come
  // from the latest render.
  const patch = (changes: Partial<ParkSurcharge>) =>
    changeSurcharges((list) =>
      list.map((one) => (one === surcharge ? { ...one, ...changes } : one)),
    )
  /** The price follows at once. */
  const patchWork = (changes: Partial<ParkSurcharge>) =>
    patch(priceSurcharge({ ...surcharge, ...changes }, getParkLabour(useOpenJob.getState())))
  // Switching to money changes `inputMode` alone, so the price last reckoned stays as the starting
  // point. Switching to work, or editing its percent or units, goes through `patchWork`, which
  // reads the labour from the store at that moment. A typed price also sets `FIXED`. Prices and
  // days of 0 are shown as an empty field, and clearing one stores 0.
  return (
    <li className="flex flex-wrap items-center justify-end gap-2">
      {type === OWN_TYPE ? (
        <TextField
          className="min-w-40 flex-1"
          aria-label={t.surchargeBenutzerdefiniert}
          placeholder={t.surchargeCustomLabelPlaceholder}
          value={surcharge.customLabel}
          onChange={(customLabel) => patch({ customLabel })}
        />
      ) : (
        <span className="min-w-min flex-1">{label}</span>
      )}
      {isForDays && (
        <TypedNumberField
          className="w-24"
          aria-label={`${label}: ${t.tage}`}
          decimals={0}
          placeholder="0"
          unit={days === 1 ? t.tag : t.tage}
          value={days || undefined}
          onChange={(next = 0) => patch({ days: next })}
        />
      )}
      {workMode && (
        <span className="flex gap-1">
          <ToggleChip
            tone="accent"
            pressed={!isByWork}
            onChange={() => patch({ inputMode: 'FIXED' })}
          >
            {currency.symbol}
          </ToggleChip>
          <ToggleChip
            tone="accent"
            pressed={isByWork}
            onChange={() => patchWork({ inputMode: workMode })}
          >
            {workMode === 'PERCENT' ? '%' : t.aw}
          </ToggleChip>
        </span>
      )}
      {isByWork && workMode === 'PERCENT' && (
        <TypedNumberField
          className="w-32"
          aria-label={label}
          max={100}
          unit="%"
          value={numberOrZero(percent)}
          onChange={(next = 0) => patchWork({ percent: next })}
        />
      )}
      {isByWork && workMode === 'AW' && (
        <WorkField
          className="w-32"
          aria-label={label}
          value={numberOrZero(awValue)}
          onChange={(next = 0) => patchWork({ awValue: next })}
        />
      )}
      <span className="flex items-center gap-2">
        {isForDays && <span className="text-ink-soft">{t.total}</span>}
        {isByWork ? (
          <span className="w-28 text-right tabular-nums">
            = {formatMoney(numberOrZero(priceCHF), currency)}
          </span>
        ) : (
          <TypedNumberField
            fixed
            className="w-32"
            aria-label={`${label}: ${isForDays ? t.total : t.price}`}
            placeholder="0.00"
            unit={currency.symbol}
            value={numberOrZero(priceCHF) || undefined}
            onChange={(price = 0) => patch({ priceCHF: price, inputMode: 'FIXED' })}
          />
        )}
      </span>
    </li>
  )
}
