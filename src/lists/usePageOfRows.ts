import { useMemo } from 'react'
import { useNavigation } from '../state/navigation'
import { useListChoices } from './listChoices'
import { useHighlight } from './useDocumentList'

/** The rows of the page on screen; it turns to the highlighted document. */
export function usePageOfRows<Row extends { id: string }>(shown: readonly Row[]) {
  const pageSize = useListChoices((choices) => choices.pageSize)
  const currentPage = useListChoices((choices) => choices.currentPage)
  const highlighted = useNavigation((place) => place.highlightDocumentId)
  useHighlight(highlighted ? shown.findIndex(({ id }) => id === highlighted) : -1, pageSize)
  const pageCount = Math.max(1, Math.ceil(shown.length / pageSize))
  const page = Math.min(currentPage, pageCount)
  return {
    rows: useMemo(
      () => shown.slice((page - 1) * pageSize, page * pageSize),
      [shown, page, pageSize],
    ),
    place: { total: shown.length, page, pageCount },
  }
}
