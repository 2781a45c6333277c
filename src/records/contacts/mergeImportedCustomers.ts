import type { CustomerRecord } from '../types/customer'
import { stampRow } from './changedRow'
import { mergeByIdNewestWins } from './mergeByIdNewestWins'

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
