import type { AuditEvent } from '../../records/types/audit'
import { canonicalJson } from '../../utils/json'
import { sha256Hex } from '../../utils/sha256'

/** Where a line stands: all that earlier releases know of the one before. */
export const chainHashOf = ({ id, timestamp, eventName, entityId }: AuditEvent) =>
  sha256Hex([id, timestamp, eventName, entityId].join(''))

/** As it stands in files too. An import adds its mark to lines that are here already. */
export function lineHashOf({ metadata, ...line }: AuditEvent) {
  const { _importedAt, ...facts } = metadata ?? {}
  return sha256Hex(canonicalJson({ ...line, ...(metadata && { metadata: facts }) }))
}

/** How the next line names this one. */
export type ChainNames = { prevHash?: string; prevLineHash: string }

export const nameLine = (line: AuditEvent): ChainNames => ({
  prevHash: chainHashOf(line),
  prevLineHash: lineHashOf(line),
})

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
