import type { AuditEvent } from '../../records/types/audit'
import { db } from '../database'
import { type ChainNames, isInChain, nameLine } from './auditChain'

/**
 * What the log of this device has to look like, kept apart from it: else nobody could tell that lines are
 * missing at either end. It is written in the transaction that changes the log.
 */
export type ChainHead = ChainNames & {
  /** Own lines that are here. */
  count: number
  /** When the oldest of them was written. */
  oldest?: string
  /** When the last of them was written. */
  newest?: string
  /** From then on each line names the whole one before. */
  since: string
}

export const CHAIN_HEAD_KEY = 'auditChainHead'

export async function readChainHead() {
  return (await db.appStorage.get(CHAIN_HEAD_KEY))?.value as ChainHead | undefined
}

export const putChainHead = (head: ChainHead) =>
  db.appStorage.put({ key: CHAIN_HEAD_KEY, value: head })

const ownLines = () => db.activity_logs.orderBy('timestamp').filter(isInChain)

/** The log as it stands counts as whole, but for lines that were invented before all others. */
async function countLines(since = '') {
  let count = 0
  let oldest: string | undefined
  await ownLines().each(({ timestamp }) => {
    count += 1
    if (timestamp >= since) oldest ??= timestamp
  })
  return { count, ...(oldest && { oldest }) }
}

/** Before the first line that names the whole one before, which is written at `since`. */
export async function beginChain(
  newest: AuditEvent | undefined,
  since: string,
): Promise<ChainHead> {
  // Then somebody has removed the head, and the next line tells.
  const isLost = newest?.prevLineHash !== undefined
  const names = newest ? nameLine(newest) : { prevLineHash: '' }
  return { ...names, ...(isLost && { prevLineHash: '' }), ...(await countLines()), since }
}

/** A user who accepts breaks also accepts what is missing at the old end. */
const acceptsLog = ({ metadata }: AuditEvent) => Array.isArray(metadata?.accepted)

export async function followLine(head: ChainHead, line: AuditEvent): Promise<ChainHead> {
  const { count, oldest = line.timestamp } = head
  const facts = acceptsLog(line) ? await countLines(oldest) : { count: count + 1, oldest }
  return { ...head, ...nameLine(line), ...facts, newest: line.timestamp }
}

const timesOf = (lines: readonly AuditEvent[]) =>
  lines
    .filter(isInChain)
    .map(({ timestamp }) => timestamp)
    .sort()

/** After their removal: they stand in the archive now. */
export async function noteArchived(lines: readonly AuditEvent[]) {
  const head = await readChainHead()
  const times = timesOf(lines)
  if (!head || times.length === 0) return
  const { oldest, ...rest } = head
  // A line that was missing before goes on missing.
  const isLeft = oldest !== undefined && !times.includes(oldest)
  const first = isLeft ? oldest : (await ownLines().first())?.timestamp
  await putChainHead({ ...rest, count: head.count - times.length, ...(first && { oldest: first }) })
}

/** After they came back from the archive. */
export async function noteRestored(lines: readonly AuditEvent[]) {
  const head = await readChainHead()
  const times = timesOf(lines)
  const [first] = times
  if (!head || !first) return
  const oldest = head.oldest && head.oldest < first ? head.oldest : first
  await putChainHead({ ...head, count: head.count + times.length, oldest })
}
