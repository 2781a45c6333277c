import { useEffect } from 'react'
import { useNavigation } from '../state/navigation'
import { offerFocus } from '../ui/offerFocus'

/** The highlighted document comes into view in its table, and the keyboard goes on there. */
export function useHighlightedRow() {
  const highlighted = useNavigation((place) => place.highlightDocumentId)
  useEffect(() => {
    const row = document.querySelector(`[data-key="${CSS.escape(highlighted ?? '')}"]`)
    row?.scrollIntoView({ behavior: 'smooth', block: 'center' })
    offerFocus(row?.querySelector('button'))
  }, [highlighted])
  return highlighted
}
