/*
 * Edits the start and end of a rental in date and time fields and, unless the dates are locked, in
 * a calendar bound to the same two dates. The form belongs to the caller, who receives changes as
 * partial forms. The state kept here is the end that the next tap in the calendar is meant for;
 * focusing a date field, the calendar's radio buttons and a tap all move it. A clash with another
 * booking brings a warning and blocks nothing here.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import {
  parseTimeOfDay,
  rentalEndTimeSlots,
  rentalStartTimeSlots,
} from '../../records/rentals/rentalTimes'
import { DateField } from '../../ui/DateField'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { Select } from '../../ui/Select'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { type BookedDays, bookedDaysOf, isTaken } from './bookedDays'
import type { RentalDayField } from './pickRentalDay'
import { RentalDateRangeCalendar } from './RentalDateRangeCalendar'
import type { RentalForm } from './rentalForm'

type Props = {
  form: RentalForm
  booked: BookedDays
  /**
   * Locks both dates and removes the calendar together with its warning; the times stay open to
   * change.
   */
  isLocked: boolean
  /** The first day stands there already. */
  startsWithEnd: boolean
  onChange: (changes: Partial<RentalForm>) => void
}

type TimeProps = {
  label: string
  /**
   * Undefined stands for no time and is shown as the first option, whose empty value goes back out
   * as undefined.
   */
  value: string | undefined
  slots: readonly string[]
  disabled?: boolean
  onChange: (time: string | undefined) => void
}

/** A stored time that is not offered stays in the list. */
function TimeSelect({ label, value, slots, disabled, onChange }: TimeProps) {
  const { t } = useI18n()
  // A value that can't be read as a time isn't added to the list.
  const isOdd = parseTimeOfDay(value) !== null && !slots.includes(value ?? '')
  // Sorts a copy, as the slots belong to the caller. With 09:00 and 09:30 on offer, a stored 09:10
  // lands between them.
  const times = isOdd && value ? [...slots, value].sort() : slots
  return (
    <Select
      label={label}
      disabled={disabled}
      value={value ?? ''}
      options={[
        { value: '', label: t.rentalTimeNoneOption },
        ...times.map((time) => ({ value: time, label: time })),
      ]}
      onChange={(time) => onChange(time || undefined)}
    />
  )
}

/** From when to when, in fields and in the calendar of the chosen car. */
export function RentalPeriodFields({ form, booked, isLocked, startsWithEnd, onChange }: Props) {
  const { t } = useI18n()
  // Without an end date the end time shows as none and is disabled, but the form keeps its endTime
  // until something changes it.
  const { startDate, startTime, endDate, endTime } = form
  // startsWithEnd counts on the first render alone; afterwards focus and taps decide.
  const [field, setField] = useState<RentalDayField>(startsWithEnd ? 'end' : 'start')
  /** The keyboard of a phone would cover the calendar. */
  const isTouched = useMediaQuery('(pointer: coarse)')
  // Two missing dates are not the same day, hence the check. The slots for the end time depend on
  // this and on the start time.
  const isSameDay = endDate !== undefined && startDate === endDate
  return (
    <div className="grid gap-3">
      <Fields>
        <DateField
          required
          label={t.rentalModalStart}
          disabled={isLocked}
          value={startDate}
          onFocus={() => setField('start')}
          onChange={(day) => onChange({ startDate: day })}
        />
        <TimeSelect
          label={t.rentalStartTimeLabel}
          value={startTime}
          slots={rentalStartTimeSlots()}
          onChange={(time) => onChange({ startTime: time })}
        />
        <DateField
          autoFocus={startsWithEnd && !isTouched}
          label={`${t.rentalModalEnd} (${t.rentalModalEndOptional})`}
          disabled={isLocked}
          value={endDate}
          onFocus={() => setField('end')}
          onChange={(day) => onChange({ endDate: day })}
        />
        <TimeSelect
          label={t.rentalEndTimeLabel}
          value={endDate ? endTime : undefined}
          slots={rentalEndTimeSlots(startTime, isSameDay)}
          disabled={!endDate}
          onChange={(time) => onChange({ endTime: time })}
        />
      </Fields>
      {!isLocked && (
        <>
          <RentalDateRangeCalendar
            period={{ startDate, endDate, field }}
            bookedDates={bookedDaysOf(booked, form)}
            onChange={({ field: next, ...period }) => {
              // The field stays here, and both dates go to the form in one change, so it never
              // holds a new start beside an outdated end.
              setField(next)
              onChange(period)
            }}
          />
          {isTaken(booked, form) && (
            <Notice tone="warning">{t.rentalBookingConflictWarning}</Notice>
          )}
        </>
      )}
    </div>
  )
}
