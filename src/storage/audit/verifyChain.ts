import type { AuditEvent } from '../../records/types/audit'
import { errorText } from '../../utils/errorText'
import { db } from '../database'
import { isChainBroken, isImported } from './auditChain'
import { iterateLogsChunked } from './readActivityLog'

type ChainBreak = {
  entryId: string
  timestamp: string
  entityType: string
  entityId: string
  eventName: string
  summary: string
  actorName: string
}

export type ChainVerification = {
  valid: boolean
  totalEntries: number
  importedEntries: number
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

const describeBreak = (event: AuditEvent): ChainBreak => ({
  entryId: event.id,
  timestamp: event.timestamp,
  entityType: event.entityType ?? '',
  entityId: event.entityId ?? '',
  eventName: event.eventName ?? '',
  summary: event.summary ?? '',
  actorName: event.actorName ?? '',
})

async function checkChain() {
  const seals = await listReseals()
  const resealEvents = seals.map((seal) => ({
    timestamp: seal.timestamp,
    cause: causeOf(seal),
    actorName: seal.actorName || 'system',
  }))
  const result = { ...emptyResult(), resealEvents }
  const sealTime = seals.findLast(acceptsBreaks)?.timestamp ?? ''
  let newer: AuditEvent | undefined
  for await (const page of iterateLogsChunked()) {
    for (const event of page) {
      result.totalEntries += 1
      if (isImported(event)) result.importedEntries += 1
      if (newer && newer.timestamp > sealTime && isChainBroken(newer, event)) {
        result.unexplainedBreaks.push(describeBreak(newer))
      }
      newer = event
    }
  }
  result.unexplainedBreaks.reverse()
  return { ...result, valid: result.unexplainedBreaks.length === 0 }
}

/** Whether each event still follows the one that it was written after. Never fails. */
export async function verifyChain(): Promise<ChainVerification> {
  try {
    return await checkChain()
  } catch (failure) {
    return { ...emptyResult(), valid: false, error: errorText(failure) }
  }
}
