import { useLayoutEffect } from 'react'
import { idleMoment } from '../utils/idleMoment'

/** What was typed since a part of the screen is on its way. */
let typed = ''
/** A key that leads on to the next field was pressed: what follows is not for the first one. */
let isComplete = false
/** Parts that are on their way. */
let awaited = 0
let patience: ReturnType<typeof setTimeout> | undefined

/** A part that has come takes the focus a moment later, and a slow computer takes its time. */
const PATIENCE_MS = 1000

/** Others are never the first of a part. */
const FIELDS = 'textarea, input:is(:not([type]), [type=text], [type=search], [type=tel])'

function isLetter(event: KeyboardEvent) {
  const isCommand = event.ctrlKey || event.altKey || event.metaKey
  return event.key.length === 1 && (!isCommand || event.getModifierState('AltGraph'))
}

function hear(event: KeyboardEvent) {
  if (document.activeElement?.matches('input, textarea')) return hand()
  if (isLetter(event)) {
    if (!isComplete) typed += event.key
  } else if (event.key === 'Backspace') {
    typed = typed.slice(0, -1)
  } else {
    // A command asks for something else.
    if (event.key.length === 1) forget()
    else if (/^(Enter|Tab|Arrow.+)$/.test(event.key)) isComplete = true
    return
  }
  // The screen below has keys of its own.
  event.preventDefault()
  event.stopImmediatePropagation()
}

function hand() {
  const field = document.activeElement?.matches(FIELDS)
    ? (document.activeElement as HTMLInputElement)
    : undefined
  // A key of the user led there, or a menu that closes, and not the part that he waits for.
  if (awaited > 0 && (isComplete || !field)) return
  const text = typed
  stop()
  if (!text || !field) return
  field.setRangeText(text, field.selectionStart ?? 0, field.selectionEnd ?? 0, 'end')
  field.dispatchEvent(new InputEvent('input', { bubbles: true }))
}

/** The field may select its text first, as it does for everybody. */
const handSoon = () => queueMicrotask(hand)

/** Whoever presses elsewhere goes on there. */
function forget() {
  typed = ''
  isComplete = false
}

function listen() {
  clearTimeout(patience)
  addEventListener('keydown', hear, true)
  addEventListener('focusin', handSoon, true)
  addEventListener('pointerdown', forget, true)
}

function stop() {
  clearTimeout(patience)
  removeEventListener('keydown', hear, true)
  removeEventListener('focusin', handSoon, true)
  removeEventListener('pointerdown', forget, true)
  forget()
}

async function stopWhenIdle() {
  await idleMoment({ timeout: PATIENCE_MS })
  if (awaited === 0) stop()
}

/**
 * Whoever presses "Hagel Auftrag" and types 25 at once means the first field of the editor, also while
 * its code is on its way. What shows that a part is awaited keeps the letters for that field.
 */
export function useTypedAhead(isAwaited: boolean) {
  useLayoutEffect(() => {
    if (!isAwaited) return
    awaited += 1
    listen()
    return () => {
      awaited -= 1
      if (awaited > 0) return
      patience = setTimeout(() => void stopWhenIdle(), PATIENCE_MS)
    }
  }, [isAwaited])
}
