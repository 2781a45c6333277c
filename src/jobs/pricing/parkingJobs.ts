/*
 * Prices a parking job: the tables of its pricing mode are resolved, then VAT, discount and labour
 * rate, and all of it goes to `calculateParkDamage`. The same terms and tables are returned as
 * pins, so that the job keeps them once stored. Two sets of settings are at work: `settings`
 * supplies the VAT rate and the tables, `ownSettings` the labour rate and its region.
 */
import { getMoneyRules } from '../../engine/moneyRules'
import {
  type DentTableSettings,
  resolveEffectiveParkDentTableSettings as dentTableSettings,
} from '../../engine/parking/dentTableSettings'
import { calculateParkDamage } from '../../engine/parking/parkDamage'
import { readParkMode } from '../../engine/parking/parkModes'
import {
  resolveEffectiveParkBvatSettings as bvatSettings,
  type ParkBvatSettings,
  type ParkSmartSettings,
  resolveEffectiveParkSmartSettings as smartSettings,
} from '../../engine/parking/parkSettings'
import { resolveParkAnsatz } from '../../engine/regions/regionDefaults'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { numberOrZero, positiveRate, readNumber } from '../../engine/values'
import type { JobPayload } from '../../records/types/estimate'
import type { JobTotals } from './jobTotals'
import type { PricingContext } from './pricingContext'
import { isVatDue } from './vat'

export type ParkTables = {
  parkBvatSettings?: ParkBvatSettings
  parkSmartSettings?: ParkSmartSettings
  parkDentTableSettings?: DentTableSettings
}

/** The tables of the job's mode; only some modes have any. */
export function getParkTables(
  { parkPricingMode, parkBvatSettings, parkSmartSettings, parkDentTableSettings }: JobPayload,
  { settings, isStored }: Pick<PricingContext, 'settings' | 'isStored'>,
): ParkTables {
  // At most one table is returned, under the field name that the payload uses for it. The result
  // can therefore be spread into the pins as it is, without adding tables of other modes.
  const mode = readParkMode(parkPricingMode)
  if (mode === 'BVAT') {
    const tables = bvatSettings(settings.region, parkBvatSettings, settings, isStored)
    return { parkBvatSettings: tables }
  }
  if (mode === 'SMART') {
    return { parkSmartSettings: smartSettings(parkSmartSettings, settings, isStored) }
  }
  if (mode === 'DENT_TABLE') {
    return { parkDentTableSettings: dentTableSettings(parkDentTableSettings, settings, isStored) }
  }
  return {}
}

/** The hourly rate is the business's own, for jobs of a principal too. */
export const getParkAnsatz = (
  job: JobPayload,
  { customer, ownSettings }: Pick<PricingContext, 'customer' | 'ownSettings'>,
) => positiveRate(readNumber(job.parkAnsatz)) ?? resolveParkAnsatz(customer, ownSettings)

function getTerms(job: JobPayload, context: PricingContext) {
  const { settings } = context
  // A 0 on the job stands, as `??` passes over missing values only, whereas a 0 in the settings
  // gives way to the default of the region.
  const vatPercent =
    readNumber(job.mwstRateUsed) ??
    positiveRate(settings.vatRate) ??
    getDefaultVatRate(settings.region)
  // The discount is read from `parkDiscountPercent` but handed on as `discountUsed`, the name that
  // `getJobFigures` looks for first.
  return {
    mwstRateUsed: isVatDue(context) ? vatPercent : 0,
    discountUsed: numberOrZero(job.parkDiscountPercent),
    parkAnsatz: getParkAnsatz(job, context),
  }
}

export function priceParkingJob(job: JobPayload, context: PricingContext): JobTotals {
  const { settings, ownSettings } = context
  const modeSettings = getParkTables(job, context)
  const terms = getTerms(job, context)
  const parking = calculateParkDamage({
    payload: job,
    roundFn: getMoneyRules({ region: settings.region, estimatePayload: job }, 'job').round,
    ansatz: terms.parkAnsatz,
    labourRegion: ownSettings.region,
    bvatSettings: modeSettings.parkBvatSettings,
    smartSettings: modeSettings.parkSmartSettings,
    dentSettings: modeSettings.parkDentTableSettings,
    discountPercent: terms.discountUsed,
    vatRatePct: terms.mwstRateUsed,
  })
  // Only pinned: the labour rate given to the calculation is `parkAnsatz`.
  const hourlyRateUsed = settings.hourlyRate
  // `vdRateUsed` is named with undefined and not left out, so that spreading the pins over a
  // payload also covers a value that was there.
  return {
    parking,
    total: parking.gross,
    pins: { ...terms, ...modeSettings, hourlyRateUsed, vdRateUsed: undefined },
  }
}
