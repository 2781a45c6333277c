import { loadEstimatesList, useJobList } from '../../lists/loadEstimatesList'
import { generateUniqueSubPrefix } from '../../records/subWork/subPrefix'
import {
  allocateNextSubReportNumber,
  formatSubReportNumber,
} from '../../records/subWork/subReportNumber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PartyId } from '../../records/types/stamp'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { patchSubcontractorRecord } from '../../storage/contacts/partnerRecords'
import { holdReportNumbers } from '../../storage/numbering/nextReportNumber'
import { giveBackSharedNumber, takeSharedNumber } from '../../storage/numbering/sharedNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useMasterLists } from '../../storage/stores/masterLists'

export const findSubcontractor = (id: PartyId | undefined) =>
  useMasterLists.getState().subcontractors.find((sub) => sub.id === id)

const patchSubcontractor = (id: PartyId, patch: Partial<SubcontractorRecord>) =>
  patchSubcontractorRecord(useMasterLists.getState().subcontractors, id, patch).find(
    (sub) => sub.id === id,
  )

/** Every subcontractor has a series of his own, drawn when he is given his first job. */
export function ensureSubPrefix(id: PartyId) {
  const sub = findSubcontractor(id)
  if (!sub || sub.assignedRapportPrefix) return sub
  const { subcontractors } = useMasterLists.getState()
  const inUse = subcontractors.map(({ assignedRapportPrefix }) => assignedRapportPrefix)
  return patchSubcontractor(id, { assignedRapportPrefix: generateUniqueSubPrefix(inUse) })
}

/** Reports of his own stand under his numbers too, and no index has those. */
async function listNumberedJobs() {
  await loadEstimatesList()
  return useJobList.getState().jobs ?? (await estimateRepo.list())
}

/** A number of the series that nobody else gets, on no device that shares the work folder. */
async function takeSubNumber(sub: SubcontractorRecord) {
  const { assignedRapportPrefix: prefix = '', assignedRapportCounter = 0 } = sub
  const highest = await estimateRepo.getMaxReportNumber(prefix)
  const counted = { ...sub, assignedRapportCounter: Math.max(assignedRapportCounter, highest) }
  const { number } = allocateNextSubReportNumber(counted, await listNumberedJobs())
  return formatSubReportNumber(prefix, await takeSharedNumber(prefix, readCounter(number, sub)))
}

/**
 * Offers the next number of a subcontractor. `store` saves the job under the one that it takes and notes that
 * with `noteGivenNumber`. Until it is done nobody else gets a number, so it must not wait for the user.
 * Nothing where the subcontractor is gone.
 */
export const withNextSubNumber = <Result>(
  subId: PartyId,
  store: (takeNumber: () => Promise<string>, sub: SubcontractorRecord) => Promise<Result>,
) =>
  holdReportNumbers(async () => {
    const sub = ensureSubPrefix(subId)
    return sub?.assignedRapportPrefix ? store(() => takeSubNumber(sub), sub) : undefined
  })

/** Under which number of his series he has had the job before: his reports still name it so. */
export async function findKnownNumber(
  { id, reportNumber, previousDocumentNumber }: EstimateRecord,
  { assignedRapportPrefix: prefix = '' }: SubcontractorRecord,
) {
  const known = [reportNumber, previousDocumentNumber].find((number) => number?.startsWith(prefix))
  if (!known || known === reportNumber) return known
  const isTaken = (await listNumberedJobs()).some(
    (job) =>
      job.id !== id && [job.reportNumber, job.originatedBySub?.subRapportNumber].includes(known),
  )
  return isTaken ? undefined : known
}

/** Numbers that were given out since the application was started, and to whom. */
const givenOut = new Map<string, PartyId>()

const readCounter = (reportNumber: string, { assignedRapportPrefix = '' }: SubcontractorRecord) =>
  Number(reportNumber.slice(assignedRapportPrefix.length))

export function noteGivenNumber(reportNumber: string, sub: SubcontractorRecord) {
  if (sub.id === undefined) return
  givenOut.set(reportNumber, sub.id)
  patchSubcontractor(sub.id, { assignedRapportCounter: readCounter(reportNumber, sub) })
}

export const isFreshNumber = (reportNumber: string | undefined, subId: PartyId | undefined) =>
  subId !== undefined && givenOut.get(reportNumber ?? '') === subId

/** Whoever gets a job again knows it by its number, which then stays with it. */
export const keepNumber = (reportNumber: string) => givenOut.delete(reportNumber)

/** A job that nobody has seen under its number gives it back, if none was given out after it. */
export function takeNumberBack(reportNumber: string, subId: PartyId) {
  givenOut.delete(reportNumber)
  const sub = findSubcontractor(subId)
  const counter = sub && readCounter(reportNumber, sub)
  if (counter && counter === sub.assignedRapportCounter) {
    patchSubcontractor(subId, { assignedRapportCounter: counter - 1 })
    void giveBackSharedNumber(sub.assignedRapportPrefix ?? '', counter)
  }
}
