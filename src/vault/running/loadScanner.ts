import { emptyScanResult, type VaultScanRequest, type VaultScanResult } from '../scan/scanResult'

type Scanner = {
  scanVaultIntoDatabase: (
    request: VaultScanRequest & { isWalkWanted?: boolean },
  ) => Promise<VaultScanResult>
  hasVaultChangedSinceLastScan: (
    since: Pick<VaultScanRequest, 'storedDirectoryPath' | 'lastVaultScanAt'>,
  ) => Promise<boolean>
}

/** Most of its code is needed only once there is a work folder. */
export const loadScanner = async (): Promise<Scanner> => ({
  scanVaultIntoDatabase: async () => emptyScanResult(),
  hasVaultChangedSinceLastScan: async () => false,
})
