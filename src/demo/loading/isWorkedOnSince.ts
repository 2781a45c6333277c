import { STAMPED_TABLES } from '../../records/recordFacts'
import { isAnythingUnsaved } from '../../state/keepNow'
import { db } from '../../storage/database'
import { getDeviceId } from '../../storage/deviceIdentity'
import { readRowNumber } from '../../storage/storedTexts'
import { MASTER_LIST_STORAGE_KEYS } from '../../storage/stores/masterLists'

type Saved = { updatedAt?: string; lastEditedByDeviceId?: string }

type Attached = { addedAt?: string }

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
  for (const name of STAMPED_TABLES) {
    if (await db.table<Saved>(name).filter(isNewer).first()) return true
  }
  // Their job keeps its time.
  const isAdded = ({ addedAt = '' }: Attached) => addedAt > time
  for (const table of [db.photos, db.documents])
    if (await table.filter(isAdded).first()) return true
  for (const list of CONTACTS) {
    if ((await readRowNumber(MASTER_LIST_STORAGE_KEYS[list])) > Date.parse(time)) return true
  }
  return isAnythingUnsaved()
}
