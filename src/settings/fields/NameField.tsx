import { useState } from 'react'
import { TextField } from '../../ui/TextField'

type Props = {
  name: string
  label: string
  /** Gets a trimmed name that differs and isn't empty, once the field is left. */
  onRename: (name: string) => void
  maxLength?: number
  className?: string
}

/** A name in its place in a list: Enter takes the new one, Escape brings the old one back. */
export function NameField({ name, label, onRename, ...field }: Props) {
  const [typed, setTyped] = useState<string>()
  return (
    <TextField
      {...field}
      aria-label={`${label}: ${name}`}
      value={typed ?? name}
      onChange={setTyped}
      onBlur={() => {
        const text = typed?.trim()
        setTyped(undefined)
        if (text && text !== name) onRename(text)
      }}
      onKeyDown={(event) => {
        if (event.key === 'Escape' && typed !== undefined) {
          // The dialog around it stays open.
          event.stopPropagation()
          setTyped(undefined)
        }
        if (event.key === 'Enter') event.currentTarget.blur()
      }}
    />
  )
}
