/*
 * Describes the finance cards as data: where each one stands, the settings it holds with their
 * labels and fields, and a function that loads its component. The `isShown` predicates take the
 * settings, so which entries apply follows the region. The components draw their fields
 * themselves, so a field added or renamed there has to be entered here too.
 */
import { getRegionCapabilities, getRegionConfig, REGIONS } from '../../engine/regions/regions'
import type { TextKey } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import { lazyPart } from '../../ui/LazyPart'
import { type CardSetting, isAustralian, isNotAustralian, type SettingsCard } from '../settingsCard'

/**
 * Looks at the region alone. The bank card draws the QR IBAN and the creditor name only while the
 * slip is switched on, but their entries pass this test regardless.
 */
const hasQrSlip = ({ region }: AppSettings) => getRegionCapabilities(region).hasQrSlip

const registration = (label: TextKey, field: keyof AppSettings): CardSetting => ({
  label,
  field,
  // Compares the label, not the field, since three labels share `vatNumber`; it must equal the
  // `labelKey` in the region's configuration. A region without a configuration is taken as
  // Switzerland.
  isShown: ({ region }) =>
    (getRegionConfig(region) ?? REGIONS.CH).businessRegistration.some(
      ({ labelKey }) => labelKey === label,
    ),
})

/**
 * The imports stand inside functions, so reading this list loads none of the components.
 */
export const financeCards: readonly SettingsCard[] = [
  {
    tab: 'finanzen',
    section: 'taxes',
    title: 'steuerlicheAngaben',
    effect: 'documents',
    settings: [
      { label: 'mwstPflichtigLabel', field: 'mwstPflichtig', isShown: isNotAustralian },
      { label: 'mwstPflichtigLabelAu', field: 'mwstPflichtig', isShown: isAustralian },
      { label: 'vatRate', field: 'vatRate', isShown: isNotAustralian },
      { label: 'vatRateAu', field: 'vatRate', isShown: isAustralian },
      registration('field.mwstNr', 'vatNumber'),
      registration('field.ustIdNr', 'vatNumber'),
      registration('field.partitaIva', 'vatNumber'),
      registration('field.uid', 'uidNumber'),
      registration('field.steuernummer', 'steuernummer'),
      registration('field.abn', 'abnNumber'),
      registration('field.acn', 'acnNumber'),
      registration('field.companyRegister', 'companyRegisterNumber'),
    ],
    words: 'settings.words.taxes',
    part: lazyPart(async () => (await import('./TaxCard')).TaxCard),
  },
  {
    tab: 'finanzen',
    section: 'terms',
    title: 'settings.terms',
    effect: 'terms',
    settings: [
      {
        label: 'paymentTermsDays',
        field: 'paymentTermsDays',
        // Gives what counts, not what is stored: 0 or nothing reads "30", as the placeholder in
        // the card does, and 14 reads "14".
        value: ({ paymentTermsDays }) => String(paymentTermsDays || 30),
      },
      { label: 'reminderIntervalDaysLabel', field: 'reminderIntervalDays' },
      { label: 'unbilledThresholdDaysLabel', field: 'unbilledThresholdDays' },
    ],
    words: 'settings.words.terms',
    part: lazyPart(async () => (await import('./TermsCard')).TermsCard),
  },
  {
    tab: 'finanzen',
    section: 'bank',
    title: 'bankverbindung',
    effect: 'documents',
    settings: [
      { label: 'bankName', field: 'bankName' },
      { label: 'iban', field: 'iban', isShown: isNotAustralian },
      { label: 'swift', field: 'swift', isShown: isNotAustralian },
      { label: 'accountNameLabel', field: 'accountName', isShown: isAustralian },
      { label: 'bsbLabel', field: 'bsbNumber', isShown: isAustralian },
      { label: 'accountNumberLabel', field: 'accountNumber', isShown: isAustralian },
      { label: 'qrSlipEnabledLabel', field: 'qrSlipEnabled', isShown: hasQrSlip },
      { label: 'qrIbanLabel', field: 'qrIban', isShown: hasQrSlip },
      { label: 'qrCreditorNameLabel', field: 'qrCreditorName', isShown: hasQrSlip },
    ],
    part: lazyPart(async () => (await import('./BankCard')).BankCard),
  },
]

export const einvoiceCards: readonly SettingsCard[] = [
  {
    tab: 'finanzen',
    section: 'einvoice',
    title: 'zugferdSectionTitle',
    effect: 'documents',
    settings: [{ label: 'zugferdEnabledLabel', field: 'zugferdEnabled' }],
    words: 'settings.words.einvoice',
    // Both must hold: other regions don't get the card even if they have the capability.
    isShown: ({ region }) => region === 'DE' && getRegionCapabilities(region).hasZugferd,
    part: lazyPart(async () => (await import('./EInvoiceCard')).EInvoiceCard),
  },
]
