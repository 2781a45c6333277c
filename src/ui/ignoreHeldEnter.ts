import type { KeyboardEvent } from 'react'

/** The key that led to a dialog may still be held down: it answers no question, and bills nobody. */
export function ignoreHeldEnter(event: KeyboardEvent) {
  const isInText = event.target instanceof HTMLTextAreaElement
  if (event.repeat && event.key === 'Enter' && !isInText) event.preventDefault()
}
