import { readLocalStorage, setLocalStorageSafe } from '../../data/safeLocalStorage'
import {
  PEER_SETTINGS_LEDGER_KEY,
  type PeerSettingsLedger,
  parsePeerSettingsLedger,
} from './peerSettings'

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
}
