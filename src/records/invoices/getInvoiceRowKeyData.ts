/*
 * Reads from a job what identifies it on an invoice line. Both exported functions accept the whole
 * job or its bare payload and unwrap it through payloadOf, so null or a job without a payload
 * gives empty texts instead of an error.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import type { EstimateRecord, JobPayload } from '../types/estimate'

/** What identifies a job in a line of an invoice. */
export type InvoiceRowKeyData = {
  orderNo: string
  rego: string
  vin: string
  damageKind?: 'park' | 'hagel'
}

type JobOrPayload = EstimateRecord | JobPayload | null | undefined

const payloadOf = (job: JobOrPayload): JobPayload =>
  (job && 'estimatePayload' in job ? job.estimatePayload : job) ?? {}

export function getDamageKind(job: JobOrPayload): InvoiceRowKeyData['damageKind'] {
  const payload = payloadOf(job)
  const { documentType, jobType } = payload
  // Has to come first: an 'arbeitsrapport' about parking damage would otherwise count as hail.
  if (isParkingPayload(payload)) return 'park'
  const isHail = documentType === 'arbeitsrapport' || documentType === 'kostenvoranschlag'
  return isHail || jobType === 'HAGEL' ? 'hagel' : undefined
}

export function getInvoiceRowKeyData(job: JobOrPayload): InvoiceRowKeyData {
  const { auftragsNr, vehicle } = payloadOf(job)
  const damageKind = getDamageKind(job)
  return {
    orderNo: auftragsNr || '',
    rego: vehicle?.licensePlate || '',
    vin: vehicle?.chassisNr || '',
    ...(damageKind && { damageKind }),
  }
}
