import { isFiniteNumber, isRecord } from '../../engine/values'
import type { VaultAdapterLabel } from '../../host/workFolder/vaultAdapter'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { RECORD_FACTS } from '../../records/recordFacts'
import { db } from '../../storage/database'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import type { RecordTable } from '../records/recordKinds'
import type { ScannedKind } from './scanResult'

/** Over a slow server each record file costs a question: those that are known are not read again. */

type ScanCacheEntry = {
  mtimeMs: number
  sizeBytes: number
  recordId: string
  kind: ScannedKind
  /** That of the row on this device when the file was read. */
  lastImportedUpdatedAt: string
}

export type ScanCacheSnapshot = {
  arbeitsordnerPath: string
  entries: { [path: string]: ScanCacheEntry }
  capturedAt: number
  /** Whole looks since all files were read. */
  fullWalkCounter: number
  schemaVersion: 2
}

/** Then all files are read, whatever is known of them. */
const READ_ALL_EVERY = 10

const keyOf = (path: string) => `scanCache:${path}`

export const isScanCacheEnabled = (
  setting: boolean | undefined,
  adapter: VaultAdapterLabel,
  path: string,
) => path !== '' && (setting ?? adapter === 'android-webdav')

export const createEmptyScanCache = (path: string): ScanCacheSnapshot => ({
  arbeitsordnerPath: path,
  entries: {},
  capturedAt: Date.now(),
  fullWalkCounter: 0,
  schemaVersion: 2,
})

const isSnapshot = (value: unknown): value is ScanCacheSnapshot =>
  isRecord(value) &&
  typeof value.arbeitsordnerPath === 'string' &&
  isRecord(value.entries) &&
  isFiniteNumber(value.capturedAt) &&
  isFiniteNumber(value.fullWalkCounter) &&
  value.schemaVersion === 2

export async function clearScanCache(path: string) {
  try {
    await setAppStorage(keyOf(path), null)
  } catch (failure) {
    console.warn('[scan:cache] clear failed', failure)
  }
}

/** Null where nothing is known of this folder. */
export async function loadScanCache(path: string): Promise<ScanCacheSnapshot | null> {
  const stored = path ? await getAppStorage(keyOf(path)) : null
  if (stored === null) return null
  if (isSnapshot(stored) && stored.arbeitsordnerPath === path) return stored
  console.warn('[scan:cache] corruption or old schema — falling back to full walk')
  await clearScanCache(path)
  return null
}

export async function saveScanCache(snapshot: ScanCacheSnapshot) {
  try {
    await setAppStorage(keyOf(snapshot.arbeitsordnerPath), snapshot)
  } catch (failure) {
    console.warn('[scan:cache] save failed; cache will be cold on next scan', failure)
  }
}

type Listed = Pick<VaultDirEntry, 'mtimeMs' | 'size'>

/** Neither the file nor the row have changed since they were compared. */
export const isScanCacheHit = (
  entry: ScanCacheEntry | undefined,
  kind: ScannedKind,
  { mtimeMs, size }: Listed,
  localUpdatedAt: string | undefined,
) =>
  entry !== undefined &&
  entry.kind === kind &&
  entry.recordId !== '' &&
  entry.mtimeMs > 0 &&
  entry.mtimeMs === mtimeMs &&
  entry.sizeBytes === size &&
  localUpdatedAt !== undefined &&
  localUpdatedAt === entry.lastImportedUpdatedAt

type RowTimes = ReadonlyMap<unknown, unknown>

/** From the index where there is one: the rows themselves fill the memory of a phone. */
async function readRowTimes(table: RecordTable): Promise<RowTimes> {
  if (!db.table(table).schema.idxByName.updatedAt) {
    const rows = await db.table(table).toArray()
    return new Map(rows.map(({ id, updatedAt }) => [id, updatedAt]))
  }
  return db.transaction('r', db.table(table), async () => {
    const inOrder = db.table(table).orderBy('updatedAt')
    const [times, ids] = [await inOrder.keys(), await inOrder.primaryKeys()]
    return new Map(ids.map((id, index) => [id, times[index]]))
  })
}

/** What one whole look at the folder knows of the files, and learns for the next. */
export async function openScanCache(path: string) {
  const known = (await loadScanCache(path)) ?? createEmptyScanCache(path)
  const counter = known.fullWalkCounter + 1
  const readsAll = counter >= READ_ALL_EVERY
  if (readsAll) console.log('[scan:cache] periodic full walk')
  const next = { ...known, fullWalkCounter: readsAll ? 0 : counter }
  const rowTimes = new Map<RecordTable, RowTimes>()
  const seen = new Set<string>()
  let learned = 0

  return {
    async isKnown(table: RecordTable, { relativePath, mtimeMs, size }: VaultDirEntry) {
      seen.add(relativePath)
      const entry = known.entries[relativePath]
      if (readsAll || !entry) return false
      const times = rowTimes.get(table) ?? (await readRowTimes(table))
      rowTimes.set(table, times)
      const updatedAt = times.get(entry.recordId)
      const localUpdatedAt = typeof updatedAt === 'string' ? updatedAt : undefined
      return isScanCacheHit(entry, RECORD_FACTS[table].marker, { mtimeMs, size }, localUpdatedAt)
    },

    learn(table: RecordTable, file: VaultDirEntry, row: { id: string; updatedAt?: string }) {
      const { relativePath, mtimeMs, size } = file
      if (!row.updatedAt) return
      next.entries[relativePath] = {
        mtimeMs,
        sizeBytes: size,
        recordId: row.id,
        kind: RECORD_FACTS[table].marker,
        lastImportedUpdatedAt: row.updatedAt,
      }
      learned += 1
    },

    /** Also in between, so that a look that is broken off goes on where it stopped. */
    async save({ isWhole = false } = {}) {
      if (isWhole) {
        for (const name of Object.keys(next.entries)) if (!seen.has(name)) delete next.entries[name]
      } else if (learned === 0) return
      learned = 0
      await saveScanCache({ ...next, capturedAt: Date.now() })
    },
  }
}

export type ScanCache = Awaited<ReturnType<typeof openScanCache>>
