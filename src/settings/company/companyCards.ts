/*
 * Describes the cards of the 'betrieb' tab as data, which the settings dialog draws, searches and
 * counts. CardView shows the part and the line for its effect, while findSettings goes through the
 * labels and leaves out settings whose isShown says no. The dialog finds unsaved changes by field,
 * whatever isShown says. An entry without a field can still be found by its label, but has no
 * value to show or count.
 */
import { isEuEngineRegion } from '../../engine/regions/regions'
import { lazyPart } from '../../ui/LazyPart'
import { type CardSetting, isAustralian, isNotAustralian, type SettingsCard } from '../settingsCard'
import { getHourlyRateLabel } from './changedRates'

/**
 * One field has four labels, and a region gets exactly one of them: 'AU' gives ansatzAuLabel, 'AT'
 * gives ansatzAusbeulLabel. The parameter type admits no label that getHourlyRateLabel can't
 * return.
 */
const hourlyRate = (label: ReturnType<typeof getHourlyRateLabel>): CardSetting => ({
  label,
  field: 'hourlyRate',
  isShown: ({ region }) => getHourlyRateLabel(region) === label,
})

/**
 * Sections must differ within a tab, as they are the React keys and the places the dialog leads
 * to. Saving while the tab with the 'region' field is open also sets regionConfirmed.
 */
export const companyCards: readonly SettingsCard[] = [
  {
    tab: 'betrieb',
    section: 'region',
    title: 'settings.region',
    effect: 'newJobs',
    settings: [
      { label: 'region.label', field: 'region' },
      { label: 'settings.nav.language', field: 'language' },
      { label: 'docLangTitle', field: 'documentLanguage' },
      { label: 'currency.label' },
    ],
    part: lazyPart(async () => (await import('./RegionCard')).RegionCard),
  },
  {
    tab: 'betrieb',
    section: 'company',
    title: 'unternehmensdaten',
    effect: 'documents',
    settings: [
      { label: 'company', field: 'company' },
      { label: 'firstName', field: 'firstName' },
      { label: 'surname', field: 'surname' },
      { label: 'inhaber', field: 'inhaber' },
      { label: 'street', field: 'street' },
      { label: 'postalCode', field: 'postalCode' },
      { label: 'city', field: 'city' },
      { label: 'stateLabel', field: 'state', isShown: isAustralian },
      { label: 'country', field: 'country' },
      { label: 'phone', field: 'phone' },
      { label: 'email', field: 'email' },
      { label: 'website', field: 'website' },
      { label: 'address' },
      { label: 'kontakt' },
      { label: 'persoenlicheAngaben' },
    ],
    words: 'settings.words.company',
    part: lazyPart(async () => (await import('./CompanyCard')).CompanyCard),
  },
  {
    tab: 'betrieb',
    section: 'rates',
    title: 'allgemeineAngaben',
    effect: 'newJobs',
    settings: [
      hourlyRate('ansatzAusbeulLabel'),
      hourlyRate('ansatzLabel'),
      hourlyRate('ansatzLabelEu'),
      hourlyRate('ansatzAuLabel'),
      {
        label: 'ansatzBvatLabel',
        field: 'bvatAwRate',
        // Austria is left out here just as getUsualRemovalRate leaves this rate out of account
        // there.
        isShown: ({ region }) => isEuEngineRegion(region) && region !== 'AT',
      },
      { label: 'ansatzParkschadenLabel', field: 'parkschadenAnsatz' },
      {
        label: 'ansatzDemontageLabel',
        field: 'demontageAnsatz',
        isShown: isNotAustralian,
      },
    ],
    words: 'settings.words.rates',
    part: lazyPart(async () => (await import('./RatesCard')).RatesCard),
  },
  {
    tab: 'betrieb',
    section: 'logo',
    title: 'logo',
    effect: 'documents',
    settings: [
      { label: 'uploadLogo', field: 'logo' },
      { label: 'logoMaxHeightLabel', field: 'logoMaxHeight' },
    ],
    words: 'settings.words.logo',
    part: lazyPart(async () => (await import('./ImageCards')).LogoCard),
  },
  {
    tab: 'betrieb',
    section: 'certificate',
    title: 'certImageTitle',
    effect: 'documents',
    settings: [
      { label: 'certImageUpload', field: 'invoiceCertImage' },
      { label: 'certImageSizeLabel', field: 'invoiceCertImageMaxHeight' },
    ],
    part: lazyPart(async () => (await import('./ImageCards')).CertificateCard),
  },
]
