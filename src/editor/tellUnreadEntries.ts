import { currentTexts } from '../storage/stores/currentTexts'
import { showToast } from '../ui/toasts'
import { listUnreadable } from '../ui/unreadable'
import { fillPlaceholders } from '../utils/fillPlaceholders'

/**
 * For `ref`: a text that is no number or day was never passed on, and goes with its field. Whoever
 * leaves the job learns that it is billed without.
 */
export const tellUnreadEntries = (place: HTMLElement) => () => {
  const entries = listUnreadable(place)
  if (entries.length === 0) return
  const text = fillPlaceholders(currentTexts().entriesNotRead, { entries: entries.join(', ') })
  showToast({ text, tone: 'warning' })
}
