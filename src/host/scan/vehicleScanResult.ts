import { decodeVin } from '../../utils/decodeVin'
import { collapseWhitespace } from '../../utils/texts'
import { normalizeVin } from '../../utils/vin'
import { guardScannedFields, normalizeLicensePlate } from './guardScannedFields'
import type { RegistrationFields, VinFields } from './parseScanReply'
import { findMake } from './scanVocabulary'

export const VEHICLE_SCAN_FIELDS = [
  'make',
  'model',
  'licensePlate',
  'chassisNr',
  'color',
  'erstzulassung',
  'insurance',
] as const

export type VehicleScanField = (typeof VEHICLE_SCAN_FIELDS)[number]

export type ScannedVehicle = { [Field in VehicleScanField]: string | null } & {
  /** Values that the model may have got wrong. */
  doubtful: readonly VehicleScanField[]
  /** The whole needs a careful look. */
  lowConfidence: boolean
}

export const isVehicleScanEmpty = (vehicle: ScannedVehicle) =>
  VEHICLE_SCAN_FIELDS.every((field) => !vehicle[field])

/** They name folders and files later, whatever the model has written. */
const MAX_LENGTH = 80

function limitTexts(vehicle: ScannedVehicle): ScannedVehicle {
  const limited = { ...vehicle }
  for (const field of VEHICLE_SCAN_FIELDS) {
    limited[field] = collapseWhitespace(vehicle[field] ?? '').slice(0, MAX_LENGTH) || null
  }
  return limited
}

/** Old cars have shorter numbers. */
export function normalizeScannedChassisNr(text: string | null) {
  const number = (text ?? '').toUpperCase().replace(/\s+/g, '')
  return normalizeVin(text) ?? (/^[A-Z\d]{8,20}$/.test(number) ? number : null)
}

const NO_FIELDS: RegistrationFields = {
  marke: null,
  modell: null,
  kennzeichen: null,
  fahrgestellnummer: null,
  farbe: null,
  erstzulassung: null,
  versicherung: null,
}

/** Make and year are what the number says by itself. */
export function vehicleOfVin({ vin, kennzeichen }: VinFields): ScannedVehicle {
  const { make, modelYear } = decodeVin(vin)
  const isVin = normalizeVin(vin) !== null
  return limitTexts({
    make: make ?? null,
    model: null,
    licensePlate: normalizeLicensePlate(
      guardScannedFields({ ...NO_FIELDS, kennzeichen }).kennzeichen,
    ),
    chassisNr: normalizeScannedChassisNr(vin),
    color: null,
    erstzulassung: modelYear ? String(modelYear) : null,
    insurance: null,
    doubtful: isVin ? [] : ['chassisNr'],
    lowConfidence: !isVin,
  })
}

/** Then one of the two was misread. */
function isMakeOfOther(make: string | null, vin: string | null) {
  const ofVin = decodeVin(vin).make
  return Boolean(make && ofVin) && (findMake(make ?? '') ?? make) !== ofVin
}

const FIELDS: { [Field in keyof RegistrationFields]: VehicleScanField } = {
  marke: 'make',
  modell: 'model',
  kennzeichen: 'licensePlate',
  fahrgestellnummer: 'chassisNr',
  farbe: 'color',
  erstzulassung: 'erstzulassung',
  versicherung: 'insurance',
}

export function vehicleOfRegistration(fields: RegistrationFields): ScannedVehicle {
  const { droppedFields, ...read } = guardScannedFields(fields)
  const chassisNr = normalizeScannedChassisNr(read.fahrgestellnummer)
  const doubtful = droppedFields.map((field) => FIELDS[field])
  if (isMakeOfOther(read.marke, chassisNr)) doubtful.push('make', 'chassisNr')
  return limitTexts({
    make: read.marke,
    model: read.modell,
    licensePlate: normalizeLicensePlate(read.kennzeichen),
    chassisNr,
    color: read.farbe,
    erstzulassung: read.erstzulassung,
    insurance: read.versicherung,
    doubtful,
    lowConfidence: doubtful.length > 0,
  })
}
