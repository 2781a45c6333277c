import { type ComponentProps, useLayoutEffect, useRef } from 'react'
import { TextField } from '../ui/TextField'

type Props = ComponentProps<typeof TextField> & {
  /** How often the form couldn't be stored because nothing stands here. */
  refusals: number
}

/** The name that a contact needs. The form begins with it, and comes back to it when it is missing. */
export function NameField({ refusals, ...field }: Props) {
  const input = useRef<HTMLInputElement>(null)
  useLayoutEffect(() => {
    // With a finger the keyboard would hide the form before anything was read.
    if (refusals > 0 || matchMedia('(pointer: fine)').matches) input.current?.focus()
  }, [refusals])
  return <TextField ref={input} {...field} />
}
