import { CalendarDays } from 'lucide-react'
import { type ComponentProps, useContext, useRef } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { todayIso } from '../utils/days'
import { writeDayText } from './dayText'
import { type FieldProps, inField } from './Field'
import { DaySignContext } from './region'
import { type BoxLook, TextBox } from './TextBox'
import { useDayText } from './useDayText'

type Props = FieldProps &
  Omit<
    ComponentProps<'input'>,
    'value' | 'onChange' | 'size' | 'className' | 'min' | 'max' | 'type'
  > & {
    /** An ISO day such as 2026-12-22. */
    value: string | undefined
    onChange: (day: string | undefined) => void
    /** ISO days between which the calendar offers its days. */
    min?: string
    max?: string
    look?: BoxLook
  }

export function DateField({
  label,
  hint,
  error,
  hideLabel,
  required,
  className,
  value,
  onChange,
  min,
  max,
  ...input
}: Props) {
  const { t } = useI18n()
  const sign = useContext(DaySignContext)
  const day = useDayText(value, onChange)
  const calendar = useRef<HTMLInputElement>(null)
  const example = () => writeDayText(todayIso(), sign)
  const problem = error || (day.isMarked && t.dayLike.replace('{example}', example))
  const openCalendar = () => calendar.current?.showPicker()
  return inField(
    { label, hint, error: problem, hideLabel, required, className },
    <TextBox
      placeholder={t.datePlaceholder.replaceAll('.', sign)}
      {...input}
      type="text"
      inputMode="text"
      value={day.text}
      isInvalid={Boolean(problem)}
      remark={label === undefined && problem}
      data-unreadable={day.isUnreadable || undefined}
      onChange={(event) => day.change(event.target.value)}
      onBlur={(event) => {
        day.settle()
        input.onBlur?.(event)
      }}
      onKeyDown={(event) => {
        if (event.key === 'Enter') day.settle()
        if (event.key === 'ArrowDown' && event.altKey) openCalendar()
        input.onKeyDown?.(event)
      }}
      className={label === undefined ? className : undefined}
      after={
        <span className="relative flex h-full shrink-0">
          <button
            type="button"
            tabIndex={-1}
            title={t.calendarTooltip}
            aria-label={t.calendarTooltip}
            disabled={input.disabled || input.readOnly}
            onClick={openCalendar}
            className="text-ink-soft enabled:hover:text-ink coarse:w-control grid h-full w-7 place-items-center"
          >
            <CalendarDays aria-hidden className="size-4" />
          </button>
          {/* Chromium shows its own date format in this field, so only its calendar is used. */}
          <input
            ref={calendar}
            type="date"
            tabIndex={-1}
            aria-hidden
            min={min}
            max={max}
            value={value ?? ''}
            onChange={(event) => day.pick(event.target.value || undefined)}
            className="pointer-events-none absolute inset-0 opacity-0"
          />
        </span>
      }
    />,
  )
}
