/*
 * Writes an event of the audit archive into the activity log, under one fixed settings entity and
 * a system actor, with a shallow copy of the metadata.
 */
import { auditLog } from '../../locales/de/auditLog'
import { logActivity } from './logActivity'

export const logArchiveEvent = (eventName: string, summary: string, metadata: object) =>
  logActivity({
    entityType: 'settings',
    entityId: 'audit-archive',
    eventCategory: 'system',
    eventName,
    actorId: 'system:archive',
    actorName: auditLog.actorArchive,
    actorType: 'system',
    region: 'CH',
    severity: 'audit',
    summary,
    metadata: { ...metadata },
  })
