import { isRecord } from '../../engine/values'
import {
  changesFilePath,
  DEMO_FILE,
  RECORD_DIRS,
  VAULT_MARKER_DIRS,
} from '../../host/workFolder/workFolderLayout'
import type { EstimateRecord } from '../../records/types/estimate'
import { db } from '../../storage/database'
import { getDeviceId } from '../../storage/deviceIdentity'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { isOwnSeries } from '../records/changesFile'
import { recordPathOf } from '../records/recordKinds'
import { listChosenFolder, readChosenJson } from './readChosenFolder'

/** One that is found is enough; some may be newer than the copy of a folder. */
const NEWEST_JOBS = 20
const AT_ONCE = 5

async function isAnyThere(jobs: readonly EstimateRecord[]) {
  const found = await mapWithConcurrency(jobs, AT_ONCE, async (job) => {
    const file = await readChosenJson(recordPathOf('estimates', job))
    return isRecord(file) && file.id === job.id
  })
  return found.includes(true)
}

const newestFirst = () => db.estimates.orderBy('updatedAt').reverse()

/** Under another drive letter or address a folder is still the same one. */
const holdsOwnJobs = async () => isAnyThere(await newestFirst().limit(NEWEST_JOBS).toArray())

/** Where others have renamed or deleted all that it wrote, a device still finds what it has told them. */
async function tellsOfOwnJobs() {
  const file = await readChosenJson(changesFilePath(getDeviceId()))
  if (!isRecord(file)) return false
  if (isOwnSeries(file.series)) return true
  const changes = Array.isArray(file.changes) ? file.changes : []
  const ids = changes.map((change) => String(Array.isArray(change) && change[1]))
  return (await db.estimates.where('id').anyOf(ids).count()) > 0
}

/** The same by those that were written there before; nothing where there is none. */
export async function holdsWrittenJobs() {
  const isWritten = ({ lastFolderPath }: EstimateRecord) => Boolean(lastFolderPath)
  const jobs = await newestFirst().filter(isWritten).limit(NEWEST_JOBS).toArray()
  if (jobs.length === 0) return undefined
  return (await isAnyThere(jobs)) || tellsOfOwnJobs()
}

type Entry = { isDir: boolean; relativePath: string }

const holdsFolder = (entries: readonly Entry[], names: readonly string[]) =>
  entries.some(
    ({ isDir, relativePath }) =>
      isDir && (names.includes(relativePath) || /^\d{4}$/.test(relativePath)),
  )

export const holdsBusiness = (entries: readonly Entry[]) => holdsFolder(entries, VAULT_MARKER_DIRS)

export const holdsRecords = (entries: readonly Entry[]) => holdsFolder(entries, RECORD_DIRS)

/** The business in it is nobody's. */
export const isDemoFolder = (entries: readonly Entry[]) =>
  entries.some(({ relativePath }) => relativePath === DEMO_FILE)

/** Throws when the folder can't be listed: that is no empty one. */
export async function lookIntoFolder() {
  const entries = await listChosenFolder()
  const holdsData = holdsBusiness(entries)
  const isKnown = holdsData && (await holdsOwnJobs())
  return { holdsData, isKnown, isOfDemo: isDemoFolder(entries) }
}
