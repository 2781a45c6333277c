/*
 * Describes the subcontracting card to the settings page: where it belongs, which fields it holds
 * and when each of them is shown. The component itself is imported lazily. The isShown conditions
 * have to match what SubcontractingCard renders.
 */
import { isSubBookedMarkerEnabled } from '../../records/subWork/subJobMarks'
import type { SettingsCard } from '../../settings/settingsCard'
import { lazyPart } from '../../ui/LazyPart'

export const subcontractingCards: readonly SettingsCard[] = [
  {
    tab: 'team',
    section: 'subcontracting',
    title: 'subcontractorEnabledLabel',
    settings: [
      { label: 'subcontractorEnabledLabel', field: 'subcontractorEnabled' },
      {
        label: 'subDefaultAwRateLabel',
        field: 'subDefaultAwRate',
        // The strict comparison makes a setting that was never stored count as off.
        isShown: ({ subcontractorEnabled }) => subcontractorEnabled === true,
      },
      {
        label: 'subBookedMarkerSettingLabel',
        field: 'subBookedMarkerEnabled',
        isShown: ({ subcontractorEnabled }) => subcontractorEnabled === true,
      },
      {
        label: 'subBookedMarkerTextLabel',
        field: 'subBookedMarkerLabel',
        isShown: isSubBookedMarkerEnabled,
      },
    ],
    part: lazyPart(async () => (await import('./SubcontractingCard')).SubcontractingCard),
  },
]
