import { CalendarCheck } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { DateField } from '../../ui/DateField'
import { todayIso } from '../../utils/days'
import { changeField } from './changeField'

const changeDocumentDate = changeField('documentDate')

export function DocumentDate() {
  const { t } = useI18n()
  const day = useOpenJob((job) => job.currentEstimate.documentDate)
  const today = todayIso()
  return (
    <div className="lg:coarse:col-span-full relative min-w-0">
      <DateField
        label={t.dokumentdatum}
        value={day}
        // Every document has a date: an emptied field keeps the one it had.
        onChange={(next) => next && changeDocumentDate(next)}
      />
      {day !== today && (
        <button
          type="button"
          title={t.dateResetToday}
          aria-label={t.dateResetToday}
          onClick={() => changeDocumentDate(today)}
          className="text-accent hover:bg-accent-soft coarse:-top-3 coarse:size-9 absolute -top-1 right-0 grid size-6 place-items-center rounded-sm"
        >
          <CalendarCheck aria-hidden className="size-3.5" />
        </button>
      )}
    </div>
  )
}

export function RepairDate() {
  const { t } = useI18n()
  const day = useOpenJob((job) => job.currentEstimate.repairDate)
  return (
    <DateField
      label={t.reparaturdatumLabel}
      className="col-span-full"
      value={day}
      hint={day ? undefined : t.repairDateHint}
      onChange={changeField('repairDate')}
    />
  )
}
