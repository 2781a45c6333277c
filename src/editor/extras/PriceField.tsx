import type { ComponentProps } from 'react'
import { NumberField } from '../../ui/NumberField'
import { useIsPhone } from '../../ui/useMediaQuery'
import { useOwnChanges } from '../shared/useOwnChanges'
import { goOnToNextRow } from './rowKeys'

type Props = Pick<ComponentProps<typeof NumberField>, 'title' | 'fixed'> & {
  /** Shown on the phone, where the place tells less. */
  unit: string
  /** Read aloud: what costs this much. */
  label: string
  /** An amount without VAT, or work units; none and 0 are the same and leave the field empty. */
  price: number | undefined
  onChange: (price: number | undefined) => void
  onLeave?: () => void
}

export function PriceField({
  label,
  unit,
  price,
  onChange,
  onLeave,
  fixed = true,
  ...field
}: Props) {
  const isPhone = useIsPhone()
  // One price can take the place of another, or count for both sides of the car.
  const changes = useOwnChanges()
  return (
    <NumberField
      {...field}
      fixed={fixed}
      min={0}
      className="w-24 max-sm:w-30"
      {...(isPhone && { unit })}
      aria-label={label}
      data-row-price
      value={price || undefined}
      onChange={(next) => changes.make(() => onChange(next))}
      onFallBack={changes.takeBack}
      onKeyDown={goOnToNextRow}
      onBlur={() => {
        changes.forget()
        onLeave?.()
      }}
    />
  )
}
