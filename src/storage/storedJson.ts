import { safeJsonParse } from '../utils/json'
import { shortSha256Hex } from '../utils/sha256'
import { readLocalStorage, refuseWritesTo, setLocalStorageSafe } from './safeLocalStorage'

/** Undefined when nothing is stored. Throws when what is stored cannot be read. */
export function readStoredJson(key: string): unknown {
  const text = readLocalStorage(key)
  return text === null ? undefined : safeJsonParse(text)
}

/**
 * What cannot be read may still be rescued by hand, so it is set aside before anything writes over
 * it. Where not even that is possible, its place stays as it is. The same text is kept once, however
 * often the application starts with it: the storage is small.
 */
export function setAsideUnreadable(key: string) {
  const text = readLocalStorage(key)
  if (text === null) return
  const isCopied = setLocalStorageSafe(`${key}_unreadable_${shortSha256Hex(text)}`, text)
  if (!isCopied) refuseWritesTo(key)
}
