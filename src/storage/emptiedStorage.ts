import { db } from './database'
import { readLocalStorage, setLocalStorageSafe } from './safeLocalStorage'

/**
 * Chromium empties the local storage late. When it dies soon after, everything in there is back, and
 * the database would take it over. So both know when they were emptied.
 */
const KEY = '_zelvano_emptied'

const OUR_KEYS = /^(xqb_pdr_|_zelvano_)/

export function clearStorage(storage: Storage) {
  for (const key of Object.keys(storage)) if (OUR_KEYS.test(key)) storage.removeItem(key)
}

function emptyAt(time: string) {
  clearStorage(localStorage)
  setLocalStorageSafe(KEY, time)
}

/** For the transaction that empties the database or replaces what is in it. */
export const noteEmptied = () => db.appStorage.put({ key: KEY, value: String(Date.now()) })

/** Before anything is read from the local storage. */
export async function keepLocalStorageEmptied() {
  const time = (await db.appStorage.get(KEY))?.value
  if (typeof time === 'string' && readLocalStorage(KEY) !== time) emptyAt(time)
}
