import { isAnythingUnsaved } from '../../state/keepNow'
import { db } from '../../storage/database'
import { getDeviceId } from '../../storage/deviceIdentity'
import { readRowNumber } from '../../storage/storedTexts'
import { MASTER_LIST_STORAGE_KEYS } from '../../storage/stores/masterLists'

type Saved = { updatedAt?: string; lastEditedByDeviceId?: string }

/** Insurers come with the application. */
const CONTACTS = ['customers', 'subcontractors', 'auftraggeber', 'auftraggeberCustomers'] as const

/**
 * Whether another window of this device has gone on since, while the user was asked: no backup holds
 * it. What other devices write lies in the folder that all share.
 */
export async function isWorkedOnSince(time: string) {
  const device = getDeviceId()
  const isNewer = ({ updatedAt = '', lastEditedByDeviceId }: Saved) =>
    updatedAt > time && lastEditedByDeviceId === device
  const tables = [db.estimates, db.invoices, db.receipts, db.rentalAgreements]
  for (const table of tables) if (await table.filter(isNewer).first()) return true
  for (const list of CONTACTS) {
    if ((await readRowNumber(MASTER_LIST_STORAGE_KEYS[list])) > Date.parse(time)) return true
  }
  return isAnythingUnsaved()
}
