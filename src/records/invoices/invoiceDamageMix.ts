export type DamageMix = 'park' | 'hagel' | 'mix'

/** Report numbers of jobs; lines of manual invoices may carry any text. */
export const isJobTypeReportNumber = (reportNumber: string | null | undefined) =>
  /^(PARK|ARB|KOST)-/.test(reportNumber ?? '')

function damageKindOf(reportNumber: string, kind: string | null | undefined) {
  if (kind === 'park' || kind === 'hagel') return kind
  if (!isJobTypeReportNumber(reportNumber)) return undefined
  return reportNumber.startsWith('PARK-') ? 'park' : 'hagel'
}

/** What an invoice bills. `kinds` stand beside the numbers and win over what these say. */
export function deriveInvoiceDamageMix(
  reportNumbers: readonly string[],
  kinds: readonly (string | null | undefined)[] = [],
): DamageMix | null {
  if (reportNumbers.length === 0) return null
  const found = reportNumbers.map((number, index) => damageKindOf(number, kinds[index]))
  if (!found.includes('park')) return 'hagel'
  return found.includes('hagel') ? 'mix' : 'park'
}
