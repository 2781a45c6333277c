import type { Vehicle } from '../../records/types/estimate'
import { changeEstimate, changeOpenJob, useOpenJob } from '../../state/openJob'
import { decodeVin } from '../../utils/decodeVin'

/** Only the first letter: the rest, as in "GTI", is typed as it is meant. */
const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
const upperCase = (text: string) => text.toUpperCase()

const WRITTEN: { [Field in keyof Vehicle]?: (text: string) => string } = {
  make: capitalized,
  model: capitalized,
  color: capitalized,
  insurance: capitalized,
  licensePlate: upperCase,
  chassisNr: upperCase,
}

export const isInCapitals = (field: keyof Vehicle) => WRITTEN[field] === upperCase

export const writeVehicleValue = (field: keyof Vehicle, text: string) =>
  WRITTEN[field]?.(text) ?? text

export function changeVehicle(field: keyof Vehicle, text: string) {
  const value = writeVehicleValue(field, text)
  changeEstimate((job) => {
    const vehicle = { ...job.vehicle, [field]: value }
    return { ...job, vehicle: field === 'chassisNr' ? withDecodedVin(vehicle) : vehicle }
  })
}

/** Fills only what nobody has entered yet. */
function withDecodedVin(vehicle: Vehicle): Vehicle {
  const { make, modelYear } = decodeVin(vehicle.chassisNr)
  return {
    ...vehicle,
    ...(make && !vehicle.make?.trim() && { make }),
    ...(modelYear && !vehicle.year?.trim() && { year: String(modelYear) }),
  }
}

export function changeDeductible(selbstbehalt: number | undefined) {
  changeOpenJob(useOpenJob.getState().session, { selbstbehalt })
}
