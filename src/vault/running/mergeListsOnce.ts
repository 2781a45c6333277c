/*
 * Merges the customers and the insurers of this device with those in the folder. Each merge has a
 * stored mark that ends it for good, set only after the folder could be read.
 */
import { mergeInsuranceCompanies } from '../../records/contacts/mergeCompanyLists'
import { mergeInsuranceCompaniesWithVault } from '../../storage/contacts/mergeWithVault'
import { AT_START, runCustomersBackfill } from '../../storage/contacts/runCustomersBackfill'
import {
  isCustomersMergeDone,
  isInsuranceMergeDone,
  markCustomersMergeDone,
  markInsuranceMergeDone,
} from '../../storage/runOnceMarks'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'

async function mergeCustomers() {
  if (await isCustomersMergeDone()) return
  const { vaultReadOk } = await runCustomersBackfill(AT_START)
  if (vaultReadOk) await markCustomersMergeDone()
}

async function mergeInsurers() {
  if (await isInsuranceMergeDone()) return
  const { insuranceCompanies } = useMasterLists.getState()
  const { merged, changed, vaultReadOk } =
    await mergeInsuranceCompaniesWithVault(insuranceCompanies)
  if (changed) {
    // Merged once more into the list as it is now: an entry made during the wait above would be
    // lost if `merged` were stored as it is.
    storeMasterList('insuranceCompanies', (now) => mergeInsuranceCompanies(now, merged).merged)
  }
  if (vaultReadOk) await markInsuranceMergeDone()
}

/** Lists that devices kept apart before they shared them. What fails runs again at the next start. */
export async function mergeListsOnce() {
  for (const merge of [mergeCustomers, mergeInsurers]) {
    // Caught one by one, so that a failure with the customers does not keep the insurers from
    // their turn.
    await merge().catch((failure) =>
      console.warn('[vaultScan] a list was not merged (non-fatal):', failure),
    )
  }
}
