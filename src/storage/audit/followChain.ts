import type { AuditEvent } from '../../records/types/audit'
import { chainHashOf, isChainBroken, isInChain, lineHashOf } from './auditChain'
import type { ChainHead } from './chainHead'

/** `missing`: beside the named line. */
export type BreakKind = 'changed' | 'added' | 'missing'

export type ChainBreak = {
  kind: BreakKind
  /** Another one after each change: a break is accepted only as it stands. */
  key: string
  /** Between lines of earlier releases, whose seals accept it. */
  isOfOrder?: true
  entryId: string
  timestamp: string
  entityType: string
  entityId: string
  eventName: string
  actorName: string
} & Pick<AuditEvent, 'summary' | 'told' | 'metadata'>

/** So many lines in a row are taken for added ones; with more of them, others are missing. */
const MOST_ADDED = 50

function describeBreak(kind: BreakKind, line: Partial<AuditEvent>, proof: string): ChainBreak {
  const { id = '', timestamp = '', entityType = '', entityId = '' } = line
  const { eventName = '', summary = '', actorName = '', told, metadata } = line
  const place = { entryId: id, timestamp, entityType, entityId }
  const story = { eventName, summary, actorName, told, metadata }
  return { kind, key: `${kind} ${proof}`, ...place, ...story }
}

/** Compares the log with what its lines and its head say of it, from the newest line to the oldest. */
export function followChain(head: ChainHead | undefined) {
  const breaks: ChainBreak[] = []
  let [count, wholeEntries] = [0, 0]
  /** Whoever names the next line: the one after it, of the newest the head. */
  let naming: Partial<AuditEvent> | undefined = head
  let oldest: AuditEvent | undefined
  /** Lines that it doesn't name. */
  let strangers: AuditEvent[] = []
  let neighbour: AuditEvent | undefined

  const reportMissing = (line: Partial<AuditEvent>, proof: string) =>
    breaks.push(describeBreak('missing', line, proof))
  const report = (kind: BreakKind, line: AuditEvent) =>
    breaks.push(describeBreak(kind, line, lineHashOf(line)))

  function trust(line: AuditEvent) {
    wholeEntries += 1
    naming = line
    oldest = line
  }

  function compare(line: AuditEvent) {
    const isSame = lineHashOf(line) === naming?.prevLineHash
    if (!isSame && chainHashOf(line) !== naming?.prevHash) {
      strangers.push(line)
      if (strangers.length > MOST_ADDED) passGap()
      return
    }
    for (const stranger of strangers) report('added', stranger)
    strangers = []
    if (!isSame) report('changed', line)
    trust(line)
  }

  /** The named line doesn't come any more. */
  function passGap() {
    const [next, ...others] = strangers
    if (!next) return
    reportMissing(naming?.id ? naming : next, `${naming?.prevLineHash} ${lineHashOf(next)}`)
    strangers = []
    trust(next)
    for (const line of others) follow(line)
  }

  function follow(line: AuditEvent) {
    if (naming?.prevLineHash !== undefined) return compare(line)
    naming = line
    oldest = line
  }

  return {
    add(line: AuditEvent) {
      const isOwn = isInChain(line)
      // Lines of earlier releases name but the place of the one before.
      const isOrdered = naming?.prevLineHash === undefined
      if (isOrdered && neighbour && isChainBroken(neighbour, line)) {
        const found = describeBreak('missing', neighbour, String(neighbour.prevHash))
        breaks.push({ ...found, isOfOrder: true })
      }
      neighbour = line
      if (!isOwn) return
      count += 1
      const isBeforeAll = line.timestamp < (head?.oldest ?? '')
      const isUnnamed = line.prevLineHash === undefined && line.timestamp >= (head?.since ?? '~')
      if (isBeforeAll || isUnnamed) report('added', line)
      else follow(line)
    },
    end() {
      while (strangers.length > 0) passGap()
      const isHeadLost = !head && wholeEntries > 0
      const isCut = head && oldest && oldest.timestamp !== head.oldest
      const isIncomplete = head && count !== head.count
      const lack = describeBreak('missing', oldest ?? {}, head?.oldest ?? '')
      return {
        breaks,
        /** What the head misses. Whoever accepts breaks has the head begin anew, so no seal speaks of it. */
        lacking: isHeadLost || isCut || isIncomplete ? lack : undefined,
        /** The other breaks don't explain it. */
        isCut: Boolean(isHeadLost || isCut),
        wholeEntries,
        orderedEntries: count - wholeEntries,
      }
    },
  }
}
