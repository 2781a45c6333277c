/*
 * Tells from a job's payload alone what kind it is and whether an insurer is named; blanks name
 * none.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import type { EstimateRecord } from '../types/estimate'

export const isParkingJob = ({ estimatePayload }: EstimateRecord) =>
  isParkingPayload(estimatePayload)

/** Else the customer pays it all himself. */
export const hasInsurer = ({ estimatePayload }: EstimateRecord) =>
  Boolean(estimatePayload?.vehicle?.insurance?.trim())
