/*
 * Records a mail that handed a job over, or the one that brought the key for it. Both are logged
 * under the job, but only a mail with a transfer goes on to mark the job as transferred.
 */
import { type JobTransfer, markTransferred } from '../../jobs/transfer/markTransferred'
import type { TextTable } from '../../locales/types'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { logMail } from '../logMail'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'

/** The customer got nothing with it, so the job's own marks of what was sent stay as they are. */
async function recordSentTransfer(id: string, mail: DeliveredMail, transfer?: JobTransfer) {
  // A job that isn't found, or has no number, is logged with an empty one.
  const { reportNumber: rapportNumber = '' } = (await estimateRepo.get(id)) ?? {}
  const nameKind = (t: TextTable) =>
    transfer ? t.jobTransferEmailSubject : t.jobTransferKeyEmailSubject
  await logMail({ entityType: 'estimate', entityId: id, nameKind }, mail, {
    eventName: 'email.sent',
    summarize: (t, docKind) => `${docKind} ${rapportNumber} ${t.auditEmailSentTo} ${mail.to}`,
    metadata: { rapportNumber },
  })
  // Without a transfer the job keeps its status.
  if (transfer) await markTransferred(id, transfer)
}

export const recordSentTransfers = (
  ids: readonly string[],
  mail: DeliveredMail,
  { transfer }: { transfer?: JobTransfer | undefined },
) => recordEach(ids, (id) => recordSentTransfer(id, mail, transfer))
