import { auditService } from '../storage/audit/auditService'
import type { NewAuditEvent } from '../storage/audit/logActivity'
import { useSettings } from '../storage/stores/settings'

type Told = Pick<
  NewAuditEvent,
  'entityType' | 'entityId' | 'eventName' | 'summary' | 'told' | 'metadata'
>

/** What the program has mended by itself stands in the history, under the name of the repair. */
export const logRepair = (repair: string, event: Told & Partial<NewAuditEvent>) =>
  auditService.logActivity({
    eventCategory: 'system',
    actorId: `system:${repair}`,
    actorName: 'Zelvano',
    actorType: 'system',
    region: useSettings.getState().region ?? 'CH',
    severity: 'info',
    ...event,
  })
