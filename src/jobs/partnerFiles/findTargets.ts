import { findPartnerByIdentity } from '../../records/contacts/partnerIdentity'
import type { ManifestSender, PartnerManifest } from '../../records/jobFiles/partnerManifest'
import {
  isAboutSameCar,
  isSameForwardParty,
  resendTargetIsSameJob,
} from '../../records/jobFiles/senderTests'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PartyId } from '../../records/types/stamp'
import { sameNormalizedText } from '../../utils/textMatching'
import type { PartnerFile } from './readPartnerFile'

/** Which stored job a file is about. They decide by lists that were read once, the newest job first. */

type Jobs = readonly EstimateRecord[]
type Principals = readonly AuftraggeberRecord[]

/** An archived job has to be restored before a file changes it. */
export type FoundJob = { target?: EstimateRecord; archived?: EstimateRecord }

function preferLive(matches: Jobs): FoundJob {
  const target = matches.find(({ isArchived }) => !isArchived)
  if (target) return { target }
  const [archived] = matches
  return archived ? { archived } : {}
}

const isStartedHere = ({ subJobOrigin }: EstimateRecord) =>
  subJobOrigin?.subOriginKind === 'sub_originated'

/** Whether a job is for the principal who sent the file. */
function isForSender({ sender }: PartnerManifest, principals: Principals) {
  const principal = findPartnerByIdentity(principals, sender)
  return ({ subJobOrigin: origin }: EstimateRecord) =>
    Boolean(origin) &&
    ((principal?.id !== undefined && origin?.auftraggeberId === principal.id) ||
      sameNormalizedText(origin?.senderCompany, sender.company))
}

/** The job that an earlier file of the same principal brought. */
export function findDelegatedResendTarget(
  manifest: PartnerManifest,
  jobs: Jobs,
  principals: Principals,
): FoundJob {
  const { reportNumber } = manifest.job
  if (!reportNumber) return {}
  const isHis = isForSender(manifest, principals)
  return preferLive(
    jobs.filter(
      (job) =>
        job.subJobOrigin?.originalReportNumber === reportNumber &&
        job.estimatePayload?.documentType === 'sub_arbeitsrapport' &&
        !isStartedHere(job) &&
        isHis(job) &&
        resendTargetIsSameJob(manifest, job),
    ),
  )
}

/** The number by which a correction names the report. */
export const numberOfCorrection = ({ originalReportNumber, job }: PartnerManifest) =>
  originalReportNumber || job.reportNumber || ''

/** The own report that a principal has corrected. */
export function findCorrectionTarget(
  manifest: PartnerManifest,
  jobs: Jobs,
  principals: Principals,
): FoundJob {
  const number = numberOfCorrection(manifest)
  if (!number) return {}
  const isHis = isForSender(manifest, principals)
  return preferLive(
    jobs.filter(
      (job) =>
        [job.reportNumber, job.estimatePayload?.reportNumber].includes(number) &&
        isStartedHere(job) &&
        isHis(job),
    ),
  )
}

export type ForwardTarget = {
  updateTarget?: EstimateRecord
  /** Another report has the number. */
  conflict?: EstimateRecord
  /** It is the very one that this workshop had passed on to the sender. */
  conflictOwnForward?: boolean
}

/** The report that an earlier file of the same workshop passed on. */
export function findForwardTarget({ job, sender }: PartnerManifest, jobs: Jobs): ForwardTarget {
  if (!job.reportNumber) return {}
  const numbered = jobs.filter(({ reportNumber }) => reportNumber === job.reportNumber)
  const updateTarget = numbered.find(
    (one) =>
      !one.isArchived &&
      isStartedHere(one) &&
      isSameForwardParty(one.subJobOrigin?.forwardedFrom, sender),
  )
  if (updateTarget) return { updateTarget }
  const [conflict] = numbered
  if (!conflict) return {}
  const { forwardedTo } = conflict.subJobOrigin ?? {}
  return { conflict, conflictOwnForward: isSameForwardParty(forwardedTo, sender) }
}

/** Older releases name themselves by their company alone. Other devices come to the same number. */
export function subIdOf({ senderId, company = '' }: ManifestSender): PartyId {
  if (senderId) return senderId
  let hash = 0
  for (let at = 0; at < company.length; at += 1) {
    hash = (Math.imul(hash, 31) + company.charCodeAt(at)) | 0
  }
  return Math.abs(hash)
}

/** The number that the report has at the subcontractor. */
export const numberOfReport = ({ job, originalReportNumber }: PartnerManifest) =>
  job.reportNumber || originalReportNumber || ''

/**
 * The report that an earlier file brought. Two subcontractors can use one number: that of another one
 * counts only for the same car, or where he has passed the report on.
 */
export function findEarlierReport(
  { manifest, job: reported }: Pick<PartnerFile, 'manifest' | 'job'>,
  jobs: readonly EstimateRecord[],
): EstimateRecord | undefined {
  const number = numberOfReport(manifest)
  if (!number) return undefined
  const { sender } = manifest
  const numbered = jobs.filter(
    ({ isArchived, originatedBySub }) =>
      !isArchived && originatedBySub?.subRapportNumber === number,
  )
  const isHis = ({ originatedBySub }: EstimateRecord) =>
    originatedBySub?.subId === subIdOf(sender) ||
    sameNormalizedText(originatedBySub?.subCompany, sender.company)
  const isPassedOn = ({ originatedBySub: { subCompany, subBranding } = {} }: EstimateRecord) =>
    isSameForwardParty(reported?.subJobOrigin?.forwardedFrom, {
      company: subCompany,
      email: subBranding?.email,
    })
  return (
    numbered.find(isHis) ?? numbered.find((job) => isPassedOn(job) || isAboutSameCar(manifest, job))
  )
}
