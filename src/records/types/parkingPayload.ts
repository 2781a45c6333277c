/*
 * Widens the parking engine's input for storage in a job: `Omit` drops its two lists so that the
 * extended element types replace them instead of being intersected with them.
 */
import type { DentItem } from '../../engine/parking/dentTable'
import type { ParkJobInput, ParkSurcharge as PricedSurcharge } from '../../engine/parking/parkWork'

export type ParkSurcharge = PricedSurcharge & {
  id?: string
  customLabel?: string
  /**
   * Like `percent` and `awValue`, it may be null as well as absent.
   */
  days?: number | null
  /** How `priceCHF` was entered. */
  inputMode?: 'FIXED' | 'PERCENT' | 'AW'
  percent?: number | null
  awValue?: number | null
}

/** The parking-damage part of a job's payload. */
export type ParkingPayload = Omit<ParkJobInput, 'parkSurcharges' | 'parkDentItems'> & {
  parkSurcharges?: ParkSurcharge[]
  parkDentItems?: (DentItem & { note?: string })[]
}
