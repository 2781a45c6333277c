/*
 * Gathers the mode, region, rounding and price tables from which the rows, notes and totals of a
 * parking report are written.
 */
import { getMoneyRules } from '../../../engine/moneyRules'
import { readParkMode } from '../../../engine/parking/parkModes'
import { getParkTables } from '../../../jobs/pricing/parkingJobs'
import type { JobReportContext } from '../jobReportModel'

/** By what a parking damage was priced. */
export function getParkTerms({ payload, totals, settings }: JobReportContext) {
  const { region } = settings
  // The pins are spread after the payload, so where both have a field, the tables are chosen by
  // the pinned value.
  return {
    mode: readParkMode(payload.parkPricingMode),
    region,
    round: getMoneyRules({ region, estimatePayload: payload }, 'job').round,
    ...getParkTables({ ...payload, ...totals.pins }, { settings, isStored: true }),
  }
}

export type ParkTerms = ReturnType<typeof getParkTerms>
