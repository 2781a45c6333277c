import { useState } from 'react'
import { TextField } from '../../ui/TextField'

type Props = {
  label: string
  /** With the zeros in front that the numbers are to have. */
  digits: string
  onChange: (digits: string) => void
  hint?: string
}

/** Keeps what is typed until it is left; without a number the one before comes back. */
export function CounterField({ digits, onChange, ...props }: Props) {
  const [typed, setTyped] = useState<string>()
  function settle() {
    setTyped(undefined)
    if (typed && Number(typed) > 0 && typed !== digits) onChange(typed)
  }
  return (
    <TextField
      {...props}
      inputMode="numeric"
      value={typed ?? digits}
      onChange={(text) => setTyped(text.replace(/\D/g, ''))}
      onBlur={settle}
      onKeyDown={(event) => event.key === 'Enter' && settle()}
    />
  )
}
