import { type ComponentProps, useState } from 'react'
import { NumberField } from '../../ui/NumberField'
import { whenSettled } from '../jobTotals'
import { useOwnChanges } from './useOwnChanges'

type Props = Omit<ComponentProps<typeof NumberField>, 'onFocus' | 'onBlur' | 'onFallBack'> & {
  onEnter?: () => void
  /** Not called while the text has to be mended. */
  onLeave?: () => void
  /** Place in a grid that is walked through by arrow keys. */
  'data-column'?: number
}

/**
 * For a figure that the job works out as long as nobody sets it. What was typed stays until all
 * figures have followed, though emptying the field brings the worked-out one back. A text that can't
 * be read changes nothing in the job.
 */
export function TypedNumberField({ value, onChange, onEnter, onLeave, ...field }: Props) {
  const [typed, setTyped] = useState<{ number: number | undefined }>()
  const changes = useOwnChanges()
  return (
    <NumberField
      min={0}
      {...field}
      value={typed ? typed.number : value}
      onChange={(number) => {
        setTyped({ number })
        changes.make(() => onChange(number))
      }}
      onFallBack={(number) => {
        setTyped({ number })
        changes.takeBack()
      }}
      onFocus={(event) => {
        event.currentTarget.select()
        onEnter?.()
      }}
      onBlur={(event) => {
        changes.forget()
        if (event.currentTarget.dataset.unreadable) return
        whenSettled(() => setTyped((now) => (now === typed ? undefined : now)))
        onLeave?.()
      }}
    />
  )
}
