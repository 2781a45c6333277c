/*
 * Turns the audit log in a partner's manifest into history events of the job here. Each event gets
 * a new id and this job's id, while its old id, the sender and the time of import are noted in the
 * metadata.
 */
import { isRecord } from '../../engine/values'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import type { AuditEvent } from '../../records/types/audit'
import { isValidDate } from '../../utils/days'
import { stringOrEmpty } from '../../utils/texts'
import { generateUUID } from '../../utils/uuid'

/** As many as the writer puts into a report. */
const MAX_EVENTS = 200

/**
 * A category that isn't in this list becomes 'document' below.
 */
const CATEGORIES: readonly AuditEvent['eventCategory'][] = [
  'lifecycle',
  'document',
  'status',
  'email',
  'pdf',
  'system',
  'note',
]

const SEVERITIES: readonly AuditEvent['severity'][] = ['info', 'warning', 'audit']

/**
 * A number is no time here, even one that Date could read.
 */
const isTime = (text: unknown) => typeof text === 'string' && isValidDate(new Date(text))

/** What the subcontractor did with his report, told in the history of the job here. */
export function readReportedHistory(
  { subAuditLog = [], sender }: PartnerManifest,
  { jobId, region, importedAt }: { jobId: string; region: string; importedAt: string },
): AuditEvent[] {
  const subCompany = sender.company ?? ''
  const prefix = `[Sub: ${subCompany}] `
  // Cut first and filtered afterwards: if 10 of the first 200 events have no readable time, 190
  // remain, and none moves up from behind.
  const readable = subAuditLog.slice(0, MAX_EVENTS).filter(({ timestamp }) => isTime(timestamp))
  // A text that already begins with the prefix isn't marked twice: '[Sub: S AG] Sent' stays as it
  // is.
  const withSender = (text: string) => (text.startsWith(prefix) ? text : `${prefix}${text}`)
  return readable.map((event) => {
    // If empty, the key is left out below, so no bare prefix is stored.
    const told = stringOrEmpty(event.told)
    return {
      id: generateUUID(),
      timestamp: stringOrEmpty(event.timestamp),
      prevHash: stringOrEmpty(event.prevHash),
      entityType: 'estimate',
      entityId: jobId,
      actorId: stringOrEmpty(event.actorId),
      actorName: stringOrEmpty(event.actorName),
      actorType: stringOrEmpty(event.actorType),
      eventCategory: CATEGORIES.find((name) => name === event.eventCategory) ?? 'document',
      eventName: stringOrEmpty(event.eventName),
      region: stringOrEmpty(event.region) || region,
      severity: SEVERITIES.find((name) => name === event.severity) ?? 'info',
      summary: withSender(stringOrEmpty(event.summary)),
      ...(told && { told: withSender(told) }),
      metadata: {
        ...(isRecord(event.metadata) && event.metadata),
        // It is no part of the chain of this device.
        _importedAt: importedAt,
        _importedFromSub: {
          subCompany,
          subSenderId: sender.senderId ?? null,
          originalEntryId: stringOrEmpty(event.id),
        },
      },
    }
  })
}
