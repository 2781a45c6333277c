import { db } from '../../data/database'
import { isRecord } from '../../engine/values'
import { VAULT_MARKER_DIRS } from '../../host/workFolder/workFolderLayout'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { recordPathOf } from '../records/recordKinds'
import { listChosenFolder, readChosenJson } from './readChosenFolder'

/** One that is found is enough; some may be newer than the copy of a folder. */
const NEWEST_JOBS = 20
const AT_ONCE = 5

/** Under another drive letter or address a folder is still the same one. */
async function holdsOwnJobs() {
  const jobs = await db.estimates.orderBy('updatedAt').reverse().limit(NEWEST_JOBS).toArray()
  const found = await mapWithConcurrency(jobs, AT_ONCE, async (job) => {
    const file = await readChosenJson(recordPathOf('estimates', job))
    return isRecord(file) && file.id === job.id
  })
  return found.includes(true)
}

/** Throws when the folder can't be listed: that is no empty one. */
export async function lookIntoFolder() {
  const entries = await listChosenFolder()
  const holdsData = entries.some(
    ({ isDir, relativePath }) =>
      isDir && (VAULT_MARKER_DIRS.includes(relativePath) || /^\d{4}$/.test(relativePath)),
  )
  return { holdsData, isKnown: holdsData && (await holdsOwnJobs()) }
}
