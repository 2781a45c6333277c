import { type ReactNode, useId } from 'react'
import { cx } from './cx'

export type RadioOption<T extends string | number> = {
  value: T
  label: ReactNode
  hint?: ReactNode
  disabled?: boolean
}

type Props<T extends string | number> = {
  label: string
  hideLabel?: boolean
  options: readonly RadioOption<T>[]
  value: T | undefined
  onChange: (value: T) => void
  /**
   * `buttons` for two to four short words, `list` where each choice explains itself, `tiles` where
   * one of many is all that is asked.
   */
  look?: keyof typeof LOOKS
  className?: string
}

/** All choices in sight. From about five on a `Select` is quicker to read. */
export function RadioGroup<T extends string | number>({
  label,
  hideLabel,
  look = 'list',
  className,
  ...choices
}: Props<T>) {
  const name = useId()
  const Choices = LOOKS[look]
  return (
    <fieldset className={cx('min-w-0', className)}>
      <legend className={hideLabel ? 'sr-only' : 'text-ink-soft mb-1 truncate text-xs font-medium'}>
        {label}
      </legend>
      <Choices {...choices} name={name} />
    </fieldset>
  )
}

type LookProps<T extends string | number> = Pick<Props<T>, 'options' | 'value' | 'onChange'> & {
  name: string
}

function ListLook<T extends string | number>({ options, value, onChange, name }: LookProps<T>) {
  return options.map((option) => (
    <label
      key={option.value}
      className="coarse:min-h-control coarse:py-3 flex min-h-6 gap-2 py-0.5"
    >
      <input
        type="radio"
        name={name}
        checked={option.value === value}
        disabled={option.disabled}
        onChange={() => onChange(option.value)}
        className="accent-accent mt-0.5 size-4 shrink-0"
      />
      <span className={cx('min-w-0', option.disabled && 'text-ink-soft')}>
        {option.label}
        {option.hint && <span className="text-ink-soft block text-xs">{option.hint}</span>}
      </span>
    </label>
  ))
}

const ButtonsLook = <T extends string | number>(props: LookProps<T>) => (
  <div className="border-rule-strong bg-quiet inline-flex max-w-full rounded-md border p-0.5">
    <HiddenCircles {...props} look={BUTTON} />
  </div>
)

const TilesLook = <T extends string | number>(props: LookProps<T>) => (
  <div className="grid grid-cols-2 gap-2">
    <HiddenCircles {...props} look={TILE} />
  </div>
)

const LOOKS = { list: ListLook, buttons: ButtonsLook, tiles: TilesLook }

function HiddenCircles<T extends string | number>({
  options,
  value,
  onChange,
  name,
  look,
}: LookProps<T> & { look: string }) {
  return options.map((option) => (
    <label key={option.value} className={look}>
      <input
        type="radio"
        name={name}
        checked={option.value === value}
        disabled={option.disabled}
        onChange={() => onChange(option.value)}
        className="sr-only"
      />
      <span className="truncate">{option.label}</span>
    </label>
  ))
}

const BUTTON =
  'relative flex h-[calc(var(--spacing-control)-0.375rem)] min-w-0 cursor-pointer items-center rounded-sm px-3 text-ink-soft hover:text-ink has-checked:bg-sheet has-checked:font-medium has-checked:text-accent has-checked:shadow-sheet has-disabled:cursor-not-allowed has-disabled:opacity-50 has-focus-visible:outline-2 has-focus-visible:outline-accent'

const TILE =
  'relative flex min-h-control min-w-0 cursor-pointer items-center rounded-md border border-rule px-3 py-1.5 hover:border-rule-strong hover:bg-quiet has-checked:border-accent has-checked:bg-accent-soft has-checked:font-medium has-checked:text-accent has-disabled:cursor-not-allowed has-disabled:opacity-50 has-focus-visible:outline-2 has-focus-visible:outline-accent'
