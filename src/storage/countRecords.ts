import { db } from './database'
import { useMasterLists } from './stores/masterLists'

/** What the user would miss if it were gone. Insurers come with the application. */
export async function countRecords() {
  const tables = [db.estimates, db.invoices, db.receipts, db.rentalAgreements]
  const counts = await Promise.all(tables.map((table) => table.count()))
  const [jobs = 0, invoices = 0, receipts = 0, rentals = 0] = counts
  const { customers, subcontractors, auftraggeber } = useMasterLists.getState()
  const contacts = customers.length + subcontractors.length + auftraggeber.length
  return { jobs, invoices, receipts, rentals, contacts }
}

export const hasRecords = async () => Object.values(await countRecords()).some((count) => count > 0)
