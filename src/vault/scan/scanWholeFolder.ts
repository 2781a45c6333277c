import { INVOICE_BACKUP_DIR } from '../../host/jobFolders/documentFolders'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import { ascending } from '../../utils/ascending'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { RECORD_TABLES } from '../records/recordKinds'
import { type RecordPath, readRecordPath } from './recordPaths'
import { addSample, type RecordScan } from './recordScan'
import { removeOrphanFolder } from './removeOrphanFolder'
import type { ScanCache } from './scanCache'
import type { VaultScanRequest, VaultScanResult } from './scanResult'

/** A slow server answers several questions in the time of one. */
export const AT_ONCE = 8

/** So many of the newest can be used before the older ones come. */
const SLICE = 1000

/** Links are right in most files: they are looked at again after so many slices. */
const FOLLOW_EVERY = 5

const MOST_ENTRIES = 1_000_000

type WholeScan = {
  request: VaultScanRequest
  result: VaultScanResult
  records: RecordScan
  cache: ScanCache | undefined
  /** By the clock of the folder. */
  now: number
}

type ListedRecord = RecordPath & { entry: VaultDirEntry }

/** Remembers which folders could not be listed: nothing is known of what lies in them. */
function createLister() {
  const unlisted: string[] = []
  async function list(folder: string) {
    const options = { maxEntries: MOST_ENTRIES }
    const { entries, partialFailureCount } = await listVaultDirectoryDelta(folder, options)
    if (partialFailureCount > 0) unlisted.push(folder)
    return entries
  }
  return { list, unlisted }
}

type Lister = ReturnType<typeof createLister>

/** Not what a NAS keeps beside the folders of its users. */
const foldersIn = (entries: readonly VaultDirEntry[]) =>
  entries.filter(({ isDir, relativePath }) => isDir && !/^[.#@]/.test(baseNameOf(relativePath)))

/**
 * Where records lie, without a look into each job: the folders of jobs, receipts and agreements, and
 * the files of invoices. The newest first.
 */
async function listPlaces({ list }: Lister) {
  const years = foldersIn(await list('')).filter(({ relativePath }) => /^\d{4}$/.test(relativePath))
  const companies = await mapWithConcurrency(years, AT_ONCE, async ({ relativePath }) =>
    foldersIn(await list(relativePath)),
  )
  const places = await mapWithConcurrency(companies.flat(), AT_ONCE, async ({ relativePath }) =>
    baseNameOf(relativePath) === INVOICES_DIR
      ? (await list(`${relativePath}/${INVOICE_BACKUP_DIR}`)).filter(({ isFile }) => isFile)
      : foldersIn(await list(relativePath)),
  )
  return places.flat().sort((a, b) => ascending(b.mtimeMs, a.mtimeMs))
}

const toRecords = (entries: readonly VaultDirEntry[]) =>
  entries.flatMap((entry): ListedRecord[] => {
    const isJson = entry.isFile && entry.relativePath.endsWith('.json')
    const found = isJson && readRecordPath(entry.relativePath)
    return found ? [{ ...found, entry }] : []
  })

/** What lies in some of the places, documents before the jobs that name them. */
async function listRecords(
  places: readonly VaultDirEntry[],
  { list, unlisted }: Lister,
  { result, now }: WholeScan,
) {
  const found = await mapWithConcurrency(places, AT_ONCE, async (place) => {
    if (place.isFile) return toRecords([place])
    const inside = await list(place.relativePath)
    if (unlisted.includes(place.relativePath)) return []
    const records = toRecords(inside)
    if (records.length > 0) return records
    const outcome = await removeOrphanFolder(place, inside, now)
    if (outcome === 'removed') result.orphanFoldersRemoved += 1
    if (outcome === 'failed') {
      addSample(result, `orphan ${place.relativePath}: removeVaultPath returned false`)
    }
    return []
  })
  const records = found.flat()
  return RECORD_TABLES.flatMap((table) => records.filter((record) => record.table === table))
}

/** Reads a file, unless it is known what stands in it. */
async function readOne(
  { entry, ...source }: ListedRecord,
  { records, cache, now }: Pick<WholeScan, 'records' | 'cache' | 'now'>,
) {
  const { mtimeMs } = entry
  if (await cache?.isKnown(source.table, entry)) {
    records.skip(source.path)
    return
  }
  const row = await records.read({ ...source, mtimeMs })
  // Another change within the same second could leave time and length as they were.
  const isSettled = mtimeMs % 1000 !== 0 || mtimeMs < now - 2000
  if (row && isSettled && !records.awaited.waiting[source.path])
    cache?.learn(source.table, entry, row)
}

/**
 * Looks at every record file. While some records come in, the folders of the next ones are listed.
 * False when part of it could not be listed, null when nothing can.
 */
export async function scanWholeFolder(scan: WholeScan) {
  const { request, result, records, cache } = scan
  const lister = createLister()
  const places = await listPlaces(lister)
  if (lister.unlisted.includes('')) {
    // The next walk may miss a part of the folder, and nobody tells of them again.
    records.waitForUnseen()
    return null
  }
  const slices = Array.from({ length: Math.ceil(places.length / SLICE) }, (_, index) =>
    places.slice(index * SLICE, (index + 1) * SLICE),
  )
  const listSlice = (index: number) => listRecords(slices[index] ?? [], lister, scan)
  let next = listSlice(0)
  for (const [index, slice] of slices.entries()) {
    const listed = await next
    next = listSlice(index + 1)
    let read = 0
    await mapWithConcurrency(listed, AT_ONCE, async (record) => {
      await readOne(record, scan)
      read += 1
      const processed = index * SLICE + Math.round((read / listed.length) * slice.length)
      request.onProgress?.({ phase: 'importing', processed, total: places.length })
    })
    if ((index + 1) % FOLLOW_EVERY === 0) await records.follow()
    await cache?.save()
  }
  const { unlisted } = lister
  if (unlisted.length > 0) {
    addSample(result, `partial BFS: ${unlisted.length} subtree(s) skipped`)
    // Where all of it has gone away, it is read again as soon as it is back.
    await lister.list('')
  }
  records.waitForUnseen()
  await cache?.save({ isWhole: unlisted.length === 0 })
  return unlisted.includes('') ? null : unlisted.length === 0
}
