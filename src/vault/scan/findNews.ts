import { isDesktopHost } from '../../host/detect'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { baseNameOf } from '../../host/workFolder/vaultPaths'
import {
  CHANGES_FILE_PREFIX,
  changesFilePath,
  heartbeatPath,
  isChangesFilePath,
  tombstoneShardDir,
  VAULT_DEVICES_DIR,
  VAULT_INDEX_DIR,
  VAULT_TABLES_DIR,
} from '../../host/workFolder/workFolderLayout'
import { getDeviceId } from '../../storage/deviceIdentity'
import {
  type ChangesMark,
  changesSince,
  markOf,
  readChangesFile,
  type WrittenRecord,
} from '../records/changesFile'
import { followOwnChanges } from './followOwnChanges'
import type { ScanMemory } from './scanMemory'
import { lookAt, type SeenFile } from './seenFiles'

/** What the other devices have told since the last look. */
export type FolderNews = {
  /** Shared files that changed, or that nobody has read here. */
  changed: VaultDirEntry[]
  /** All that lie in the shared folders. */
  listed: VaultDirEntry[]
  /** To be remembered once they were read. */
  seen: { [path: string]: SeenFile }
  devices: ScanMemory['devices']
  /** Of each record the newest version, and older ones that may lie elsewhere, as version 0. */
  records: WrittenRecord[]
  /** More has changed than was told. */
  isWalkDue: boolean
}

type Listing = { path: string; at: number; entries: VaultDirEntry[] }

/** Who asks whether something changed hands its listing on to the scan that follows. */
let lastIndex: Listing | undefined
const HANDED_ON_FOR_MS = 5000

/** Null when it can't be reached. */
async function listFolder(folder: string) {
  const { entries, failed } = await listVaultDirectoryDelta(folder)
  return failed ? null : entries.filter(({ isFile }) => isFile)
}

export async function listSharedIndex(path: string) {
  const entries = await listFolder(VAULT_INDEX_DIR)
  lastIndex = entries ? { path, at: Date.now(), entries } : undefined
  return entries
}

async function takeSharedIndex(path: string) {
  const known = lastIndex
  lastIndex = undefined
  const age = known ? Date.now() - known.at : Number.NaN
  const isFresh = known?.path === path && age >= 0 && age < HANDED_ON_FOR_MS
  return isFresh ? known.entries : listFolder(VAULT_INDEX_DIR)
}

const deviceOf = (path: string) =>
  isChangesFilePath(path)
    ? baseNameOf(path).slice(CHANGES_FILE_PREFIX.length, -'.json'.length)
    : undefined

/** What one device has written; nothing while nobody can read that. */
async function followDevice(known: ChangesMark | undefined, deviceId: string) {
  const file = await readChangesFile(deviceId)
  if (!file) return undefined
  // A device that has just joined names all that it ever wrote.
  const changes = changesSince(file, known ?? { series: file.series, next: 1 })
  return { mark: markOf(file), changes: changes ?? [], isGap: !changes }
}

/**
 * Earlier releases tell nobody what they write. Somebody has written, and none of those who would have
 * told: then it may have been one of them.
 */
async function isEarlierReleaseAround(listed: readonly VaultDirEntry[]) {
  const beacons = (await listFolder(VAULT_DEVICES_DIR)) ?? []
  const paths = new Set(listed.map(({ relativePath }) => relativePath))
  const heartbeat = listed.find(({ relativePath }) => relativePath === heartbeatPath)
  const HALF_HOUR_MS = 30 * 60_000
  return beacons.some(({ relativePath, mtimeMs }) => {
    const deviceId = baseNameOf(relativePath).replace(/\.json$/, '')
    const isActive = mtimeMs > (heartbeat?.mtimeMs ?? 0) - HALF_HOUR_MS
    return isActive && deviceId !== getDeviceId() && !paths.has(changesFilePath(deviceId))
  })
}

/** Where the device has left each record: it moves folders too. */
const lastOfEach = (changes: readonly WrittenRecord[]) => [
  ...new Map(changes.map((change) => [change.id, change])).values(),
]

/**
 * Two devices can name different folders for one record. A version that is not the newest is there only
 * if a device that had been away has written it where the record lay before: nobody waits for it.
 */
function markOlder(records: readonly WrittenRecord[]) {
  const newest = new Map<string, number>()
  for (const { id, version } of records) newest.set(id, Math.max(version, newest.get(id) ?? 0))
  const isNewest = ({ id, version }: WrittenRecord) => version === newest.get(id)
  const current = records.filter(isNewest)
  const paths = new Set(current.map(({ path }) => path))
  const older = records.filter((record) => !isNewest(record) && !paths.has(record.path))
  return [...older.map((record) => ({ ...record, version: 0 })), ...current]
}

/** Null when the folder can't be reached. */
export async function findNews(folder: string, memory: ScanMemory): Promise<FolderNews | null> {
  const [index, markers, tables] = await Promise.all([
    takeSharedIndex(folder),
    listFolder(tombstoneShardDir),
    listFolder(VAULT_TABLES_DIR),
  ])
  if (!index) return null
  const listed = [...index, ...(markers ?? []), ...(tables ?? [])]
  const news: FolderNews = {
    changed: [],
    listed,
    seen: {},
    devices: {},
    records: [],
    isWalkDue: memory.isWalkDue,
  }
  for (const entry of listed) {
    const path = entry.relativePath
    const seen = lookAt(entry, memory.files[path])
    if (!seen) continue
    const deviceId = deviceOf(path)
    const isOwn = deviceId === getDeviceId()
    // A phone would ask its server for it after each save.
    if (deviceId && (!isOwn || isDesktopHost())) {
      const follow = isOwn ? followOwnChanges : followDevice
      const read = await follow(memory.devices[deviceId], deviceId)
      // Half a file will be whole soon.
      if (!read) continue
      news.devices[deviceId] = read.mark
      news.records.push(...lastOfEach(read.changes))
      news.isWalkDue ||= read.isGap
    }
    news.seen[path] = seen
    news.changed.push(entry)
  }
  news.records = markOlder(news.records)
  const paths = news.changed.map(({ relativePath }) => relativePath)
  const isUntold = paths.includes(heartbeatPath) && !paths.some(isChangesFilePath)
  if (isUntold && !news.isWalkDue) news.isWalkDue = await isEarlierReleaseAround(listed)
  return news
}
