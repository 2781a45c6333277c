import { auditService } from '../audit/auditService'
import { storeMasterList, useMasterLists } from '../state/masterLists'
import { useSettings } from '../state/settings'
import { mergeByIdNewestWins } from './mergeByIdNewestWins'
import { customersMergeMigration } from './mergeWithVault'

/** Loads the customers of the work folder by hand, however often they were loaded before. */
export async function runCustomersBackfill() {
  const local = useMasterLists.getState().customers
  const { merged, changed, vaultReadOk } = await customersMergeMigration(local)
  // Someone may have been saved while the folder was read.
  if (changed) storeMasterList('customers', (list) => mergeByIdNewestWins(list, merged))
  const { region = 'CH' } = useSettings.getState()
  void auditService.logActivity({
    entityType: 'settings',
    entityId: 'customers-backfill',
    eventCategory: 'system',
    eventName: 'customers.backfill_run',
    actorId: 'user:customers-backfill-manual',
    actorName: 'Adressbuch-Abgleich (manuell)',
    actorType: 'user',
    region,
    severity: vaultReadOk ? 'info' : 'warning',
    summary: vaultReadOk
      ? `Adressbuch manuell mit Arbeitsordner abgeglichen: lokal ${local.length} → übernommen ${merged.length}`
      : 'Adressbuch-Abgleich konnte den Arbeitsordner nicht lesen.',
    metadata: {
      source: 'manual-speicher',
      vaultReadOk,
      localCount: local.length,
      mergedCount: merged.length,
      changed,
    },
  })
  return { merged: merged.length, changed, vaultReadOk }
}
