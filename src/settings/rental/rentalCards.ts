/*
 * Registers the rental cards for the settings, in the order listed. All of them share one tab and
 * one test, so a region without rental agreements shows none. The entries hold labels and loaders,
 * while the components stay in separate modules that are imported when a card's part is loaded.
 */
import { getRegionCapabilities } from '../../engine/regions/regions'
import type { AppSettings } from '../../records/types/settings'
import { lazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'

/**
 * Spread first into each card, so an entry that sets its own tab or isShown further down would
 * override the shared one.
 */
const shared = {
  tab: 'mietfahrzeug',
  // Tests the region's capability and not whether the workshop has switched rentals on, so the
  // card with that switch stays within reach.
  isShown: ({ region }: AppSettings) => getRegionCapabilities(region).hasRentalAgreement,
} as const

/**
 * Six cards take their component from this one module. Repeated calls are cheap, because a dynamic
 * import returns the module already loaded; the fleet card has a module of its own.
 */
const load = () => import('./RentalCards')

/**
 * The first card alone names a stored field; the others list labels without one. A new card needs
 * a section of its own, as no two entries here share one.
 */
export const rentalCards: readonly SettingsCard[] = [
  {
    ...shared,
    section: 'rental',
    title: 'settings.nav.mietfahrzeug',
    settings: [{ label: 'mietfahrzeugEnableTitle', field: 'mietfahrzeug' }],
    part: lazyPart(async () => (await load()).RentalSwitchCard),
  },
  {
    ...shared,
    section: 'rental-fleet',
    title: 'mietfahrzeugFleetTitle',
    settings: [
      { label: 'mietfahrzeugMake' },
      { label: 'mietfahrzeugModel' },
      { label: 'mietfahrzeugPlate' },
      { label: 'mietfahrzeugColourOptional' },
      { label: 'mietfahrzeugDailyRateGross' },
    ],
    part: lazyPart(async () => (await import('./FleetCard')).FleetCard),
  },
  {
    ...shared,
    section: 'rental-excess',
    title: 'mietfahrzeugExcessTitle',
    settings: [
      { label: 'mietfahrzeugExcessHaftpflicht' },
      { label: 'mietfahrzeugExcessNeulenker' },
      { label: 'mietfahrzeugExcessUnder25' },
      { label: 'mietfahrzeugExcessVollkasko' },
    ],
    part: lazyPart(async () => (await load()).RentalExcessCard),
  },
  {
    ...shared,
    section: 'rental-included',
    title: 'mietfahrzeugIncludedTitle',
    settings: [
      { label: 'mietfahrzeugIncludedUnlimitedKm' },
      { label: 'mietfahrzeugIncludedHaftpflicht' },
      { label: 'mietfahrzeugIncludedVollkasko' },
      { label: 'mietfahrzeugIncludedInsassen' },
      { label: 'mietfahrzeugIncludedAssistance' },
    ],
    part: lazyPart(async () => (await load()).RentalIncludedCard),
  },
  {
    ...shared,
    section: 'rental-terms',
    title: 'mietfahrzeugTermsTitle',
    settings: [{ label: 'mietfahrzeugTermsHeadingLabel' }, { label: 'mietfahrzeugTermsTitle' }],
    part: lazyPart(async () => (await load()).RentalTermsCard),
  },
  {
    ...shared,
    section: 'rental-invoice',
    title: 'mietfahrzeugInvoiceTextTitle',
    settings: [
      { label: 'mietfahrzeugInvoiceIntroLabel' },
      { label: 'mietfahrzeugInvoiceClosingLabel' },
    ],
    part: lazyPart(async () => (await load()).RentalInvoiceTextsCard),
  },
  {
    ...shared,
    section: 'rental-mail',
    title: 'mietfahrzeugEmailTextTitle',
    settings: [{ label: 'mietfahrzeugEmailSubjectLabel' }, { label: 'mietfahrzeugEmailBodyLabel' }],
    part: lazyPart(async () => (await load()).RentalMailCard),
  },
]
