/*
 * Gathers the number of audit entries that came in from other devices and tells the history about
 * them roughly once an hour. The running count and the time of the last entry lie in app storage,
 * so both outlive a restart. A call adds its number; when the hour is up, the count goes back to
 * zero and the sum is logged as a reseal event.
 */
import { isRecord } from '../../engine/values'
import { auditLog } from '../../locales/de/auditLog'
import { auditService } from '../../storage/audit/auditService'
import { AUDIT_CHAIN_RESEALED_EVENT } from '../../storage/audit/verifyChain'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/** A line for each import would make the other devices import that in turn. */
const SEAL_EVERY_MS = 60 * 60 * 1000

const KEY = 'xqb_pdr_unsealed_imports'

async function readUnsealed() {
  const stored = await getAppStorage(KEY)
  const { count, sealedAt } = isRecord(stored) ? stored : {}
  // What is missing or no number becomes 0, so without a stored state the first import is due at
  // once.
  return { count: Number(count) || 0, sealedAt: Number(sealedAt) || 0 }
}

/** Tells the history how many events of other devices have joined it since it last said so. */
export async function sealImports(imported: number, region = 'CH') {
  const { count, sealedAt } = await readUnsealed()
  const importedAuditEntries = count + imported
  // A call with 0 imports still goes on while a count is left over.
  if (importedAuditEntries === 0) return
  // The absolute difference keeps a clock that was set back far from blocking entries until it
  // catches up. With 3 stored and 4 imported 20 minutes after the last entry, 7 is stored and
  // nothing logged.
  const isDue = Math.abs(Date.now() - sealedAt) >= SEAL_EVERY_MS
  await setAppStorage(
    KEY,
    isDue ? { count: 0, sealedAt: Date.now() } : { count: importedAuditEntries, sealedAt },
  )
  if (!isDue) return
  await logSeal(
    'audit-chain-reseal',
    region,
    fillPlaceholders(auditLog.logSealedAfterSync, { n: importedAuditEntries }),
    { cause: 'vault_sync', importedAuditEntries },
  )
}

export const logSeal = (entityId: string, region = 'CH', summary: string, metadata: object) =>
  auditService.logActivity({
    entityType: 'settings',
    entityId,
    eventCategory: 'system',
    eventName: AUDIT_CHAIN_RESEALED_EVENT,
    actorId: 'system:vault-sync',
    actorName: auditLog.actorSync,
    actorType: 'system',
    region,
    severity: 'audit',
    summary,
    metadata: { ...metadata },
  })
