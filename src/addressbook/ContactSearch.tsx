import { Search } from 'lucide-react'
import { type KeyboardEvent, useEffect, useRef } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { TextField } from '../ui/TextField'

type Props = {
  text: string
  onChange: (text: string) => void
  /** The list and its marked row, through which the keys walk while the field keeps the focus. */
  listId: string
  markedId: string | undefined
  onStep: (rows: number) => void
  onEnter: () => void
}

const STEPS: { readonly [key: string]: number } = {
  ArrowDown: 1,
  ArrowUp: -1,
  PageDown: 10,
  PageUp: -10,
}

export function ContactSearch({ text, onChange, listId, markedId, onStep, onEnter }: Props) {
  const { t } = useI18n()
  const input = useRef<HTMLInputElement>(null)
  useEffect(() => {
    // The button that was pressed is gone, with its row or its tab: the keyboard goes on from here.
    const isLost = document.activeElement === document.body
    if (isLost && matchMedia('(pointer: fine)').matches) input.current?.focus()
  })
  function hear(event: KeyboardEvent) {
    const step = STEPS[event.key]
    if (step) onStep(step)
    else if (event.key === 'Enter') onEnter()
    else if (event.key === 'Escape' && text) onChange('')
    else return
    event.preventDefault()
    // The dialog would close.
    event.stopPropagation()
  }
  return (
    <TextField
      ref={input}
      type="search"
      role="combobox"
      aria-haspopup="grid"
      aria-expanded
      aria-controls={listId}
      aria-activedescendant={markedId}
      icon={Search}
      label={t['addressBook.searchPlaceholder']}
      hideLabel
      placeholder={t['addressBook.searchPlaceholder']}
      value={text}
      onChange={onChange}
      onKeyDown={hear}
      className="min-w-0 flex-1"
    />
  )
}
