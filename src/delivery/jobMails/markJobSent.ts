import { changeStoredJob } from '../../jobs/changeStoredJob'
import type { DeliveredMail } from '../mailDraft'

/** The job as it was sent is kept, and its row shows when and to whom. */
export async function markJobSent(
  id: string,
  { sentAt, to, channel }: DeliveredMail,
  { isWithInvoice = false } = {},
) {
  const { version } = await changeStoredJob(id, {
    right: 'always',
    keep: () => ({ trigger: 'pre_send', metadata: { to, channel }, isSnapshot: true }),
    change: (job) => ({
      ...job,
      emailSentAt: sentAt,
      emailSentTo: to,
      emailSendCount: (job.emailSendCount ?? 0) + 1,
      changedAfterSend: false,
      ...(isWithInvoice && { changedAfterInvoice: false }),
    }),
    event: () => undefined,
  })
  return version
}
