/*
 * Completes an event with actor type and region and passes it to the audit log; callers don't wait
 * for it.
 */
import { auditService } from '../../storage/audit/auditService'
import type { NewAuditEvent } from '../../storage/audit/logActivity'
import { useSettings } from '../../storage/stores/settings'

export function logContactsEvent(event: Omit<NewAuditEvent, 'actorType' | 'region'>) {
  const { region = 'CH' } = useSettings.getState()
  void auditService.logActivity({ ...event, actorType: 'user', region })
}
