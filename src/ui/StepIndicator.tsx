import { Check } from 'lucide-react'
import { Badge } from './Badge'
import { cx } from './cx'

type State = 'done' | 'current' | 'open'

const CIRCLES: Record<State, string> = {
  done: 'border-emerald-700 bg-emerald-700 text-white',
  current: 'border-blue-700 bg-blue-700 text-white ring-4 ring-blue-100',
  open: 'border-rule text-ink-soft',
}

const LABELS: Record<State, string> = {
  done: 'text-emerald-800',
  current: 'font-semibold text-blue-800',
  open: 'text-ink-soft',
}

type Props = {
  steps: readonly string[]
  /** The last one that was reached, counted from 1. Reaching the last one ends the work. */
  reached: number
  /** In place of the steps, once the work was given up. */
  cancelled?: string | false | undefined
}

/** How far something has come, in a row of numbered steps. */
export function StepIndicator({ steps, reached, cancelled }: Props) {
  const stateOf = (step: number): State => {
    if (step < reached || reached === steps.length) return 'done'
    return step === reached ? 'current' : 'open'
  }
  if (cancelled) return <Badge tone="red">{cancelled}</Badge>
  return (
    <ol className="flex">
      {steps.map((label, index) => {
        const state = stateOf(index + 1)
        return (
          <li
            key={label}
            aria-current={state === 'current' ? 'step' : undefined}
            className="relative flex min-w-0 flex-1 flex-col items-center gap-1 text-center text-xs"
          >
            {index > 0 && (
              <span
                aria-hidden
                className={cx(
                  'absolute top-3 right-1/2 mr-4 h-0 w-[calc(100%-2rem)] border-t-2',
                  state === 'open' ? 'border-rule border-dashed' : 'border-emerald-700',
                )}
              />
            )}
            <span
              className={cx(
                'flex size-6 items-center justify-center rounded-full border-2 font-semibold',
                CIRCLES[state],
              )}
            >
              {state === 'done' ? <Check aria-hidden className="size-4" /> : index + 1}
            </span>
            <span className={cx('max-w-full truncate', LABELS[state])}>{label}</span>
          </li>
        )
      })}
    </ol>
  )
}
