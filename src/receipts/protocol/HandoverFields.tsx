/*
 * Draws the workshop's half of the form: kilometres, fuel level, checklist, reservations and
 * remarks. It keeps no state of its own; an input sends the parent a function that lays the
 * changed field over the latest value. Remarks are marked as required here, but it is readHandover
 * that refuses blank ones.
 */
import { FUEL_LEVELS, getFuelLevelLabel } from '../../documents/protocol/protocolTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'
import { ToggleChip } from '../../ui/ToggleChip'
import type { Handover } from './handover'

type Props = {
  /**
   * For display only: changes build on the value that the parent passes to the function, not on
   * this one.
   */
  value: Handover
  /** `setState` fits. */
  onChange: (change: (before: Handover) => Handover) => void
}

/** In which state the car is handed back, as the workshop sees it. */
export function HandoverFields({ value, onChange }: Props) {
  const { t } = useI18n()
  // Two changes before the next render both survive, because the second builds on the result of
  // the first. Spreading `value` here would let the second undo the first.
  const change = (changes: Partial<Handover>) => onChange((before) => ({ ...before, ...changes }))
  const { kmStand, fuelLevel, acceptedWithReservations: isReserved, remarks } = value
  // A chip that is switched off sets the level to '', so one level at most is chosen and none is
  // possible. Taking the reservations back leaves the remarks as they are and only makes them
  // optional again.
  return (
    <div className="grid content-start gap-4">
      <TextField
        autoFocus
        label={t.abnahmeKmLabel}
        placeholder={t.abnahmeKmPlaceholder}
        inputMode="numeric"
        value={kmStand}
        onChange={(kmStand) => change({ kmStand })}
      />
      <fieldset>
        <legend className={LEGEND}>{t.abnahmeFuelLabel}</legend>
        <div className="flex flex-wrap gap-1.5">
          {FUEL_LEVELS.map((level) => (
            <ToggleChip
              key={level}
              tone="accent"
              pressed={fuelLevel === level}
              onChange={(isChosen) => change({ fuelLevel: isChosen ? level : '' })}
            >
              {getFuelLevelLabel(t, level)}
            </ToggleChip>
          ))}
        </div>
      </fieldset>
      <fieldset className="grid gap-1">
        <legend className={LEGEND}>{t.abnahmePdfChecklistHeading}</legend>
        {CHECKLIST.map(([name, label]) => (
          <Checkbox
            key={name}
            label={t[label]}
            checked={value[name]}
            onChange={(isTicked) => change({ [name]: isTicked })}
          />
        ))}
      </fieldset>
      <div className="grid gap-2">
        <Checkbox
          label={t.abnahmeWithReservationsToggle}
          checked={isReserved}
          onChange={(acceptedWithReservations) => change({ acceptedWithReservations })}
        />
        <TextArea
          label={isReserved ? t.abnahmeRemarksLabel : t.abnahmeRemarksOptionalLabel}
          placeholder={t.abnahmeRemarksPlaceholder}
          required={isReserved}
          value={remarks}
          onChange={(remarks) => change({ remarks })}
        />
      </div>
      <p className="text-ink-soft text-xs">{t.abnahmeModalHint}</p>
    </div>
  )
}

/**
 * Declared below its use, which works because the component runs only after the module has been
 * evaluated.
 */
const LEGEND = 'text-ink-soft mb-1 text-xs font-medium'

/**
 * Pairs a field of Handover with the key of its label. `as const` keeps both as literal names,
 * without which the lookups value[name] and t[label] would not pass the type check. A further
 * point needs its boolean in Handover as well.
 */
const CHECKLIST = [
  ['checklistRepairComplete', 'abnahmePdfChecklistRepairComplete'],
  ['checklistResidualDiscussed', 'abnahmePdfChecklistResidualDiscussed'],
  ['checklistVehicleClean', 'abnahmePdfChecklistVehicleClean'],
] as const
