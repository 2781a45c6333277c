import { setAppStorage } from '../../storage/repository/appStorage'
import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { INVOICE_FORCED_APPLIED_KEY, writeReportForcedAppliedMap } from '../shared/appliedCounters'
import type { VaultScanResult } from './scanResult'
import { takeOverCounters } from './takeOverCounters'

/**
 * What a scan found for the settings. The numbers are compared anew: one may have been given out
 * meanwhile. Which forced ones count here is noted last, so that a crash repeats them.
 */
export async function storeScannedSettings({
  userSettingsPatch,
  countersInFolder,
}: VaultScanResult) {
  if (userSettingsPatch) storeSettings((now) => ({ ...now, ...userSettingsPatch }))
  if (!countersInFolder) return
  const { patch, invoiceAppliedAt, reportsApplied } = takeOverCounters(
    readStoredSettings(),
    countersInFolder,
  )
  if (Object.keys(patch).length > 0) {
    storeSettings((now) => ({ ...now, ...takeOverCounters(now, countersInFolder).patch }))
  }
  if (invoiceAppliedAt !== countersInFolder.invoiceAppliedAt) {
    await setAppStorage(INVOICE_FORCED_APPLIED_KEY, invoiceAppliedAt)
  }
  if (reportsApplied !== countersInFolder.reportsApplied) {
    await writeReportForcedAppliedMap(reportsApplied)
  }
}
