import { auditLog } from '../../../locales/de/auditLog'
import type { AppSettings } from '../../../records/types/settings'
import { buildUserActor } from '../../../storage/audit/auditActors'
import { auditService } from '../../../storage/audit/auditService'
import type { ChainBreak } from '../../../storage/audit/followChain'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'

/** The check passes over these breaks as they are now. The event itself tells who accepted what. */
export const resealChain = (
  { company, region = 'CH' }: AppSettings,
  breaks: readonly ChainBreak[],
) =>
  auditService.logActivity({
    ...buildUserActor(company || 'User'),
    entityType: 'settings',
    entityId: 'audit-chain-reseal',
    eventCategory: 'system',
    eventName: 'audit.chain_resealed',
    region,
    severity: 'audit',
    summary: fillPlaceholders(auditLog.logSealedByHand, { n: breaks.length }),
    metadata: {
      cause: 'manual_reseal',
      acceptedBreaks: breaks.length,
      accepted: breaks.map(({ key }) => key),
    },
  })
