/*
 * Records, after a mail has gone out, which jobs it carried. The mail is split by job, and for
 * each one a version is stored before the sending is logged with that version's id. A first
 * sending also updates the job itself through markJobSent; a copy leaves its sending data as they
 * are.
 */
import type { TextTable } from '../../locales/types'
import type { EstimateRecord } from '../../records/types/estimate'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { logSentDocument } from '../logSentDocument'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'
import { markJobSent } from './markJobSent'
import { nameJobDocument } from './nameJobDocument'

/**
 * Stores the version alone, so the date, recipient and count of the original sending stay
 * untouched.
 */
const keepCopied = (job: EstimateRecord, { to, channel }: DeliveredMail) =>
  auditService.createVersion('estimate', job.id, 'pre_send', job, { to, channel })

type Options = { isCopy: boolean; count: number }

async function recordSentJob(id: string, mail: DeliveredMail, { isCopy, count }: Options) {
  const job = await estimateRepo.get(id)
  // Deleted while the mail was on screen. What was sent is logged all the same.
  const version = job && (await (isCopy ? keepCopied(job, mail) : markJobSent(id, mail)))
  const sent = {
    entityType: 'estimate',
    entityId: id,
    // For a deleted job the kind is blank, the number falls back to the id and there is no version
    // to point to.
    nameKind: (t: TextTable) => (job ? nameJobDocument(job, t) : ''),
    number: job?.reportNumber || id,
    versionId: version?.id,
    isCopy,
    ...(count > 1 && { metadata: { bulk: count } }),
  } as const
  await logSentDocument(sent, mail)
}

/** Of several jobs each has its own PDFs; one whose report the user has taken out was not sent. */
function listSent(ids: readonly string[], mail: DeliveredMail) {
  // A single job keeps the mail whole and is recorded even without attachments of its own.
  if (ids.length === 1) return ids.map((id) => ({ id, mail }))
  return ids
    .map((id) => {
      const attachments = mail.attachments.filter(({ ownerId }) => ownerId === id)
      return { id, mail: { ...mail, attachments } }
    })
    .filter(({ mail: { attachments } }) => attachments.length > 0)
}

export async function recordSentJobs(
  ids: readonly string[],
  mail: DeliveredMail,
  { isCopy = false } = {},
) {
  const sent = listSent(ids, mail)
  // The count is taken after filtering: of three jobs with one report removed, both entries say
  // bulk 2.
  await recordEach(sent, (one) => recordSentJob(one.id, one.mail, { isCopy, count: sent.length }))
}
