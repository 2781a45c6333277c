import { auditService } from '../../data/audit/auditService'
import type { EstimateRecord } from '../../data/records/estimate'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { logSentDocument } from '../logSentDocument'
import type { DeliveredMail } from '../mailDraft'
import { nameJobDocument } from './nameJobDocument'

/** The job as it was sent is kept, and its row shows when and to whom. */
async function markSent({ id }: EstimateRecord, { sentAt, to, channel }: DeliveredMail) {
  const { version } = await changeStoredJob(id, {
    right: 'always',
    keep: () => ({ trigger: 'pre_send', metadata: { to, channel }, isSnapshot: true }),
    change: (job) => ({
      ...job,
      emailSentAt: sentAt,
      emailSentTo: to,
      emailSendCount: (job.emailSendCount ?? 0) + 1,
      changedAfterSend: false,
    }),
    event: () => undefined,
  })
  return version
}

const keepCopied = (job: EstimateRecord, { to, channel }: DeliveredMail) =>
  auditService.createVersion('estimate', job.id, 'pre_send', job, { to, channel })

type Options = { isCopy: boolean; count: number }

async function recordSentJob(id: string, mail: DeliveredMail, { isCopy, count }: Options) {
  const job = await estimateRepo.get(id)
  // Deleted while the mail was on screen. What was sent is logged all the same.
  const version = job && (await (isCopy ? keepCopied : markSent)(job, mail))
  const docKind = job ? nameJobDocument(job, currentTexts()) : ''
  const name = `${docKind} ${job?.reportNumber || id}`.trim()
  const sent = { entityType: 'estimate', entityId: id, name, docKind, isCopy, count } as const
  await logSentDocument({ ...sent, versionId: version?.id }, mail)
}

/** Of several jobs each has its own PDFs; one whose report the user has taken out was not sent. */
function listSent(ids: readonly string[], mail: DeliveredMail) {
  if (ids.length === 1) return ids.map((id) => ({ id, mail }))
  return ids
    .map((id) => {
      const attachments = mail.attachments.filter(({ ownerId }) => ownerId === id)
      return { id, mail: { ...mail, attachments } }
    })
    .filter(({ mail: { attachments } }) => attachments.length > 0)
}

/** One that fails does not keep the others from being noted. */
export async function recordSentJobs(
  ids: readonly string[],
  mail: DeliveredMail,
  { isCopy = false } = {},
) {
  const sent = listSent(ids, mail)
  const results = await Promise.allSettled(
    sent.map((one) => recordSentJob(one.id, one.mail, { isCopy, count: sent.length })),
  )
  const failed = results.find((result) => result.status === 'rejected')
  if (failed) throw failed.reason
}
