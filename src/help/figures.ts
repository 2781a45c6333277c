/*
 * Gives the help articles their figures: numbers, names, folders and phrases, read from the
 * constants and formatters that other modules of the program own. HELP_FIGURES maps each name to a
 * function that builds its text when called, so nothing is formatted on import. The caller passes
 * the decimal sign of the reader's language, and vatRate puts it to use. The small factories above
 * the table return such functions for entries that differ only in region, provider filter or
 * document type.
 */
import { KEPT_BEFORE_UPDATES, KEPT_DAYS, KEPT_WEEKS } from '../backup/pruning'
import { DEMO_CONFIRM_PHRASE } from '../demo/demoPhrase'
import {
  DEFAULT_REMINDER_INTERVAL_DAYS,
  DEFAULT_UNBILLED_THRESHOLD_DAYS,
} from '../engine/documentTypes'
import { MAX_PHOTOS_PER_JOB, PHOTO_EMBED_MIN_COUNT } from '../engine/photoBudget'
import { REGIONS } from '../engine/regions/regions'
import type { RegionCode } from '../engine/types'
import { type MailProvider, SMTP_PROVIDER_PRESETS } from '../host/mail/mailProviders'
import { RECEIPTS_DIR, RENTALS_DIR } from '../host/workFolder/workFolderLayout'
import { LANGUAGE_NAMES } from '../locales/languages'
import { formatReportNumber } from '../records/numbering/formatReportNumber'
import { defaultNestedPrefixes } from '../records/numbering/reportNumberDefaults'
import { AGING_BUCKETS } from '../records/statistics/statsSources'
import { DEFAULT_PARK_PERCENTAGE } from '../records/subPayment/paymentModel'
import { formatSubReportNumber } from '../records/subWork/subReportNumber'
import { RESET_ALL_DATA_PHRASE } from '../settings/storage/reset/resetPhrase'
import { FILLING_PERCENT, FULL_PERCENT } from '../settings/storage/storageLevel'
import { PRESENCE_ACTIVE_WITHIN_MS } from '../vault/presence/presenceBeacon'
import { PREFIX_FIGURES } from './prefixFigures'
import { TARIFF_FIGURES } from './tariffFigures'

/**
 * The rate is a fraction. Rounding at a thousandth drops floating point noise and keeps one
 * decimal of the percentage: 0.081 becomes 81, then 8.1, and with a comma "8,1 %". A whole
 * percentage shows no decimal, so 0.2 gives "20 %".
 */
const vatRate = (region: RegionCode) => (decimalSign: string) =>
  `${String(Math.round(REGIONS[region].vat.rate * 1000) / 10).replace('.', decimalSign)} %`

/**
 * Keeps the order of the presets. If no provider passes the filter, the text is empty and the
 * sentence around it has a gap.
 */
const nameProviders = (isMeant: (provider: MailProvider) => boolean) => () =>
  SMTP_PROVIDER_PRESETS.filter(isMeant)
    .map(({ label }) => label)
    .join(', ')

/**
 * Takes the default prefixes and the number 1, so the example does not follow a prefix that
 * somebody has set for themselves.
 */
const firstNumber = (documentType: 'quittung' | 'mietvertrag') => () =>
  formatReportNumber(defaultNestedPrefixes()[documentType], 1)

/** What the program knows is never typed into an article, where it would grow old unseen. */
export const HELP_FIGURES = {
  ...TARIFF_FIGURES,
  ...PREFIX_FIGURES,
  // From here on the entries come after the two spreads, so a name used in both places would take
  // its value from here.
  photos: () => String(MAX_PHOTOS_PER_JOB),
  /** So many always have their page in the report. */
  printedPhotos: () => String(PHOTO_EMBED_MIN_COUNT),
  vatCH: vatRate('CH'),
  vatDE: vatRate('DE'),
  vatAT: vatRate('AT'),
  vatBE: vatRate('BE'),
  vatNL: vatRate('NL'),
  vatIT: vatRate('IT'),
  vatAU: vatRate('AU'),
  // A range reads better with an en dash: "0-30" would become "0–30". Only the first hyphen of a
  // label is replaced.
  agingBands: () => AGING_BUCKETS.map(({ label }) => label.replace('-', '–')).join(', '),
  reminderDays: () => String(DEFAULT_REMINDER_INTERVAL_DAYS),
  mailProviders: nameProviders(() => true),
  mailProvidersWithHint: nameProviders(({ hint }) => hint !== undefined),
  /** Their web mail has to let other programs in first. */
  mailProvidersToOpen: nameProviders(({ hint = '' }) => hint.includes('POP3')),
  receiptNumber: firstNumber('quittung'),
  rentalNumber: firstNumber('mietvertrag'),
  receiptsFolder: () => RECEIPTS_DIR,
  rentalsFolder: () => RENTALS_DIR,
  // The prefix is a made-up sample; only the way the number 1 is attached to it comes from the
  // real formatter.
  subReportNumber: () => formatSubReportNumber('SUB-ABC-', 1),
  backupDays: () => String(KEPT_DAYS),
  backupWeeks: () => String(KEPT_WEEKS),
  backupsBeforeUpdates: () => String(KEPT_BEFORE_UPDATES),
  // The threshold is already a percentage, unlike the VAT rates, so it is not multiplied.
  storageFilling: () => `${FILLING_PERCENT} %`,
  storageFull: () => `${FULL_PERCENT} %`,
  languages: () => Object.values(LANGUAGE_NAMES).join(', '),
  unbilledDays: () => String(DEFAULT_UNBILLED_THRESHOLD_DAYS),
  demoPhrase: () => DEMO_CONFIRM_PHRASE,
  resetPhrase: () => RESET_ALL_DATA_PHRASE,
  // Milliseconds to minutes: 120 000 gives "2". Nothing is rounded and the decimal sign is not
  // applied, so this reads well only while the constant is a whole number of minutes.
  activeMinutes: () => String(PRESENCE_ACTIVE_WITHIN_MS / 60_000),
  parkingShare: () => `${DEFAULT_PARK_PERCENTAGE} %`,
} satisfies { [name: string]: (decimalSign: string) => string }

/**
 * Because the table uses satisfies and not a type annotation, its own keys survive and this is a
 * union of names. With the annotation it would widen to any string, and a misspelt figure would
 * pass the type check.
 */
export type HelpFigure = keyof typeof HELP_FIGURES
