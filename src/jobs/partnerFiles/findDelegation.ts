import { findPartnerByIdentity } from '../../records/contacts/partnerIdentity'
import type { ManifestSender, PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { subImportError } from '../../records/jobFiles/subImportError'
import { pickSubAssignmentWinner } from '../../records/subWork/subAssignments'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { foldCase } from '../../utils/textMatching'

export type FoundDelegation = { assignment: SubAssignment; job: EstimateRecord }

type Candidate = FoundDelegation

/** The number by which this workshop knows the job. */
export const numberOfCompletion = ({ originalReportNumber, job }: PartnerManifest) =>
  originalReportNumber || job.reportNumber || ''

const seriesOf = (number = '') => number.replace(/\d+$/, '')

/**
 * What was paid before the job was taken back and given to him anew: that has the next number of his series,
 * and is another order.
 */
export function answersSettledOrder(
  manifest: PartnerManifest,
  { reportNumber, previousDocumentNumber }: EstimateRecord,
) {
  const number = numberOfCompletion(manifest)
  return (
    number !== '' &&
    number === previousDocumentNumber &&
    number !== reportNumber &&
    seriesOf(number) === seriesOf(reportNumber)
  )
}

const ambiguous = (reportNumber: string) =>
  subImportError(
    'SUB_COMPLETION_AMBIGUOUS',
    `Ambiguous completion report: several subs match report ${reportNumber}`,
    { reportNumber },
  )

const noMatch = (reportNumber: string) =>
  subImportError(
    'SUB_COMPLETION_NO_MATCH',
    `No matching assignment found for report ${reportNumber}`,
    { reportNumber },
  )

const subOf = ({ assignment }: Candidate) => String(assignment.subcontractorId)

/** The delegations that the report can answer. One job given to two has one hash. */
function listCandidates(manifest: PartnerManifest, delegations: readonly Candidate[]) {
  const { originalExportHash: hash } = manifest
  const sent = hash
    ? delegations.filter(({ assignment }) => assignment.exportPayloadHash === hash)
    : []
  if (sent.length > 0) return sent
  const number = numberOfCompletion(manifest)
  const numbered = delegations.filter(
    ({ job }) =>
      number !== '' && [job.reportNumber, job.estimatePayload?.reportNumber].includes(number),
  )
  return numbered.length > 0
    ? numbered
    : delegations.filter(({ job }) => answersSettledOrder(manifest, job))
}

/** Those of the sender, by the surest mark that tells them from the others. */
function listOfSender(candidates: readonly Candidate[], sender: ManifestSender) {
  const [email, company] = [foldCase(sender.email), foldCase(sender.company)]
  const byEmail = candidates.filter(
    ({ assignment }) => email && foldCase(assignment.subcontractorSnapshot?.email) === email,
  )
  if (byEmail.length > 0) return byEmail
  return candidates.filter(
    ({ assignment }) =>
      company && foldCase(assignment.subcontractorSnapshot?.companyName) === company,
  )
}

type Lists = {
  assignments: readonly SubAssignment[]
  jobs: readonly EstimateRecord[]
  subcontractors: readonly SubcontractorRecord[]
}

/** The delegation that a completion report answers. Throws where none, or more than one, can be meant. */
export function findDelegation(
  manifest: PartnerManifest,
  { assignments, jobs, subcontractors }: Lists,
): FoundDelegation {
  const byId = new Map(jobs.map((job) => [job.id, job]))
  const delegations = assignments.flatMap((assignment) => {
    const job = byId.get(assignment.estimateId ?? '')
    return job && assignment.workStatus !== 'Storniert' ? [{ assignment, job }] : []
  })
  const number = numberOfCompletion(manifest)
  const candidates = listCandidates(manifest, delegations)
  const own = listOfSender(candidates, manifest.sender)
  // Under a new name he may be unknown, but never somebody else.
  const known = findPartnerByIdentity(subcontractors, manifest.sender)
  const possible = candidates.filter((one) => !known || subOf(one) === String(known.id))
  const matches = own.length > 0 ? own : possible
  const [match] = matches
  if (!match) throw noMatch(number)
  if (new Set(matches.map(subOf)).size > 1) throw ambiguous(number)
  const same = delegations.filter((one) => one.job === match.job && subOf(one) === subOf(match))
  const winner = pickSubAssignmentWinner(same.map(({ assignment }) => assignment))
  return { job: match.job, assignment: winner ?? match.assignment }
}
