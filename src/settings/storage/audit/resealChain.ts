import { buildUserActor } from '../../../data/audit/auditActors'
import { auditService } from '../../../data/audit/auditService'
import type { AppSettings } from '../../../data/records/settings'

/** The check passes over everything before this event, which itself tells who accepted what. */
export const resealChain = ({ company, region = 'CH' }: AppSettings, acceptedBreaks: number) =>
  auditService.logActivity({
    ...buildUserActor(company || 'User'),
    entityType: 'settings',
    entityId: 'audit-chain-reseal',
    eventCategory: 'system',
    eventName: 'audit.chain_resealed',
    region,
    severity: 'audit',
    summary: `Audit-Kette manuell versiegelt (${acceptedBreaks} Brüche akzeptiert)`,
    metadata: { cause: 'manual_reseal', acceptedBreaks },
  })
