/*
 * Notes a sent receipt in the history of its job, one line for each receipt. Nothing is written to
 * the receipt or the job themselves.
 */
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

/** The history of a receipt is that of its job, whose own report doesn't count as sent. */
async function recordSentReceipt(receiptId: string, mail: DeliveredMail) {
  const receipt = await estimateRepo.getReceipt(receiptId)
  // A receipt that is gone, or one without a job, has no history to write to and is skipped
  // quietly.
  if (!receipt?.rapportId) return
  const { rapportId, receiptNumber, rapportNumber } = receipt
  const { quittung, auditEmailedTo } = currentTexts()
  // The entry is filed under the job's id; which receipt it concerns is told by docKind and the
  // metadata.
  await logMail({ entityType: 'estimate', entityId: rapportId, docKind: quittung }, mail, {
    eventName: 'email.sent',
    summary: `${receiptNumber} ${auditEmailedTo} ${mail.to}`,
    metadata: { receiptId, receiptNumber, rapportNumber, kind: 'receipt' },
  })
}

export const recordSentReceipts = (ids: readonly string[], mail: DeliveredMail) =>
  recordEach(ids, (id) => recordSentReceipt(id, mail))
