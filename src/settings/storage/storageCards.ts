/*
 * Describes the storage cards of the settings: audit log, PDF archive, work folder, devices,
 * network storage and storage usage. Each entry names its tab, section and title, lists the
 * settings found inside, and loads its component through a dynamic import, so the code of a card
 * isn't pulled in with this list. Conditions are handed over as functions and not called here, so
 * whoever reads the list can evaluate them later.
 */
import { hasHostFileSystem, isAndroid, isNotAndroid } from '../../host/detect'
import { lazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'
import { noWords } from './noWords'

/**
 * A condition can sit on a card or on a single setting. The network card depends on a host file
 * system, and its WebDAV entry has a further condition of its own, Android. Renaming an exported
 * component means changing its import here too.
 */
export const storageCards: readonly SettingsCard[] = [
  {
    tab: 'speicher',
    section: 'audit',
    title: 'auditProtokoll',
    settings: [{ label: 'auditExport' }, { label: 'chainCheckButton' }],
    words: 'settings.words.audit',
    part: lazyPart(async () => (await import('./audit/AuditCard')).AuditCard),
  },
  {
    tab: 'speicher',
    section: 'pdf-archive',
    title: 'pdfArchiv',
    settings: [
      {
        label: 'snapshotRetentionLabel',
        field: 'snapshotFileRetentionMonths',
        value: noWords,
      },
      { label: 'snapshotSweepButton' },
    ],
    part: lazyPart(async () => (await import('./retention/PdfArchiveSection')).PdfArchiveSection),
  },
  {
    tab: 'speicher',
    section: 'work-folder',
    title: 'autoSaveTitle',
    settings: [{ label: 'autoSaveShowOverwriteDialog' }, { label: 'vaultRebuildTitle' }],
    isShown: isNotAndroid,
    part: lazyPart(async () => (await import('./folder/WorkFolderCard')).WorkFolderCard),
  },
  {
    tab: 'speicher',
    section: 'devices',
    title: 'deviceSectionTitle',
    settings: [{ label: 'deviceNameLabel' }, { label: 'deviceIdLabel' }],
    words: 'primaryDeviceSetButton',
    part: lazyPart(async () => (await import('./folder/DeviceCard')).DeviceCard),
  },
  {
    tab: 'speicher',
    section: 'nas',
    title: 'nasCloudSectionTitle',
    settings: [
      { label: 'webdavSetupTitle', isShown: isAndroid },
      { label: 'autoRefreshSharedFolderLabel', field: 'autoRefreshSharedFolder' },
      { label: 'settingsScanCacheLabel', field: 'experimentalScanCache' },
      { label: 'customersBackfillButton' },
    ],
    isShown: hasHostFileSystem,
    part: lazyPart(async () => (await import('./folder/NasCard')).NasCard),
  },
  {
    tab: 'speicher',
    section: 'storage-usage',
    title: 'storageUsageTitle',
    settings: [{ label: 'storageUsagePhotosInDatabase' }],
    words: 'settings.words.storageUsage',
    part: lazyPart(async () => (await import('./StorageUsageCard')).StorageUsageCard),
  },
]
