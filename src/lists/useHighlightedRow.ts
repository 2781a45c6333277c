import { useEffect } from 'react'
import { useNavigation } from '../state/navigation'

/** The highlighted document comes into view in its table, and the keyboard goes on there. */
export function useHighlightedRow() {
  const highlighted = useNavigation((place) => place.highlightDocumentId)
  useEffect(() => {
    const row = document.querySelector(`[data-key="${CSS.escape(highlighted ?? '')}"]`)
    row?.scrollIntoView({ behavior: 'smooth', block: 'center' })
    row?.querySelector('button')?.focus({ preventScroll: true })
  }, [highlighted])
  return highlighted
}
