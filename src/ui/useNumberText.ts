import { useState } from 'react'
import { type NumberRules, type Remark, readNumberText, writeNumberText } from './numberText'

type Draft = {
  text: string
  /** The number from before the editing, to which an unreadable text falls back. */
  before: number | undefined
  /** All numbers that this editing had or gave; any other one comes from outside. */
  known: (number | undefined)[]
  isLeft: boolean
  /** Stays in sight after the editing, such as why the number isn't the typed one. */
  remark?: Remark | undefined
}

type Options = NumberRules & {
  value: number | undefined
  onChange: (value: number | undefined) => void
  /** Takes the place of `onChange` where a text that can't be read gives the former number back. */
  onFallBack: ((before: number | undefined) => void) | undefined
  fixed: boolean
}

/** Keeps the typed text as it is while every readable state of it is passed on at once. */
export function useNumberText({ value, onChange, onFallBack, fixed, ...rules }: Options) {
  const [stored, setDraft] = useState<Draft>()
  const draft = stored?.known.some((number) => isSame(number, value)) ? stored : undefined
  const text = draft?.text ?? writeNumberText(value, rules, fixed)
  const reading = readNumberText(text, rules)
  const isUnreadable = draft !== undefined && !reading.isValid

  function change(typed: string) {
    const before = draft ? draft.before : value
    const next = readNumberText(typed, rules)
    const number = next.isValid ? next.number : before
    const known = [...(draft?.known ?? [value]), number]
    setDraft({ text: typed, before, known, isLeft: false })
    if (next.isValid || !onFallBack) onChange(number)
    else onFallBack(before)
  }

  /** Writes the number in its own form, or says why the text is none. */
  function settle() {
    if (!draft) return
    if (!reading.isValid) {
      setDraft({ ...draft, isLeft: true })
      return
    }
    const { number, remark } = reading
    const written = writeNumberText(number, rules, fixed)
    setDraft(remark && { text: written, before: number, known: [number], isLeft: true, remark })
  }

  const problem = isUnreadable && draft.isLeft ? reading.remark : undefined
  const warning = reading.isValid ? (draft?.remark ?? reading.remark) : undefined
  return { text, isUnreadable, problem, warning, change, settle }
}

/** Many records keep 0 for an emptied field; that must not write a 0 under the typing hand. */
const isSame = (a: number | undefined, b: number | undefined) => (a ?? 0) === (b ?? 0)
