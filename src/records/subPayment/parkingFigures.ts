/*
 * Adds up the work units and surcharges of a parking damage job and finds the currency in which a
 * subcontractor's report is paid.
 */
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import { readParkMode } from '../../engine/parking/parkModes'
import { sumSurcharges } from '../../engine/parking/parkWork'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { sum } from '../../engine/sum'
import { numberOrZero, sanitizeObjectArray } from '../../engine/values'
import type { EstimateRecord, JobPayload } from '../types/estimate'

type Payload = JobPayload | null | undefined

/**
 * Negative or missing units count as 0 for each item, so 5, -2 and nothing make 5, not 3.
 */
export function sumParkDamageAw(payload: Payload) {
  const items = sanitizeObjectArray<ParkDamageItem>(payload?.parkDamageItems, [])
  return sum(items.map((item) => Math.max(0, numberOrZero(item.awValue))))
}

/**
 * The pricing mode goes along because it decides which surcharges count.
 */
export const sumParkSurcharges = (payload: Payload) =>
  sumSurcharges(payload?.parkSurcharges, readParkMode(payload?.parkPricingMode))

/** The currency in which a report that came back from a subcontractor is paid. */
export const getSubJobCurrency = (
  job: EstimateRecord | null | undefined,
  region?: string,
): string => job?.originatedBySub?.assignmentTerms?.currency || getDefaultCurrencyCode(region)
