/*
 * Turns an unknown value into settings that the screens can read. Control runs through three
 * stages on one shallow copy: fields with a limit or a fallback of their own, then the other
 * synced fields by their kind, then the slots of the numbering maps. The hourly and VAT rates need
 * the region and the pricing unit, so their fallbacks are worked out before anything is changed.
 * Fields that no stage knows are kept.
 */
import type { TriageTier } from '../../engine/hail/hailPricingModes'
import { countsHours, getDefaultHourlyRate, getDefaultVatRate } from '../../engine/regions/regions'
import { clampNumber, isRecord } from '../../engine/values'
import { stringOrEmpty } from '../../utils/texts'
import { PRICING_UNIT_VERSION } from '../pricingUnit'
import type { ReportPrefixes } from '../types/reportNumbering'
import type { AppSettings, ScanConsent } from '../types/settings'
import type { SYNCED_SETTINGS_KEYS } from '../types/syncedSettings'
import {
  type Cleaner,
  clamped,
  cleanFields,
  type Fields,
  forEachField,
  isTextList,
  onlyBoolean,
} from './fieldCleaning'
import { parkKinds } from './rateSnapshotShape'
import { rentalSettings } from './rentalShape'
import { anyRecord, each, flag, listOf, mapOf, number, orNull, record, text } from './shape'

/**
 * One entry that is no text costs the whole list: ['roof', 3] goes rather than being cut down to
 * ['roof'].
 */
const onlyTextList: Cleaner = (value) => (isTextList(value) ? value : undefined)

/**
 * Checks the list alone and hands back the record itself, so other members stay as they are. A
 * bare list such as ['Spiegel'] is no record and goes.
 */
const onlyListRecord: Cleaner = (value) =>
  isRecord(value) && isTextList(value.list) ? value : undefined

/**
 * These need no other setting, so one table serves every call. The text fields become '' when they
 * hold anything else, a number included: an smtpPort of 587 ends up empty. Lists, list records and
 * switches are dropped instead.
 */
const CLEANERS = {
  vdRate: clamped(0, 100, 20),
  logoMaxHeight: clamped(20, 200, 100),
  ...each(
    stringOrEmpty,
    'firstName surname company street postalCode city country vatNumber phone email website',
    'bankName iban swift inhaber logo smtpHost smtpPort smtpUser smtpFrom smtpReplyTo smtpLogoUrl',
    'invoiceClosingText invoiceIntroCompany invoiceIntroPrivateMale invoiceIntroPrivateFemale',
    'steuernummer companyRegisterNumber',
  ),
  ...each(onlyTextList, 'hagelPanelOrder enabledHailMatrices parkModesEnabled'),
  ...each(onlyListRecord, 'demontageParts fremdleistungenCatalog invoiceCategories'),
  ...each(onlyBoolean, 'fremdleistungenEnabled docImportEnabled'),
}

/**
 * What remains of the synced settings once the fields cleaned elsewhere are taken out. `record`
 * wants an entry for each of these names, so a newly synced setting doesn't compile until it gets
 * a cleaner above or a kind below.
 */
type OtherShared = Omit<
  Pick<AppSettings, (typeof SYNCED_SETTINGS_KEYS)[number]>,
  keyof typeof CLEANERS | 'hourlyRate' | 'vatRate'
>

/** Whoever can write to the work folder sets them on all devices, so none may stop a screen. */
const fitOtherShared = record<OtherShared>({
  ...each(
    text,
    'state region language documentLanguage ownTextsLanguage invoiceCertImage',
    'receiptOperatorSignature receiptOperatorSignatureType receiptOperatorSignedBy',
    'qrIban qrCreditorName bsbNumber accountNumber accountName uidNumber vatLiableSince abnNumber',
    'acnNumber vatMethod swissHailBillingCurrency',
    'invoicePrefix creditNotePrefix assignmentPrefix subBillingPrefix workOrderPrefix',
    'emailSubjectRapport emailSubjectPark emailSubjectKVA emailSubjectRechnung',
    'emailSubjectZahlungserinnerung emailSubject1Mahnung emailSubject2Mahnung emailSubjectGutschrift',
    'emailBodyRapport emailBodyPark emailBodyKVA emailBodyRechnung emailBodyZahlungserinnerung',
    'emailBody1Mahnung emailBody2Mahnung emailBodyGutschrift',
    'emailBodyRapportDu emailBodyParkDu emailBodyKVADu emailBodyRechnungDu',
    'emailBodyZahlungserinnerungDu emailBody1MahnungDu emailBody2MahnungDu emailBodyGutschriftDu',
    'emailAnredeDu emailFooter subSenderId subBookedMarkerLabel abtretungPara1 abtretungPara2',
    'datevBeraterNr datevMandantenNr datevKontoErloes datevKontoForderungen zugferdProfile',
    'invoiceRowDetailTemplate docScanProvider docScanProviderAccountId',
  ),
  ...each(
    flag,
    'smtpLogoEmbed qrSlipEnabled mwstPflichtig printTechSplitOnRapport offerExistingInvoiceGaps',
    'emailFooterEnabled emailPerDuEnabled subcontractorEnabled subBookedMarkerEnabled zugferdEnabled',
    'autoRefreshSharedFolder photoCompanionDisabled invoiceRowDetailEnabled invoiceShowDamageType',
    'invoiceRowFiguresEnabled invoiceRowFiguresSubEnabled invoiceShowDiscount autoBackupEnabled',
    'weeklySafeBackupEnabled smtpEnabled smtpSecure smtpTlsRejectUnauthorized docScanEnabled',
    'docScanDisclaimerAccepted',
  ),
  ...each(
    number,
    'invoiceCertImageMaxHeight saldoRate pricingUnitVersion paymentTermsDays reminderIntervalDays',
    'unbilledThresholdDays kleinmaterialPercent defaultDivider subDefaultAwRate autoBackupKeepCount',
    'snapshotFileRetentionMonths',
  ),
  // Null keeps the history for good, or goes back to the default.
  ...each(orNull(number), 'auditRetentionMonths parkschadenAnsatz bvatAwRate demontageAnsatz'),
  ...parkKinds,
  auTriageTiers: listOf(record<TriageTier>({ label: text, price: number })),
  mietfahrzeug: rentalSettings,
  // Those of older releases lie flat.
  reportPrefixes: anyRecord<ReportPrefixes>(),
  docScanComplianceAck: mapOf<{ [provider: string]: ScanConsent }>(anyRecord<ScanConsent>()),
})

/** Settings of the older pricing unit hold the rate of a work unit, a tenth of the hour. */
function fallbackHourlyRate({ region, pricingUnitVersion }: Fields) {
  // The region is still as it was imported, perhaps an object, hence stringOrEmpty. For 'CH' the
  // rate is 145: it stays so with the current pricing unit and becomes 14.5 without a version.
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
  // Missing maps end here, which is normal for settings that hold only a few fields.
  if (!isRecord(slots)) return
  for (const [name, value] of Object.entries(slots)) {
    // Cleaned as counters, the times among the marks would be cut to the highest counter.
    if (name.startsWith('_')) continue
    // The names come from the value itself, so every job type is cleaned, whatever it is called: {
    // HAGEL: 'ARB', PARKSCHADEN: null } becomes { HAGEL: 'ARB', PARKSCHADEN: '' }.
    if (isRecord(value)) cleanFields(value, forEachField(Object.keys(value), clean))
    else slots[name] = clean(value)
  }
}

/** Settings from an import, a backup or an earlier run; their numbering maps are cleaned in place. */
export function sanitizeImportedSettings(value: unknown): AppSettings {
  // Null, text and lists give empty settings, not an error, so callers can read fields from the
  // result at once.
  if (!isRecord(value)) return {}
  // Only the top level is copied. Fields can be replaced or deleted here without touching the
  // caller's object, but nested records are still shared with it.
  const settings = { ...value }
  // Both fallbacks are computed while this argument is built, so they see the region and the
  // pricing unit as imported.
  cleanFields(settings, {
    hourlyRate: clamped(0, 1500, fallbackHourlyRate(settings)),
    vatRate: clamped(0, 100, getDefaultVatRate(stringOrEmpty(settings.region))),
    ...CLEANERS,
  })
  // Changes `settings` itself, so the result isn't needed; it would be undefined only for
  // something that is no record.
  fitOtherShared(settings)
  // Comes after the step above, which has already deleted prefixes that are no record. A prefix of
  // the wrong type becomes '', so the slot stays.
  cleanSlots(settings.reportPrefixes, stringOrEmpty)
  cleanSlots(settings.reportCounters, wholeCounter)
  return settings
}
