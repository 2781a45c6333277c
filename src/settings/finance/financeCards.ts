import { getRegionCapabilities } from '../../engine/regions/regions'
import type { AppSettings } from '../../records/types/settings'
import { lazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'

const hasQrSlip = ({ region }: AppSettings) => getRegionCapabilities(region).hasQrSlip
const isAustralian = ({ region }: AppSettings) => region === 'AU'
const isEuropean = (settings: AppSettings) => !isAustralian(settings)

export const financeCards: readonly SettingsCard[] = [
  {
    tab: 'finanzen',
    section: 'taxes',
    title: 'steuerlicheAngaben',
    effect: 'documents',
    settings: [
      { label: 'mwstPflichtigLabel', field: 'mwstPflichtig' },
      { label: 'mwstPflichtigLabelAu', field: 'mwstPflichtig' },
      { label: 'vatRate', field: 'vatRate' },
      { label: 'vatRateAu', field: 'vatRate' },
      { label: 'field.mwstNr', field: 'vatNumber' },
      { label: 'field.ustIdNr', field: 'vatNumber' },
      { label: 'field.partitaIva', field: 'vatNumber' },
      { label: 'field.uid', field: 'uidNumber' },
      { label: 'field.steuernummer', field: 'steuernummer' },
      { label: 'field.abn', field: 'abnNumber' },
      { label: 'field.acn', field: 'acnNumber' },
      { label: 'field.companyRegister', field: 'companyRegisterNumber' },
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
      { label: 'iban', field: 'iban', isShown: isEuropean },
      { label: 'swift', field: 'swift', isShown: isEuropean },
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
    isShown: ({ region }) => region === 'DE' && getRegionCapabilities(region).hasZugferd,
    part: lazyPart(async () => (await import('./EInvoiceCard')).EInvoiceCard),
  },
]
