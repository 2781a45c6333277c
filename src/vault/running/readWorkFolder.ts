import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings } from '../../storage/stores/settings'
import type { VaultScanRequest } from '../scan/scanResult'
import { noteOwnChanges, readPeerSettingsLedger } from '../shared/peerSettingsLedger'
import { applyVaultScanResult } from './applyVaultScanResult'
import { loadScanner } from './loadScanner'

/** All windows share the database: one of them reads at a time. */
export const READING = 'vault scan'

/** When this device has last read the folder; nothing for one that it doesn't know yet. */
export function lastReadingOf(path: string) {
  const { lastVaultScanAt, lastScannedVaultPath = path } = readStoredSettings()
  return lastScannedVaultPath === path ? lastVaultScanAt : undefined
}

type Options = Pick<VaultScanRequest, 'isLaunch' | 'isForced' | 'isWalkWanted' | 'onProgress'>

/** Brings here what the other devices wrote. */
export async function readWorkFolder(path: string, options: Options = {}) {
  const { scanVaultIntoDatabase } = await loadScanner()
  noteOwnChanges()
  const lists = useMasterLists.getState()
  const result = await scanVaultIntoDatabase({
    ...options,
    storedDirectoryPath: path,
    lastVaultScanAt: lastReadingOf(path),
    // Somebody may be typing in those in memory.
    currentUserSettings: readStoredSettings(),
    localCustomers: lists.customers,
    localSubcontractors: lists.subcontractors,
    localAuftraggeber: lists.auftraggeber,
    localAuftraggeberCustomers: lists.auftraggeberCustomers,
    localInsuranceCompanies: lists.insuranceCompanies,
    peerSettingsLedger: readPeerSettingsLedger(),
  })
  const hasNews = await applyVaultScanResult(result, { isLaunch: options.isLaunch ?? false })
  return { result, hasNews }
}
