import { useLayoutEffect } from 'react'
import { idleMoment } from '../utils/idleMoment'

/** The letters that were typed since a part of the screen is on its way, and the keys between its fields. */
let typed: string[] = []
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
  const { key, shiftKey } = event
  if (document.activeElement?.matches('input, textarea')) return hand()
  if (isLetter(event)) {
    typed.push(key)
  } else if (key === 'Backspace') {
    if (typed.at(-1)?.length === 1) typed.pop()
  } else if (/^(Enter|Tab|Arrow.+)$/.test(key) && !shiftKey) {
    // Nobody has begun to type: it is for the button or list that has the focus.
    if (typed.length === 0) return
    typed.push(key)
  } else {
    // A command asks for something else, and whoever waits no longer goes on here.
    if (key.length === 1 || key === 'Escape') forget()
    return
  }
  // The screen below has keys of its own.
  event.preventDefault()
  event.stopImmediatePropagation()
}

const findField = () =>
  document.activeElement?.matches(FIELDS) ? (document.activeElement as HTMLInputElement) : undefined

function hand() {
  // A menu that closes led there, and not the part that the user waits for.
  if (awaited > 0 && !findField()) return
  const keys = typed
  stop()
  for (const key of keys) {
    const isStep = key.length > 1
    if (isStep && !goOn(key)) return
    const field = findField()
    // Else the rest would go into another field than the one it was typed for.
    if (!field) return
    if (isStep) continue
    field.setRangeText(key, field.selectionStart ?? 0, field.selectionEnd ?? 0, 'end')
    field.dispatchEvent(new InputEvent('input', { bubbles: true }))
  }
}

/** As if the key was pressed now. Says whether it led to another field. */
function goOn(key: string) {
  const from = document.activeElement as HTMLElement
  const isFree = from.dispatchEvent(
    new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }),
  )
  if (isFree && key === 'Tab') {
    const places = [...document.querySelectorAll<HTMLElement>('a, button, input, select, textarea')]
    const next = places.slice(places.indexOf(from) + 1)
    next.find((place) => {
      if (place.tabIndex >= 0) place.focus()
      return document.activeElement === place
    })
  }
  return document.activeElement !== from
}

/** The field may select its text first, as it does for everybody. */
const handSoon = () => queueMicrotask(hand)

/** Whoever presses elsewhere goes on there. */
function forget() {
  typed = []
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
