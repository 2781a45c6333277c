/*
 * Records that a work order was mailed. The mail is logged under the job with the order's number,
 * then noteSentWorkOrder gets the order and the same mail. Without a work order nothing is
 * written.
 */
import type { SentWorkOrder } from '../../jobs/subWork/noteWorkOrder'
import { noteSentWorkOrder } from '../../jobs/subWork/noteWorkOrder'
import type { TextTable } from '../../locales/types'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

type Sent = { workOrder?: SentWorkOrder | undefined }

async function recordSentWorkOrder(jobId: string, mail: DeliveredMail, { workOrder }: Sent) {
  if (!workOrder) return
  const { number } = workOrder
  const nameKind = (t: TextTable) => t.workOrderTitle
  await logMail({ entityType: 'estimate', entityId: jobId, nameKind }, mail, {
    eventName: 'email.sent',
    summarize: (t, docKind) => `${docKind} ${number} ${t.auditEmailSentTo} ${mail.to}`,
    metadata: { workOrderNumber: number },
  })
  // Waits for the log entry, so a failure there leaves the order without its note.
  await noteSentWorkOrder(workOrder, mail)
}

export const recordSentWorkOrders = (ids: readonly string[], mail: DeliveredMail, sent: Sent) =>
  recordEach(ids, (id) => recordSentWorkOrder(id, mail, sent))
