import { describeApproval } from '../../documents/claims/describeApproval'
import { loadTextsOfJob } from '../../documents/loadDocumentTexts'
import { getCurrencyFormat } from '../../engine/currencies'
import { changeStoredJob, getPolicyOfJob } from '../../jobs/changeStoredJob'
import { getLockText, type HistoryLine } from '../../jobs/writeChange'
import { sameContent } from '../../records/merging/fieldRules'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { readSigning } from '../../ui/SigningFields'
import { parseIsoDayLocal } from '../../utils/days'
import { approvalTarget } from './approvalTarget'

type Entries = ReturnType<typeof readSigning> & {
  /** On which day the customer signed. */
  day: string | undefined
}

/** The time is that of now, also for an earlier day. */
function getMoment(day: string | undefined) {
  const [date, now] = [parseIsoDayLocal(day), new Date()]
  date?.setHours(now.getHours(), now.getMinutes(), now.getSeconds())
  return (date ?? now).toISOString()
}

/**
 * Nothing when somebody changed the job while its customer signed: then nothing is stored, and the
 * dialog shows what he would sign by now. Throws what to tell the user.
 */
export async function saveApproval(shown: EstimateRecord, { day, ...signing }: Entries) {
  const { t } = await loadTextsOfJob(shown)
  const { signedBy, signature, signatureType, place = '' } = signing
  const customerApprovedAt = getMoment(day)
  const approved = describeApproval(shown, t)
  let changed: EstimateRecord | undefined
  try {
    const { after } = await changeStoredJob(shown.id, {
      // The customer can order his repair whatever became of the report.
      right: 'always',
      check(job) {
        if (job.status === 'Storniert') throw new Error(getLockText(getPolicyOfJob(job)))
        changed = sameContent(describeApproval(job, t), approved) ? undefined : job
        if (changed) throw new Error(t.quittungRentalStaleAck)
      },
      keep: () => ({
        trigger: 'customer_approval',
        metadata: { approvedBy: signedBy, place },
      }),
      change: (job) => ({
        ...job,
        customerApprovedAt,
        customerApprovedBy: signedBy,
        customerApprovalPlace: place,
        customerApprovalSignature: signature,
        customerApprovalSignatureType: signatureType,
        customerApprovalVersion: job.currentVersion,
        customerApprovalSnapshot: approved,
        changedAfterApproval: false,
      }),
      event: describeSigning,
    })
    return after
  } catch (failure) {
    if (!changed) throw failure
    approvalTarget.open({ job: changed, isChanged: true })
    return undefined
  }
}

function describeSigning(before: EstimateRecord, after: EstimateRecord): HistoryLine {
  const t = currentTexts()
  const { reportNumber = '', customerApprovedBy: approvedBy, customerApprovalPlace: place } = after
  const { customerApprovalVersion: versionNumber, customerApprovedAt: approvedAt } = after
  const { total: totalCHF = 0, currency } = after.customerApprovalSnapshot ?? {}
  const isAgain = Boolean(before.customerApprovedAt)
  const what = isAgain ? t.auditCustomerReApproved : t.auditCustomerApproved
  const amount = `${getCurrencyFormat(currency).symbol} ${totalCHF.toFixed(2)}`
  return {
    eventCategory: 'document',
    eventName: isAgain ? 'document.re_approved_by_customer' : 'document.approved_by_customer',
    severity: 'audit',
    summary:
      `${reportNumber} ${what} (v${versionNumber}) | ${approvedBy} · ${place || '—'} | ${amount}`.trim(),
    metadata: { reportNumber, approvedBy, place, approvedAt, versionNumber, totalCHF },
  }
}
