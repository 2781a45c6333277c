import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { ascending } from '../../utils/ascending'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { RECORD_TABLES } from '../records/recordKinds'
import { walkWorkFolder } from '../walkWorkFolder'
import { type RecordPath, readRecordPath } from './recordPaths'
import { addSample, type RecordScan } from './recordScan'
import { removeOrphanFolders } from './removeOrphanFolders'
import type { ScanCache } from './scanCache'
import type { VaultScanRequest, VaultScanResult } from './scanResult'

/** A slow server answers several questions in the time of one. */
const AT_ONCE = 8

/** So many of the newest can be used before the older ones come. */
const SLICE = 1000

type ListedRecord = RecordPath & { entry: VaultDirEntry }

/** The newest first, and among those the documents before the jobs that name them. */
function inSlices(records: readonly ListedRecord[]) {
  const newestFirst = [...records].sort((a, b) => ascending(b.entry.mtimeMs, a.entry.mtimeMs))
  return Array.from({ length: Math.ceil(newestFirst.length / SLICE) }, (_, index) => {
    const slice = newestFirst.slice(index * SLICE, (index + 1) * SLICE)
    return RECORD_TABLES.flatMap((table) => slice.filter((record) => record.table === table))
  })
}

const listRecords = (files: readonly VaultDirEntry[]) =>
  files
    .filter(({ relativePath }) => relativePath.endsWith('.json'))
    .flatMap((entry) => {
      const found = readRecordPath(entry.relativePath)
      return found ? { ...found, entry } : []
    })

/** The years in which jobs and documents lie, the newest first. Null when nobody can tell. */
async function listYears() {
  const { entries, partialFailureCount } = await listVaultDirectoryDelta('')
  if (partialFailureCount > 0) return null
  return entries
    .filter(({ isDir, relativePath }) => isDir && /^\d{4}$/.test(relativePath))
    .map(({ relativePath }) => relativePath)
    .sort()
    .reverse()
}

type WholeScan = {
  request: VaultScanRequest
  result: VaultScanResult
  records: RecordScan
  cache: ScanCache | undefined
  /** By the clock of the folder. */
  now: number
}

/**
 * Looks at every record file. While the records of one year come in, the folders of the next one are
 * listed. False when some of it could not be listed, null when nothing could.
 */
export async function scanWholeFolder({ request, result, records, cache, now }: WholeScan) {
  const years = await listYears()
  if (!years) return null
  let walking = Promise.resolve<unknown>(undefined)
  const walks = years.map((year) => {
    const walk = walking.then(() => walkWorkFolder(year))
    walking = walk
    return walk
  })
  let [processed, total, isWhole] = [0, 0, true]
  const tell = () => request.onProgress?.({ phase: 'importing', processed, total })

  async function readOne({ entry, ...source }: ListedRecord) {
    if (await cache?.isKnown(source.table, entry)) records.skip(source.path)
    else {
      const row = await records.read({ ...source, mtimeMs: entry.mtimeMs })
      // A change within the same second could leave time and length as they were.
      const isSettled = entry.mtimeMs % 1000 !== 0 || entry.mtimeMs < now - 2000
      if (row && isSettled && !records.waiting[source.path]) cache?.learn(source.table, entry, row)
    }
    processed += 1
    tell()
  }

  for (const walk of walks) {
    const walked = await walk
    const listed = listRecords(walked.files)
    total += listed.length
    tell()
    for (const slice of inSlices(listed)) {
      await mapWithConcurrency(slice, AT_ONCE, readOne)
      await records.follow()
      await cache?.save()
    }
    if (walked.unlisted.length > 0) {
      isWhole = false
      addSample(result, `partial BFS: ${walked.unlisted.length} subtree(s) skipped`)
    }
    const { removed, errorSamples } = await removeOrphanFolders(walked, now)
    result.orphanFoldersRemoved += removed
    for (const sample of errorSamples) addSample(result, sample)
  }
  records.waitForUnseen()
  await cache?.save({ isWhole })
  return isWhole
}
