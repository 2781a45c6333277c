import type { EstimateRecord } from '../types/estimate'
import type { SubcontractorRecord } from '../types/subcontractor'

export const formatSubReportNumber = (prefix: string, counter: number) =>
  `${prefix}${String(counter).padStart(3, '0')}`

/** 0 for a number that doesn't begin with the prefix, or holds more than a number behind it. */
function counterOf(number: string | undefined, prefix: string) {
  const digits = number?.startsWith(prefix) ? number.slice(prefix.length) : ''
  return /^\d+$/.test(digits) ? Number(digits) : 0
}

/** The next report number of a subcontractor, and his record that remembers it. */
export function allocateNextSubReportNumber(
  sub: SubcontractorRecord,
  jobs: readonly EstimateRecord[],
) {
  const { assignedRapportPrefix: prefix, assignedRapportCounter = 0 } = sub
  if (!prefix) throw new Error('allocateNextSubReportNumber: assignedRapportPrefix missing')
  let highest = assignedRapportCounter
  for (const { reportNumber, subJobOrigin, originatedBySub } of jobs) {
    const partners = subJobOrigin?.originalReportNumber ?? originatedBySub?.subRapportNumber
    highest = Math.max(highest, counterOf(reportNumber, prefix), counterOf(partners, prefix))
  }
  const counter = highest + 1
  return {
    number: formatSubReportNumber(prefix, counter),
    updatedSub: { ...sub, assignedRapportCounter: counter, updatedAt: Date.now() },
  }
}
