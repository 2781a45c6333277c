import type { ScanKind } from '../../host/scan/buildScanRequest'
import {
  type ScannedVehicle,
  VEHICLE_SCAN_FIELDS,
  type VehicleScanField,
} from '../../host/scan/vehicleScanResult'
import type { ScannedFields } from './documentScanTarget'

/** In the order in which they are checked. */
export const CONFIRMED_FIELDS: { [Mode in ScanKind]: readonly VehicleScanField[] } = {
  fahrzeugausweis: VEHICLE_SCAN_FIELDS,
  vin: ['chassisNr', 'make', 'erstzulassung', 'licensePlate'],
}

/** What a VIN only lets guess never takes the place of what somebody has entered. */
const GUESSED: { [Mode in ScanKind]: readonly VehicleScanField[] } = {
  fahrzeugausweis: [],
  vin: ['make', 'erstzulassung'],
}

/** What the job will hold once the user agrees. */
export function beginConfirming(
  mode: ScanKind,
  result: ScannedVehicle,
  current: ScannedFields,
): ScannedFields {
  const readValue = (field: VehicleScanField) =>
    (GUESSED[mode].includes(field) && current[field]?.trim()) || result[field]
  const values = CONFIRMED_FIELDS[mode].map((field) => [field, readValue(field)] as const)
  return Object.fromEntries(values.filter(([, value]) => value))
}

export const isGuessed = (
  mode: ScanKind,
  field: VehicleScanField,
  value: string,
  result: ScannedVehicle,
) => GUESSED[mode].includes(field) && value !== '' && value === result[field]

const comparable = (text = '') => text.replace(/[\s-]/g, '').toLowerCase()

/** Another car, or a letter that was misread: only the user can tell. */
export const isReplacing = (value: string, current: string | undefined) =>
  comparable(value) !== '' &&
  comparable(current) !== '' &&
  comparable(value) !== comparable(current)

/** Something is missing that such a photo always shows. */
export function needsCare(
  mode: ScanKind,
  fields: ScannedFields,
  { lowConfidence }: ScannedVehicle,
) {
  const isWholeVin = fields.chassisNr?.replace(/\s/g, '').length === 17
  return lowConfidence || !isWholeVin || (mode !== 'vin' && !fields.make?.trim())
}
