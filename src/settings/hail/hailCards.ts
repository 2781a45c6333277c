/*
 * Describes the cards of the hail tab as plain data: where each one belongs, which settings it
 * covers, for whom it is shown and which component draws it. The components are imported inside
 * functions, so loading this list doesn't load them. Conditions are functions of the settings and
 * therefore follow a change of region.
 */
import { getProfilesForRegion } from '../../engine/profiles'
import { getDefaultCurrencyCode, getRegionCapabilities } from '../../engine/regions/regions'
import { listTariffProfileOptions } from '../../records/tariffProfileOptions'
import { lazyPart } from '../../ui/LazyPart'
import { isAustralian, isNotAustralian, type SettingsCard } from '../settingsCard'

/**
 * Two entries may name the same field: vdRate has one label for Australia and one for everywhere
 * else, as in HailRatesCard. The price of a triage tier names no field, because it is stored
 * within auTriageTiers together with the label.
 */
export const hailCards: readonly SettingsCard[] = [
  {
    tab: 'hagelschaden',
    section: 'hail-tables',
    title: 'hagelErfassungTablesHeading',
    effect: 'newJobs',
    settings: [{ label: 'hagelErfassungTablesHeading', field: 'enabledHailMatrices' }],
    // The names of the tariff tables aren't fixed texts of the card, so they are gathered here
    // into one string in the language of t.
    words: (t) =>
      listTariffProfileOptions(t)
        .map(({ label }) => label)
        .join(' '),
    // With a single table there is nothing to choose. The fallback to CH must match the one in
    // TariffTablesCard, or the card could appear with other tables than were counted.
    isShown: ({ region }) => getProfilesForRegion(region || 'CH').length > 1,
    part: lazyPart(async () => (await import('./TariffCards')).TariffTablesCard),
  },
  {
    tab: 'hagelschaden',
    section: 'hail-rates',
    title: 'hagelErfassungRatesHeading',
    effect: 'newJobs',
    settings: [
      { label: 'vdRate', field: 'vdRate', isShown: isNotAustralian },
      { label: 'vdRateAu', field: 'vdRate', isShown: isAustralian },
      {
        label: 'kleinmaterialDefault',
        field: 'kleinmaterialPercent',
        // The same condition as around the field in HailRatesCard; the two have to change
        // together.
        isShown: ({ region }) => region === 'AT',
      },
    ],
    part: lazyPart(async () => (await import('./TariffCards')).HailRatesCard),
  },
  {
    tab: 'hagelschaden',
    section: 'swiss-currency',
    title: 'swissHailCurrencyLabel',
    effect: 'nextSave',
    settings: [{ label: 'swissHailCurrencyLabel', field: 'swissHailBillingCurrency' }],
    words: 'settings.words.swissCurrency',
    // Both must hold: a region that bills in EUR by default, and one that may bill in a foreign
    // currency. Where CHF is already the default, the choice doesn't come up.
    isShown: ({ region }) =>
      getDefaultCurrencyCode(region) === 'EUR' &&
      getRegionCapabilities(region).allowForeignCurrency,
    part: lazyPart(async () => (await import('./TariffCards')).SwissTablesCurrencyCard),
  },
  {
    tab: 'hagelschaden',
    section: 'triage',
    title: 'auTriageTiersTitle',
    effect: 'newJobs',
    settings: [
      { label: 'auTriageTierLabel', field: 'auTriageTiers' },
      { label: 'auTriageTierPrice' },
    ],
    isShown: isAustralian,
    part: lazyPart(async () => (await import('./TariffCards')).TriageCard),
  },
  {
    tab: 'hagelschaden',
    section: 'demontage-parts',
    title: 'demontagePartsSettingsTitle',
    effect: 'newJobs',
    settings: [{ label: 'demontagePartsSettingsTitle', field: 'demontageParts' }],
    part: lazyPart(async () => (await import('./QuickChoiceCards')).RemovalPartsCard),
  },
  {
    tab: 'hagelschaden',
    section: 'fremdleistungen',
    title: 'fremdleistungenSettingsTitle',
    effect: 'newJobs',
    settings: [
      { label: 'fremdleistungenEnableLabel', field: 'fremdleistungenEnabled' },
      { label: 'fremdleistungenCatalogAddPlaceholder', field: 'fremdleistungenCatalog' },
    ],
    part: lazyPart(async () => (await import('./QuickChoiceCards')).OutsideServicesCard),
  },
]
