import { hasHostFileSystem } from '../../host/detect'
import type { AuditLine } from '../../records/types/audit'
import { writeTogether } from '../../utils/writeTogether'
import { addAuditOutbox } from '../repository/auditOutbox'

const add = writeTogether((lines: readonly AuditLine[]) => addAuditOutbox(...lines))

/** The work folder gets the line as soon as it takes one. Returns at once. */
export function enqueueAuditOutbox(line: AuditLine) {
  if (!hasHostFileSystem()) return
  add(line).catch((failure) =>
    console.warn('[auditOutbox] the work folder will miss a line', failure),
  )
}
