import { useEffect } from 'react'
import { restoreTarget } from '../state/restoreTarget'
import { useOldRecords } from '../storage/runOnceMarks'
import { useFolderRead, useIsFolderRead } from '../vault/running/folderRead'

const load = async () => (await import('./runUpgrades')).runUpgrades()

/**
 * Data of earlier releases are brought to today's, once other devices had their say and the lists
 * stand: they read all jobs several times, and whoever begins to work would wait for that.
 */
export function useUpgrades(areListsRead: boolean) {
  const isFolderRead = useIsFolderRead()
  const isReading = useFolderRead((folder) => folder.isReading)
  const isRestoring = restoreTarget.use() !== null
  const { arrivals } = useOldRecords()
  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again after each arrival
  useEffect(() => {
    if (!areListsRead || !isFolderRead || isReading || isRestoring) return
    load().catch((failure) =>
      console.warn('[upgrades] they run again with the next start', failure),
    )
  }, [areListsRead, isFolderRead, isReading, isRestoring, arrivals])
}
