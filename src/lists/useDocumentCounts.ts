import { useMemo } from 'react'
import { countPlaces, useDocuments } from './documentPlaces'

/** By tab; a tab without documents has no entry. */
export function useDocumentCounts(): ReadonlyMap<string, number> {
  const documents = useDocuments()
  return useMemo(() => {
    const places = countPlaces(documents).filter(({ isArchive }) => !isArchive)
    return new Map(places.map(({ tab, count }) => [tab, count]))
  }, [documents])
}
