import { Plus } from 'lucide-react'
import { type ReactNode, useState } from 'react'
import { Button } from '../../ui/Button'
import { TextField } from '../../ui/TextField'

type Props = {
  placeholder: string
  buttonLabel: string
  /** Gets the trimmed text, never an empty one. */
  onAdd: (text: string) => void
  maxLength?: number
  /** Between the field and the button. */
  children?: ReactNode
}

/** Adds one more line to a list: Enter does the same as the button, and the next one can be typed. */
export function AddRow({ placeholder, buttonLabel, onAdd, maxLength, children }: Props) {
  const [text, setText] = useState('')
  function add() {
    if (text.trim()) onAdd(text.trim())
    setText('')
  }
  return (
    <div className="flex flex-wrap items-center gap-2">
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
      {children}
      <Button icon={Plus} onClick={add}>
        {buttonLabel}
      </Button>
    </div>
  )
}
