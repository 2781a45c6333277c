import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import type { SubcontractorRecord } from '../../records/types/subcontractor'

/** The job goes as a file to who works with the application too, to all others on paper. */
export async function sendOrder(jobId: string, sub: SubcontractorRecord | undefined) {
  if (partnerHasApp(sub)) {
    const { sendJobFile } = await import('./jobFile')
    return sendJobFile(jobId)
  }
  const { sendWorkOrder } = await import('../workOrders/workOrderFiles')
  return sendWorkOrder(jobId)
}
