import type { CustomerRecord } from '../records/customer'
import { getAppStorage, setAppStorage } from '../repository/appStorage'
import { readLocalStorage, setLocalStorageSafe } from '../safeLocalStorage'
import { stampRow } from './changedRow'
import { mergeByIdNewestWins } from './mergeByIdNewestWins'

/** Stands in both stores once the customer lists of device and work folder are one. */
const MERGE_MARKER = 'xqb_pdr_customers_merge_v1'

export async function isCustomersMergeDone() {
  const marker = await getAppStorage(MERGE_MARKER)
  return marker === '1' || marker === true || readLocalStorage(MERGE_MARKER) === '1'
}

/** Should neither store take the marker, the merge runs again and finds nothing to do. */
export async function markCustomersMergeDone() {
  setLocalStorageSafe(MERGE_MARKER, '1')
  await setAppStorage(MERGE_MARKER, '1').catch(() => undefined)
}

/** A customer who stands in the file comes back, even when archived here since. */
export function mergeImportedCustomers(
  local: readonly CustomerRecord[],
  imported: readonly CustomerRecord[],
): CustomerRecord[] {
  const inFile = new Map(imported.map((customer) => [String(customer?.id), customer]))
  return mergeByIdNewestWins(local, imported).map((customer) => {
    const fromFile = inFile.get(String(customer.id))
    const isBack = customer.archivedAt && fromFile && !fromFile.archivedAt
    return isBack ? stampRow(fromFile, customer) : customer
  })
}
