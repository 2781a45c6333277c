import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { countPast } from '../../jobs/issueReportNumber'
import { findPrincipal, isNumberTaken, takeFromSeries } from '../../jobs/subWork/principalSeries'
import type { PartyId } from '../../records/types/stamp'
import { holdReportNumbers, takeReportNumber } from '../../storage/numbering/nextReportNumber'
import { useSettings } from '../../storage/stores/settings'

type Chosen = {
  number: string
  /** Notes that the number is in use, once it is. */
  count?: () => void
}

async function chooseNumber(sent: string, principalId: PartyId): Promise<Chosen> {
  const isFree = sent !== '' && !(await isNumberTaken(sent))
  // Given out by the principal for this workshop, so both speak of the same one.
  if (isFree && sent.startsWith('SUB-')) return { number: sent }
  if (findPrincipal(principalId)?.actualRapportPrefix) return takeFromSeries(principalId)
  if (isFree) return { number: sent }
  const type = DOCUMENT_TYPES.SUB_WORK_REPORT
  const next = await takeReportNumber(useSettings.getState(), type)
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
