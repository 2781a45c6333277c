import { Plus } from 'lucide-react'
import { useState } from 'react'
import { Button } from '../../ui/Button'
import { TextField } from '../../ui/TextField'

type Props = {
  placeholder: string
  buttonLabel: string
  /** Gets the trimmed text, never an empty one. */
  onAdd: (text: string) => void
  /** Else what was typed and not added would be lost with the next save. */
  addsWhenLeft?: boolean
  maxLength?: number
}

/** Adds one more line to a list: Enter does the same as the button, and the next one can be typed. */
export function AddRow({
  placeholder,
  buttonLabel,
  onAdd,
  addsWhenLeft = false,
  maxLength,
}: Props) {
  const [text, setText] = useState('')
  function add() {
    if (text.trim()) onAdd(text.trim())
    setText('')
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears when both the field and its button are left
    <div
      className="flex flex-wrap items-center gap-2"
      onBlur={({ currentTarget, relatedTarget }) => {
        if (addsWhenLeft && !currentTarget.contains(relatedTarget)) add()
      }}
    >
      <TextField
        className="min-w-40 flex-1"
        aria-label={placeholder}
        placeholder={placeholder}
        value={text}
        onChange={setText}
        maxLength={maxLength}
        onKeyDown={(event) => {
          if (event.key !== 'Enter') return
          event.preventDefault()
          add()
        }}
      />
      <Button icon={Plus} onClick={add}>
        {buttonLabel}
      </Button>
    </div>
  )
}
