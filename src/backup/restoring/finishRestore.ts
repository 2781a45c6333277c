import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { reconcileDocumentCounters } from '../../storage/numbering/counterReconciliation'
import { relinkRecords } from '../../storage/repository/relinkRecords'
import { countLaidPhotos, endRestore, type MovedRecords } from '../../storage/repository/restoring'
import { noteOldRecords } from '../../storage/runOnceMarks'
import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { readTombstones } from '../../vault/logs/readTombstones'
import { joinStoredJob } from './joinStoredJob'
import type { Report } from './layAside'
import { takeOverListsAndSettings } from './storeListsAndSettings'

/** Goes on after the numbers that came. */
export async function raiseCounters() {
  await takeOverListsAndSettings()
  try {
    const { patch, changes } = await reconcileDocumentCounters(readStoredSettings())
    if (changes.length > 0) storeSettings((settings) => ({ ...settings, ...patch }))
    return changes
  } catch (failure) {
    // Whoever gives out a number looks at those in use all the same.
    console.warn('[restore] the next numbers were not raised', failure)
    return []
  }
}

/** Bills name their jobs; by now another one may bill them. */
async function setLinks({ added }: MovedRecords) {
  const deleted = new Set((await readTombstones()).map(({ id }) => id))
  const hasFolder = Boolean(await getStoredDirectoryPath())
  // Without a work folder nothing is on its way.
  await relinkRecords(Object.values(added).flat(), (id) => !hasFolder || deleted.has(id))
}

/**
 * What follows once the records are there. It can be broken off anywhere: what is left then is done by
 * the next start.
 */
export async function finishRestore(moved: MovedRecords, report: Report = () => {}) {
  const counts = { replaced: 0, merged: 0, left: 0 }
  try {
    await noteOldRecords()
    await setLinks(moved)
    for (const [index, jobId] of moved.jobs.entries()) {
      report({ stage: 'photos', processed: index, total: moved.jobs.length })
      const { added, hadPhotos } = await joinStoredJob(jobId)
      counts[hadPhotos ? 'merged' : 'replaced'] += added
    }
    await endRestore()
  } catch (failure) {
    console.warn('[restore] goes on with the next start', failure)
    counts.left = await countLaidPhotos(moved.jobs)
  }
  return counts
}
