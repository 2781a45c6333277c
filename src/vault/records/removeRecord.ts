import { jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { parentOf } from '../../host/workFolder/vaultPaths'
import { isDeleted, markerOf } from '../../records/merging/isDeleted'
import { numberOfRecord, RECORD_FACTS } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { Tombstone } from '../../records/types/tombstone'
import { invalidateContentHashes } from './contentHashes'
import { inNumberQueue } from './inNumberQueue'
import { findFoldersByNumber, putAwayDeletedFolder } from './jobFolderSearch'
import { readRecordFile } from './readRecordFile'
import { type RecordRows, type RecordTable, recordPathOf } from './recordKinds'
import { MOST_COPIES, numberedPath } from './recordPlace'

/** "alive": somebody went on with the record, so its file stays. */
export type Removal = 'removed' | 'alive' | 'failed'

/** Invoices lie together; the other records have a folder of their own, with their PDF. */
const placeOf = (table: RecordTable, path: string) => (table === 'invoices' ? path : parentOf(path))

/** Removes a file only when it holds just this record. */
async function removeAt<Table extends RecordTable>(
  table: Table,
  id: string,
  path: string,
  marker: Tombstone | undefined,
): Promise<Removal | 'absent' | 'other'> {
  const file = await readRecordFile<RecordRows[Table]>(path)
  if (file.kind === 'absent') return 'absent'
  // Nobody can tell whose it is; whoever can read it again looks for its marker.
  if (file.kind === 'broken') return 'other'
  if (file.kind === 'error') return 'failed'
  if (file.record.id !== id) return 'other'
  if (marker && !isDeleted(file.record, [marker])) return 'alive'
  const place = placeOf(table, path)
  const isRemoved =
    table === 'estimates' ? await putAwayDeletedFolder(id, place) : await removeVaultPath(place)
  if (isRemoved) invalidateContentHashes(place)
  return isRemoved ? 'removed' : 'failed'
}

async function pathsOf<Table extends RecordTable>(table: Table, row: RecordRows[Table]) {
  const path = recordPathOf(table, row)
  if (table !== 'estimates') {
    return Array.from({ length: MOST_COPIES }, (_, index) => numberedPath(path, index + 1))
  }
  const job = row as EstimateRecord
  const company = parentOf(jobFolderPathOf(job))
  const moved = await findFoldersByNumber(company, job)
  const name = path.slice(path.lastIndexOf('/'))
  return [...new Set([path, ...moved.map((folder) => folder + name)])]
}

async function removeCopies<Table extends RecordTable>(
  table: Table,
  row: RecordRows[Table],
  marker: Tombstone | undefined,
): Promise<Removal> {
  let outcome: Removal = 'removed'
  for (const [index, path] of (await pathsOf(table, row)).entries()) {
    const removal = await removeAt(table, row.id, path, marker)
    if (removal === 'failed') return removal
    if (removal === 'alive') outcome = removal
    // Behind the second free name there are no more copies.
    if (removal === 'absent' && index > 0 && table !== 'estimates') break
  }
  return outcome
}

/**
 * Takes a record out of the folder, also where another device has moved it. With `deletedAt` it was
 * deleted, and a copy with changes that nobody had seen then stays.
 */
export async function removeRecord<Table extends RecordTable>(
  table: Table,
  row: RecordRows[Table],
  deletedAt?: string,
): Promise<Removal> {
  if (!numberOfRecord(table, row)) return 'removed'
  const { marker: type } = RECORD_FACTS[table]
  const marker = deletedAt ? { type, ...markerOf(row), deletedAt } : undefined
  return inNumberQueue<Table, Removal>(table, row, () => removeCopies(table, row, marker), 'failed')
}
