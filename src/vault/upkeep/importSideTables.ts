import type { Table } from 'dexie'
import { groupBy } from '../../engine/groupBy'
import { isRecord } from '../../engine/values'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { readVaultJson } from '../../host/workFolder/vaultFiles'
import type { VaultDirEntry } from '../../host/workFolder/vaultFs'
import { vaultTablePath } from '../../host/workFolder/workFolderLayout'
import { isDeleted } from '../../records/merging/isDeleted'
import type { StampedRow } from '../../records/merging/mergeCopies'
import { type SideTable, tablesWith } from '../../records/recordFacts'
import type { Tombstone } from '../../records/types/tombstone'
import { db } from '../../storage/database'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { settleAssignmentFiles } from '../../storage/repository/assignments'
import { isSameSave, takeOverCopy } from '../../storage/repository/takeOverCopy'
import { errorText } from '../../utils/errorText'
import { markersInForce } from './markersInForce'

export type TableImport = {
  tableRowsImported: number
  tableRowsByTable: { [Table in SideTable]?: number }
  /** What says that a row, which is gone here by now, was deleted on another device. */
  deleted: Tombstone[]
  errorSamples: string[]
}

/** How the file was listed when it was read, and since when. */
type SeenFile = Pick<VaultDirEntry, 'mtimeMs' | 'size'> & { since: number; isSettled: boolean }

/** A change of equal length within so much time can leave the listing of a file as it was. */
const SETTLES_AFTER_MS = 2000

/** Nothing when it is known what stands in it. */
function lookAt({ mtimeMs, size }: VaultDirEntry, seen: SeenFile | null): SeenFile | undefined {
  const isSame = seen?.mtimeMs === mtimeMs && seen.size === size
  if (isSame && seen.isSettled) return undefined
  const since = isSame ? seen.since : Date.now()
  return { mtimeMs, size, since, isSettled: Date.now() - since >= SETTLES_AFTER_MS }
}

const isRow = (row: unknown): row is StampedRow =>
  isRecord(row) && typeof row.id === 'string' && row.id !== ''

async function takeOverTable(
  name: SideTable,
  listed: VaultDirEntry | undefined,
  markers: ReadonlyMap<string, readonly Tombstone[]>,
) {
  const key = `vaultTableSeen:${await getStoredDirectoryPath()}:${name}`
  const seen = listed && lookAt(listed, (await getAppStorage(key)) as SeenFile | null)
  // Half a file is no list. It will be whole soon.
  const content = seen && (await readVaultJson(vaultTablePath(name)))
  const file = Array.isArray(content)
    ? new Map(content.filter(isRow).map((row) => [row.id, row]))
    : undefined

  const table: Table<StampedRow, string> = db.table(name)
  const own = new Map((await table.toArray()).map((row) => [row.id, row]))
  const deleted: Tombstone[] = []
  let imported = 0
  for (const id of new Set([...own.keys(), ...(file?.keys() ?? [])])) {
    const [mine, theirs, marked = []] = [own.get(id), file?.get(id), markers.get(id)]
    const isMarked = [mine, theirs].some((copy) => copy && isDeleted(copy, marked))
    const isNews = file && !(mine && theirs && isSameSave(mine, theirs))
    if (!isMarked && !isNews) continue
    const { outcome, record } = await takeOverCopy(name, id, theirs, marked)
    if (outcome === 'taken') imported += 1
    if (outcome === 'taken' && name === 'assignments' && record) await settleAssignmentFiles(record)
    if (outcome === 'deleted') deleted.push(...marked.slice(-1))
  }
  if (file) await setAppStorage(key, seen)
  return { imported, deleted }
}

/**
 * Brings the rows that hang on jobs together with those in the work folder, row by row, and lets go
 * what was deleted on other devices. Files that are not among the listed ones are not read. Comes
 * after the jobs, also after those that were deleted: what went with one comes back with it. Never
 * throws.
 */
export async function importSideTables(
  markers: readonly Tombstone[],
  files: readonly VaultDirEntry[],
): Promise<TableImport> {
  const result: TableImport = {
    tableRowsImported: 0,
    tableRowsByTable: {},
    deleted: [],
    errorSamples: [],
  }
  const addSample = (path: string, failure: unknown) =>
    result.errorSamples.push(`${path}: ${errorText(failure)}`.slice(0, 160))
  try {
    const inForce = groupBy(await markersInForce(markers), ({ id }) => id)
    for (const name of tablesWith({ hasOwnFile: false })) {
      const path = vaultTablePath(name)
      const listed = files.find(({ relativePath }) => relativePath === path)
      try {
        const { imported, deleted } = await takeOverTable(name, listed, inForce)
        result.deleted.push(...deleted)
        result.tableRowsImported += imported
        if (imported > 0) result.tableRowsByTable[name] = imported
      } catch (failure) {
        addSample(path, failure)
      }
    }
  } catch (failure) {
    addSample('markers', failure)
  }
  return result
}
