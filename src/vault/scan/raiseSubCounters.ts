import { stampRow } from '../../records/contacts/changedRow'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { iterateJobs } from '../../storage/repository/jobs'

/** Read in pieces: more would hold up who is typing. */
const PAGE_SIZE = 100

const SUB_NUMBER = /^(SUB-[A-Z]{3}-)(\d+)$/

const numbersOf = ({ reportNumber, subJobOrigin, originatedBySub }: EstimateRecord) => [
  reportNumber,
  subJobOrigin?.originalReportNumber ?? originatedBySub?.subRapportNumber,
]

/**
 * Another device may have taken in reports of a subcontractor under higher numbers than are known
 * here: the next one goes on behind them. Null when nothing changes.
 */
export async function raiseSubCounters(subcontractors: readonly SubcontractorRecord[]) {
  if (!subcontractors.some((row) => row.assignedRapportPrefix)) return null
  const highest = new Map<string, number>()
  for await (const page of iterateJobs(PAGE_SIZE)) {
    for (const number of page.flatMap(numbersOf)) {
      const [, prefix, digits] = SUB_NUMBER.exec(number ?? '') ?? []
      if (prefix) highest.set(prefix, Math.max(Number(digits), highest.get(prefix) ?? 0))
    }
  }
  let isRaised = false
  const raised = subcontractors.map((row) => {
    const found = highest.get(row.assignedRapportPrefix ?? '') ?? 0
    if (found <= (row.assignedRapportCounter ?? 0)) return row
    isRaised = true
    return stampRow({ ...row, assignedRapportCounter: found }, row)
  })
  return isRaised ? raised : null
}
