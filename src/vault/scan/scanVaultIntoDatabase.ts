import { hasHostFileSystem } from '../../host/detect'
import { hasFolderRestedSince } from '../../host/workFolder/unsettledFolder'
import { getActiveAdapterLabel } from '../../host/workFolder/vaultAdapter'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { VAULT_AUDIT_DIR, VAULT_TABLES_DIR } from '../../host/workFolder/workFolderLayout'
import { RECORD_FACTS } from '../../records/recordFacts'
import type { Tombstone } from '../../records/types/tombstone'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'
import { errorText } from '../../utils/errorText'
import { mapWithConcurrency } from '../../utils/mapWithConcurrency'
import { askNamesakes } from '../records/askOwners'
import { DELETED_JOBS_DIR, forgetListing } from '../records/jobFolderSearch'
import { RECORD_TABLES } from '../records/recordKinds'
import { healAuditShards } from '../upkeep/healAuditShards'
import { importLogs } from '../upkeep/importLogs'
import { importSideTables } from '../upkeep/importSideTables'
import { pruneTombstones } from '../upkeep/pruneTombstones'
import { readMarkers } from '../upkeep/readMarkers'
import { walkWorkFolder } from '../walkWorkFolder'
import { deleteByMarkers, logDeletion } from './deleteByMarkers'
import { type FolderNews, findNews } from './findNews'
import { followLeftCopies } from './followTakenCopies'
import { raiseSubCounters } from './raiseSubCounters'
import { readRecordPath } from './recordPaths'
import { addSample, createRecordScan, type RecordScan } from './recordScan'
import { isScanCacheEnabled, openScanCache } from './scanCache'
import {
  isLookDue,
  newScanMemory,
  readScanMemory,
  type ScanMemory,
  storeScanMemory,
  type WaitingRecord,
} from './scanMemory'
import { emptyScanResult, type VaultScanRequest, type VaultScanResult } from './scanResult'
import { scanSharedFiles } from './scanSharedFiles'
import { AT_ONCE, scanWholeFolder } from './scanWholeFolder'

/** What nobody has told of is found by a look through the whole folder at every tenth start. */
const LAUNCHES_BETWEEN_WALKS = 10

/** The history of the others may come later than their work. */
const LOGS_EVERY_MS = 10 * 60_000

/** Side tables hold the signed claims of years: large ones come with the next start. */
const LARGE_TABLE_BYTES = 1_000_000

/** Every device reads them; beyond this many the old ones go to the archive. */
const MANY_MARKERS = 500

type Scan = {
  /** Into this folder, at this place. */
  isFirstLook: boolean
  request: VaultScanRequest
  result: VaultScanResult
  memory: ScanMemory
  news: FolderNews
  markers: readonly Tombstone[]
  /** Files of the logs, as far as they were listed. */
  logs: readonly VaultDirEntry[]
  records: RecordScan
}

/** The newest time that is known by the clock of the folder. */
const nowInFolder = ({ listed }: FolderNews) =>
  listed.reduce((newest, { mtimeMs }) => Math.max(newest, mtimeMs), 0)

/** Reads only what the other devices have told of. */
async function scanAnnounced({ request, records }: Scan, expected: ScanMemory['waiting']) {
  const sources = Object.keys(expected).flatMap((path) => readRecordPath(path) ?? [])
  const inOrder = RECORD_TABLES.flatMap((table) => sources.filter((row) => row.table === table))
  let processed = 0
  await mapWithConcurrency(inOrder, AT_ONCE, async (source) => {
    await records.read(source)
    processed += 1
    request.onProgress?.({ phase: 'importing', processed, total: inOrder.length })
  })
}

async function scanRecords(scan: Scan, expected: ScanMemory['waiting']) {
  const { request, result, memory, news, records } = scan
  if (!result.isWhole) {
    await scanAnnounced(scan, expected)
    return
  }
  const { storedDirectoryPath: folder, currentUserSettings: settings } = request
  const isCached = isScanCacheEnabled(
    settings.experimentalScanCache,
    getActiveAdapterLabel(),
    folder,
  )
  const cache = isCached ? await openScanCache(folder) : undefined
  const now = nowInFolder(news)
  const beganAt = Date.now()
  const isComplete = await scanWholeFolder({ request, result, records, cache, now })
  // It may have been chosen anew meanwhile.
  const hasRested = isComplete === false && hasFolderRestedSince(beganAt)
  memory.isWalkDue = isComplete === null || hasRested
  memory.isAllSeen = isComplete === true && result.recordsFailed === 0
  // A folder that nobody may open is not looked for at every turn.
  memory.launches = isComplete ? 0 : LAUNCHES_BETWEEN_WALKS - 1
}

const keyOf = ({ id, deletedAt }: Tombstone) => `${id} ${deletedAt}`

/** What other devices have deleted. That somebody went on with a record is told once. */
async function applyDeletions({ result, memory, markers, records, isFirstLook }: Scan) {
  const { deleted, outlived, held } = await deleteByMarkers(markers)
  for (const copy of deleted) records.note(copy)
  memory.isDeletionDue = held.length > 0
  const told = memory.outlived
  memory.outlived = {}
  for (const { table, id, marker, isRevived } of outlived) {
    const key = keyOf(marker)
    memory.outlived[key] = true
    if (told[key]) continue
    // Whoever deleted the job has put its folder away.
    if (table === 'estimates') {
      forgetListing(DELETED_JOBS_DIR)
      await noteWaitingFile(table, id)
    }
    // What was there before this device is no news.
    if (isRevived || isFirstLook) continue
    logDeletion(marker, false)
    const { marker: kind } = RECORD_FACTS[table]
    result.outlivedDeletions.push({ kind, id, label: marker.label ?? '' })
  }
}

/**
 * After the jobs and their deletions: rows that were deleted with a job come back with it, also out of
 * files that seem unchanged.
 */
async function scanSideTables({ request, result, news, markers }: Scan) {
  const isJobNew = result.replacedSnapshots.some(
    ({ kind, previous }) => kind === 'estimate' && !previous,
  )
  const isStart = result.isWhole || request.isLaunch === true
  const tables = (result.isWhole || isJobNew ? news.listed : news.changed).filter(
    ({ relativePath }) => relativePath.startsWith(`${VAULT_TABLES_DIR}/`),
  )
  const due = tables.filter(({ size }) => isStart || size < LARGE_TABLE_BYTES)
  const imported = await importSideTables(
    markers,
    due.map(({ relativePath }) => relativePath),
  )
  // What was not read now counts as news the next time.
  const read = new Set(imported.read)
  for (const { relativePath } of tables) if (!read.has(relativePath)) delete news.seen[relativePath]
  result.tableRowsImported = imported.tableRowsImported
  result.tableRowsByTable = imported.tableRowsByTable
  result.errorSamples.push(...imported.errorSamples)
  for (const marker of imported.deleted.filter(({ withJob }) => !withJob)) {
    logDeletion(marker, true)
    result.tombstonesApplied += 1
  }
}

async function scanLogs({ request, result, memory, logs }: Scan) {
  const isDue = Math.abs(Date.now() - memory.logsReadAt) > LOGS_EVERY_MS
  if (!result.isWhole && !request.isLaunch && !isDue) return
  memory.logsReadAt = Date.now()
  const files = result.isWhole
    ? logs
    : await listVaultDirectory(VAULT_AUDIT_DIR, { recursive: true })
  const imported = await importLogs(files, request.currentUserSettings)
  result.auditEventsImported = imported.auditEventsImported
  result.auditStreamsImported = imported.auditStreamsImported
  result.errorSamples.push(...imported.errorSamples)
}

/** What is done for the folder itself now and then. */
async function tidyUp({ result, markers }: Scan) {
  if (!result.isWhole) return
  void healAuditShards()
  if (markers.length < MANY_MARKERS) return
  const cutoff = new Date()
  cutoff.setMonth(cutoff.getMonth() - 12)
  const { archiveError, rewriteError } = await pruneTombstones(cutoff.toISOString())
  if (archiveError) addSample(result, `tombstone-prune archive: ${archiveError}`)
  else if (rewriteError) addSample(result, `tombstone-prune rewrite: ${rewriteError}`)
}

/** Deleted records would come back where nobody can tell that they were. */
async function readAllMarkers(result: VaultScanResult, logs: readonly VaultDirEntry[]) {
  try {
    return await readMarkers(logs)
  } catch (failure) {
    result.errorSamples.push(`tombstones.jsonl: ${errorText(failure)}`.slice(0, 160))
    return undefined
  }
}

function rememberLook({ memory, news, records }: Scan): ScanMemory {
  const listed = new Set(news.listed.map(({ relativePath }) => relativePath))
  const known = Object.entries(memory.files).filter(([path]) => listed.has(path))
  return {
    ...memory,
    files: { ...Object.fromEntries(known), ...news.seen },
    devices: { ...memory.devices, ...news.devices },
    waiting: records.awaited.waiting,
  }
}

/**
 * Takes over what the other devices have written into the work folder, and answers with what came of
 * it. Whatever can't be read now is read the next time. One at a time; never throws for the folder.
 */
export async function scanVaultIntoDatabase(request: VaultScanRequest): Promise<VaultScanResult> {
  const { storedDirectoryPath: folder } = request
  const result = emptyScanResult()
  if (!hasHostFileSystem() || !folder) return result
  request.onProgress?.({ phase: 'walking', processed: 0, total: 0 })

  const known = await readScanMemory(folder)
  const memory = known ?? newScanMemory()
  if (request.isLaunch) memory.launches += 1
  const news = await findNews(folder, memory)
  if (!news) {
    console.warn('[vault:scan] root unreachable — returning empty WITHOUT stamping lastVaultScanAt')
    return result
  }
  memory.isWalkDue =
    news.isWalkDue || request.isForced === true || memory.launches >= LAUNCHES_BETWEEN_WALKS
  result.isWhole = memory.isWalkDue && request.isWalkWanted !== false
  const logs = result.isWhole ? (await walkWorkFolder(VAULT_AUDIT_DIR)).files : news.listed
  const markers = await readAllMarkers(result, logs)
  if (!markers) return result
  if (request.isLaunch) await followLeftCopies(markers)

  const announced = news.records.map(
    ({ path, id, version }) => [path, { id, version, since: Date.now() }] as const,
  )
  const isDue = (entry: WaitingRecord) =>
    result.isWhole || request.isLaunch === true || isLookDue(entry)
  const missing = Object.entries(memory.waiting)
  const due = missing.filter(([, entry]) => isDue(entry))
  const later = missing.filter(([, entry]) => !isDue(entry))
  const expected = Object.fromEntries([...due, ...announced])
  const records = createRecordScan(result, { markers, expected, later: Object.fromEntries(later) })
  const isFirstLook = !known
  const scan: Scan = { request, result, memory, news, markers, logs, records, isFirstLook }

  await scanSharedFiles(request, result, news)
  await scanRecords(scan, expected)
  const hasNewMarkers = news.changed.some(({ relativePath }) =>
    relativePath.startsWith(VAULT_AUDIT_DIR),
  )
  // Whoever has deleted a record finds it again where somebody else went on with it.
  const deleted = new Set(markers.map(({ id }) => id))
  const isAnyBack = result.replacedSnapshots.some(
    ({ id, previous }) => !previous && deleted.has(id),
  )
  if (result.isWhole || hasNewMarkers || memory.isDeletionDue || isAnyBack)
    await applyDeletions(scan)
  await records.follow()
  await scanSideTables(scan)
  await scanLogs(scan)
  if (result.isWhole) {
    await askNamesakes()
    const subcontractors = result.nextSubcontractors ?? request.localSubcontractors
    result.nextSubcontractors =
      (await raiseSubCounters(subcontractors)) ?? result.nextSubcontractors
  }
  await tidyUp(scan)

  // What nobody waits for any longer may have come without a word.
  if (records.awaited.hasGivenUp() && !result.isWhole) memory.isWalkDue = true
  await storeScanMemory(folder, rememberLook(scan))
  const lastVaultScanAt = new Date().toISOString()
  result.userSettingsPatch = { lastVaultScanAt, lastScannedVaultPath: folder }
  const counts = Object.entries(result).filter(
    ([, value]) => typeof value === 'number' && value > 0,
  )
  console.log('[vault:scan] complete', Object.fromEntries(counts), result.errorSamples)
  return result
}
