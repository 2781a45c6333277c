import type { DocumentVersion } from '../../records/types/audit'
import { db } from '../database'
import { getAllEmailLogs } from './emailLog'
import { getAllLogs } from './readActivityLog'
import { verifyChain } from './verifyChain'

const SNAPSHOT_NOTE = '(omitted — see document_versions table)'

/** One row at a time: all documents in all their versions may not fit into memory. */
async function listVersionsWithoutSnapshot() {
  const versions: (Omit<DocumentVersion, 'snapshot' | 'snapshotGz'> & { snapshot: string })[] = []
  await db.document_versions.orderBy('timestamp').each(({ snapshotGz, ...version }) => {
    versions.push({ ...version, snapshot: SNAPSHOT_NOTE })
  })
  return versions
}

/** The whole audit log of this device as one record, for a file. */
export async function exportAuditData(exportedBy: string, appVersion: string) {
  const { valid, unexplainedBreaks } = await verifyChain()
  const activityLogs = await getAllLogs()
  const emailLogs = await getAllEmailLogs()
  const documentVersions = await listVersionsWithoutSnapshot()
  const pdfSnapshots = await db.pdf_snapshots.orderBy('timestamp').toArray()
  const documentLinks = await db.document_links.toArray()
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
    activityLogs,
    emailLogs,
    documentVersions,
    pdfSnapshots,
    documentLinks,
  }
}

export type AuditExport = Awaited<ReturnType<typeof exportAuditData>>
