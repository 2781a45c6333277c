import { getStatusLabel } from '../engine/documentTypes'
import type { TextTable } from '../locales/types'
import type { AuditEvent } from '../records/types/audit'

/** A change of status is stored in the words of the data, whatever language the user works in. */
export function writeSummary({ eventName, summary, metadata = {} }: AuditEvent, t: TextTable) {
  const { from, to } = metadata
  if (eventName !== 'status.changed' || typeof from !== 'string' || typeof to !== 'string')
    return summary
  const write = (status: string) => getStatusLabel(status, t)
  return summary.replace(`${from} → ${to}`, () => `${write(from)} → ${write(to)}`)
}
