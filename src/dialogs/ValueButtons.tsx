/*
 * Shows the own and the other value side by side as two buttons and reports the chosen one through
 * `onChoose`. It keeps no choice itself: `chosen` and `isNext` come from the parent, which moves
 * the focus on by giving `isNext` to the next pair.
 */
import { type KeyboardEvent, useEffect, useRef } from 'react'
import { cx } from '../ui/cx'
import { Kbd } from '../ui/Kbd'
import type { ChosenValue } from './valueQuestion'

/**
 * Compared with `event.key`, which is a string; the numbers here are string keys as well. The
 * order must match that of `values` below, whose index + 1 is the digit shown on the button.
 */
const KEYS: { readonly [key: string]: ChosenValue | undefined } = { 1: 'own', 2: 'other' }

type Props = {
  label: string
  own: string
  /** Who entered the own value, and when. */
  ownWho: string
  other: string
  otherWho: string
  chosen: ChosenValue | undefined
  /** It has the focus, and its keys. */
  isNext: boolean
  onChoose: (value: ChosenValue) => void
}

/** Two values for the same thing, of which a click or a key chooses one. */
export function ValueButtons({ label, chosen, isNext, onChoose, ...sides }: Props) {
  // Points to the chosen button or, before any choice, to the own value. Enter on a pair that has
  // just got the focus therefore takes the own value.
  const likely = useRef<HTMLButtonElement>(null)
  // Runs only when `isNext` changes, so changing an earlier pair doesn't pull the focus away from
  // it.
  useEffect(() => {
    if (isNext) likely.current?.focus()
  }, [isNext])
  // Listens on the buttons and not on the window, so a digit decides only the pair that has the
  // focus. Other keys find nothing in KEYS and keep their usual effect.
  function chooseByKey(event: KeyboardEvent) {
    const value = KEYS[event.key]
    if (value) onChoose(value)
  }
  const values = [
    ['own', sides.own, sides.ownWho],
    ['other', sides.other, sides.otherWho],
  ] as const
  return (
    <fieldset className="min-w-0">
      <legend className="text-ink-soft mb-1 text-xs font-medium">{label}</legend>
      <div className="grid grid-cols-2 gap-2">
        {values.map(([value, text, who], index) => (
          <button
            key={value}
            ref={value === (chosen ?? 'own') ? likely : undefined}
            type="button"
            aria-pressed={chosen === value}
            onClick={() => onChoose(value)}
            onKeyDown={chooseByKey}
            className={cx(
              'hover:bg-quiet focus:border-accent flex min-w-0 items-start gap-2 rounded-md border p-3 text-left',
              chosen === value ? 'border-accent bg-accent-soft' : 'border-rule-strong',
            )}
          >
            <span className="min-w-0 flex-1">
              <span className="line-clamp-6 font-medium wrap-anywhere whitespace-pre-line">
                {text}
              </span>
              <span className="text-ink-soft text-xs">{who}</span>
            </span>
            {isNext && (
              <span aria-hidden className="coarse:hidden">
                <Kbd>{index + 1}</Kbd>
              </span>
            )}
          </button>
        ))}
      </div>
    </fieldset>
  )
}
