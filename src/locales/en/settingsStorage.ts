import type { settingsStorage as german } from '../de/settingsStorage'

export const settingsStorage: typeof german = {
  auditProtokoll: 'Audit log',
  auditProtokollDesc:
    'All actions that matter to your business are logged automatically. Export the log for an external review.',
  auditExport: 'Export audit log (JSON)',
  auditRetention12: '12 months',
  auditRetention24: '24 months',
  auditRetention60: '5 years',
  auditRetention120: '10 years',
  chainCheckButton: 'Check audit chain',
  chainEntriesChecked: '{count} entries checked',
  chainImportedFromBackup: '{count} restored from backup',
  chainAllValid: 'Audit chain intact',
  chainBreaksFound: '{count} unexplained breaks found',
  chainResealedAt: 'Resealed on {date}',
  chainResealSyncDay: '{date} — {count}× device synchronisation ({timeRange})',
  chainImportedExplainer:
    'Imported entries come from an earlier database (backup). They use a hash chain of their own and are skipped during the check, as expected.',
  chainCausesExplainer:
    "Possible causes: a direct change to the database, an older app schema or an error while saving. Export an entry's forensic package if you want to pass the matter on to an expert.",
  chainForensicExport: 'Forensic package',
  chainForensicTooltip: 'Forensic package (entry + neighbours + linked document)',
  chainMoreBreaks: '… and {count} more',
  chainCheckError: 'Check failed',
  chainResealsHeading: 'Reseals',
  chainResealsShowMore: '+ show {count} more',
  chainResealsShowLess: 'Show less',
  chainCauseBackupRestore: 'Backup restore',
  chainCauseVaultSync: 'Device synchronisation',
  chainCauseManualReseal: 'Sealed manually',
  chainSealButton: 'Seal audit chain',
  chainSealHint:
    'You can seal breaks caused by restoring a backup or by device synchronisation. Future edits are still checked.',
  chainSealConfirmTitle: 'Seal the audit chain?',
  chainSealConfirmMessage:
    'You accept {count} unexplained breaks and seal the audit chain as it is now. Future edits are still checked. This action is logged too.',
  auditRetentionTitle: 'Audit retention',
  auditRetentionDescription:
    'Once the set period is over, audit entries are moved to the work folder under _audit/archive/. They are not deleted and can be restored if needed.',
  auditRetentionLengthLabel: 'Retention',
  auditRetentionUnlimited: 'Unlimited',
  auditRetentionLastLabel: 'Last archived',
  auditRetentionDegradedTitle: 'Audit archiving not working',
  auditRetentionDegradedSince:
    'Since {since} the audit archive could not be written to the work folder. The entries are kept on this device; as soon as the work folder is available again, they are archived automatically.',
  auditRetentionNever: 'Nothing archived yet',
  auditRetentionRunTitle: 'Archive now?',
  auditRetentionRunConfirm:
    'Audit entries older than the set retention are moved to the work folder («_audit/archive/»). They are kept there in full and can be restored at any time.',
  auditRetentionRunButton: 'Archive now',
  auditRetentionRunSuccess: '{count} audit entries archived.',
  auditRetentionRunSuccessOne: '1 audit entry archived.',
  auditRetentionRestoreSection: 'Restore from archive',
  auditRetentionRestoreEmpty: 'No archive files yet.',
  auditRetentionRestoreButton: 'Restore',
  auditRetentionRestoreResult: '{restored} restored, {skipped} skipped.',
  pdfArchiv: 'PDF archive',
  pdfSnapshotCount: 'Archived PDFs',
  pdfArchivOldest: 'Oldest',
  pdfArchivNewest: 'Newest',
  pdfArchivFreedLine: 'Of which already freed up',
  snapshotRetentionLabel: 'Keep PDF snapshots',
  snapshotRetentionOff: 'Off (delete nothing)',
  snapshotRetentionActivate: 'Enable',
  snapshotRetentionWarn:
    'PDF snapshots are the unaltered PDFs that your customers actually received. The working copies under «<year>/Rechnungen» are NOT an equivalent archive — they are created anew with every change. If you switch on retention, Zelvano permanently deletes older snapshot files from the work folder; the entry and its checksum are kept. Please note the statutory retention period of 10 years.',
  snapshotSweepButton: 'Free up storage',
  snapshotSweepConfirm:
    'All PDF snapshots older than {months} months are deleted from the work folder. The entry and its checksum are kept, but the PDF file itself can no longer be opened.',
  snapshotSweepSuccess: '{count} files deleted — {mb} MB freed up.',
  snapshotSweepSuccessOne: '1 file deleted — {mb} MB freed up.',
  snapshotSweepNothing: 'There is nothing to free up.',
  snapshotSweepFailed:
    'The work folder could not be read completely — nothing was deleted. Please try again later.',
  archivGroesse: 'Archive size',
  aufbewahrungsfristInfo: 'Statutory retention period: 10 years',
  keineSnapshots: 'No archived PDFs',
  vaultCloudSyncHint:
    'Tip: choose a folder that is synchronised by Synology Drive or a NAS to keep your devices in step automatically. All devices may work with it at the same time.',
  autoRefreshSharedFolderLabel: 'Update automatically between devices',
  autoRefreshSharedFolderHint:
    'On: changes from other devices appear automatically — without a restart. Only switch this off if you work on a single device or want to save data (e.g. mobile data).',
  settingsLaunchScanCacheLabel: 'Fast start (experimental)',
  settingsLaunchScanCacheDescription:
    "Reuses the work folder's file listing at startup to speed up the synchronisation that follows. Off by default.",
  settingsScanCacheLabel: 'File cache for work folder synchronisation',
  settingsScanCacheDescription:
    'Skips reading unchanged document files again each time the work folder is synchronised. Speeds up the start and regular checks on large work folders.',
  settingsPerformanceDisclosureLabel: 'Performance',
  vaultRebuildTitle: 'Rebuild work folder',
  vaultRebuildAdvancedTag: 'Advanced',
  vaultRebuildDescription:
    'If the local work folder was deleted by mistake, damaged by a sync conflict or newly set up on a new device, this writes all data from the database back to the folder. Not needed in normal use — the work folder keeps itself up to date.',
  vaultRebuildConfirmTitle: 'Rebuild the work folder?',
  vaultRebuildConfirm:
    'All reports, invoices, customers, counters and the audit history are written from the database to the current work folder. Existing files are overwritten. This can take a few minutes.',
  vaultRebuildConfirmButton: 'Rebuild',
  vaultRebuildButton: 'Rebuild now',
  vaultRebuildRunning: 'Running…',
  vaultRebuildResult:
    '{estimates} reports, {invoices} invoices, {customers} customers, {audit} audit entries and {photos} photos written.',
  vaultRebuildWithErrors: 'Work folder rebuilt, {errors} errors. Details in the console.',
  vaultSeedBytesFreed: '{mb} MB removed from the database.',
  vaultSeedErrorsSuffix: '{errors} errors — see console.',
  vaultSeedStagePreparing: 'Preparing',
  vaultSeedStageCounters: 'Counters',
  vaultSeedStageAudit: 'Audit',
  vaultSeedStageTables: 'Tables',
  vaultSeedStageDone: 'Done',
  deviceSectionTitle: 'Devices',
  deviceSectionDescription:
    'One device per work folder manages the shared settings (logo, bank details, e-mail templates). Other devices only read them.',
  deviceSectionLoading: 'Loading status…',
  deviceNameLabel: 'Device name',
  deviceIdLabel: 'Device ID',
  deviceIdCopyHint: 'Click to copy',
  primaryDeviceStatusNoFolder: 'No work folder selected. Settings are only saved on this device.',
  primaryDeviceStatusNone:
    'No primary device is set for this work folder. Settings are only saved locally until a device takes over their management.',
  primaryDeviceStatusMine: 'This device manages the settings for the work folder.',
  primaryDeviceStatusMineHint:
    'Only this device writes settings to the work folder – changes apply to all connected devices.',
  primaryDeviceStatusOther: 'Settings are managed by the primary device «{name}».',
  primaryDeviceStatusOtherHint: 'Changes on this device are not written to the work folder.',
  primaryDeviceClaimedOn: 'Taken over on {date}.',
  primaryDeviceSetButton: 'Make this the primary device',
  primaryDeviceClaimButton: 'Take over as primary device',
  primaryDeviceClaimConfirmTitle: 'Take over as primary device?',
  primaryDeviceClaimConfirmMessage:
    'This device takes over the management of the settings. Its current settings are written to the work folder and apply to all connected devices from now on. Continue?',
  primaryDeviceClaimFailed: 'Taking over failed. Please try again.',
  autoSaveTitle: 'Work folder',
  autoSaveNoDirectory: 'No folder chosen',
  autoSaveNotSupported: 'Automatic saving is only supported in Chrome and Edge.',
  autoSaveShowOverwriteDialog: 'Ask before overwriting',
  autoSaveShowOverwriteDialogHint: 'Off: the job folder is updated silently every time you save.',
  autoSaveFolderStructure: 'Folder structure: Year \\ Company \\ Vehicle - Plate',
  autoSaveDescription:
    'All work reports, invoices, photos and documents are filed here. When you save, the PDF and the JSON backup in this folder are updated automatically.',
  autoSavePickDirectory: 'Choose folder',
  cloudSyncTitle: 'Cloud sync (WebDAV)',
  cloudSyncDescription:
    "Saves reports, photos and the rest of the work folder on a WebDAV server (e.g. Synology) instead of in the app's local storage. Set per device.",
  cloudSyncToggle: 'Use cloud sync',
  cloudSyncStatusOn: 'On: everything is written to the configured WebDAV server.',
  cloudSyncStatusOff: "Off: data stays in the app's local storage (default).",
  cloudSyncConfigureFirstHint:
    'Set up the WebDAV connection above before you switch on cloud sync.',
  cloudSyncConfigTitle: 'WebDAV connection',
  cloudSyncConfigDescription:
    'Enter the address, username and password of your WebDAV server and check the connection before you save.',
  cloudSyncConfiguredLabel: 'Currently configured',
  cloudSyncNotConfigured: 'Not configured yet',
  cloudSyncSetupViaWizardHint:
    'Not configured yet. Set up the connection with the «Set up WebDAV connection» assistant above.',
  cloudSyncManagedViaWizardHint:
    'Want to change the connection? Use the «Set up WebDAV connection» assistant above.',
  cloudSyncClearButton: 'Delete configuration',
  cloudSyncClearConfirmTitle: 'Delete the cloud sync configuration?',
  cloudSyncClearConfirmMessage:
    'The saved WebDAV login (address, username, password) is deleted. Cloud sync is switched off. Local data is not affected.',
  cloudSyncClearSuccess: 'Configuration removed',
  cloudSyncClearFailure: 'The configuration could not be removed',
  verzeichnisAendern: 'Change folder',
  nasCloudSectionTitle: 'NAS / cloud synchronisation',
  nasCloudSectionDescription: 'Options for a work folder shared between devices.',
  webdavSetupLauncherHint:
    'Step-by-step assistant — check the server, choose a folder, fetch your data.',
  webdavSetupLauncherButton: 'Start',
  autoBackupTitle: 'Automatic backup',
  autoBackupDescription:
    'Once a day, creates a ZIP backup of your data (reports, invoices, history) without photos in the work folder under «_backups». It protects against mistakes, but not against losing the work folder itself — that is what the weekly backup and the full backup are for. Manual backups are not affected.',
  autoBackupEnabledLabel: 'Enable daily backup',
  autoBackupEnabledHint:
    'Once a day, when the program starts, a backup of your data is created (without photos).',
  autoBackupKeepCountLabel: 'Number of backups to keep',
  autoBackupKeepCountHint: 'Older backups are removed automatically.',
  autoBackupLastLabel: 'Last backup',
  autoBackupNever: 'No automatic backup created yet',
  autoBackupVaultFolderLabel: 'Backup in the work folder',
  weeklyBackupTitle: 'Weekly backup',
  weeklyBackupDescription:
    'A complete copy every 7 days, OUTSIDE the work folder — with photos. This is the backup that survives the loss of the work folder (NAS, cloud drive, external disk).',
  weeklyBackupEnabledLabel: 'Weekly backup on',
  weeklyBackupEnabledHint:
    'Runs in the background. The files are in the same folder as the backups made before updates; the four newest are kept.',
  weeklyBackupLastLabel: 'Last weekly backup',
  preUpdateBackupTitle: 'Backup before updates',
  preUpdateBackupLocationLabel: 'Backup before updates (local folder):',
  preUpdateBackupOpenFolder: 'Open folder',
  preUpdateBackupChooseFolder: 'Choose folder…',
  preUpdateBackupUseDefault: 'Use default folder',
  preUpdateBackupCustomHint:
    'A backup is saved here automatically before every update. The folder applies to this device only.',
  preUpdateBackupDirInvalid:
    'This folder cannot be used. Please choose an ordinary folder (not the root of a drive or user account).',
  preUpdateBackupDirInsideApp: 'This folder is inside the app data and cannot be used.',
  preUpdateBackupDirInsideVault:
    'This folder is inside the work folder. The backup before updates must be outside it.',
  preUpdateBackupResetDone:
    'The default folder is used again. Existing backups stay in the previous folder.',
  preUpdateBackupResetFailed: 'The default folder could not be restored. Please try again.',
  preUpdateBackupCloudHint:
    'The default folder is not in its usual place (e.g. because of OneDrive or a network redirection). If the backup before updates gets stuck, choose a local folder with «{button}».',
  autoBackupManualButton: 'Back up now',
  autoBackupManualRunning: 'Backing up …',
  autoBackupManualSuccess: 'Backup saved: {filename}',
  autoBackupManualFailed: 'Backup failed. Check the work folder and the connection.',
  exporting: 'Exporting...',
  sicherungSectionTitle: 'Backup',
  sicherungSectionDescription:
    'Daily backup INSIDE the work folder (without photos) — at the press of a button or automatically.',
  customersBackfillButton: 'Load address book from work folder now',
  customersBackfillRunButton: 'Load now',
  customersBackfillHint:
    'Reads the customer list saved in the work folder again. Useful if a second device has not picked up the customers automatically.',
  customersBackfillSuccess: 'Address book updated: {n} records loaded.',
  customersBackfillNoChange: 'The address book is already up to date ({n} records).',
  customersBackfillFailed:
    'The work folder could not be read. Please check the connection and try again.',
  recordHealButton: 'Restore missing backup copies',
  recordHealHint:
    'Rewrites backup copies of invoices, reports and receipts that did not reach the work folder, e.g. after a lost connection. Only missing files are written.',
  recordHealRunButton: 'Check now',
  recordHealSuccess: '{n} missing backup copy/copies restored.',
  recordHealNoChange: 'All backup copies are there – nothing to restore.',
  recordHealPartial: '{n} restored, {e} failed. Please check the connection and try again.',
  recordHealUnavailable: 'Check not possible. Please check the connection to the work folder.',
  customersBackupTitle: 'Back up / restore address book',
  customersBackupDescription:
    'Writes the customer list to the work folder as a JSON file, or loads an existing backup. Not a replacement for synchronising — see «Load address book from work folder now» above.',
  customersBackupExportButton: 'Export',
  customersBackupExportSuccess: 'Address book backup saved: {path}',
  customersBackupExportFailed: 'Backup failed. Check the work folder and the connection.',
  customersBackupImportButton: 'Import…',
  customersBackupImportInvalidFile: 'The file is not a valid address book backup.',
  customersBackupImportEmpty: 'The file contains no customers.',
  customersBackupImportChoiceTitle: 'How do you want to import?',
  customersBackupImportChoiceBody:
    'File «{filename}» contains {imported} contacts. The address book currently has {local} contacts.',
  customersBackupImportChoiceMerge: 'Merge (recommended)',
  customersBackupImportChoiceMergeHint:
    'Newer data wins. Existing entries on this device are kept, new ones from the file are added.',
  customersBackupImportChoiceReplace: 'Replace',
  customersBackupImportChoiceReplaceHint:
    'Deletes ALL customers on this device ({local}) and imports only the entries from the file ({imported}).',
  customersBackupImportReplaceConfirmTitle: 'Do you really want to replace the address book?',
  customersBackupImportReplaceConfirmBody:
    'All {local} customers on this device will be deleted. Please type «{phrase}» to confirm:',
  customersBackupImportReplaceConfirmPhrase: 'REPLACE',
  customersBackupImportSuccessMerge:
    '{imported} contacts imported. The address book now has {result} contacts.',
  customersBackupImportSuccessReplace: 'Address book replaced. It now has {result} contacts.',
  customersBackupImportFailed: 'Import failed.',
  copyFailed: 'Copying failed.',
  adressbuchSectionTitle: 'Address book',
  adressbuchSectionDescription:
    'Back up or restore customer contacts, import them from other programs or delete them all.',
  photoQuotaSuggestFolder:
    'Please set up a work folder so that photos are saved on your hard disk.',
  photoQuotaSuggestArchive: 'Please archive old jobs or make a backup to free up space.',
  photoQualityTitle: 'Photo quality',
  storageUsageTitle: 'Storage use',
  storageUsageDescription: "Space used by the application's database in this browser/device.",
  storageUsageLoading: 'Measuring…',
  storageUsageUnavailable: 'The browser does not provide storage information.',
  storageUsageUsedOfQuota: '{used} MB of {quota} MB',
  storageUsagePhotosInDatabase: 'Photos in the database',
  storageUsageWarnHint: 'Storage is slowly running out. It is worth archiving old jobs.',
  storageUsageFolderActiveHint:
    'New photos are saved in the work folder. Existing photos in the database stay here until they are moved.',
  storageUsageRefresh: 'Refresh',
  storageManagePhotoQualityLink: 'Manage photo quality → Application',
  resetDataTitle: 'Clear all data',
  resetDataDescription:
    'Removes all reports, invoices, customers, settings and the audit history from the program. This cannot be undone.',
  resetDataWhatLabel: 'What is deleted',
  resetDataWhat:
    'Reports, invoices, customers, profiles, insurers, subcontractors, principals, settings, audit history, photo metadata.',
  resetDataKeptLabel: 'What is kept',
  resetDataKept:
    'Files in your work folder on the hard disk (PDFs, photos, documents). If needed, delete them yourself in the file explorer.',
  resetDataButton: 'Clear all data now',
  resetDataInProgress: 'Deleting...',
  resetDataFailed: 'Resetting failed',
  resetDataAlsoEraseFolder: 'Delete the files in the work folder too',
  resetDataAlsoEraseFolderHint:
    'With shared folders (NAS / OneDrive / WebDAV) all synchronised devices are affected — the files are deleted there too.',
  resetDataFolderConfirmTitle: 'Delete the work folder too?',
  resetDataFolderConfirmMessage:
    'All files in the current work folder will be deleted:\n{path}\n\nIf the folder is shared (NAS / OneDrive / WebDAV), the data will also be deleted on all other connected devices the next time they synchronise.\n\nContinue?',
  resetDataFolderConfirmButton: 'Delete work folder too',
  demoLoaderTitle: 'Load demo data',
  demoLoaderDescription:
    'Loads a complete sample database for the selected region. Existing reports, invoices and customers are deleted first.',
  demoLoaderRegionLabel: 'Region',
  demoLoaderConfirmPrompt: 'Please type «DEMO» to confirm:',
  demoLoaderButton: 'Load demo data now',
  demoLoaderInProgress: 'Loading demo data...',
  demoLoaderNoFolder: 'Please choose a work folder first.',
  'settings.words.audit': 'Log, trail, evidence, hash, history',
  'settings.words.storageUsage': 'Disk, space, full, megabytes',
  'settings.words.reset': 'Reset, start over, factory settings, remove',
  storageUsageMeasurePhotos: 'Measure',
  resetDataLeft: 'All data are deleted. These could not be deleted:',
  resetDataLeftSecrets: 'Passwords in the password store of this device',
  resetDataLeftFiles: 'Files in the work folder',
  resetDataLeftFolder: 'The link to the work folder',
  resetDataOtherWindow: 'Zelvano is still open in another window. Please close it and try again.',
}
