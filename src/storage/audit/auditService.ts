import { callLater } from '../../utils/callLater'
import { getArchivedLogsForEntity, listArchiveFiles } from './archiveFiles'
import { createLink, getLinksFromDocument, getLinksToDocument } from './documentLinks'
import { createVersion, getVersion, getVersionsForEntity, linkToVersion } from './documentVersions'
import { getAllEmailLogs, getEmailLogsForEntity, logEmail } from './emailLog'
import { logActivity, logNote } from './logActivity'
import { getPdfSnapshotStats } from './pdfSnapshotRetention'
import {
  addPdfSnapshot,
  getPdfSnapshot,
  getPdfSnapshotsForEntity,
  listPdfSnapshotFileRefs,
  markPdfSnapshotFilesDeleted,
} from './pdfSnapshots'
import {
  countLogs,
  getAllLogs,
  getLogsForEntities,
  getLogsForEntity,
  iterateLogsChunked,
} from './readActivityLog'
import { snapshotPdfToVault } from './snapshotPdfToVault'
import { verifyChain } from './verifyChain'

/**
 * What happened to the records, and how they were before. Writing never fails its caller and need
 * not be awaited: `void auditService.logActivity({ … })`. Only a note fails when it is not stored.
 */
export const auditService = {
  logActivity,
  logNote,
  getLogsForEntity,
  getLogsForEntities,
  getAllLogs,
  iterateLogsChunked,
  countLogs,
  archiveOlderThan: callLater(async () => (await import('./archiveOlderThan')).archiveOlderThan),
  listArchiveFiles,
  getArchivedLogsForEntity,
  restoreFromArchive: callLater(
    async () => (await import('./restoreFromArchive')).restoreFromArchive,
  ),
  createVersion,
  getVersionsForEntity,
  getVersion,
  linkToVersion,
  logEmail,
  getEmailLogsForEntity,
  getAllEmailLogs,
  addPdfSnapshot,
  getPdfSnapshotsForEntity,
  listPdfSnapshotFileRefs,
  markPdfSnapshotFilesDeleted,
  getPdfSnapshot,
  snapshotPdfToVault,
  createLink,
  getLinksFromDocument,
  getLinksToDocument,
  verifyChain,
  getForensicBundle: callLater(async () => (await import('./forensicBundle')).getForensicBundle),
  getPdfSnapshotStats,
  exportAuditData: callLater(async () => (await import('./exportAuditData')).exportAuditData),
}
