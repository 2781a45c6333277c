import { auditLog } from '../../locales/de/auditLog'
import type { AppSettings } from '../../records/types/settings'
import { auditService } from '../../storage/audit/auditService'
import { reconcileDocumentCounters } from '../../storage/numbering/counterReconciliation'
import { formatNextNumbersPreview } from '../../storage/numbering/formatNextNumbersPreview'
import { hasPrefixOfLastYear } from '../../storage/numbering/numberingChange'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { canonicalJson } from '../../utils/json'
import { pickFields } from '../../utils/pickFields'
import { storeScannedLists } from '../scan/scanLists'
import type { VaultScanResult } from '../scan/scanResult'
import { storeScannedSettings } from '../scan/storeScannedSettings'
import { layPeerSettings } from '../shared/peerSettings'
import {
  noteOwnChanges,
  notePeerSettings,
  readPeerSettingsLedger,
} from '../shared/peerSettingsLedger'
import { claimWhereNobodyIs } from './claimPrimaryRole'
import { offerPrimarySettings } from './offerPrimarySettings'
import { tellArrivals } from './tellArrivals'

function logScan(
  eventName: 'customers.merged_from_vault' | 'settings.counters_reconciled',
  summary: string,
  metadata: { [name: string]: unknown },
) {
  void auditService.logActivity({
    entityType: 'settings',
    entityId: 'vault-scan',
    eventCategory: 'system',
    eventName,
    actorId: 'system:vault-scan',
    actorName: auditLog.actorFolderScan,
    actorType: 'system',
    region: readStoredSettings().region ?? 'CH',
    severity: 'info',
    summary,
    metadata: { source: 'vault-scan', ...metadata },
  })
}

function takeOverLists(result: VaultScanResult) {
  const previousCount = useMasterLists.getState().customers.length
  storeScannedLists(result)
  if (!result.nextCustomers) return
  const mergedCount = useMasterLists.getState().customers.length
  const summary = fillPlaceholders(auditLog.logCustomersMerged, {
    old: previousCount,
    new: mergedCount,
  })
  logScan('customers.merged_from_vault', summary, { previousCount, mergedCount })
}

/** Lists that every device may change. One that was changed here meanwhile is newer. */
function takeOverPeerSettings({ peerSettingsAdoptions }: VaultScanResult) {
  noteOwnChanges()
  const ledger = readPeerSettingsLedger()
  const news = peerSettingsAdoptions.filter(({ key, updatedAt }) => updatedAt > (ledger[key] ?? 0))
  if (news.length === 0) return
  // Noted before, they would count as changes of this device.
  storeSettings((now) => layPeerSettings(now, news))
  notePeerSettings(Object.fromEntries(news.map(({ key, updatedAt }) => [key, updatedAt])))
  console.info('[vault:peerSettings] adopted', news)
}

/** Records that came may go on from another number than the settings do. */
async function reconcileCounters() {
  const begun = readStoredSettings()
  const { patch, changes } = await reconcileDocumentCounters(begun)
  if (changes.length === 0) return
  const fields = Object.keys(patch) as (keyof AppSettings)[]
  const read = (settings: AppSettings) => canonicalJson(pickFields(settings, fields))
  // A number that was given out meanwhile must not come again.
  if (read(readStoredSettings()) !== read(begun)) return
  storeSettings((now) => ({ ...now, ...patch }))
  const numbers = changes.map(({ nextNumber }) => nextNumber).join(', ')
  const summary = fillPlaceholders(auditLog.logNumbersFromFolder, { numbers })
  logScan('settings.counters_reconciled', summary, { changes })
  const preview = formatNextNumbersPreview(changes)
  const text = fillPlaceholders(currentTexts().counterReconciledToast, { preview })
  showToast({ text, tone: 'success' })
}

let yearBegun = 0

/** Once: a series without any number keeps its old prefix, and all records would be read each time. */
function isYearNew() {
  const year = new Date().getFullYear()
  if (yearBegun === year || !hasPrefixOfLastYear(readStoredSettings())) return false
  yearBegun = year
  return true
}

/**
 * The records are stored by then; this takes over the rest, and tells the user. Waits for nobody:
 * questions have time. Tells whether records have changed.
 */
export async function applyVaultScanResult(result: VaultScanResult, { isLaunch = false } = {}) {
  takeOverLists(result)
  await storeScannedSettings(result)
  takeOverPeerSettings(result)
  void offerPrimarySettings(result)
  if (result.shouldAutoClaimPrimary) void claimWhereNobodyIs()
  await tellArrivals(result, isLaunch)
  const hasNewRecords = result.replacedSnapshots.some(({ previous }) => !previous)
  // Otherwise the shared numbers tell where to go on. Who works alone never gets news in a new year.
  if (isYearNew() || (hasNewRecords && result.isWhole)) await reconcileCounters()
  if (result.errorSamples.length > 0) console.warn('[vaultScan] errors:', result.errorSamples)
  return (
    result.replacedSnapshots.length > 0 ||
    result.tombstonesApplied > 0 ||
    result.tableRowsImported > 0
  )
}
