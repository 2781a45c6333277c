/*
 * Draws one month as a grid in which a rental period is picked by pointer or keyboard. The state
 * here is `current`, from which the shown month, the grid and its tab stop follow; the period
 * belongs to the caller and returns through the props. A tap on a day moves `current` and hands
 * the result of pickRentalDay to onChange, whereas arrow and page keys move `current` alone. Days
 * stay ISO strings, so they can be cut and compared as text.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react'
import { type KeyboardEvent, useMemo, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { languageToLocale } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { RadioGroup } from '../../ui/RadioGroup'
import { addDaysIso, parseIsoDayLocal, todayIso } from '../../utils/days'
import { type PickedPeriod, pickRentalDay } from './pickRentalDay'

type Props = {
  /**
   * Also carries the end that is being chosen, so the two radio buttons under the grid are
   * controlled from outside as well.
   */
  period: PickedPeriod
  onChange: (period: PickedPeriod) => void
  /** On which the chosen car is lent already. */
  bookedDates: ReadonlySet<string>
}

const WEEK = [0, 1, 2, 3, 4, 5, 6]

/** So that the calendar keeps its height. */
const WEEKS = [0, 1, 2, 3, 4, 5]

/**
 * A day that can't be shifted stays as it is, so callers can rely on a string.
 */
const shift = (day: string, days: number) => addDaysIso(day, days) ?? day

/**
 * Keeps year, month and the second hyphen: 2025-03-17 is cut to 2025-03- and becomes 2025-03-01.
 */
const firstOfMonth = (day: string) => `${day.slice(0, 8)}01`

/** The Monday of the week in which the month begins. */
function firstShownDay(day: string) {
  const first = firstOfMonth(day)
  // getDay counts from Sunday as 0, the grid from Monday. For 2025-03-01, a Saturday, (6 + 6) % 7
  // gives 5 days back to 2025-02-24; a Sunday goes back 6 and a Monday none.
  const weekday = parseIsoDayLocal(first)?.getDay() ?? 1
  return shift(first, -((weekday + 6) % 7))
}

/**
 * Keys that are missing here are left to the browser. The page keys land on the first of a month
 * and start from it: 31 days after any first lie in the next month, but 31 days after 2025-01-31
 * would be 2025-03-03 and skip February.
 */
const STEPS: { readonly [key: string]: (day: string) => string } = {
  ArrowLeft: (day) => shift(day, -1),
  ArrowRight: (day) => shift(day, 1),
  ArrowUp: (day) => shift(day, -7),
  ArrowDown: (day) => shift(day, 7),
  PageUp: (day) => firstOfMonth(shift(firstOfMonth(day), -1)),
  PageDown: (day) => firstOfMonth(shift(firstOfMonth(day), 31)),
}

const LOOKS = {
  month: { month: 'long', year: 'numeric' },
  day: { weekday: 'long', day: 'numeric', month: 'long' },
  weekday: { weekday: 'long' },
  shortWeekday: { weekday: 'short' },
} as const

/** Building a formatter takes far longer than using it, and a month writes fifty days. */
function createDayWriter(locale: string) {
  // One formatter for each look, kept by the returned function. They write in local time, which
  // fits days parsed as local ones.
  const formatters = new Map(
    Object.entries(LOOKS).map(([look, options]) => [
      look,
      new Intl.DateTimeFormat(locale, options),
    ]),
  )
  return (day: string, look: keyof typeof LOOKS) =>
    formatters.get(look)?.format(parseIsoDayLocal(day) ?? undefined) ?? ''
}

/** The period of a rental, by two taps. */
export function RentalDateRangeCalendar({ period, onChange, bookedDates }: Props) {
  const { t, locale: language } = useI18n()
  const locale = languageToLocale(language)
  /** Its month is shown, and the keyboard stands on it. */
  const [current, setCurrent] = useState(period.startDate || todayIso())
  const grid = useRef<HTMLTableElement>(null)
  // Kept until the language changes, since moving about in the grid renders it again each time.
  const write = useMemo(() => createDayWriter(locale), [locale])

  // Hears the keys of the day buttons as they bubble up to the table. Enter and Space have no
  // step, so they still press the focused button.
  function move(event: KeyboardEvent) {
    const step = STEPS[event.key]
    if (!step) return
    event.preventDefault()
    const day = step(current)
    // The new day may lie in a month that isn't drawn yet: ArrowRight on 31 March needs the button
    // of 1 April. Without flushSync the query would run before that button exists, and the focus
    // would be lost.
    flushSync(() => setCurrent(day))
    grid.current?.querySelector<HTMLElement>(`[data-day="${day}"]`)?.focus()
  }
  const first = firstShownDay(current)
  // The two arrow buttons share the steps of the page keys, but unlike `move` they leave the focus
  // on the button, so it can be pressed again.
  const turn = (key: 'PageUp' | 'PageDown') => () => setCurrent((day) => STEPS[key]?.(day) ?? day)
  return (
    <div className="border-rule rounded-md border p-2">
      <div className="flex items-center justify-between gap-2">
        <IconButton icon={ChevronLeft} label={t.previousMonth} onClick={turn('PageUp')} />
        <span aria-live="polite" className="font-semibold first-letter:uppercase">
          {write(current, 'month')}
        </span>
        <IconButton icon={ChevronRight} label={t.nextMonth} onClick={turn('PageDown')} />
      </div>
      <table ref={grid} className="w-full table-fixed text-center tabular-nums" onKeyDown={move}>
        <thead>
          <tr>
            {WEEK.map((index) => (
              <th
                key={index}
                scope="col"
                abbr={write(shift(first, index), 'weekday')}
                className="text-ink-soft h-6 text-xs font-medium"
              >
                {write(shift(first, index), 'shortWeekday')}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {WEEKS.map((week) => (
            <tr key={week}>
              {WEEK.map((index) => {
                // Counted on from the first cell: with 2025-02-24 there, week 1 and index 2 add 9
                // days and give 2025-03-05.
                const day = shift(first, week * 7 + index)
                // Cells of the neighbouring months stay empty, so the day that `move` looks for
                // has one button at most.
                const isShown = day.slice(0, 7) === current.slice(0, 7)
                return (
                  <td key={day} className="coarse:h-11 h-8 p-px">
                    {isShown && (
                      <Day
                        day={day}
                        name={write(day, 'day')}
                        period={period}
                        isBooked={bookedDates.has(day)}
                        isReached={day === current}
                        onPick={() => {
                          // Brings the tab stop along to the tapped day, so the arrow keys go on
                          // from there.
                          setCurrent(day)
                          onChange(pickRentalDay(day, period))
                        }}
                      />
                    )}
                  </td>
                )
              })}
            </tr>
          ))}
        </tbody>
      </table>
      <div className="mt-1 flex flex-wrap items-center justify-between gap-2">
        <RadioGroup
          hideLabel
          look="buttons"
          label={t.rentalPeriodHeading}
          value={period.field}
          onChange={(field) => onChange({ ...period, field })}
          options={[
            { value: 'start', label: t.rentalSelectStartHint },
            { value: 'end', label: t.rentalSelectEndHint },
          ]}
        />
        {bookedDates.size > 0 && (
          <span className="text-ink-soft flex items-center gap-1.5 text-xs">
            <span aria-hidden className="size-3 rounded-sm bg-red-100" />
            {t.rentalBookedLegend}
          </span>
        )}
      </div>
    </div>
  )
}

type DayProps = {
  day: string
  /**
   * The written-out date for screen readers, as the button itself shows the bare number.
   */
  name: string
  period: PickedPeriod
  /**
   * Colours and names the day, but doesn't disable it: a booked day can still be picked.
   */
  isBooked: boolean
  /**
   * Gives this day the tab stop of the grid; the others are reached by the arrow keys.
   */
  isReached: boolean
  onPick: () => void
}

function Day({ day, name, period, isBooked, isReached, onPick }: DayProps) {
  const { t } = useI18n()
  // With a start alone the period is that single day, marked as start and end in one.
  const { startDate = '', endDate = startDate } = period
  const isEnd = day === startDate || day === endDate
  // Without the check for a start, an end alone would mark all days before it, since an empty
  // string sorts before any date.
  const isInside = startDate !== '' && day >= startDate && day <= endDate
  return (
    <button
      type="button"
      data-day={day}
      tabIndex={isReached ? 0 : -1}
      aria-label={isBooked ? `${name}, ${t.rentalBookedLegend}` : name}
      aria-pressed={isInside}
      aria-current={day === todayIso() ? 'date' : undefined}
      title={isBooked ? t.rentalBookedLegend : undefined}
      onClick={onPick}
      className={cx(
        'size-full rounded-sm',
        isBooked && !isEnd && 'bg-red-100 text-red-800',
        !isBooked && isInside && !isEnd && 'bg-accent-soft text-accent',
        isEnd && 'bg-accent font-semibold text-white',
        !isInside && 'hover:bg-quiet',
        isInside && isBooked && 'ring-2 ring-red-600 ring-inset',
        !isInside && 'aria-[current=date]:ring-1 aria-[current=date]:ring-rule-strong',
      )}
    >
      {Number(day.slice(8))}
    </button>
  )
}
