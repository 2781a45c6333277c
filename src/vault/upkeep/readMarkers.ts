import { isRecord } from '../../engine/values'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import {
  auditArchiveDir,
  legacyTombstonesPath,
  tombstoneShardDir,
  VAULT_AUDIT_DIR,
} from '../../host/workFolder/workFolderLayout'
import { isTombstone, type Tombstone } from '../../records/types/tombstone'
import { db } from '../../storage/database'
import { getAppStorage } from '../../storage/repository/appStorage'
import { addAuditOutbox, listWaitingMarkers } from '../../storage/repository/auditOutbox'
import { isReadToEnd, type ReadMark, readAppendedLines } from './readAppendedLines'

/** What this device has read of the deletions, and up to where. */
type KnownMarkers = {
  files: { [path: string]: ReadMark }
  markers: Tombstone[]
  /** What was written there and not read since, by its keys: another device may have replaced the log. */
  written?: string[]
}

const isKnownMarkers = (value: unknown): value is KnownMarkers =>
  isRecord(value) && isRecord(value.files) && Array.isArray(value.markers)

/** Also those that were archived, for a device that was away for long, and copies of cloud clients. */
const holdsMarkers = ({ isFile, relativePath: path }: VaultDirEntry) =>
  isFile &&
  path.endsWith('.jsonl') &&
  (path.startsWith(`${tombstoneShardDir}/`) ||
    path === legacyTombstonesPath ||
    (path.startsWith(`${auditArchiveDir}/`) && path.includes('--tombstones')))

const keyOf = ({ id, deletedAt }: Tombstone) => `${id} ${deletedAt}`

type Reading = { files: KnownMarkers['files']; found: Tombstone[]; isAnew: boolean }

async function readAdded(listed: readonly VaultDirEntry[], known: KnownMarkers['files']) {
  const reading: Reading = { files: { ...known }, found: [], isAnew: false }
  for (const file of listed) {
    const path = file.relativePath
    if (isReadToEnd(file, known[path])) continue
    for await (const { lines, mark, isAnew } of readAppendedLines(file, known[path])) {
      reading.found.push(...lines.flatMap(({ row }) => (isTombstone(row) ? [row] : [])))
      reading.files[path] = mark
      reading.isAnew ||= isAnew
    }
  }
  return reading
}

/** A folder that was put back from a backup lacks the newest ones, and deleted jobs would return. */
async function writeLostAgain(known: readonly Tombstone[]) {
  const options = { recursive: true }
  const { entries, partialFailureCount } = await listVaultDirectoryDelta(VAULT_AUDIT_DIR, options)
  if (partialFailureCount > 0) throw new Error('the deletions were not listed')
  const { found } = await readAdded(entries.filter(holdsMarkers), {})
  const present = new Set([...found, ...(await listWaitingMarkers())].map(keyOf))
  const lost = known.filter((marker) => !present.has(keyOf(marker)))
  await addAuditOutbox(...lost.map((event) => ({ kind: 'tombstone', event }) as const))
}

const PREFIX = 'vaultMarkers:'

const findKey = async () => PREFIX + (await getStoredDirectoryPath())

const toKnown = (stored: unknown): KnownMarkers =>
  isKnownMarkers(stored) ? stored : { files: {}, markers: [] }

const union = (...lists: (readonly Tombstone[])[]) => [
  ...new Map(lists.flat().map((marker) => [keyOf(marker), marker])).values(),
]

/** Two can learn of deletions at once: none forgets what the other one knows. */
const changeKnown = (
  key: string,
  learned: readonly Tombstone[],
  change: (known: KnownMarkers) => Partial<KnownMarkers>,
) =>
  db.transaction('rw', db.appStorage, async () => {
    const known = toKnown((await db.appStorage.get(key))?.value)
    const value = { ...known, ...change(known), markers: union(known.markers, learned) }
    await db.appStorage.put({ key, value })
  })

/** By this window, and in which folder: what was deleted in one of them stays in the others. */
const told: { key: string; marker: Tombstone }[] = []

/** For another database in the same window. */
export const forgetToldMarkers = () => void told.splice(0)

/**
 * Keeps what this device has told the others. The client of a cloud can lose its line before anybody
 * has read it: then it is written again.
 */
export async function rememberMarkers(markers: readonly Tombstone[]) {
  const key = await findKey()
  told.push(...markers.map((marker) => ({ key, marker })))
  await changeKnown(key, markers, ({ written = [] }) => ({
    written: [...written, ...markers.map(keyOf)],
  }))
}

/** Of a record that somebody has deleted here since all deletions were read. */
export async function readLateMarkers(id: string) {
  const waiting = (await listWaitingMarkers()).filter((marker) => marker.id === id)
  const late = told.filter(({ marker }) => marker.id === id)
  if (late.length === 0) return waiting
  const folder = await findKey()
  return [...waiting, ...late.flatMap(({ key, marker }) => (key === folder ? marker : []))]
}

/**
 * All deletions that this device can know of. Of the listed files only what was added is read. Throws
 * when that is not possible: then nothing proves that a record still belongs to the folder.
 */
export async function readMarkers(files: readonly VaultDirEntry[]): Promise<Tombstone[]> {
  const key = await findKey()
  const known = toKnown(await getAppStorage(key))
  const added = await readAdded(files.filter(holdsMarkers), known.files)
  const isChanged = Object.keys(added.files).some((path) => added.files[path] !== known.files[path])
  const markers = union(known.markers, added.found)
  if (isChanged) {
    const read = new Set(added.found.map(keyOf))
    const isLost = known.written?.some((one) => !read.has(one))
    if (added.isAnew || isLost) await writeLostAgain(known.markers)
    await changeKnown(key, markers, ({ written = [] }) => ({
      files: added.files,
      written: written.filter((one) => !known.written?.includes(one)),
    }))
  }
  return [...markers, ...(await listWaitingMarkers())]
}

/**
 * An invoice that was cancelled and deleted in another work folder still stands in this one, as an open
 * bill. It stays, but as a cancelled one.
 */
export async function tellCancelledElsewhere() {
  const key = await findKey()
  const stored = await db.appStorage.where('key').startsWith(PREFIX).toArray()
  const here = toKnown(stored.find((row) => row.key === key)?.value).markers
  const known = new Set([...here, ...(await listWaitingMarkers())].map(keyOf))
  const elsewhere = stored.flatMap(({ value }) => toKnown(value).markers)
  const told = elsewhere.flatMap((marker) => {
    const { cancelled, deletedAt } = marker
    // By its time it is told from a deletion in this folder.
    return cancelled ? { ...marker, deletedAt: cancelled.cancelledAt ?? deletedAt, seen: {} } : []
  })
  const news = union(told).filter((marker) => !known.has(keyOf(marker)))
  await addAuditOutbox(...news.map((event) => ({ kind: 'tombstone', event }) as const))
}
