import { type MirroredTable, workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { joinRun } from '../../utils/joinedRuns'
import { db } from '../database'

/** A table that cannot be read must not leave an empty file for the other devices. */
async function mirrorWholeTable(table: MirroredTable) {
  try {
    const rows: object[] = await db[table].toArray()
    await (await workFolderMirror()).mirrorTable(table, rows)
  } catch (failure) {
    console.warn(`[repository] the table ${table} was not written to the work folder`, failure)
  }
}

/**
 * Writes the whole table to the work folder, one run at a time, so that the file ends with the
 * newest rows. Resolves when a run that began after the call is through; never rejects.
 */
export const remirrorTable = (table: MirroredTable) =>
  joinRun(`table file:${table}`, () => mirrorWholeTable(table))
