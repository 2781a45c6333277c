/*
 * Lists the services of the settings together with those typed in for this job, and shows the
 * chosen ones and their total in the section head. A choice in the job carries an id and whether
 * it is enabled; label and amount are read from the settings, or from the choice itself for an own
 * service. Ticking, adding and removing change the open job, and the subscription brings the new
 * choices back. The search text and the open form stay local and never reach the job.
 */
import { Plus, Search, Trash2 } from 'lucide-react'
import { useState } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { formatMoney, formatNumber } from '../../../engine/format'
import { calculateDentTableTotals } from '../../../engine/parking/dentTable'
import {
  type DentTableSettings,
  localizeDentTableLabel,
} from '../../../engine/parking/dentTableSettings'
import { numberOrZero } from '../../../engine/values'
import { useI18n } from '../../../locales/LocaleProvider'
import { changeEstimate, useOpenJob } from '../../../state/openJob'
import { Badge } from '../../../ui/Badge'
import { Button } from '../../../ui/Button'
import { Checkbox } from '../../../ui/Checkbox'
import { cx } from '../../../ui/cx'
import { IconButton } from '../../../ui/IconButton'
import { Section } from '../../../ui/Section'
import { TextField } from '../../../ui/TextField'
import { useJobMoney } from '../../shared/useJobMoney'
import { addOwnService, listServices, removeService, toggleService } from './dentTableChanges'
import { OwnEntryForm } from './OwnEntryForm'

/** More than these are searched. */
const FEW_SERVICES = 7

/** Flat amounts beside the dents, among them credits. */
export function DentServices({ settings }: { settings: DentTableSettings }) {
  const { t } = useI18n()
  const { currency, round } = useJobMoney()
  const [search, setSearch] = useState('')
  const [isNaming, setNaming] = useState(false)
  // useShallow compares the entries, so a new array with the same choices does not render the
  // section again.
  const choices = useOpenJob(useShallow((job) => listServices(job.currentEstimate)))
  // The empty lists keep the rest of the job out, as only the total of the services is needed
  // here.
  const { servicesTotal } = calculateDentTableTotals([], [], choices, settings, round)
  // A choice can stay in the job while switched off, so finding its id is not enough.
  const isOn = (id: string) => choices.some(({ serviceId, enabled }) => serviceId === id && enabled)
  const listed = settings.services.map(({ id, label, value }) => ({
    id,
    label: localizeDentTableLabel(id, label, t),
    value: numberOrZero(value),
    isOwn: false,
  }))
  // A choice whose id the settings do not list counts as an own one. Without a label there is
  // nothing to show, and the empty array drops it from the list.
  const own = choices
    .filter(({ serviceId }) => !settings.services.some(({ id }) => id === serviceId))
    .flatMap(({ serviceId: id = '', customLabel: label, customValue }) =>
      label ? [{ id, label, value: numberOrZero(customValue), isOwn: true }] : [],
    )
  const services = [...listed, ...own]
  // An empty search matches every label, since each string includes the empty one.
  const wanted = search.trim().toLowerCase()
  // Ticked services come first, then each group goes by label. filter returns a new array, so
  // services keeps its order.
  const shown = services
    .filter(({ label }) => label.toLowerCase().includes(wanted))
    .sort((a, b) => Number(isOn(b.id)) - Number(isOn(a.id)) || a.label.localeCompare(b.label))
  // Taken from all services and not from the shown ones, so the head stays the same during a
  // search.
  const chosen = services.filter(({ id }) => isOn(id))
  // The ticked ones lead the list, so their number is the index of the first unticked: with 2 of 5
  // ticked, shown[2] gets the dividing line above it. A search may hide ticked services and shift
  // that index, so no line is drawn then. With all ticked the index is past the end, and no row
  // matches.
  const firstOff = wanted ? undefined : shown[chosen.length]
  return (
    <Section
      title={t.parkDentTableServicesHeading}
      detail={chosen.map(({ label }) => label).join(', ')}
      summary={
        chosen.length > 0 && (
          <span className={cx(servicesTotal < 0 && 'text-red-700')}>
            <span className="text-ink-soft font-normal max-sm:hidden">
              {chosen.length} {t.parkDentTableServicesSelected} ·{' '}
            </span>
            {formatNumber(servicesTotal, currency)}
          </span>
        )
      }
    >
      <div className="grid gap-2">
        {services.length > FEW_SERVICES && (
          <TextField
            type="search"
            icon={Search}
            aria-label={t.parkDentTableServicesSearch}
            placeholder={t.parkDentTableServicesSearch}
            value={search}
            onChange={setSearch}
          />
        )}
        <ul className="max-h-96 overflow-y-auto">
          {shown.map(({ id, label, value, isOwn }) => (
            <li
              key={id}
              className={cx(
                'hover:bg-quiet flex items-center gap-2 px-2',
                chosen.length > 0 && id === firstOff?.id && 'border-rule border-t',
              )}
            >
              <Checkbox
                className="min-w-0 flex-1 py-1.5"
                checked={isOn(id)}
                onChange={(enabled) => changeEstimate((job) => toggleService(job, id, enabled))}
                label={label}
              />
              {isOwn && <Badge>{t.parkDentTableServicesCustomBadge}</Badge>}
              <span className={cx('tabular-nums', value < 0 && 'text-red-700')}>
                {formatNumber(value, currency)}
              </span>
              {isOwn && (
                <IconButton
                  icon={Trash2}
                  size="sm"
                  label={`${t.parkDelete}: ${label}`}
                  onClick={() => changeEstimate((job) => removeService(job, id))}
                />
              )}
            </li>
          ))}
        </ul>
        {shown.length === 0 && <p className="text-ink-soft">{t.parkDentTableServicesNoMatch}</p>}
        {isNaming ? (
          <OwnEntryForm
            title={t.parkDentTableServicesCustomTitle}
            hint={t.parkDentTableServicesCustomCreditHint}
            unit={currency.symbol}
            placeholder={formatMoney(0, currency)}
            onAdd={(label, value) => changeEstimate((job) => addOwnService(job, label, value))}
            onClose={() => setNaming(false)}
          />
        ) : (
          <Button
            variant="ghost"
            icon={Plus}
            className="-ml-2 justify-self-start"
            onClick={() => setNaming(true)}
          >
            {t.parkDentTableServicesAddCustom}
          </Button>
        )}
      </div>
    </Section>
  )
}
