import { hasHostFileSystem, isDesktopHost, isNotAndroid } from '../../host/detect'
import { lazyPart } from '../../ui/LazyPart'
import { canHavePeers } from '../../vault/presence/ownBeacon'
import { useWorkFolder } from '../../vault/useWorkFolder'
import type { SettingsCard } from '../settingsCard'
import { promptForPhrase } from './reset/resetPhrase'

/** A bare number of months says nothing beside the name. */
const noWords = () => undefined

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
    part: lazyPart(async () => (await import('./folder/DeviceCard')).DeviceCard),
  },
  {
    tab: 'speicher',
    section: 'nas',
    title: 'nasCloudSectionTitle',
    settings: [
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
  {
    tab: 'speicher',
    section: 'audit-retention',
    title: 'auditRetentionTitle',
    settings: [
      { label: 'auditRetentionLengthLabel', field: 'auditRetentionMonths', value: noWords },
      { label: 'auditRetentionRunButton' },
      { label: 'auditRetentionRestoreSection' },
    ],
    words: 'settings.words.audit',
    // A phone archives by itself alone, and the browser has no place for an archive.
    isShown: () => isDesktopHost() && Boolean(useWorkFolder.getState().path),
    part: lazyPart(
      async () => (await import('./retention/AuditRetentionSection')).AuditRetentionSection,
    ),
  },
  {
    tab: 'speicher',
    section: 'record-heal',
    title: 'recordHealButton',
    settings: [{ label: 'recordHealRunButton' }],
    isFolded: true,
    isShown: canHavePeers,
    part: lazyPart(
      async () => (await import('../../vault/recovery/RecordHealSection')).RecordHealSection,
    ),
  },
  {
    tab: 'speicher',
    section: 'reset',
    title: 'resetDataTitle',
    settings: [{ label: 'resetDataAlsoEraseFolder' }],
    words: (t) => [t['settings.words.reset'], promptForPhrase(t)].join(),
    isFolded: true,
    part: lazyPart(async () => (await import('./reset/ResetCard')).ResetCard),
  },
]
