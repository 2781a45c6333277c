/*
 * Records on a job that its report was handed to another workshop, and takes that back. Forwarding
 * stores the recipient in `subJobOrigin` and archives the job in the same change; revoking undoes
 * both. The toast after forwarding offers the revoke, which works from the job id alone and so
 * reads the job as stored by then.
 */
import type { EstimateRecord } from '../../records/types/estimate'
import type { ForwardParty, SubJobOrigin } from '../../records/types/partnerWork'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'
import { changeStoredJob } from '../changeStoredJob'
import { withOrigin } from '../partnerFiles/becomeReceived'
import type { HistoryLine } from '../writeChange'

/** A report for a principal that goes to another workshop, with whoever takes it over. */
export type Forward = { jobId: string; subCompany: string; subEmail?: string }

/**
 * Patches the origin instead of replacing it, so its other fields, such as `senderCompany`,
 * outlive both forwarding and revoking.
 */
const withForward = (job: EstimateRecord, forwardedTo: ForwardParty | undefined) =>
  withOrigin(job, patchFields<SubJobOrigin>(job.subJobOrigin ?? {}, { forwardedTo }))

function describeForward(job: EstimateRecord): HistoryLine[] {
  const t = currentTexts()
  const { reportNumber = '', subJobOrigin = {} } = job
  const {
    subCompany: recipientCompany = '',
    subEmail,
    forwardedAt,
  } = subJobOrigin.forwardedTo ?? {}
  const address = subEmail ? ` (${subEmail})` : ''
  // One change gives two history lines, as the job is both forwarded and archived by it.
  return [
    {
      eventName: 'document.sub_forwarded',
      eventCategory: 'lifecycle',
      severity: 'audit',
      summary: `${t.auditSubForwarded}: ${recipientCompany}${address} — ${reportNumber}`,
      metadata: {
        ...{ recipientCompany, recipientEmail: subEmail, forwardedAt, reportNumber },
        auftraggeber: subJobOrigin.senderCompany,
      },
    },
    {
      eventName: 'document.archived',
      eventCategory: 'lifecycle',
      severity: 'info',
      summary: `${reportNumber} — ${t.auditArchivedOnForward}`,
      metadata: { reportNumber, trigger: 'sub_forward' },
    },
  ]
}

/** The report belongs to the other workshop as soon as it has the file. */
export async function markForwarded({ jobId, subCompany, subEmail }: Forward, forwardedAt: string) {
  // An empty address is left out altogether, and the summary then names the company without
  // brackets.
  const forwardedTo = { subCompany, ...(subEmail && { subEmail }), forwardedAt }
  const { after } = await changeStoredJob(jobId, {
    right: 'always',
    // The same time marks the forward and the archiving.
    change: (job) => ({
      ...withForward(job, forwardedTo),
      isArchived: true,
      archivedAt: forwardedAt,
    }),
    event: (_, now) => describeForward(now),
  })
  const t = currentTexts()
  const facts = { number: after.reportNumber, sub: subCompany }
  showToast({
    text: fillPlaceholders(t.subForwardSentToast, facts),
    tone: 'success',
    action: { label: t.subForwardRevokeBtn, onClick: () => void revokeSubForward(jobId) },
  })
}

/** The report is one's own again. Whoever has the file keeps it, and is told by nobody. */
export async function revokeSubForward(jobId: string) {
  const { before, after } = await changeStoredJob(jobId, {
    right: 'always',
    change(job) {
      // The very same object goes back, not a copy, because the toast at the end depends on
      // comparing `before` and `after` by identity.
      if (!job.subJobOrigin?.forwardedTo) return job
      // The archive fields are dropped rather than set to false, which puts the job back among the
      // active ones.
      const { isArchived, archivedAt, ...active } = withForward(job, undefined)
      return active
    },
    // Reads the job before the change, since afterwards the recipient is no longer on it. Where
    // there was no forward, there is no history line either.
    event({ subJobOrigin, reportNumber = '' }) {
      const { subCompany: recipientCompany, subEmail: recipientEmail } =
        subJobOrigin?.forwardedTo ?? {}
      if (!subJobOrigin?.forwardedTo) return undefined
      return {
        eventName: 'sub_job.forward_revoked',
        eventCategory: 'lifecycle',
        severity: 'audit',
        summary: `${currentTexts().auditForwardRevoked}: ${recipientCompany} — ${reportNumber}`,
        metadata: { recipientCompany, recipientEmail, reportNumber },
      }
    },
  })
  if (before !== after) showToast({ text: currentTexts().subForwardRevokedToast, tone: 'success' })
}
