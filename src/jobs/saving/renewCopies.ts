/*
 * Copies plate, insurance, number, customer name and city from the nested entries to the top level
 * of the record.
 */
import { customerDisplayName } from '../../records/contacts/customerNames'
import type { EstimateRecord } from '../../records/types/estimate'
import { patchFields } from '../../utils/patchFields'

/** What lists read from the record itself follows from the entries. */
export function renewCopies(job: EstimateRecord): EstimateRecord {
  // Without a customer snapshot, name and city are left out of the patch, while a missing plate
  // becomes an empty string.
  const { estimatePayload: { vehicle, auftragsNr } = {}, customerSnapshot: customer } = job
  const city = customer?.deliveryAddress?.city || customer?.billingAddress?.city
  return patchFields(job, {
    rego: vehicle?.licensePlate ?? '',
    insurance: vehicle?.insurance ?? '',
    kvaNr: auftragsNr ?? '',
    ...(customer && { customerName: customerDisplayName(customer), city: city ?? '' }),
  })
}
