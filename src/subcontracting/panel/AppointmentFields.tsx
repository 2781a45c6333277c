/*
 * Edits a day and a time of day together as one controlled value. The component keeps no state of
 * its own: either input calls onChange with a copy of the whole value in which its one field is
 * replaced, so the parent has to store that copy and pass it back in for the change to show.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { APPOINTMENT_TIMES } from '../../records/subWork/subWorkSteps'
import { DateField } from '../../ui/DateField'
import { Select } from '../../ui/Select'

export type Appointment = {
  appointmentDate?: string | undefined
  appointmentTime?: string | undefined
}

type Props = { value: Appointment; onChange: (value: Appointment) => void }

/** When the car is repaired. A time that is on no quarter of an hour stays to be chosen. */
export function AppointmentFields({ value, onChange }: Props) {
  const { t } = useI18n()
  const { appointmentDate, appointmentTime = '' } = value
  // An empty time counts as listed, because the blank entry is put in front anyway. If '08:10'
  // were stored and not among APPOINTMENT_TIMES, it would be added right after the blank, so that
  // the select still has an option for its value.
  const isListed = !appointmentTime || APPOINTMENT_TIMES.includes(appointmentTime)
  const times = ['', ...(isListed ? [] : [appointmentTime]), ...APPOINTMENT_TIMES]
  return (
    <div className="flex items-end gap-2">
      <DateField
        label={t.subAppointmentLabel}
        title={t.subAppointmentHint}
        className="w-40"
        value={appointmentDate}
        onChange={(day) => onChange({ ...value, appointmentDate: day })}
      />
      <Select
        aria-label={t.subAppointmentTimeOptional}
        className="w-24"
        value={appointmentTime}
        options={times.map((time) => ({ value: time, label: time || '—' }))}
        onChange={(time) => onChange({ ...value, appointmentTime: time })}
      />
    </div>
  )
}
