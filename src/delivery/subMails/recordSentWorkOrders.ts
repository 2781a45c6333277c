import type { SentWorkOrder } from '../../jobs/subWork/noteWorkOrder'
import { noteSentWorkOrder } from '../../jobs/subWork/noteWorkOrder'
import { currentTexts } from '../../storage/stores/currentTexts'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

type Sent = { workOrder?: SentWorkOrder | undefined }

async function recordSentWorkOrder(jobId: string, mail: DeliveredMail, { workOrder }: Sent) {
  if (!workOrder) return
  const { workOrderTitle: docKind, auditEmailSentTo } = currentTexts()
  const { number } = workOrder
  await logMail({ entityType: 'estimate', entityId: jobId, docKind }, mail, {
    eventName: 'email.sent',
    summary: `${docKind} ${number} ${auditEmailSentTo} ${mail.to}`,
    metadata: { workOrderNumber: number },
  })
  await noteSentWorkOrder(workOrder, mail)
}

export const recordSentWorkOrders = (ids: readonly string[], mail: DeliveredMail, sent: Sent) =>
  recordEach(ids, (id) => recordSentWorkOrder(id, mail, sent))
