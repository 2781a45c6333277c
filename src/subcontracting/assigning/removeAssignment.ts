import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { issueReportNumber } from '../../jobs/issueReportNumber'
import { storeBilling } from '../../jobs/storeBilling'
import { loadSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { logHistory, type StoredChange } from '../../jobs/writeChange'
import { pickSubAssignmentWinner } from '../../records/subWork/subAssignments'
import {
  getDueAmount,
  getIssuedStatement,
  getPaidAmount,
  isPaymentBegun,
} from '../../records/subWork/subPayments'
import { subPaymentStatusLabel } from '../../records/subWork/subStatusLabels'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { patchFields } from '../../utils/patchFields'
import { describeNumber, withNumber } from './assignSubcontractor'
import {
  isFreshNumber,
  keepNumber,
  noteGivenNumber,
  takeNumberBack,
  withNextSubNumber,
} from './subNumbers'

/**
 * The subcontractor, or a paper in his hands, may know the job by its number. A mail that was called off has
 * only reserved one for its paper.
 */
const isKnownOutside = (row: SubAssignment) =>
  Boolean(
    row.jobExportSentAt ||
      row.workOrderSentAt ||
      row.workOrderPrintedAt ||
      row.rapportSentAt ||
      row.billingGeneratedAt,
  )

function describeOwed(row: SubAssignment, statement: SubBillingStatement | undefined) {
  if (!row.paymentStatus || row.paymentStatus === 'Offen') return []
  const t = currentTexts()
  const write = (money: number) => formatMoney(money, getCurrencyFormat(row.currency))
  const facts = [
    row.subcontractorSnapshot?.companyName,
    statement?.statementNumber,
    write(getDueAmount(row, statement)),
    subPaymentStatusLabel(t, row.paymentStatus),
  ]
  const { statementNumber: number } = statement ?? {}
  const paid = getPaidAmount(row)
  return [
    facts.filter(Boolean).join(' · '),
    ...(paid ? [t.subRemoveForgetsPaid.replace('{paid}', () => write(paid))] : []),
    ...(number ? [t.subRemoveKeepsStatement.replace('{number}', () => number)] : []),
  ]
}

const readWinner = async (jobId: string) =>
  pickSubAssignmentWinner(await estimateRepo.readSubAssignmentsOfJob(jobId))

/** Takes a job back from its subcontractor, once the user has confirmed it. */
export async function removeAssignment(jobId: string) {
  const t = currentTexts()
  const asked = await readWinner(jobId)
  if (!asked) return
  const { subBillingStatementId: statementId } = asked
  const stored = statementId ? await estimateRepo.getSubBillingStatement(statementId) : undefined
  const statement = getIssuedStatement(asked, stored)
  const isWanted = await showConfirm({
    title: t.removeAssignment,
    message: [...describeOwed(asked, statement), t.confirmRemoveAssignmentDetail].join('\n\n'),
    variant: 'danger',
    confirmLabel: t.removeAssignment,
  })
  if (!isWanted) return
  const job = await estimateRepo.get(jobId)
  const isFresh =
    isFreshNumber(job?.reportNumber, asked.subcontractorId) &&
    !job?.emailSentAt &&
    !isKnownOutside((await readWinner(jobId)) ?? asked)
  const { documentType = 'arbeitsrapport', jobType } = job?.estimatePayload ?? {}
  const next = isFresh
    ? await issueReportNumber(documentType, jobType, (ownNumber) =>
        takeBack(jobId, { change: (now) => withOwnNumber(now, ownNumber) }),
      )
    : await takeBackKnown(jobId)
  if (isFresh && job?.reportNumber && asked.subcontractorId !== undefined) {
    takeNumberBack(job.reportNumber, asked.subcontractorId)
  }
  await loadSubAssignments()
  if (!next) return
  const name = next.subcontractorSnapshot?.companyName ?? ''
  showAlert(t.subOtherAssignmentCounts.replace('{name}', () => name))
}

/**
 * What was paid is settled under its number. Given to him again under that, his program would take the job for
 * news of the old one, and change the bill that was paid: so it waits for him under the next of his numbers.
 */
async function takeBackKnown(jobId: string) {
  const row = await readWinner(jobId)
  const { subcontractorId: subId } = row ?? {}
  const isSettled = row?.jobExportSentAt && isPaymentBegun(row)
  if (!isSettled || subId === undefined) return takeBack(jobId)
  const taken = await withNextSubNumber(subId, async (takeNumber, sub) => {
    // Another window may have been quicker.
    if ((await readWinner(jobId))?.id !== row.id) return {}
    const reportNumber = await takeNumber()
    const next = await takeBack(jobId, {
      change: (job) => withNumber(job, reportNumber),
      event: (before, after) => describeNumber(before, after, sub),
    })
    noteGivenNumber(reportNumber, sub)
    // Nobody has seen it yet, but with an own number the job would be the old one for him again.
    keepNumber(reportNumber)
    return { next }
  })
  return taken ? taken.next : takeBack(jobId)
}

/** How the job gets another number with it, where it does. */
type Renumbering = Partial<Pick<StoredChange<EstimateRecord>, 'change' | 'event'>>

/** Answers with the delegation that another device has made, which counts from now on. */
async function takeBack(
  jobId: string,
  { change: renumber = (job) => job, event }: Renumbering = {},
) {
  const rows = await estimateRepo.readSubAssignmentsOfJob(jobId)
  const winner = pickSubAssignmentWinner(rows)
  if (!winner) return undefined
  const isLive = ({ workStatus }: SubAssignment) => workStatus !== 'Storniert'
  const own = rows.filter(
    (row) => row === winner || (isLive(row) && row.subcontractorId === winner.subcontractorId),
  )
  const next = pickSubAssignmentWinner(rows.filter((row) => isLive(row) && !own.includes(row)))
  await storeBilling({
    removed: { subAssignments: own.map(({ id }) => id) },
    jobs: [
      {
        id: jobId,
        change: (job) => withoutTechnician(renumber(freeJob(job, next?.id)), winner),
        keep: () => undefined,
        ...(event && { event }),
      },
    ],
  })
  const subName = winner.subcontractorSnapshot?.companyName ?? ''
  logHistory({ entityType: 'sub_assignment' }, winner.id, () => ({
    eventName: 'sub_assignment.cancelled',
    eventCategory: 'lifecycle',
    severity: 'warning',
    summary: `${currentTexts().auditAssignmentRemoved}: ${subName}`,
    metadata: { subName, estimateId: jobId },
  }))
  return next
}

/** Who was to do the work was filled in with the delegation. */
function withoutTechnician(job: EstimateRecord, { subcontractorSnapshot }: SubAssignment) {
  const { estimatePayload: payload } = job
  const { contactPerson } = subcontractorSnapshot ?? {}
  return contactPerson && payload?.techniker === contactPerson
    ? { ...job, estimatePayload: { ...payload, techniker: '' } }
    : job
}

const freeJob = (job: EstimateRecord, subcontractorAssignmentId: string | undefined) =>
  patchFields(job, {
    subcontractorAssignmentId,
    ...(job.subBookedAt && { subBookedAt: '' }),
  })

const withOwnNumber = (job: EstimateRecord, reportNumber: string): EstimateRecord => ({
  ...job,
  reportNumber,
  estimatePayload: { ...job.estimatePayload, reportNumber },
})
