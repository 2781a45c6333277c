import { useMemo } from 'react'
import { countPlaces, useDocuments } from './documentPlaces'
import { useListChoices } from './listChoices'

/** By tab, as its list counts them; a tab without documents has no entry. */
export function useDocumentCounts(): ReadonlyMap<string, number> {
  const documents = useDocuments()
  const showArchived = useListChoices((choices) => choices.showArchivedByTab)
  return useMemo(() => {
    const places = countPlaces(documents, { showArchived }).filter(({ isArchive }) => !isArchive)
    return new Map(places.map(({ tab, count }) => [tab, count]))
  }, [documents, showArchived])
}
