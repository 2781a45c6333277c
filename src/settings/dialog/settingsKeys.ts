import type { KeyboardEvent } from 'react'
import { settleFields } from '../../ui/unreadable'

/** Enter ends the typing in one of many fields, so it must not save and close them all; Ctrl+S does. */
export function onSettingsKey(event: KeyboardEvent<HTMLElement>) {
  const isSaving = (event.ctrlKey || event.metaKey) && event.key.toLowerCase() === 's'
  const isInField = event.key === 'Enter' && event.target instanceof HTMLInputElement
  if (!isSaving && !isInField) return
  event.preventDefault()
  if (isSaving && settleFields()) event.currentTarget.closest('form')?.requestSubmit()
}
