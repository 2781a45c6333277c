import { auditService } from '../../data/audit/auditService'
import type { NewAuditEvent } from '../../data/audit/logActivity'
import { useSettings } from '../../data/state/settings'

export function logContactsEvent(event: Omit<NewAuditEvent, 'actorType' | 'region'>) {
  const { region = 'CH' } = useSettings.getState()
  void auditService.logActivity({ ...event, actorType: 'user', region })
}
