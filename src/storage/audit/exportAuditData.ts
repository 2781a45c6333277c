/*
 * Joins the audit rows in the database with those in archive files into one object.
 * `exportAuditData` verifies the chain and lists the archive files, then `addArchived` completes
 * four of the tables in turn; document links come from the database alone. Snapshots of versions
 * are replaced by a note.
 */
import type { AuditArchiveTable } from '../../host/workFolder/workFolderMirror'
import type {
  AuditEvent,
  DocumentVersion,
  EmailLogEntry,
  PdfSnapshot,
} from '../../records/types/audit'
import { db } from '../database'
import { listArchiveFiles, readArchive, withoutSnapshot } from './archiveFiles'
import { getAllEmailLogs } from './emailLog'
import { getAllLogs, newestFirst } from './readActivityLog'
import { verifyChain } from './verifyChain'

const SNAPSHOT_NOTE = '(omitted — see document_versions table)'

/** One row at a time: all documents in all their versions may not fit into memory. */
async function listVersionsWithoutSnapshot() {
  const versions: DocumentVersion[] = []
  await db.document_versions.orderBy('timestamp').each((version) => {
    versions.push(withoutSnapshot(version))
  })
  return versions
}

/** The whole audit log as one record, for a file: also what has been archived. */
export async function exportAuditData(exportedBy: string, appVersion: string) {
  const { valid, unexplainedBreaks } = await verifyChain()
  const files = await listArchiveFiles()
  // Filled by each call of `addArchived`, so it is complete only after the last of them.
  const unreadArchiveFiles: string[] = []
  async function addArchived<Row extends { id: string; timestamp: string }>(
    table: AuditArchiveTable,
    stored: readonly Row[],
    strip: (row: Row) => Row = (row) => row,
  ) {
    const { rows, unread } = await readArchive(files, table, strip, 'left out of the export')
    unreadArchiveFiles.push(...unread)
    // A row that is both stored and archived counts once, in its stored form: stored a and b with
    // archived b and c give a, b and c.
    const known = new Set(stored.map(({ id }) => id))
    return [...stored, ...rows.filter(({ id }) => !known.has(id))].sort(newestFirst)
  }
  const activityLogs = await addArchived<AuditEvent>('activity_logs', await getAllLogs())
  const emailLogs = await addArchived<EmailLogEntry>('email_logs', await getAllEmailLogs())
  const versions = await addArchived(
    'document_versions',
    await listVersionsWithoutSnapshot(),
    withoutSnapshot,
  )
  // Turns the order to oldest first. `reverse` works in place, which is harmless as `addArchived`
  // returns a new array.
  const documentVersions = versions.reverse().map((row) => ({ ...row, snapshot: SNAPSHOT_NOTE }))
  const storedPdfs = await db.pdf_snapshots.toArray()
  const pdfSnapshots = (await addArchived<PdfSnapshot>('pdf_snapshots', storedPdfs)).reverse()
  const documentLinks = await db.document_links.toArray()
  // The totals count the merged lists, archived rows included. `chainBreakAt` is the time of the
  // first unexplained break, or null without one.
  return {
    exportedAt: new Date().toISOString(),
    exportedBy,
    appVersion,
    chainValid: valid,
    chainBreakAt: unexplainedBreaks[0]?.timestamp ?? null,
    totalEntries: {
      activityLogs: activityLogs.length,
      emailLogs: emailLogs.length,
      documentVersions: documentVersions.length,
      pdfSnapshots: pdfSnapshots.length,
      documentLinks: documentLinks.length,
    },
    /** What they hold is missing here. */
    unreadArchiveFiles,
    activityLogs,
    emailLogs,
    documentVersions,
    pdfSnapshots,
    documentLinks,
  }
}

export type AuditExport = Awaited<ReturnType<typeof exportAuditData>>
