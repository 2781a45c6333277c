/*
 * Loads the data set of a region, turns it into the business this device would hold, and stores it
 * in place of the present one. The reader's language and the device id are read from the old
 * storage before it is replaced, and both go into the prepared business. Progress goes to the
 * caller throughout: without counts around the storing, with counts while the tables are written.
 */
import { loadDemoDataModule } from '../../data-sets/loadDemoDataModule'
import { setDateLocale } from '../../engine/format'
import { getRegionLocale, resolveRegionLanguage } from '../../engine/regions/regions'
import { sum } from '../../engine/sum'
import type { RegionCode } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import { getUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { loadLanguage } from '../../locales/loadLanguage'
import type { TextKey, TextTable } from '../../locales/types'
import { DEVICE_ID_KEY } from '../../storage/deviceIdentity'
import { readLocalStorage } from '../../storage/safeLocalStorage'
import { readStoredSettings } from '../../storage/stores/settings'
import type { DemoLoadProgress, DemoPhase } from './demoProgress'
import { finishDemo } from './finishDemo'
import { type PreparedBusiness, prepareBusiness } from './prepareBusiness'
import { storeBusiness } from './storeBusiness'

/**
 * Tables without an entry here are counted too, but reported without a label.
 */
const LABELS: { readonly [table: string]: TextKey } = {
  estimates: 'vaultSeedStageEstimates',
  invoices: 'vaultSeedStageInvoices',
  receipts: 'vaultSeedStageReceipts',
  photos: 'vaultSeedStagePhotos',
}

/**
 * Returns a callback that storeBusiness calls with the name of a table. The running sum lives in
 * the closure, so each load needs its own: with 3 estimates and 2 photos, storing the estimates
 * reports 3 of 5 and the photos 5 of 5.
 */
function countStored(
  { rows }: PreparedBusiness,
  t: TextTable,
  onProgress: (progress: DemoLoadProgress) => void,
) {
  const total = sum(Object.values(rows).map((list) => list.length))
  let processed = 0
  return (table: string) => {
    processed += rows[table as keyof typeof rows].length
    const label = ownEntry(LABELS, table)
    // A labelled table is 'importing', the log is 'audit' and the rest is 'extras'.
    const phase = label ? 'importing' : table === 'activity_logs' ? 'audit' : 'extras'
    onProgress({ phase, processed, total, ...(label && { currentLabel: t[label] }) })
  }
}

/**
 * Puts the demo business of a region in the place of whatever is stored here: all of it, or nothing
 * when it throws. Belongs before the start of the application, while no other window runs.
 */
export async function loadDemoData(
  region: RegionCode,
  onProgress: (progress: DemoLoadProgress) => void = () => {},
) {
  // A total of 0 means that nothing can be counted yet; the overlay then shows changing texts
  // instead of numbers.
  const report = (phase: DemoPhase) => onProgress({ phase, processed: 0, total: 0 })
  report('loading')
  const set = await loadDemoDataModule(region)
  const language = resolveRegionLanguage(region, readStoredSettings().language)
  const { t } = await loadLanguage(language)
  // Invoices write their days as the region does.
  setDateLocale(getRegionLocale(region))
  report('database')
  const deviceId = readLocalStorage(DEVICE_ID_KEY) ?? ''
  const business = prepareBusiness(set, { region, language, t, deviceId })
  // The mark is stored together with the records, where storeBusiness adds the job ids. It says
  // unfinished because finishDemo has yet to run.
  const mark = { region, isUnfinished: true, usesCloud: getUseCloudSync() }
  await storeBusiness(business, mark, countStored(business, t, onProgress))
  await finishDemo()
  report('done')
}
