import type { AuditEvent } from '../../records/types/audit'
import { errorText } from '../../utils/errorText'
import { db } from '../database'
import { readInPages } from '../repository/newestFirst'
import { isImported } from './auditChain'
import { readChainHead } from './chainHead'
import { type ChainBreak, followChain } from './followChain'

export type ChainVerification = {
  valid: boolean
  totalEntries: number
  importedEntries: number
  /** Own lines that were compared as a whole, and older ones of which only the order is known. */
  wholeEntries: number
  orderedEntries: number
  /** Oldest first, as the breaks. */
  resealEvents: { timestamp: string; cause: string; actorName: string }[]
  unexplainedBreaks: ChainBreak[]
  /** The check itself failed. */
  error?: string
}

const emptyResult = (): ChainVerification => ({
  valid: true,
  totalEntries: 0,
  importedEntries: 0,
  wholeEntries: 0,
  orderedEntries: 0,
  resealEvents: [],
  unexplainedBreaks: [],
})

export const AUDIT_CHAIN_RESEALED_EVENT = 'audit.chain_resealed'

const listReseals = () =>
  db.activity_logs.where('eventName').equals(AUDIT_CHAIN_RESEALED_EVENT).sortBy('timestamp')

const causeOf = ({ metadata }: AuditEvent) => String(metadata?.cause || 'unknown')

/**
 * What joins the log by itself, from other devices, accepts nothing: else a removed event would be
 * forgotten as soon as anybody works elsewhere.
 */
const acceptsBreaks = (seal: AuditEvent) =>
  !isImported(seal) && !['vault_sync', 'mojibake_heal'].includes(causeOf(seal))

/** What a user has accepted. Seals of earlier releases accept all older breaks that those could find. */
function readAccepted(seals: readonly AuditEvent[]) {
  const accepting = seals.filter(acceptsBreaks)
  const sealTime = accepting.findLast(({ prevLineHash }) => prevLineHash === undefined)?.timestamp
  const keys = new Set(
    accepting.flatMap(({ metadata }) =>
      Array.isArray(metadata?.accepted) ? metadata.accepted.map(String) : [],
    ),
  )
  return ({ key, timestamp, isOfOrder }: ChainBreak) =>
    keys.has(key) || (isOfOrder === true && timestamp <= (sealTime ?? ''))
}

/** What is logged meanwhile is left out. */
const readLog = () =>
  db.transaction('r', db.activity_logs, db.appStorage, async () => {
    const ids = await db.activity_logs.orderBy('timestamp').primaryKeys()
    return { ids: ids.reverse(), head: await readChainHead() }
  })

async function checkChain(): Promise<ChainVerification> {
  const seals = await listReseals()
  const resealEvents = seals.map((seal) => ({
    timestamp: seal.timestamp,
    cause: causeOf(seal),
    actorName: seal.actorName || 'system',
  }))
  const result = { ...emptyResult(), resealEvents }
  const { ids, head } = await readLog()
  const chain = followChain(head)
  for await (const page of readInPages(db.activity_logs, ids, 1000)) {
    for (const event of page) {
      result.totalEntries += 1
      if (isImported(event)) result.importedEntries += 1
      chain.add(event)
    }
  }
  const { breaks, lacking, isCut, wholeEntries, orderedEntries } = chain.end()
  const isSound = breaks.length === 0 && !lacking
  // The retention may have archived lines since.
  if (!isSound && (await readChainHead())?.oldest !== head?.oldest) return checkChain()
  const isAccepted = readAccepted(seals)
  const unexplainedBreaks = breaks.filter((found) => !isAccepted(found))
  if (lacking && (isCut || unexplainedBreaks.length === 0)) unexplainedBreaks.push(lacking)
  unexplainedBreaks.reverse()
  const valid = unexplainedBreaks.length === 0
  return { ...result, wholeEntries, orderedEntries, unexplainedBreaks, valid }
}

/** Whether each event still stands as it was written, after the one that it was written after. Never fails. */
export async function verifyChain(): Promise<ChainVerification> {
  try {
    return await checkChain()
  } catch (failure) {
    return { ...emptyResult(), valid: false, error: errorText(failure) }
  }
}
