import type { AuditEvent } from '../../records/types/audit'
import { sha256Hex } from '../../utils/sha256'

/** The next event carries it, so that a row that is removed or changed later leaves a trace. */
export const chainHashOf = ({ id, timestamp, eventName, entityId }: AuditEvent) =>
  sha256Hex([id, timestamp, eventName, entityId].join(''))

export const isImported = (event: AuditEvent) => Boolean(event.metadata?._importedAt)

/** As this application writes it. An import brings any text, and then it sorts anywhere. */
const OWN_TIME = /^2\d{3}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/

/** Rows from elsewhere stand between those of this device without belonging to its chain. */
export const isInChain = (event: AuditEvent) => !isImported(event) && OWN_TIME.test(event.timestamp)

export const isChainBroken = (newer: AuditEvent, older: AuditEvent) =>
  Boolean(newer.prevHash) &&
  isInChain(newer) &&
  isInChain(older) &&
  newer.prevHash !== chainHashOf(older)
