import type { CurrencyFormat, Maybe, RegionCode, UiLanguage } from '../types'
import { ownEntry } from '../values'
import {
  AUSTRALIA,
  AUSTRIA,
  BELGIUM,
  GERMANY,
  ITALY,
  NETHERLANDS,
  SWITZERLAND,
} from './regionConfigs'

/** Which documents and features exist in a region. */
export type RegionCapabilities = {
  hasQrSlip: boolean
  hasCostCenter: boolean
  hasRentalAgreement: boolean
  hasAcceptanceProtocol: boolean
  hasZugferd: boolean
  hasSignedReceipt: boolean
  allowForeignCurrency: boolean
  // From here on they describe the region and decide nothing.
  hasFacturX: boolean
  hasPeppol: boolean
  hasBvatEngine: boolean
  /** `taxTreatment.ts` decides, also for Switzerland, which says that it has none. */
  hasReverseCharge: boolean
  hasOutOfScopeExport: boolean
  hasAddressBookExport: boolean
  hasCompanion: boolean
}

/** A registration number of the business, asked for in the settings. */
export type RegistrationField = {
  key: string
  labelKey: string
  placeholder: string
  required: boolean
  /** A business has it and prints it, also one that charges no VAT. */
  isOfAll: boolean
}

type TitlesByLanguage = { readonly [language: string]: string }

export type RegionConfig = {
  id: RegionCode
  labelKey: string
  defaultCurrency: CurrencyFormat
  /** The rate is a fraction. */
  vat: { rate: number; labelKey: string }
  businessRegistration: readonly RegistrationField[]
  /** The region's own tariff comes first. */
  availableProfiles: readonly string[]
  capabilities: RegionCapabilities
  parkingLabour: { unit: 'aw' | 'hours'; labelKey: string }
  pdfLabels?: { invoiceTitle: TitlesByLanguage; taxInvoiceTitle: TitlesByLanguage }
  panelNameOverrides?: { readonly [panelId: string]: string }
  /** Both only describe the region: `UI_LANGUAGES_BY_REGION` decides. */
  availableLanguages: readonly UiLanguage[]
  defaultLanguage: UiLanguage
  /** Whose rules for taxes, rates and e-invoices count. */
  family: 'CH' | 'EU' | 'AU'
}

export type PaymentMethod = 'cash' | 'card' | 'twint' | 'transfer' | 'other'

export const REGIONS: Readonly<Record<RegionCode, RegionConfig>> = {
  CH: SWITZERLAND,
  DE: GERMANY,
  AT: AUSTRIA,
  AU: AUSTRALIA,
  BE: BELGIUM,
  NL: NETHERLANDS,
  IT: ITALY,
}

/** The first language is the region's default. */
export const UI_LANGUAGES_BY_REGION: Readonly<Record<RegionCode, readonly UiLanguage[]>> = {
  CH: ['de', 'fr', 'it', 'en', 'nl', 'pt', 'es'],
  DE: ['de', 'fr', 'it', 'en', 'nl', 'pt', 'es'],
  AT: ['de', 'fr', 'it', 'en', 'nl', 'pt', 'es'],
  AU: ['en'],
  BE: ['nl', 'fr', 'de', 'en', 'it', 'pt', 'es'],
  NL: ['nl', 'en', 'de', 'fr', 'it', 'pt', 'es'],
  IT: ['it', 'en', 'de', 'fr', 'nl', 'pt', 'es'],
}

export const DEFAULT_PAYMENT_METHODS: readonly PaymentMethod[] = [
  'cash',
  'card',
  'transfer',
  'other',
]

/** What a receipt can record as the way of payment. */
export const PAYMENT_METHODS_BY_REGION: Readonly<Record<RegionCode, readonly PaymentMethod[]>> = {
  CH: ['cash', 'card', 'twint', 'transfer', 'other'],
  DE: DEFAULT_PAYMENT_METHODS,
  AT: DEFAULT_PAYMENT_METHODS,
  AU: DEFAULT_PAYMENT_METHODS,
  BE: DEFAULT_PAYMENT_METHODS,
  NL: DEFAULT_PAYMENT_METHODS,
  IT: DEFAULT_PAYMENT_METHODS,
}

export const AU_STATES = ['NSW', 'VIC', 'QLD', 'SA', 'WA', 'TAS', 'NT', 'ACT'] as const

const LOCALES: Readonly<Record<RegionCode, string>> = {
  CH: 'de-CH',
  DE: 'de-DE',
  AT: 'de-AT',
  AU: 'en-AU',
  BE: 'fr-BE',
  NL: 'nl-NL',
  IT: 'it-IT',
}

export function getRegionConfig(region: Maybe<string>): RegionConfig | undefined {
  return ownEntry<RegionConfig>(REGIONS, region)
}

export function getRegionCapabilities(region: Maybe<string>): RegionCapabilities {
  return (getRegionConfig(region) ?? SWITZERLAND).capabilities
}

export function getVatRatePercent(region: Maybe<string>): number {
  const { rate } = (getRegionConfig(region) ?? SWITZERLAND).vat
  return Math.round(rate * 100 * 100) / 100
}

export function getDefaultVatRate(region: Maybe<string>): number {
  return (getRegionConfig(region) ?? SWITZERLAND).vat.rate * 100
}

export function getDefaultCurrencyCode(region: Maybe<string>): string {
  return getRegionCurrency(region).code
}

export function getRegionCurrency(region: Maybe<string>): CurrencyFormat {
  return (getRegionConfig(region) ?? SWITZERLAND).defaultCurrency
}

export function getRegionLocale(region: Maybe<string>): string {
  return ownEntry(LOCALES, region) ?? 'de-CH'
}

export function resolveRegionLanguage(region: Maybe<string>, language: Maybe<string>): UiLanguage {
  const offered = ownEntry(UI_LANGUAGES_BY_REGION, region) ?? UI_LANGUAGES_BY_REGION.CH
  return offered.find((one) => one === language) ?? offered[0] ?? 'de'
}

export function isEuEngineRegion(region: Maybe<string>): boolean {
  return getRegionConfig(region)?.family === 'EU'
}

/** Its VAT number is that of the company itself. */
export const isNumberedWithoutVat = (region: Maybe<string>) =>
  getRegionConfig(region)?.businessRegistration.some(({ isOfAll }) => isOfAll) ?? false

/** The work on dents is told in hours there, not in work units. */
export const countsHours = (region: Maybe<string>) => region === 'AT' || region === 'AU'

/** Why something was credited stands on the credit note there, or in its e-invoice. */
export const tellsCreditReason = (region: Maybe<string>) => region === 'AU' || region === 'DE'

/** Where a business of the region is as long as it doesn't say. */
export function getDefaultCountry(region: Maybe<string>): RegionCode {
  return getRegionConfig(region)?.id ?? 'CH'
}

export function getPanelNameOverrides(region: Maybe<string>) {
  return getRegionConfig(region)?.panelNameOverrides
}

/** Ten work units are one hour in every region. */
export function awToMoney(aw: number, hourlyRate: number, _region?: Maybe<string>): number {
  return (aw / 10) * hourlyRate
}

export function getDefaultHourlyRate(region: Maybe<string>): number {
  if (region === 'AT') return 160
  return region === 'AU' ? 100 : 145
}

export function getDefaultParkingRate(_region?: Maybe<string>): number {
  return 145
}
