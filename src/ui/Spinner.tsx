import { LoaderCircle } from 'lucide-react'
import type { ComponentProps } from 'react'
import { cx } from './cx'

type Props = ComponentProps<'svg'> & {
  /** Read aloud; leave it out where a text beside the spinner says the same. */
  label?: string
}

export function Spinner({ label, className, ...svg }: Props) {
  return (
    <LoaderCircle
      {...svg}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={label ? undefined : true}
      className={cx('size-4 shrink-0 animate-spin', className)}
    />
  )
}
