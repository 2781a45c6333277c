import { patchAuftraggeberRecord, readStoredAuftraggeber } from '../../data/contacts/partnerRecords'
import { holdReportNumbers, nextReportNumber } from '../../data/numbering/nextReportNumber'
import type { PartyId } from '../../data/records/stamp'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { useSettings } from '../../data/state/settings'
import { formatSubReportNumber } from '../../data/subWork/subReportNumber'
import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { countPast } from '../../jobs/issueReportNumber'

/** A job in the archive doesn't hold its number. */
async function isTaken(number: string) {
  const jobs = await estimateRepo.listJobsNumbered(number)
  return jobs.some(({ isArchived, reportNumber }) => !isArchived && reportNumber === number)
}

type Chosen = {
  number: string
  /** Notes that the number is in use, once it is. */
  count?: () => void
}

const findPrincipal = (id: PartyId) => readStoredAuftraggeber().find((row) => row.id === id)

/** The next number of the series that was agreed with the principal. */
async function takeFromSeries(principalId: PartyId, prefix: string): Promise<Chosen> {
  const counterOf = () => findPrincipal(principalId)?.subRapportCounter ?? 0
  let counter = counterOf() + 1
  while (await isTaken(formatSubReportNumber(prefix, counter))) counter += 1
  return {
    number: formatSubReportNumber(prefix, counter),
    count() {
      const subRapportCounter = Math.max(counterOf(), counter)
      patchAuftraggeberRecord(readStoredAuftraggeber(), principalId, { subRapportCounter })
    },
  }
}

async function chooseNumber(sent: string, principalId: PartyId): Promise<Chosen> {
  const isFree = sent !== '' && !(await isTaken(sent))
  // Given out by the principal for this workshop, so both speak of the same one.
  if (isFree && sent.startsWith('SUB-')) return { number: sent }
  const prefix = findPrincipal(principalId)?.actualRapportPrefix
  if (prefix) return takeFromSeries(principalId, prefix)
  if (isFree) return { number: sent }
  const type = DOCUMENT_TYPES.SUB_WORK_REPORT
  const next = await nextReportNumber(useSettings.getState(), type)
  return { number: next.reportNumber, count: () => countPast(next, type) }
}

/**
 * Gives a new job of a principal a number that no other job has, if possible that of the principal.
 * `store` saves it; nobody else gets a number meanwhile, in any window.
 */
export const numberReceivedJob = <Result>(
  sent: string | undefined,
  principalId: PartyId,
  store: (reportNumber: string) => Promise<Result>,
) =>
  holdReportNumbers(async () => {
    const { number, count } = await chooseNumber(sent?.trim() ?? '', principalId)
    const result = await store(number)
    count?.()
    return result
  })
