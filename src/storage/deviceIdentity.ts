import { readLocalStorage } from './safeLocalStorage'
import { storeText } from './storedTexts'

export const DEVICE_ID_KEY = 'xqb_pdr_device_id'
export const DEVICE_NAME_KEY = 'xqb_pdr_device_name'

/** Defaults that earlier releases stored. */
const LEGACY_DEVICE_NAME_PATTERN = /^(Zelvano auf .+|Zelvano Gerät)$/

const readTrimmed = (key: string) => readLocalStorage(key)?.trim() ?? ''

/** Web views on plain http have no source of UUIDs. */
function newDeviceId() {
  try {
    return `pdr-${crypto.randomUUID()}`
  } catch {
    const random = Math.random().toString(36).slice(2, 10).padEnd(8, '0')
    return `pdr-${Date.now().toString(36)}-${random}`
  }
}

/** Marks which device last edited a record; once stored it never changes. */
export function getDeviceId() {
  const stored = readTrimmed(DEVICE_ID_KEY)
  if (stored) return stored
  const id = newDeviceId()
  storeText(DEVICE_ID_KEY, id)
  return id
}

export function deviceIdTail(id: string) {
  return (
    id
      .replace(/[^a-z0-9]/gi, '')
      .slice(-4)
      .toUpperCase() || 'XXXX'
  )
}

function platformWord() {
  const platform = globalThis.navigator?.platform ?? ''
  if (/win/i.test(platform)) return 'Windows'
  if (/mac/i.test(platform)) return 'Mac'
  return /linux/i.test(platform) ? 'Linux' : 'Gerät'
}

const defaultDeviceName = (id: string) => `${platformWord()}-${deviceIdTail(id)}`

export function getDeviceName() {
  const stored = readTrimmed(DEVICE_NAME_KEY)
  if (stored && !LEGACY_DEVICE_NAME_PATTERN.test(stored)) return stored
  const name = defaultDeviceName(getDeviceId())
  storeText(DEVICE_NAME_KEY, name)
  return name
}

/** A blank name leaves the stored one. */
export function setDeviceName(name: string) {
  if (name.trim()) storeText(DEVICE_NAME_KEY, name.trim())
}
