import { CURRENCY_FORMAT_AUD, CURRENCY_FORMAT_CHF, CURRENCY_FORMAT_EUR } from '../currencies'
import type { RegionCapabilities, RegionConfig, RegistrationField } from './regions'

function field(
  key: string,
  placeholder: string,
  need: 'required' | 'optional' | 'ofAll',
): RegistrationField {
  const [required, isOfAll] = [need !== 'optional', need === 'ofAll']
  return { key, labelKey: `field.${key}`, placeholder, required, isOfAll }
}

const EU_CAPABILITIES: RegionCapabilities = {
  hasQrSlip: false,
  hasCostCenter: true,
  hasRentalAgreement: true,
  hasAcceptanceProtocol: true,
  hasZugferd: true,
  hasFacturX: false,
  hasPeppol: false,
  hasBvatEngine: false,
  hasReverseCharge: true,
  hasOutOfScopeExport: true,
  hasAddressBookExport: true,
  hasCompanion: true,
  hasSignedReceipt: true,
  allowForeignCurrency: true,
}

const AW_LABOUR = { unit: 'aw', labelKey: 'parkModeAWBerechnung' } as const

export const SWITZERLAND: RegionConfig = {
  id: 'CH',
  labelKey: 'region.switzerland',
  defaultCurrency: CURRENCY_FORMAT_CHF,
  vat: { rate: 0.081, labelKey: 'vat.mwst' },
  businessRegistration: [
    field('mwstNr', 'CHE-123.456.789 MWST', 'required'),
    field('uid', 'CHE-123.456.789', 'optional'),
  ],
  availableProfiles: ['vffs-2025', 'zurich-2024', 'bvat_2025', 'austrian_2025', 'upex_2026'],
  capabilities: {
    ...EU_CAPABILITIES,
    hasQrSlip: true,
    hasZugferd: false,
    hasReverseCharge: false,
    hasOutOfScopeExport: false,
  },
  parkingLabour: AW_LABOUR,
  availableLanguages: ['de', 'fr', 'it', 'en'],
  defaultLanguage: 'de',
  family: 'CH',
}

export const GERMANY: RegionConfig = {
  id: 'DE',
  labelKey: 'region.germany',
  defaultCurrency: CURRENCY_FORMAT_EUR,
  vat: { rate: 0.19, labelKey: 'vat.ust' },
  businessRegistration: [
    field('ustIdNr', 'DE123456789', 'required'),
    field('steuernummer', '12/345/67890', 'optional'),
  ],
  availableProfiles: ['bvat_2025', 'vffs-2025', 'zurich-2024', 'austrian_2025', 'upex_2026'],
  capabilities: { ...EU_CAPABILITIES, hasBvatEngine: true },
  parkingLabour: AW_LABOUR,
  availableLanguages: ['de', 'en'],
  defaultLanguage: 'de',
  family: 'EU',
}

export const AUSTRIA: RegionConfig = {
  id: 'AT',
  labelKey: 'region.austria',
  defaultCurrency: CURRENCY_FORMAT_EUR,
  vat: { rate: 0.2, labelKey: 'vat.ust' },
  businessRegistration: [
    field('ustIdNr', 'ATU12345678', 'required'),
    field('steuernummer', '12 345/6789', 'optional'),
  ],
  availableProfiles: ['austrian_2025', 'bvat_2025', 'vffs-2025', 'zurich-2024', 'upex_2026'],
  capabilities: EU_CAPABILITIES,
  parkingLabour: { unit: 'hours', labelKey: 'parkModeStundenBerechnung' },
  availableLanguages: ['de', 'en'],
  defaultLanguage: 'de',
  family: 'EU',
}

export const AUSTRALIA: RegionConfig = {
  id: 'AU',
  labelKey: 'region.australia',
  defaultCurrency: CURRENCY_FORMAT_AUD,
  vat: { rate: 0.1, labelKey: 'vat.gst' },
  businessRegistration: [
    field('abn', '12 345 678 901', 'ofAll'),
    field('acn', '123 456 789', 'optional'),
  ],
  availableProfiles: ['vffs-2025'],
  capabilities: {
    ...EU_CAPABILITIES,
    hasCostCenter: false,
    hasRentalAgreement: false,
    hasZugferd: false,
    hasReverseCharge: false,
    hasOutOfScopeExport: false,
    allowForeignCurrency: false,
  },
  parkingLabour: { unit: 'aw', labelKey: 'parkModeUnitsBerechnung' },
  pdfLabels: { invoiceTitle: { en: 'INVOICE' }, taxInvoiceTitle: { en: 'TAX INVOICE' } },
  panelNameOverrides: { roof: 'Turret', roofRailL: 'Cant Rail L', roofRailR: 'Cant Rail R' },
  availableLanguages: ['en'],
  defaultLanguage: 'en',
  family: 'AU',
}

export const BELGIUM: RegionConfig = {
  id: 'BE',
  labelKey: 'region.belgium',
  defaultCurrency: CURRENCY_FORMAT_EUR,
  vat: { rate: 0.21, labelKey: 'vat.tva' },
  businessRegistration: [field('ustIdNr', 'BE0123456789', 'ofAll')],
  availableProfiles: ['upex_2026', 'bvat_2025', 'vffs-2025', 'zurich-2024', 'austrian_2025'],
  capabilities: { ...EU_CAPABILITIES, hasAcceptanceProtocol: false },
  parkingLabour: AW_LABOUR,
  availableLanguages: ['nl', 'fr', 'de', 'en'],
  defaultLanguage: 'nl',
  family: 'EU',
}

export const NETHERLANDS: RegionConfig = {
  id: 'NL',
  labelKey: 'region.netherlands',
  defaultCurrency: CURRENCY_FORMAT_EUR,
  vat: { rate: 0.21, labelKey: 'vat.btw' },
  businessRegistration: [
    field('ustIdNr', 'NL123456789B01', 'required'),
    field('companyRegister', '12345678', 'optional'),
  ],
  availableProfiles: ['bvat_2025', 'vffs-2025', 'zurich-2024', 'austrian_2025', 'upex_2026'],
  capabilities: { ...EU_CAPABILITIES, hasAcceptanceProtocol: false },
  parkingLabour: AW_LABOUR,
  availableLanguages: ['nl', 'en', 'de', 'fr', 'it'],
  defaultLanguage: 'nl',
  family: 'EU',
}

export const ITALY: RegionConfig = {
  id: 'IT',
  labelKey: 'region.italy',
  defaultCurrency: CURRENCY_FORMAT_EUR,
  vat: { rate: 0.22, labelKey: 'vat.iva' },
  businessRegistration: [field('partitaIva', 'IT01234567890', 'ofAll')],
  availableProfiles: ['bvat_2025', 'vffs-2025', 'zurich-2024', 'austrian_2025', 'upex_2026'],
  capabilities: { ...EU_CAPABILITIES, hasRentalAgreement: false, hasAcceptanceProtocol: false },
  parkingLabour: AW_LABOUR,
  availableLanguages: ['it', 'en', 'de', 'fr', 'nl'],
  defaultLanguage: 'it',
  family: 'EU',
}
