import { countsHours, getDefaultHourlyRate, getDefaultVatRate } from '../../engine/regions/regions'
import { clampNumber, isRecord } from '../../engine/values'
import { stringOrEmpty } from '../../utils/texts'
import { PRICING_UNIT_VERSION } from '../pricingUnit'
import type { AppSettings } from '../types/settings'
import {
  type Cleaner,
  clamped,
  cleanFields,
  type Fields,
  forEachField,
  isTextList,
  onlyBoolean,
  onlyText,
} from './fieldCleaning'

const TEXT_FIELDS = [
  'firstName',
  'surname',
  'company',
  'street',
  'postalCode',
  'city',
  'country',
  'vatNumber',
  'phone',
  'email',
  'website',
  'bankName',
  'iban',
  'swift',
  'inhaber',
  'logo',
  'smtpHost',
  'smtpPort',
  'smtpUser',
  'smtpFrom',
  'smtpReplyTo',
  'smtpLogoUrl',
  'invoiceClosingText',
  'invoiceIntroCompany',
  'invoiceIntroPrivateMale',
  'invoiceIntroPrivateFemale',
  'steuernummer',
  'companyRegisterNumber',
]

const onlyTextList: Cleaner = (value) => (isTextList(value) ? value : undefined)

const onlyListRecord: Cleaner = (value) =>
  isRecord(value) && isTextList(value.list) ? value : undefined

const CLEANERS = {
  vdRate: clamped(0, 100, 20),
  logoMaxHeight: clamped(20, 200, 100),
  ...forEachField(TEXT_FIELDS, stringOrEmpty),
  ...forEachField(['region', 'docScanProviderAccountId'], onlyText),
  ...forEachField(['hagelPanelOrder', 'enabledHailMatrices', 'parkModesEnabled'], onlyTextList),
  demontageParts: onlyListRecord,
  fremdleistungenCatalog: onlyListRecord,
  fremdleistungenEnabled: onlyBoolean,
  docImportEnabled: onlyBoolean,
}

/** Settings of the older pricing unit hold the rate of a work unit, a tenth of the hour. */
function fallbackHourlyRate({ region, pricingUnitVersion }: Fields) {
  const rate = getDefaultHourlyRate(stringOrEmpty(region))
  const isPerHour = countsHours(stringOrEmpty(region))
  return isPerHour || pricingUnitVersion === PRICING_UNIT_VERSION ? rate : rate / 10
}

/** "2026001" is a next number too: as many digits as everywhere. */
const wholeCounter: Cleaner = (value) => Math.floor(clampNumber(value, 0, 999_999_999_999, 1))

/**
 * A slot holds one value, or one for each job type. Names with "_" hold the marks of counters that
 * were set by hand, among them times.
 */
function cleanSlots(slots: unknown, clean: Cleaner) {
  if (!isRecord(slots)) return
  for (const [name, value] of Object.entries(slots)) {
    if (name.startsWith('_')) continue
    if (isRecord(value)) cleanFields(value, forEachField(Object.keys(value), clean))
    else slots[name] = clean(value)
  }
}

/** Settings from an import, a backup or an earlier run; their numbering maps are cleaned in place. */
export function sanitizeImportedSettings(value: unknown): AppSettings {
  if (!isRecord(value)) return {}
  const settings = { ...value }
  cleanFields(settings, {
    hourlyRate: clamped(0, 1500, fallbackHourlyRate(settings)),
    vatRate: clamped(0, 100, getDefaultVatRate(stringOrEmpty(settings.region))),
    ...CLEANERS,
  })
  cleanSlots(settings.reportPrefixes, stringOrEmpty)
  cleanSlots(settings.reportCounters, wholeCounter)
  return settings
}
