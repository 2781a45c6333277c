/*
 * Describes the cards for photo quality, display and the vault rebuild: their place, their texts,
 * the fields they cover and how their component loads. The imports sit inside the functions given
 * to lazyPart, so listing a card doesn't import its component.
 */
import { isDesktopHost } from '../../host/detect'
import { lazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'

/**
 * The three labels are choices of one setting, so only the first names the field.
 */
export const photoCards: readonly SettingsCard[] = [
  {
    tab: 'anwendung',
    section: 'photo-quality',
    title: 'photoQualityTitle',
    effect: 'device',
    settings: [
      { label: 'photoQualitySmall', field: 'photoQuality' },
      { label: 'photoQualityStandard' },
      { label: 'photoQualityHigh' },
    ],
    part: lazyPart(async () => (await import('./PhotoQualityCard')).PhotoQualityCard),
  },
]

export const displayCards: readonly SettingsCard[] = [
  {
    tab: 'anwendung',
    section: 'display',
    title: 'displaySettings',
    effect: 'device',
    settings: [{ label: 'panelRowHighlightLabel', field: 'panelRowHighlight' }],
    part: lazyPart(async () => (await import('./DisplayCard')).DisplayCard),
  },
  {
    tab: 'anwendung',
    section: 'vault-rebuild',
    title: 'vaultRebuildTitle',
    settings: [],
    isShown: isDesktopHost,
    part: lazyPart(async () => (await import('./VaultRebuildCard')).VaultRebuildCard),
  },
]
