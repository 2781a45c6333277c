/*
 * Draws the steps of a wizard in a row: with three labels and `current` at 1, the first gets a
 * check mark, and the second is bold and announced as the current step.
 */
import { Check, ChevronRight } from 'lucide-react'
import { cx } from '../../ui/cx'

/**
 * `current` counts from 0. Labels are the React keys, so they must differ.
 */
type Props = { labels: readonly string[]; current: number }

/** How far somebody has come. */
export const WizardSteps = ({ labels, current }: Props) => (
  <ol className="flex flex-wrap items-center gap-x-1.5 gap-y-1">
    {labels.map((label, index) => (
      <li
        key={label}
        aria-current={index === current ? 'step' : undefined}
        className={cx(
          'flex items-center gap-1.5',
          index === current ? 'font-semibold' : 'text-ink-soft',
        )}
      >
        {index > 0 && <ChevronRight aria-hidden className="text-ink-soft size-4" />}
        {index < current && <Check aria-hidden className="size-4 text-emerald-700" />}
        {label}
      </li>
    ))}
  </ol>
)
