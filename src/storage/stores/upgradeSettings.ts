/*
 * Brings stored settings up to date by running a fixed row of steps over them. Each step gets the
 * settings as the earlier ones left them and returns only the fields to change, which are laid
 * over a copy, so the stored object itself is not reassigned any field here. Most steps fill gaps
 * through missing; the others reshape or replace values that are already there.
 */
import { getDefaultCountry, getVatRatePercent } from '../../engine/regions/regions'
import { normalizeTechnicianName } from '../../engine/technicians/technicians'
import { defaultScanProviderForCountry } from '../../host/scan/scanProviders'
import { dedupeTechnicianNames } from '../../records/jobs/technicianNames'
import {
  migrateReportCountersToNested,
  migrateReportPrefixesToNested,
} from '../../records/numbering/reportNumbering'
import { migrateSettingsPricingUnit } from '../../records/pricingUnit'
import type { AppSettings } from '../../records/types/settings'
import { generateUUID } from '../../utils/uuid'
import { creditNotePrefixOf } from '../numbering/invoiceNumbers'

/** What one side of an older record needs to be up to date. */
type Upgrade = (settings: AppSettings) => Partial<AppSettings>

/**
 * Stands in for a missing rate as well, so a record without one ends with the rate of its region.
 * Any other rate, such as 19, is kept.
 */
const SWISS_VAT_RATE = 8.1

/** They came with the demo data; two businesses must never send under the same id. */
const DEMO_SENDER_IDS = [
  'd8304e3b-a950-48f2-ab9b-ab1118d1ee57',
  '0960bbb5-62ad-4184-a8a9-8c9a6af45d8c',
  '720d3e18-ee4a-44b8-9962-1886ed18234d',
  '434122c8-f20d-4959-9cd0-7b7255134a63',
]

/** The defaults of the fields that a record lacks. */
function missing(settings: AppSettings, defaults: AppSettings): Partial<AppSettings> {
  // Only undefined counts as lacking: a stored 0, false, null or empty text is a value and stays.
  const fields = Object.entries(defaults)
  return Object.fromEntries(
    fields.filter(([name]) => settings[name as keyof AppSettings] === undefined),
  )
}

/**
 * Runs at each upgrade, as nothing here asks whether the numbers are nested already.
 */
const nestReportNumbers: Upgrade = ({ reportPrefixes, reportCounters, region }) => ({
  reportPrefixes: migrateReportPrefixesToNested(reportPrefixes, region),
  reportCounters: migrateReportCountersToNested(reportCounters),
})

/**
 * All defaults are worked out before the present ones are dropped, so a failure in finding the
 * country costs this step all its fields.
 */
const fillBusiness: Upgrade = (settings) =>
  missing(settings, {
    country: getDefaultCountry(settings.region),
    phone: '',
    email: '',
    website: '',
    bankName: '',
    iban: '',
    swift: '',
    inhaber: '',
    logo: '',
    logoMaxHeight: 100,
    uidNumber: '',
    mwstPflichtig: true,
    panelRowHighlight: true,
  })

/** A foreign business with the Swiss rate never chose it: it is the default of older versions. */
const fillVatRate: Upgrade = ({ region, vatRate = SWISS_VAT_RATE }) => ({
  vatRate: vatRate === SWISS_VAT_RATE ? getVatRatePercent(region) : vatRate,
})

/**
 * An older record goes on from its counter: 37 gives 37 as the next number, while 0 or no counter
 * gives 1.
 */
const fillInvoicing: Upgrade = (settings) =>
  missing(settings, {
    vdRate: 20,
    kleinmaterialPercent: 2,
    invoicePrefix: 'RE-',
    invoiceCounter: 1,
    invoiceNextNumber: settings.invoiceCounter || 1,
    creditNotePrefix: creditNotePrefixOf(settings),
    creditNoteNextNumber: 1,
  })

/** Once the whole number was kept here; now only its digits are. */
const trailingDigits = (text: string | undefined) => text?.match(/\d+(?=\s*$)/)?.[0] ?? text

/**
 * RE-0042 becomes 0042, with its zeros, as it remains text. A text without digits at its end is
 * kept whole, and an empty or missing one returns no field.
 */
const shortenNextNumbers: Upgrade = ({ invoiceNextNumberStr, creditNoteNextNumberStr }) => ({
  ...(invoiceNextNumberStr && { invoiceNextNumberStr: trailingDigits(invoiceNextNumberStr) }),
  ...(creditNoteNextNumberStr && {
    creditNoteNextNumberStr: trailingDigits(creditNoteNextNumberStr),
  }),
})

const fillTechnicians =
  (customer: string): Upgrade =>
  (settings) => {
    // A record without a list gets the customer word as its one entry. The default name is the
    // first of the list, or empty text where the list is empty, and is set only if none is stored.
    const demontageTechnicians = settings.demontageTechnicians ?? [customer]
    return missing(settings, {
      demontageTechnicians,
      defaultDemontageTechniker: demontageTechnicians[0] ?? '',
    })
  }

const dedupeTechnicians: Upgrade = (settings) => {
  const technicians = dedupeTechnicianNames(settings.technicians) ?? settings.technicians
  const demontageTechnicians =
    dedupeTechnicianNames(settings.demontageTechnicians) ?? settings.demontageTechnicians
  // The default name takes the spelling of its match in the list, so that both are the same text.
  // An empty key matches nobody, and a name that is not listed stays as it is.
  const key = normalizeTechnicianName(settings.defaultDemontageTechniker)
  const listed = demontageTechnicians?.find((name) => key && normalizeTechnicianName(name) === key)
  return {
    ...(technicians && { technicians }),
    ...(demontageTechnicians && { demontageTechnicians }),
    ...(listed && { defaultDemontageTechniker: listed }),
  }
}

const fillMailAndScan: Upgrade = (settings) =>
  missing(settings, {
    smtpEnabled: false,
    smtpHost: '',
    smtpPort: '465',
    smtpUser: '',
    smtpSecure: true,
    smtpFrom: '',
    smtpReplyTo: '',
    smtpLogoUrl: '',
    docScanEnabled: false,
    docScanProvider: defaultScanProviderForCountry(settings.region),
    docScanDisclaimerAccepted: false,
  })

/**
 * The new id is random, so it lasts only once the caller stores the result: upgrading the same old
 * record twice gives two ids. A missing id is not filled.
 */
const replaceDemoSender: Upgrade = ({ subSenderId }) => {
  if (!subSenderId || !DEMO_SENDER_IDS.includes(subSenderId)) return {}
  console.info('[sub-identity] replaced a demo-seeded subSenderId with a unique one')
  return { subSenderId: generateUUID() }
}

/** Steps stand alone: one that fails leaves its fields as they were and loses nothing else. */
export function upgradeSettings(stored: AppSettings, customerWord: string): AppSettings {
  // The order matters: fillTechnicians picks the default from the list before dedupeTechnicians
  // aligns both.
  const upgrades: Upgrade[] = [
    nestReportNumbers,
    fillBusiness,
    fillVatRate,
    fillInvoicing,
    shortenNextNumbers,
    fillTechnicians(customerWord),
    dedupeTechnicians,
    migrateSettingsPricingUnit,
    fillMailAndScan,
    replaceDemoSender,
  ]
  let settings = stored
  for (const upgrade of upgrades) {
    try {
      // Assigned only after the step has returned, so a throw leaves the last good settings for
      // the next step.
      settings = { ...settings, ...upgrade(settings) }
    } catch (error) {
      console.error('Load error:', error)
    }
  }
  return settings
}
