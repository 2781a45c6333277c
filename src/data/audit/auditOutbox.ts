import { hasHostFileSystem } from '../../host/detect'
import type { AuditLine } from '../records/audit'
import { addAuditOutbox } from '../repository/auditOutbox'

/** The work folder gets the line as soon as it takes one. Returns at once. */
export function enqueueAuditOutbox(line: AuditLine) {
  if (!hasHostFileSystem()) return
  addAuditOutbox(line).catch((failure) =>
    console.warn('[auditOutbox] the work folder will miss a line', failure),
  )
}
