import { isSubUpdatePending } from '../../records/subWork/subJobs'
import type { ExchangedEntries } from '../../records/types/partnerWork'
import type { PaymentModel } from '../../records/types/paymentModel'
import type { PartyId } from '../../records/types/stamp'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SentDelegation } from '../../records/types/subcontractor'
import { patchSubcontractorRecord } from '../../storage/contacts/partnerRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { showToast } from '../../ui/toasts'
import { patchFields } from '../../utils/patchFields'
import { changeStoredJob } from '../changeStoredJob'
import { logHistory } from '../writeChange'
import { noteSentToSub } from './changeProgress'
import { type Forward, markForwarded } from './markForwarded'

/** What a file for a subcontractor means once it is out. It travels with the mail as data. */
export type SentPartnerFile = {
  subId?: PartyId | undefined
  subName: string
  /** In the clear, as long as he has not confirmed it. */
  isKeyEmbedded?: boolean | undefined
  isEncrypted?: boolean | undefined
  /** A job file, or the report as a PDF. */
  job?: {
    assignmentId: string
    kind: 'file' | 'report'
    exportPayloadHash?: string
    exchangedEntries?: ExchangedEntries
    variant?: SubAssignment['rapportSentVariant']
    /** The report has a discount, so there are two of it. */
    hasVariants?: boolean
    reportNumber?: string | undefined
  }
  /** A customer without a report. */
  delegation?: SentDelegation
  /** A report that another workshop takes over. */
  forward?: Forward
  /** By which the jobs to come are paid. */
  terms?: { paymentModel?: PaymentModel; parkPaymentModel?: PaymentModel }
  /** His own report as it was changed here, and when the file was written. */
  correction?: { jobId: string; writtenAt: string }
}

type SentJob = NonNullable<SentPartnerFile['job']>

/** Nobody knows who got what was downloaded. */
type Sending = { sentAt: string; to?: string }

function noteOnPartner(sentFile: SentPartnerFile, sent: Sending) {
  const { subId, isKeyEmbedded, delegation, job, terms } = sentFile
  const { subcontractors } = useMasterLists.getState()
  const sub = subcontractors.find(({ id }) => id === subId)
  if (!sub || subId === undefined || job?.kind === 'report') return
  const { sentAt, to } = sent
  patchSubcontractorRecord(subcontractors, subId, {
    // The key alone may go out by itself.
    ...((job || delegation || terms) && { firstExportAt: sub.firstExportAt ?? sentAt }),
    ...(isKeyEmbedded && to && { keyDeliveredAt: sentAt }),
    ...(delegation && {
      pendingDelegations: [
        ...(sub.pendingDelegations ?? []),
        { ...delegation, sentAt, ...(to && { sentTo: to }) },
      ],
    }),
  })
}

function noteReport(
  { assignmentId, variant: rapportSentVariant, hasVariants, reportNumber }: SentJob,
  { sentAt, to }: Sending,
  subName: string,
) {
  const t = currentTexts()
  const isForCustomer = rapportSentVariant !== 'ohne'
  const reader = hasVariants && ` (${isForCustomer ? t.variantKunde : t.variantVersicherung})`
  const variant = hasVariants ? (isForCustomer ? 'kunde' : 'versicherung') : 'standard'
  return noteSentToSub(
    assignmentId,
    (row) =>
      patchFields(row, {
        ...{ rapportSentAt: sentAt, rapportSentVariant },
        ...(to && { rapportSentTo: to }),
      }),
    () => ({
      eventName: 'sub_assignment.rapport_sent',
      eventCategory: 'email',
      severity: 'info',
      summary: `${t.auditRapportSent}: ${subName}${reader || ''}`,
      metadata: { subName, subEmail: to, channel: 'email', variant, reportNumber },
    }),
  )
}

function noteJobFile(sentFile: SentPartnerFile, { sentAt, to }: Sending) {
  const { job, subName: subCompany, isEncrypted: encrypted, isKeyEmbedded } = sentFile
  return noteSentToSub(
    job?.assignmentId ?? '',
    (row) => ({
      // Those of the first order: a report that crosses an update would bring back what that corrects.
      ...(!row.jobExportSentAt && { exchangedEntries: job?.exchangedEntries }),
      ...row,
      ...(job?.exportPayloadHash && { exportPayloadHash: job.exportPayloadHash }),
      // A second download tells nobody anything, unless it brings news.
      ...((to || !row.jobExportSentAt || isSubUpdatePending(row)) && { jobExportSentAt: sentAt }),
      ...(to && { jobExportSentTo: to }),
    }),
    () => ({
      eventName: 'sub_assignment.job_exported',
      eventCategory: 'lifecycle',
      severity: 'info',
      summary: to
        ? `${currentTexts().auditZelvanoSent} ${subCompany} (${to})`
        : `${currentTexts().auditZelvanoDownloaded}: ${subCompany}`,
      metadata: {
        subCompany,
        encrypted,
        ...(to ? { subEmail: to, keyDelivered: Boolean(isKeyEmbedded) } : { download: true }),
      },
    }),
  )
}

type Correction = NonNullable<SentPartnerFile['correction']>

/** What was changed since the file was written, he still has to hear. */
const noteCorrection = ({ jobId, writtenAt }: Correction, { sentAt }: Sending) =>
  changeStoredJob(jobId, {
    right: 'always',
    preserveUpdatedAt: true,
    change({ originatedBySub: origin, ...job }) {
      if (!origin) return job
      const isOutdated = (origin.figuresChangedAt ?? '') > writtenAt
      const told = isOutdated
        ? { correctionSentAt: writtenAt }
        : { correctionSentAt: sentAt, billedJobExtras: undefined }
      return { ...job, originatedBySub: patchFields(origin, told) }
    },
    event(_, { originatedBySub = {}, reportNumber }) {
      const { subCompany, subRapportNumber } = originatedBySub
      const number = subRapportNumber || reportNumber || ''
      return {
        eventName: 'document.correction_sent',
        eventCategory: 'lifecycle',
        severity: 'audit',
        summary: `${currentTexts().auditCorrectionSent}: ${subCompany ?? '—'} — ${number}`,
        metadata: { subCompany, subRapportNumber, reportNumber },
      }
    },
  })

/** No job tells of these. */
function tellWithoutJob(sentFile: SentPartnerFile, { to = '' }: Sending) {
  const { subId, subName: subCompany, delegation, terms, isEncrypted, isKeyEmbedded } = sentFile
  const facts = { subId, subCompany, encrypted: isEncrypted }
  if (delegation) {
    const { delegationId = '', customerName = '' } = delegation
    logHistory({ entityType: 'sub_assignment' }, delegationId, (t) => ({
      eventName: 'sub_delegation.sent',
      eventCategory: 'lifecycle',
      severity: 'info',
      summary: `${t.auditZelvanoSent} ${subCompany} (${to}) — ${customerName}`,
      metadata: { ...facts, delegationId, customerName, keyDelivered: Boolean(isKeyEmbedded) },
    }))
  }
  if (!terms) return
  logHistory({ entityType: 'sub_assignment' }, `terms:${subId}`, (t) => ({
    eventName: 'sub_terms.sent',
    eventCategory: 'lifecycle',
    severity: 'audit',
    summary: `${t.auditSubTermsSent}: ${subCompany}`,
    metadata: { ...facts, ...terms },
  }))
  showToast({ text: currentTexts().subTermsUpdateSentToast, tone: 'success' })
}

export async function notePartnerFile(sentFile: SentPartnerFile, sending: Sending) {
  noteOnPartner(sentFile, sending)
  tellWithoutJob(sentFile, sending)
  const { job, subName, forward, correction } = sentFile
  if (forward) await markForwarded(forward, sending.sentAt)
  if (job?.kind === 'report') await noteReport(job, sending, subName)
  else if (job) await noteJobFile(sentFile, sending)
  if (correction) await noteCorrection(correction, sending)
}
