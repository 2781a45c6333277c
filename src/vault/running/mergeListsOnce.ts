import { auditService } from '../../data/audit/auditService'
import { mergeByIdNewestWins } from '../../data/contacts/mergeByIdNewestWins'
import { mergeInsuranceCompanies } from '../../data/contacts/mergeCompanyLists'
import {
  isCustomersMergeDone,
  isInsuranceMergeDone,
  markCustomersMergeDone,
  markInsuranceMergeDone,
} from '../../data/contacts/mergeMarkers'
import {
  customersMergeMigration,
  mergeInsuranceCompaniesWithVault,
} from '../../data/contacts/mergeWithVault'
import { storeMasterList, useMasterLists } from '../../data/state/masterLists'
import { readStoredSettings } from '../../data/state/settings'

async function mergeCustomers() {
  if (await isCustomersMergeDone()) return
  const { customers } = useMasterLists.getState()
  const { merged, changed, vaultReadOk } = await customersMergeMigration(customers)
  // Somebody may have been entered while the folder was read.
  if (changed) storeMasterList('customers', (now) => mergeByIdNewestWins(now, merged))
  void auditService.logActivity({
    entityType: 'settings',
    entityId: 'customers-backfill',
    eventCategory: 'system',
    eventName: 'customers.backfill_run',
    actorId: 'system:customers-backfill',
    actorName: 'Adressbuch-Abgleich',
    actorType: 'system',
    region: readStoredSettings().region ?? 'CH',
    severity: vaultReadOk ? 'info' : 'warning',
    summary: vaultReadOk
      ? `Adressbuch-Abgleich aus Arbeitsordner: lokal ${customers.length} → übernommen ${merged.length}`
      : 'Adressbuch-Abgleich konnte den Arbeitsordner nicht lesen — Wiederholung beim nächsten Start.',
    metadata: {
      source: 'launch-scan',
      vaultReadOk,
      localCount: customers.length,
      mergedCount: merged.length,
      changed,
    },
  })
  if (vaultReadOk) await markCustomersMergeDone()
}

async function mergeInsurers() {
  if (await isInsuranceMergeDone()) return
  const { insuranceCompanies } = useMasterLists.getState()
  const { merged, changed, vaultReadOk } =
    await mergeInsuranceCompaniesWithVault(insuranceCompanies)
  if (changed) {
    storeMasterList('insuranceCompanies', (now) => mergeInsuranceCompanies(now, merged).merged)
  }
  if (vaultReadOk) await markInsuranceMergeDone()
}

/** Lists that devices kept apart before they shared them. What fails runs again at the next start. */
export async function mergeListsOnce() {
  for (const merge of [mergeCustomers, mergeInsurers]) {
    await merge().catch((failure) =>
      console.warn('[vaultScan] a list was not merged (non-fatal):', failure),
    )
  }
}
