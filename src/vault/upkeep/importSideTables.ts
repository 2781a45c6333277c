import type { Table } from 'dexie'
import { groupBy } from '../../engine/groupBy'
import { isRecord } from '../../engine/values'
import { readVaultJson } from '../../host/workFolder/vaultFiles'
import { vaultTablePath } from '../../host/workFolder/workFolderLayout'
import { isDeleted } from '../../records/merging/isDeleted'
import type { StampedRow } from '../../records/merging/mergeCopies'
import { type SideTable, tablesWith } from '../../records/recordFacts'
import type { Tombstone } from '../../records/types/tombstone'
import { db } from '../../storage/database'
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
  /** Paths of the files that were whole. */
  read: string[]
}

const isRow = (row: unknown): row is StampedRow =>
  isRecord(row) && typeof row.id === 'string' && row.id !== ''

async function takeOverTable(
  name: SideTable,
  isRead: boolean,
  markers: ReadonlyMap<string, readonly Tombstone[]>,
) {
  // Half a file is no list. It will be whole soon.
  const content = isRead && (await readVaultJson(vaultTablePath(name)))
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
  return { imported, deleted, isWhole: file !== undefined }
}

/**
 * Brings the rows that hang on jobs together with those in the work folder, row by row, and lets go
 * what was deleted on other devices. Files that are not among the paths are not read. Comes after the
 * jobs, also after those that were deleted: what went with one comes back with it. Never throws.
 */
export async function importSideTables(
  markers: readonly Tombstone[],
  paths: readonly string[],
): Promise<TableImport> {
  const result: TableImport = {
    tableRowsImported: 0,
    tableRowsByTable: {},
    deleted: [],
    errorSamples: [],
    read: [],
  }
  const addSample = (path: string, failure: unknown) =>
    result.errorSamples.push(`${path}: ${errorText(failure)}`.slice(0, 160))
  try {
    const inForce = groupBy(await markersInForce(markers), ({ id }) => id)
    for (const name of tablesWith({ hasOwnFile: false })) {
      const path = vaultTablePath(name)
      const isRead = paths.includes(path)
      try {
        const { imported, deleted, isWhole } = await takeOverTable(name, isRead, inForce)
        if (isWhole) result.read.push(path)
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
