/*
 * Gives the short tariff name of a job: a parking job is looked up by its parking mode, any other
 * by the model that its profile is dispatched to.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import { type ParkMode, readParkMode } from '../../engine/parking/parkModes'
import { getDispatchModel } from '../../engine/profiles'
import type { JobPayload } from '../../records/types/estimate'

/**
 * Optional by type: a mode without an entry ends up as plain 'Park'.
 */
const PARKING_LABELS: { readonly [Mode in ParkMode]?: string } = {
  SMART: 'Park · Smart',
  BVAT: 'Park · Deutsche AW',
  AW_BASED: 'Park · AW',
  FLAT: 'Park · Flat',
}

const HAIL_LABELS: { readonly [model: string]: string } = {
  bvat: 'Deutsche AW',
  austrian: 'Austrian',
  upex: 'UPEX',
}

/** By which tariff a job was priced, in short. */
export const snapshotBackfillModeLabel = (payload: JobPayload) =>
  isParkingPayload(payload)
    ? (PARKING_LABELS[readParkMode(payload.parkPricingMode)] ?? 'Park')
    : (HAIL_LABELS[getDispatchModel(payload.profileId)] ?? 'Hagel')
