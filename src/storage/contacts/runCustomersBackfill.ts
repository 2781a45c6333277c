/*
 * Merges the stored customers with those of the work folder, stores the result if it brought
 * something new, and writes one entry to the audit log. A run started by hand and one at launch
 * take the same path and differ only in the actor and texts they pass. The folder is read between
 * taking the local list and storing, so the store step merges again with the list of that moment.
 */
import { auditLog } from '../../locales/de/auditLog'
import { mergeByIdNewestWins } from '../../records/contacts/mergeByIdNewestWins'
import type { AuditActor } from '../../records/types/audit'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { auditService } from '../audit/auditService'
import { storeMasterList, useMasterLists } from '../stores/masterLists'
import { readStoredSettings } from '../stores/settings'
import { customersMergeMigration } from './mergeWithVault'

/** Who asked for it, and what the log says. */
type Run = AuditActor & {
  /**
   * Goes into the metadata of the log entry, while `done` and `failed` are its possible summaries.
   */
  source: string
  done: string
  failed: string
}

const BY_HAND: Run = {
  actorId: 'user:customers-backfill-manual',
  actorName: auditLog.actorContactsCompareByHand,
  actorType: 'user',
  source: 'manual-speicher',
  done: auditLog.logContactsComparedByHand,
  failed: auditLog.logContactsUnread,
}

export const AT_START: Run = {
  actorId: 'system:customers-backfill',
  actorName: auditLog.actorContactsCompare,
  actorType: 'system',
  source: 'launch-scan',
  done: auditLog.logContactsCompared,
  failed: auditLog.logContactsUnreadYet,
}

/** Loads the customers of the work folder, however often they were loaded before. */
export async function runCustomersBackfill({ source, done, failed, ...actor }: Run = BY_HAND) {
  // A snapshot: `localCount` and `changed` refer to this list, even if customers are saved during
  // the read.
  const local = useMasterLists.getState().customers
  const { merged, changed, vaultReadOk } = await customersMergeMigration(local)
  // Someone may have been saved while the folder was read.
  if (changed) storeMasterList('customers', (list) => mergeByIdNewestWins(list, merged))
  const [localCount, mergedCount] = [local.length, merged.length]
  // Not awaited, so the result does not wait for the log entry. An unsettled folder is logged as a
  // warning with the `failed` text, which has no counts filled in.
  void auditService.logActivity({
    ...actor,
    entityType: 'settings',
    entityId: 'customers-backfill',
    eventCategory: 'system',
    eventName: 'customers.backfill_run',
    region: readStoredSettings().region ?? 'CH',
    severity: vaultReadOk ? 'info' : 'warning',
    summary: vaultReadOk
      ? fillPlaceholders(done, { local: localCount, merged: mergedCount })
      : failed,
    metadata: { source, vaultReadOk, localCount, mergedCount, changed },
  })
  // The size of the merge result. The stored list can be longer if a customer was added meanwhile.
  return { merged: mergedCount, changed, vaultReadOk }
}
