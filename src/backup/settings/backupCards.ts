/*
 * Describes the backup cards of the settings as data: where they stand, which settings they hold,
 * when they are shown and how their component is loaded. The dynamic imports fetch a section's
 * code only when its part is asked for.
 */
import { getHostBridge, hasHostFileSystem } from '../../host/detect'
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'
import { useWorkFolder } from '../../vault/useWorkFolder'

/**
 * Entries without a field are buttons, which store no setting.
 */
export const backupCards: readonly SettingsCard[] = [
  {
    tab: 'speicher',
    section: 'auto-backup',
    title: 'autoBackupTitle',
    settings: [
      { label: 'autoBackupEnabledLabel', field: 'autoBackupEnabled' },
      { label: 'autoBackupKeepCountLabel', field: 'autoBackupKeepCount' },
      { label: 'autoBackupManualButton' },
    ],
    words: 'settings.words.backup',
    // Reads the path with getState instead of as a hook, so it can be called outside of rendering;
    // it sees the value of that moment.
    isShown: () => hasHostFileSystem() && Boolean(useWorkFolder.getState().path),
    part: lazyPart(async () => (await import('./AutoBackupSection')).AutoBackupSection),
  },
  {
    tab: 'speicher',
    section: 'weekly-backup',
    title: 'weeklyBackupTitle',
    settings: [{ label: 'weeklyBackupEnabledLabel', field: 'weeklySafeBackupEnabled' }],
    words: 'settings.words.backup',
    isShown: hasHostFileSystem,
    part: lazyPart(async () => (await import('./WeeklyBackupSection')).WeeklyBackupSection),
  },
  {
    tab: 'speicher',
    section: 'pre-update-backup',
    title: 'preUpdateBackupTitle',
    settings: [{ label: 'preUpdateBackupChooseFolder' }],
    words: 'settings.words.backup',
    // Needs a host that offers a safe folder, not merely a file system.
    isShown: () => Boolean(getHostBridge()?.backup?.safeDir),
    part: lazyPart(
      async () => (await import('./PreUpdateBackupFolderSection')).PreUpdateBackupFolderSection,
    ),
  },
]
