import type { AppSettings } from '../../../records/types/settings'
import { buildUserActor } from '../../../storage/audit/auditActors'
import { auditService } from '../../../storage/audit/auditService'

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
