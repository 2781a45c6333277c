/*
 * Describes the cards for archiving old history, healing records and deleting all data, each
 * loaded by a dynamic import. The last two are marked as folded. The condition for the archive
 * reads the work folder from the store when it is called, so its answer follows the folder at that
 * moment and not the one at import.
 */
import { isDesktopHost } from '../../host/detect'
import { lazyPart } from '../../ui/LazyPart'
import { canHavePeers } from '../../vault/presence/ownBeacon'
import { useWorkFolder } from '../../vault/useWorkFolder'
import type { SettingsCard } from '../settingsCard'
import { noWords } from './noWords'
import { promptForPhrase } from './reset/resetPhrase'

/** What is rarely done with stored data, behind all that is looked at. */
export const upkeepCards: readonly SettingsCard[] = [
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
    // A function and not a text key, because the prompt has a placeholder: the phrase must be
    // filled in for the current language before both texts are joined by a comma.
    words: (t) => [t['settings.words.reset'], promptForPhrase(t)].join(),
    isFolded: true,
    part: lazyPart(async () => (await import('./reset/ResetCard')).ResetCard),
  },
]
