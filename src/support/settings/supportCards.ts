import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'
import { PUBLISHER } from '../../utils/publisher'

export const supportCards: readonly SettingsCard[] = [
  {
    tab: 'support',
    section: 'diagnosis',
    title: 'diagnoseTitle',
    settings: [
      { label: 'diagnoseRefresh' },
      { label: 'diagnoseTables' },
      { label: 'diagnoseOrphans' },
    ],
    drawsTitle: true,
    part: lazyPart(async () => (await import('../diagnosis/DiagnosticsPanel')).DiagnosticsPanel),
  },
  {
    tab: 'support',
    section: 'support-contact',
    title: 'supportContactTitle',
    settings: [{ label: 'supportContactButton' }],
    isShown: () => Boolean(PUBLISHER.supportMail),
    part: lazyPart(async () => (await import('../contact/SupportContactCard')).SupportContactCard),
  },
  {
    tab: 'support',
    section: 'support-script',
    title: 'supportScriptTitle',
    settings: [{ label: 'supportScriptPickButton' }],
    drawsTitle: true,
    part: lazyPart(async () => (await import('../panel/SupportScriptPanel')).SupportScriptPanel),
  },
]
