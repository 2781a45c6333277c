/*
 * Draws a toggle button that is highlighted when picked and struck through when not, with
 * aria-pressed saying the same to assistive technology.
 */
import type { ComponentProps } from 'react'
import { cx } from '../../../ui/cx'

type Props = Omit<ComponentProps<'button'>, 'type'> & { isPicked: boolean }

/** A value that counts, or is struck through. */
export function PickButton({ isPicked, className, ...button }: Props) {
  return (
    <button
      {...button}
      type="button"
      aria-pressed={isPicked}
      className={cx(
        'coarse:min-h-control min-h-7 max-w-full rounded-md border px-2 tabular-nums',
        isPicked
          ? 'border-accent bg-accent-soft font-medium text-accent'
          : 'border-rule text-ink-soft line-through hover:border-rule-strong',
        className,
      )}
    />
  )
}
