/*
 * Lists the names of changed fields that describe a job, such as its vehicle, note, date and
 * technicians. Two tables of checks are run over the stored and the edited payload, and the names
 * come back with those of the vehicle first.
 */
import type { JobPanel, JobPayload, Vehicle } from '../../data/records/estimate'
import { hasPricedDemontageItems } from '../../engine/extras'
import {
  byValue,
  type Check,
  contentDiffers,
  findChanges,
  type PayloadCheck,
} from './payloadChecks'

export const TECHNICIAN_ASSIGNMENT = 'technikerZuweisung'

const byVehicleValue = (name: keyof Vehicle): Check<Vehicle> => [
  `vehicle.${name}`,
  (a, b) => a[name] !== b[name],
]

/**
 * Make and model share one name, so changing both counts as one field.
 */
const VEHICLE_CHECKS: readonly Check<Vehicle>[] = [
  ['vehicle.model', (a, b) => a.make !== b.make || a.model !== b.model],
  byVehicleValue('licensePlate'),
  byVehicleValue('color'),
  byVehicleValue('year'),
  byVehicleValue('insurance'),
  byVehicleValue('schadenNr'),
  byVehicleValue('policyNumber'),
  byVehicleValue('chassisNr'),
  byVehicleValue('kmStand'),
  byVehicleValue('customFieldLabel'),
  byVehicleValue('customFieldValue'),
]

/**
 * Removal items count here only while neither side has priced ones; otherwise diffPriceFields
 * compares them.
 */
const JOB_CHECKS: readonly PayloadCheck[] = [
  byValue('notiz'),
  byValue('beschaedigteTeile'),
  byValue('demontageErforderlich'),
  [
    'demontageItems',
    (a, b) =>
      contentDiffers(a.demontageItems, b.demontageItems) &&
      !hasPricedDemontageItems(a) &&
      !hasPricedDemontageItems(b),
  ],
  byValue('techniker'),
  byValue('auftragsNr'),
  byValue('documentDate'),
  byValue('documentType'),
  [
    TECHNICIAN_ASSIGNMENT,
    (a, b) =>
      (a.vorbereitungTechniker ?? '') !== (b.vorbereitungTechniker ?? '') ||
      (a.materialTechniker ?? '') !== (b.materialTechniker ?? '') ||
      panelTechniciansDiffer(a.panels, b.panels) ||
      panelTechniciansDiffer(a.customPanels, b.customPanels),
  ],
]

/** A list that grew or shrank is a change of price already. */
function panelTechniciansDiffer(a: readonly JobPanel[] = [], b: readonly JobPanel[] = []) {
  // Panels are matched by their place, and a missing technician equals an empty one. From none to
  // Ana is a change, from none to an empty text is not.
  const differs = (panel: JobPanel, index: number) =>
    (panel.techniker ?? '') !== (b[index]?.techniker ?? '')
  return a.length === b.length && a.some(differs)
}

/** What describes a job without changing its price. */
export function diffOperationalFields(stored: JobPayload, edited: JobPayload): string[] {
  const vehicleChanges =
    stored.vehicle && edited.vehicle
      ? findChanges(VEHICLE_CHECKS, stored.vehicle, edited.vehicle)
      : []
  return [...vehicleChanges, ...findChanges(JOB_CHECKS, stored, edited)]
}
