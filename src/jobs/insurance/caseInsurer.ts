import { listAddressLines } from '../../engine/regions/regionTexts'
import { dedupeEmailOptions } from '../../records/contacts/emailRecipients'
import {
  findInsurerOfJob,
  findOffice,
  isForInsurer,
  resolveInsurerAddress,
} from '../../records/contacts/insurerAddress'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'

/** Whether a paper that names this insurer, or nobody, is for the one whom the job names by now. */
export const isForInsurerOfJob = (job: EstimateRecord, named: string | undefined) =>
  isForInsurer(
    useMasterLists.getState().insuranceCompanies,
    named,
    job.estimatePayload?.vehicle?.insurance,
  )

/** The job may have got another insurer since: what the customer has signed says nothing of that one. */
export const keepIfCurrent = <Assignment extends Pick<AbtretungRecord, 'insuranceCompany'>>(
  job: EstimateRecord,
  assignment: Assignment | undefined,
) => (isForInsurerOfJob(job, assignment?.insuranceCompany) ? assignment : undefined)

/** The assignment to the insurer whom the job names by now. */
export const readCurrentAssignment = async (job: EstimateRecord) =>
  keepIfCurrent(job, await estimateRepo.getAssignmentForEstimate(job.id))

type Papers = {
  assignment:
    | Pick<AbtretungRecord, 'insuranceCompany' | 'insuranceAddress' | 'insuranceEmail'>
    | undefined
  officeId: string | undefined
}

/** Whom a claim is sent to: the chosen office, else as the customer signed it, else the head office. */
export function getCaseInsurer(job: EstimateRecord, { assignment: signed, officeId }: Papers) {
  const assignment = keepIfCurrent(job, signed)
  const { insuranceCompanies } = useMasterLists.getState()
  const insurerName = job.estimatePayload?.vehicle?.insurance
  const insurer = findInsurerOfJob(insuranceCompanies, insurerName)
  const office = findOffice(insurer, officeId)
  const { name, addressBlock } = resolveInsurerAddress(insuranceCompanies, insurerName, {
    officeId,
    region: job.region,
  })
  const { offices = [], email: headOffice = '', companyName = name } = insurer ?? {}
  const availableEmails = dedupeEmailOptions([
    { label: companyName, email: assignment?.insuranceEmail ?? '' },
    { label: companyName, email: headOffice },
    ...offices.map((place) => ({ label: place.name ?? '', email: place.email ?? '' })),
  ])
  return {
    name,
    addressBlock:
      listAddressLines(office, job.region).join('\n') ||
      assignment?.insuranceAddress?.trim() ||
      addressBlock,
    email: office?.email?.trim() || assignment?.insuranceEmail?.trim() || headOffice.trim(),
    availableEmails,
    offices,
  }
}

export async function readCaseInsurer(job: EstimateRecord) {
  const [assignment, insuranceCase] = await Promise.all([
    estimateRepo.getAssignmentForEstimate(job.id),
    estimateRepo.getInsuranceWorkflowForEstimate(job.id),
  ])
  return getCaseInsurer(job, { assignment, officeId: insuranceCase?.officeId })
}
