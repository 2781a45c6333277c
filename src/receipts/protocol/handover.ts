import type { TextTable } from '../../locales/types'
import type { AbnahmeProtokoll } from '../../records/types/acceptanceProtocol'

/** What the workshop enters when it hands a car back. */
export type Handover = {
  /** As typed, not a number. */
  kmStand: string
  fuelLevel: string
  acceptedWithReservations: boolean
  remarks: string
  checklistRepairComplete: boolean
  checklistResidualDiscussed: boolean
  checklistVehicleClean: boolean
}

/** A car is mostly handed back as it should be. */
const AS_IT_SHOULD_BE: Handover = {
  kmStand: '',
  fuelLevel: '',
  acceptedWithReservations: false,
  remarks: '',
  checklistRepairComplete: true,
  checklistResidualDiscussed: true,
  checklistVehicleClean: true,
}

export function startHandover(before: AbnahmeProtokoll | undefined): Handover {
  if (!before) return AS_IT_SHOULD_BE
  const { kmStand = '', fuelLevel = '', remarks = '', acceptedWithReservations = false } = before
  return {
    ...{ kmStand, fuelLevel, remarks, acceptedWithReservations },
    checklistRepairComplete: before.checklistRepairComplete ?? false,
    checklistResidualDiscussed: before.checklistResidualDiscussed ?? false,
    checklistVehicleClean: before.checklistVehicleClean ?? false,
  }
}

/** Throws what is missing. */
export function readHandover(handover: Handover, t: TextTable): Handover {
  const [kmStand, remarks] = [handover.kmStand.trim(), handover.remarks.trim()]
  if (handover.acceptedWithReservations && !remarks) throw new Error(t.abnahmeRemarksRequired)
  return { ...handover, kmStand, remarks }
}
