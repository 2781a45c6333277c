import type { KeyboardEvent } from 'react'

/** Enter leads from value to value, and from the last one to the button that adds a damage. */
export function goOnToNextValue(event: KeyboardEvent<HTMLElement>) {
  const field = event.target
  if (event.key !== 'Enter' || !(field instanceof HTMLElement)) return
  if (!field.matches('input[data-column], select[data-column]')) return
  event.preventDefault()
  const values = [...event.currentTarget.querySelectorAll<HTMLElement>('[data-column]')]
  values[values.indexOf(field) + 1]?.focus()
}
