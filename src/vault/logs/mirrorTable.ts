/*
 * Carries rows of the small side tables from the database into one shared JSON file per table. A
 * writer is called for one waiting row, but takes along everything that waits for the same table.
 * The merge runs inside the change of the shared file, so it works on the rows just read there,
 * and the writer then remembers which changes it has served.
 */
import { isRecord } from '../../engine/values'
import { isFolderStillOurs } from '../../host/workFolder/unsettledFolder'
import { vaultTablePath } from '../../host/workFolder/workFolderLayout'
import type { SideTable } from '../../records/recordFacts'
import { type RecordCopy, takeOverCopy } from '../../storage/repository/takeOverCopy'
import {
  listWaitingFiles,
  readWaitingFile,
  type WaitingFile,
} from '../../storage/repository/waitingFiles'
import { explainFailure } from '../explainFailure'
import { changeSharedFile } from '../shared/changeSharedFile'
import { markersInForce } from '../upkeep/markersInForce'
import type { FileOutcome, FileWriter } from '../waitingQueue'
import { readTombstones } from './readTombstones'

const isRow = (row: unknown): row is RecordCopy => isRecord(row) && typeof row.id === 'string'

/**
 * Brings rows that were saved or deleted here into the file of their table. All others stay as their
 * devices wrote them.
 */
export async function mirrorTable(table: SideTable, ids: readonly string[]): Promise<FileOutcome> {
  const markers = await markersInForce(await readTombstones())
  const file = {
    name: table,
    path: vaultTablePath(table),
    operation: `mirrorTable ${table}`,
    accept: (content: unknown) => (Array.isArray(content) ? content.filter(isRow) : undefined),
  }
  // Can run again when another device was faster, so the map is built from the stored rows each
  // time. Without usable content it starts empty.
  const outcome = await changeSharedFile(file, async (stored = []) => {
    const rows = new Map(stored.map((row) => [row.id, row]))
    for (const id of ids) {
      const options = { isWriting: true }
      // Decides between the local row, the stored one and the deletion markers. No record as the
      // answer means that the row leaves the file.
      const { record } = await takeOverCopy(table, id, rows.get(id), markers, options)
      if (record) rows.set(id, record)
      else rows.delete(id)
    }
    return [...rows.values()]
  })
  return outcome === 'failed' ? explainFailure() : 'done'
}

/** One write of the file serves all rows that wait. */
function createTableWriter(table: SideTable): FileWriter {
  let served = new Map<string, WaitingFile>()
  return async (id) => {
    const waiting = await readWaitingFile(table, id)
    // With 30 rows waiting, the first call writes all 30 and the other 29 end here. A row saved
    // again since then has another change and is written anew.
    if (waiting && served.get(id)?.change === waiting.change) return 'done'
    // Listed before the write: what is saved during it does not count as served.
    const all = await listWaitingFiles(table)
    const outcome = await mirrorTable(
      table,
      all.map((file) => file.id),
    )
    // If the write failed or the folder is no longer ours, nothing may count as served, or rows
    // would be reported as done that the folder lacks.
    const isThere = outcome === 'done' && (await isFolderStillOurs())
    served = new Map(isThere ? all.map((file) => [file.id, file]) : [])
    return outcome
  }
}

export const sideTableWriters: { readonly [Table in SideTable]: FileWriter } = {
  assignments: createTableWriter('assignments'),
  insurance_workflows: createTableWriter('insurance_workflows'),
  sub_assignments: createTableWriter('sub_assignments'),
  sub_billing_statements: createTableWriter('sub_billing_statements'),
}
