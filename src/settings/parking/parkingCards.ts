/*
 * Registers the settings cards for parking damage: one to choose the modes and one for each of
 * three modes with prices of its own. Every card carries its labels, and most add a words function
 * that gathers further text from the translations. The mode cards ask isOn whether to appear, so a
 * change to the enabled modes or the region decides which are shown. Components are imported on
 * demand through lazyPart.
 */
import { PARK_FEATURES } from '../../engine/parking/parkCatalogue'
import {
  getEnabledParkModes,
  getParkModeOptionLabel,
  PARK_MODE_GROUPS,
  PARK_MODES,
  type ParkMode,
} from '../../engine/parking/parkModes'
import { ownEntry } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import { lazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'

/**
 * Takes the mode first and returns a test on the settings, which is the form isShown needs. An
 * empty region counts as CH, as in ParkModesCard, so both agree on what is enabled.
 */
const isOn =
  (mode: ParkMode) =>
  ({ parkModesEnabled, region }: AppSettings) =>
    getEnabledParkModes(parkModesEnabled, region || 'CH').some(({ id }) => id === mode)

/**
 * Joins the group captions with each mode's label in four regions, whatever the current region or
 * enabled modes. Repeated labels are left in, and a caption without a translation adds an empty
 * string.
 */
const nameModes = (t: TextTable) =>
  [
    ...PARK_MODE_GROUPS.map(({ captionKey }) => ownEntry(t, captionKey)),
    ...PARK_MODES.flatMap(({ id }) =>
      ['CH', 'AT', 'AU', 'DE'].map((region) => getParkModeOptionLabel(id, t, region)),
    ),
  ].join(' ')

const nameFeatures = (t: TextTable) =>
  PARK_FEATURES.map(({ labelKey }) => ownEntry(t, labelKey)).join(' ')

/**
 * The const assertion keeps the exact literals, which would otherwise widen to string when spread
 * into the cards.
 */
const shared = { tab: 'parkschaden', effect: 'newJobs' } as const

/**
 * The modes card has no isShown of its own, so it does not depend on which modes are enabled. In
 * each card the first setting names the stored field, and the rest are labels alone.
 */
export const parkingCards: readonly SettingsCard[] = [
  {
    ...shared,
    section: 'park-modes',
    title: 'parkErfassungSystemsHeading',
    settings: [{ label: 'parkErfassungSystemsHeading', field: 'parkModesEnabled' }],
    words: nameModes,
    part: lazyPart(async () => (await import('./ParkModesCard')).ParkModesCard),
  },
  {
    ...shared,
    section: 'park-smart',
    title: 'parkSmartSettingsTitle',
    isFolded: true,
    isShown: isOn('SMART'),
    settings: [
      { label: 'parkSmartSettingsTitle', field: 'parkSmartSettings' },
      { label: 'parkSmartSettingsMerkmalAw' },
      { label: 'parkSmartSettingsDentDiscountHeading' },
      { label: 'parkSmartSettingsDent2' },
      { label: 'parkSmartSettingsDent3' },
      { label: 'parkSmartSettingsDent4Plus' },
      { label: 'parkSmartSettingsWholesaleHeading' },
      { label: 'smartWholesaleDiscountLabel' },
      { label: 'parkSmartSettingsRepairHeading' },
      { label: 'parkSmartSettingsFirstPanelAw' },
      { label: 'parkSmartSettingsAdditionalPanelAw' },
      { label: 'parkBvatSettingsSizeAw' },
      { label: 'parkBvatSettingsPrepCap' },
      { label: 'parkBvatSettingsPaintReduction' },
      { label: 'parkBvatPrepTime' },
    ],
    // The three percentages are fixed text and do not follow the workshop's own figures.
    words: (t) => `${nameFeatures(t)} ${t.parkSmartSettingsRepairTierTemplate} 90% 80% 70%`,
    part: lazyPart(async () => (await import('./AwTariffCard')).SmartTariffCard),
  },
  {
    ...shared,
    section: 'park-dent-table',
    title: 'parkDentTableSettingsTitle',
    isFolded: true,
    isShown: isOn('DENT_TABLE'),
    settings: [
      { label: 'parkDentTableSettingsTitle', field: 'parkDentTableSettings' },
      { label: 'parkDentTableSizeTableHeading' },
      { label: 'parkDentTableDepthHeading' },
      { label: 'parkDentTableOtherSurchargesHeading' },
      { label: 'parkDentTableRrRateLabel' },
      { label: 'parkDentTableServicesHeading' },
      { label: 'deMontage' },
    ],
    part: lazyPart(async () => (await import('./DentTableCard')).DentTableCard),
  },
  {
    ...shared,
    section: 'park-bvat',
    title: 'parkBvatSettingsTitle',
    isFolded: true,
    isShown: isOn('BVAT'),
    settings: [
      { label: 'parkBvatSettingsTitle', field: 'parkBvatSettings' },
      { label: 'parkBvatSettingsSizeAw' },
      { label: 'parkBvatSettingsMerkmalAw' },
      { label: 'parkBvatSettingsPrepPerPanel' },
      { label: 'parkBvatSettingsPrepCap' },
      { label: 'parkBvatSettingsPaintReduction' },
    ],
    words: nameFeatures,
    part: lazyPart(async () => (await import('./AwTariffCard')).BvatTariffCard),
  },
]
