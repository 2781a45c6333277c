import type { auditLog as german } from '../de/auditLog'

export const auditLog: typeof german = {
  logContactsExported: 'Address book exported to {path} ({n} records)',
  logContactsExportFailed: 'Address book export failed: {path}',
  logContactsMerged: 'Address book merged: {local} here + {file} from the file → {result}',
  logContactsReplaced: 'Address book replaced: {local} here → {result} from the file ({file})',
  logContactsImported:
    'Contact import ({format}): {n} taken over ({added} new, {revived} reactivated), {known} already there, {incomplete} incomplete ({file})',
  logContactsRemoved: 'All contacts removed from the address book ({n})',
  logContactRemoved: 'Contact removed from the address book ({name})',
  logContactsCleaned:
    'Principals cleared out of «Own Customers»: {archived} archived, {kept} kept (own documents), {rebound} reports linked anew',
  logContactsCompared:
    'Address book compared with the work folder: {local} here → {merged} after it',
  logContactsComparedByHand:
    'Address book compared with the work folder by hand: {local} here → {merged} after it',
  logContactsUnread: 'The work folder could not be read for the address book.',
  logContactsUnreadYet:
    'The work folder could not be read for the address book — next try at the next start.',
  logCustomersMerged: 'Customer list compared with the work folder: {old} → {new}',
  logNumbersFromFolder: 'Numbering taken over from the work folder: {numbers}',
  logNumbersFromBackup: 'Numbering taken over from the import: {numbers}',
  logNumbersChanged: 'Next numbers changed: {changes}',
  logRestoreStarted: 'Backup import started ({date})',
  logRestoreEnded:
    'Backup import finished: {jobs} reports, {invoices} invoices, {receipts} receipts, {rentals} rental agreements, {photos} photos',
  logBackupByHand: 'Manual backup saved: {file}',
  logBackupByHandFailed: 'Manual backup failed.',
  logSealedAfterRestore: 'Audit chain sealed again after a backup restore ({n} entries imported)',
  logSealedAfterSync: 'Audit chain sealed after device synchronisation ({n} entries imported)',
  logSealedByHand: 'Audit chain sealed by hand ({n} breaks accepted)',
  logFileMended:
    'Audit file repaired: {lines} lines decoded, {doubles} duplicates removed ({path}, {sizes})',
  logArchived: 'Audit entries older than {date} moved to the archive ({n} entries)',
  logArchiveRestored: 'Audit entries restored from the archive: {n} ({table})',
  logPdfsRemoved: 'PDF snapshots before {date} removed from the work folder ({n} files, {size} MB)',
  logFolderSwitched:
    'Local data discarded, shared folder taken over ({jobs} reports, {invoices} invoices).',
  logDocumentImported: 'Document import ({kind}) – {n} panels taken over',
  logDocumentRefused: 'Document import ({kind}) not taken over',
  logPermissionAdded: 'Permission to create new reports added to {n} assignment(s)',
  logScanned: '{scan} ({provider}) – fields: {fields}',
  logScanFailed: '{scan} ({provider}) failed – {reason}',
  logScanVin: 'VIN scan',
  logScanVehicle: 'Vehicle scan',
  logNone: 'none',
  logUnknown: 'unknown',

  actorUser: 'User',
  actorMigration: 'Data migration {label}',
  actorContactsExport: 'Address book export',
  actorContactsMerge: 'Address book import (merge)',
  actorContactsReplace: 'Address book import (replace)',
  actorContactsCsv: 'Address book import (CSV)',
  actorContactsCleaning: 'Address book clean-up',
  actorContactsCompare: 'Address book comparison',
  actorContactsCompareByHand: 'Address book comparison (by hand)',
  actorSync: 'Device synchronisation',
  actorFolderScan: 'Work folder scan',
  actorFolderSwitch: 'Change of work folder',
  actorRetention: 'Freeing up storage',
  actorArchive: 'Audit archiving',
  actorRestore: 'Backup restore',
  actorBackupByHand: 'Backup (by hand)',
  actorBackupWeekly: 'Weekly backup',
  actorBackupBeforeUpdate: 'Backup before update',
}
