/** Tells the whole application that the storage is full. */
export const STORAGE_QUOTA_EVENT = 'zelvano:storage-quota-exceeded'
export const QUOTA_EVENT_MIN_INTERVAL_MS = 60_000

export type StorageQuotaDetail = { key: string; bytesAttempted: number }

let lastEventAt = 0

export function isLocalStorageQuotaError(failure: unknown) {
  if (typeof failure !== 'object' || failure === null) return false
  const { name, code } = failure as { name?: unknown; code?: unknown }
  return (
    name === 'QuotaExceededError' ||
    name === 'NS_ERROR_DOM_QUOTA_REACHED' ||
    code === 22 ||
    code === 1014
  )
}

export function dispatchQuotaEvent(detail: StorageQuotaDetail) {
  const now = Date.now()
  if (now - lastEventAt < QUOTA_EVENT_MIN_INTERVAL_MS) return
  lastEventAt = now
  try {
    window.dispatchEvent(new CustomEvent(STORAGE_QUOTA_EVENT, { detail }))
  } catch {
    // Nobody to tell.
  }
}

const refusedKeys = new Set<string>()

/** For a key whose content must survive: it stays as it is until the application restarts. */
export function refuseWritesTo(key: string) {
  refusedKeys.add(key)
}

/** Never throws: the caller goes on with the value in memory. */
export function setLocalStorageSafe(key: string, value: string) {
  if (refusedKeys.has(key)) return false
  try {
    localStorage.setItem(key, value)
    return true
  } catch (failure) {
    const bytesAttempted = typeof value === 'string' ? value.length : 0
    const isFull = isLocalStorageQuotaError(failure)
    const tag = isFull ? '[storage:quota]' : '[storage:set]'
    console.error(`${tag} ${key} (${bytesAttempted} characters) was not stored`, failure)
    if (isFull) dispatchQuotaEvent({ key, bytesAttempted })
    return false
  }
}

export function removeFromLocalStorage(key: string) {
  if (refusedKeys.has(key)) return
  try {
    localStorage.removeItem(key)
  } catch {
    // Where the storage is switched off, nothing was kept.
  }
}

/** Null also when the storage is switched off. */
export function readLocalStorage(key: string): string | null {
  try {
    return localStorage.getItem(key)
  } catch {
    return null
  }
}
