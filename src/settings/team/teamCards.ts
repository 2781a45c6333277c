/*
 * Describes the two cards of the team tab and ties their labels to the settings fields they edit.
 * Both are marked as affecting the statistics, and both load their component from the same module
 * on demand. The percentage label appears twice, once for each team, with a different field behind
 * it.
 */
import { lazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'

export const teamCards: readonly SettingsCard[] = [
  {
    tab: 'team',
    section: 'technicians',
    title: 'technikerliste',
    effect: 'statistics',
    settings: [
      { label: 'technikerliste', field: 'technicians' },
      { label: 'technikerPayoutPctLabel', field: 'technicianPayoutPercent' },
      { label: 'settingsPrintTechSplitLabel', field: 'printTechSplitOnRapport' },
    ],
    part: lazyPart(async () => (await import('./TeamCards')).TechniciansCard),
  },
  {
    tab: 'team',
    section: 'removal-team',
    title: 'demontageTechnikerliste',
    effect: 'statistics',
    settings: [
      { label: 'demontageTechnikerliste', field: 'demontageTechnicians' },
      { label: 'demontageAnsatzLabel', field: 'demontageHourlyRate' },
      { label: 'technikerPayoutPctLabel', field: 'demontagePayoutPercent' },
      { label: 'markAsDefault', field: 'defaultDemontageTechniker' },
    ],
    part: lazyPart(async () => (await import('./TeamCards')).RemovalTeamCard),
  },
]
