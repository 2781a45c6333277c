import { useContext, useState } from 'react'
import { readDayText, writeDayText } from './dayText'
import { DaySignContext } from './region'

type Draft = {
  text: string
  /** The day from before the editing, to which an unreadable text falls back. */
  before: string | undefined
  /** The day that counts meanwhile; any other one comes from outside. */
  value: string | undefined
  isLeft: boolean
}

/** Keeps the typed text until it is left; a day that doesn't exist stays on screen and is not passed on. */
export function useDayText(value: string | undefined, onChange: (day: string | undefined) => void) {
  const sign = useContext(DaySignContext)
  const [stored, setDraft] = useState<Draft>()
  const draft = stored && (stored.value ?? '') === (value ?? '') ? stored : undefined

  const isUnreadable = Boolean(draft?.text.trim()) && !readDayText(draft?.text ?? '')

  function pass(day: string | undefined) {
    if ((day ?? '') !== (value ?? '')) onChange(day)
  }

  /** A whole date counts at once; on the way to another one the former day does. */
  function change(text: string) {
    const before = draft ? draft.before : value
    const day = (/\d{4}$/.test(text.trim()) && readDayText(text)) || before
    setDraft({ text, before, value: day, isLeft: false })
    pass(day)
  }

  function settle() {
    if (!draft) return
    setDraft(isUnreadable ? { ...draft, isLeft: true } : undefined)
    if (!isUnreadable) pass(readDayText(draft.text))
  }

  function pick(day: string | undefined) {
    setDraft(undefined)
    pass(day)
  }

  const text = draft?.text ?? writeDayText(value, sign)
  const isMarked = isUnreadable && draft?.isLeft === true
  return { text, isUnreadable, isMarked, change, settle, pick }
}
