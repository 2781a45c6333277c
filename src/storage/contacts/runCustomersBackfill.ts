import { mergeByIdNewestWins } from '../../records/contacts/mergeByIdNewestWins'
import type { AuditActor } from '../../records/types/audit'
import { auditService } from '../audit/auditService'
import { storeMasterList, useMasterLists } from '../stores/masterLists'
import { readStoredSettings } from '../stores/settings'
import { customersMergeMigration } from './mergeWithVault'

/** Who asked for it, and what the log says. */
type Run = AuditActor & {
  source: string
  /** Followed by the counts. */
  done: string
  failed: string
}

const BY_HAND: Run = {
  actorId: 'user:customers-backfill-manual',
  actorName: 'Adressbuch-Abgleich (manuell)',
  actorType: 'user',
  source: 'manual-speicher',
  done: 'Adressbuch manuell mit Arbeitsordner abgeglichen',
  failed: 'Adressbuch-Abgleich konnte den Arbeitsordner nicht lesen.',
}

export const AT_START: Run = {
  actorId: 'system:customers-backfill',
  actorName: 'Adressbuch-Abgleich',
  actorType: 'system',
  source: 'launch-scan',
  done: 'Adressbuch-Abgleich aus Arbeitsordner',
  failed:
    'Adressbuch-Abgleich konnte den Arbeitsordner nicht lesen — Wiederholung beim nächsten Start.',
}

/** Loads the customers of the work folder, however often they were loaded before. */
export async function runCustomersBackfill({ source, done, failed, ...actor }: Run = BY_HAND) {
  const local = useMasterLists.getState().customers
  const { merged, changed, vaultReadOk } = await customersMergeMigration(local)
  // Someone may have been saved while the folder was read.
  if (changed) storeMasterList('customers', (list) => mergeByIdNewestWins(list, merged))
  const [localCount, mergedCount] = [local.length, merged.length]
  void auditService.logActivity({
    ...actor,
    entityType: 'settings',
    entityId: 'customers-backfill',
    eventCategory: 'system',
    eventName: 'customers.backfill_run',
    region: readStoredSettings().region ?? 'CH',
    severity: vaultReadOk ? 'info' : 'warning',
    summary: vaultReadOk ? `${done}: lokal ${localCount} → übernommen ${mergedCount}` : failed,
    metadata: { source, vaultReadOk, localCount, mergedCount, changed },
  })
  return { merged: mergedCount, changed, vaultReadOk }
}
