import { mirrorPeerSettings } from '../../host/sharedFiles/peerSettings'
import { isPrimaryDevice } from '../../host/sharedFiles/primaryDevice'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import type { AppSettings } from '../../records/types/settings'
import { readLocalStorage, setLocalStorageSafe } from '../../storage/safeLocalStorage'
import { readStoredSettings } from '../../storage/stores/settings'
import { parseJsonOrNull } from '../../utils/json'
import { pickFields } from '../../utils/pickFields'
import {
  diffPeerSettingKeys,
  PEER_SETTINGS_KEYS,
  PEER_SETTINGS_LEDGER_KEY,
  type PeerSettingsLedger,
  parsePeerSettingsLedger,
} from './peerSettings'

/** The lists as they stood when the ledger was written, so that a change before a crash counts too. */
const NOTED_KEY = 'xqb_pdr_peer_settings_noted'

/** The ledger that the other devices know, and from which folder. */
const SENT_KEY = 'xqb_pdr_peer_settings_sent'

export const readPeerSettingsLedger = () =>
  parsePeerSettingsLedger(readLocalStorage(PEER_SETTINGS_LEDGER_KEY))

/** When lists were changed here, or taken over. An earlier change never counts as a later one. */
export function notePeerSettings(changes: PeerSettingsLedger) {
  const ledger = readPeerSettingsLedger()
  const newest = Object.entries(changes).map(([key, changedAt]) => [
    key,
    Math.max(changedAt, ledger[key as keyof PeerSettingsLedger] ?? 0),
  ])
  const text = JSON.stringify({ ...ledger, ...Object.fromEntries(newest) })
  setLocalStorageSafe(PEER_SETTINGS_LEDGER_KEY, text)
  const noted = pickFields(readStoredSettings(), PEER_SETTINGS_KEYS)
  setLocalStorageSafe(NOTED_KEY, JSON.stringify(noted))
}

/** Also on the primary device, where an older change of another one would replace them. */
export function noteOwnChanges() {
  const noted = parseJsonOrNull(readLocalStorage(NOTED_KEY) ?? '') as AppSettings | null
  const changed = noted ? diffPeerSettingKeys(noted, readStoredSettings()) : []
  if (noted && changed.length === 0) return
  const ledger = readPeerSettingsLedger()
  // Others take over only what is newer, also when the clock of this device is slow.
  const changedAt = changed.map((key) => [key, Math.max(Date.now(), (ledger[key] ?? 0) + 1)])
  notePeerSettings(Object.fromEntries(changedAt))
}

/** Tells the primary device which lists were changed here. False when it is still to be told. */
export async function publishPeerSettings() {
  noteOwnChanges()
  const ledger = readPeerSettingsLedger()
  const text = JSON.stringify([await getStoredDirectoryPath(), ledger])
  if (Object.keys(ledger).length === 0 || text === readLocalStorage(SENT_KEY)) return true
  const isPrimary = await isPrimaryDevice()
  // It publishes all settings itself.
  if (isPrimary !== false) return isPrimary === true
  const isSent = await mirrorPeerSettings(readStoredSettings(), ledger)
  if (isSent) setLocalStorageSafe(SENT_KEY, text)
  return isSent
}
