/*
 * Folds the note of a damage into a button that shows its beginning, and swaps in a text area when
 * pressed. The text belongs to the caller; just the open state is kept here.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { TextArea } from '../../ui/TextArea'

type Props = { note: string | undefined; onChange: (note: string) => void }

const SHOWN_LENGTH = 40

export function DamageNote({ note = '', onChange }: Props) {
  const { t } = useI18n()
  const [isOpen, setOpen] = useState(false)
  // A note of exactly 40 characters stays whole; one of 41 shows its first 40 and an ellipsis.
  const shown = note.length > SHOWN_LENGTH ? `${note.slice(0, SHOWN_LENGTH)}…` : note
  const toggle = (
    <Button
      variant="ghost"
      size="sm"
      className="coarse:-mx-3 -mx-2"
      onClick={() => setOpen(!isOpen)}
    >
      {isOpen ? t.parkNoteHide : note ? `${t.notiz}: ${shown}` : t.parkNoteAdd}
    </Button>
  )
  if (!isOpen) return toggle
  return (
    <div className="grid w-full justify-items-start gap-1">
      <TextArea
        autoFocus
        rows={2}
        aria-label={t.notiz}
        placeholder={t.optionaleNotiz}
        value={note}
        onChange={onChange}
      />
      {toggle}
    </div>
  )
}
