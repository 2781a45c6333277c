import { patchSubcontractorRecord } from '../../data/contacts/partnerRecords'
import { holdReportNumbers } from '../../data/numbering/nextReportNumber'
import type { PartyId } from '../../data/records/stamp'
import type { SubcontractorRecord } from '../../data/records/subcontractor'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { useMasterLists } from '../../data/state/masterLists'
import { generateUniqueSubPrefix } from '../../data/subWork/subPrefix'
import { allocateNextSubReportNumber } from '../../data/subWork/subReportNumber'
import { loadEstimatesList, useJobList } from '../../lists/loadEstimatesList'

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

/**
 * Offers the next number of a subcontractor. `store` saves the job under it and notes that with
 * `noteGivenNumber`. Until it is done nobody else gets a number, so it must not wait for the user.
 * Nothing where the subcontractor is gone.
 */
export const withNextSubNumber = <Result>(
  subId: PartyId,
  store: (reportNumber: string, sub: SubcontractorRecord) => Promise<Result>,
) =>
  holdReportNumbers(async () => {
    const sub = ensureSubPrefix(subId)
    if (!sub?.assignedRapportPrefix) return undefined
    const { assignedRapportPrefix, assignedRapportCounter = 0 } = sub
    const highest = await estimateRepo.getMaxReportNumber(assignedRapportPrefix)
    const counted = { ...sub, assignedRapportCounter: Math.max(assignedRapportCounter, highest) }
    return store(allocateNextSubReportNumber(counted, await listNumberedJobs()).number, sub)
  })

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

/** A job that nobody has seen under its number gives it back, if none was given out after it. */
export function takeNumberBack(reportNumber: string, subId: PartyId) {
  givenOut.delete(reportNumber)
  const sub = findSubcontractor(subId)
  const counter = sub && readCounter(reportNumber, sub)
  if (counter && counter === sub.assignedRapportCounter) {
    patchSubcontractor(subId, { assignedRapportCounter: counter - 1 })
  }
}
