import { WITHOUT_MIRROR, type WorkFolderMirror } from '../host/workFolder/workFolderMirror'
import { appendAuditArchive, listAuditArchive, readAuditArchiveFile } from './logs/auditArchive'
import { readTombstones } from './logs/readTombstones'
import { rewriteAuditStreamShardsBelowCutoff } from './logs/rewriteAuditStreams'
import { checkMultiDeviceWarning } from './presence/checkMultiDeviceWarning'
import * as records from './records/mirrorRecords'
import {
  forceSetInvoiceCounter,
  giveBackVaultNumber,
  readVaultCounters,
  takeVaultNumber,
} from './shared/counters'
import { buildPeerSettingsFile } from './shared/peerSettings'
import {
  mirrorAuftraggeber,
  mirrorAuftraggeberCustomers,
  mirrorCustomers,
  mirrorInsuranceCompanies,
  mirrorSubcontractors,
} from './shared/sharedLists'

/** What the records and the host reach the work folder through. */
export const mirror: WorkFolderMirror = {
  ...WITHOUT_MIRROR,
  ...records,
  mirrorCustomers,
  mirrorInsuranceCompanies,
  mirrorSubcontractors,
  mirrorAuftraggeber,
  mirrorAuftraggeberCustomers,
  readVaultCounters,
  takeVaultNumber,
  giveBackVaultNumber,
  forceSetInvoiceCounter,
  buildPeerSettingsFile,
  checkMultiDeviceWarning,
  readTombstones,
  appendAuditArchive,
  listAuditArchive,
  readAuditArchiveFile,
  rewriteAuditStreamShardsBelowCutoff,
}
