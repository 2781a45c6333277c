import { hasHostFileSystem, isAndroid } from '../../host/detect'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { getUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { countRecords } from '../../storage/countRecords'
import { isDemo } from '../../storage/demoMark'
import { getDeviceId } from '../../storage/deviceIdentity'
import { noteOldRecords } from '../../storage/runOnceMarks'
import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { withKeyedLock } from '../../utils/keyedLock'
import { noteNoGaps } from '../gapCheck/startGapChecks'
import { updateLayouts } from '../oldLayouts/updateLayouts'
import { askOpenQuestions } from '../questions/askOpenQuestions'
import { emptyScanResult, type ScanProgress } from '../scan/scanResult'
import { scanSettings } from '../scan/scanSettings'
import { readPeerSettingsLedger } from '../shared/peerSettingsLedger'
import { useWorkFolder } from '../useWorkFolder'
import { useFolderRead } from './folderRead'
import { mergeListsOnce } from './mergeListsOnce'
import { offerPrimarySettings } from './offerPrimarySettings'
import { lastReadingOf, READING, readWorkFolder } from './readWorkFolder'

/** Whoever works on meanwhile has put it into the background. */
function showProgress(progress: ScanProgress) {
  const { firstSync } = useFolderRead.getState()
  if (!firstSync) return
  const isImporting = progress.phase === 'importing'
  const { importingSince = isImporting ? Date.now() : undefined } = firstSync
  useFolderRead.setState({
    firstSync: { ...progress, ...(importingSince && { importingSince }) },
  })
}

/** A phone with a folder of its own has nobody to hear from. */
const hasOthers = () => !isAndroid() || getUseCloudSync()

/** What stood there at the start was noted by a clock that was ahead, however late it is. */
const wasReadSince = (path: string, askedAt: string, before: string | undefined) =>
  lastReadingOf(path) !== before && (lastReadingOf(path) ?? '') >= askedAt

async function offerSettings() {
  const own = {
    currentUserSettings: readStoredSettings(),
    peerSettingsLedger: readPeerSettingsLedger(),
  }
  const found = await scanSettings(own, true)
  // What this device has published itself can wait.
  if (found.primaryDevice?.deviceId === getDeviceId()) return
  await offerPrimarySettings({ ...emptyScanResult(), ...found })
}

/**
 * It can take many minutes until thousands of records are read, and the first job is to cost what it costs
 * in the office. Where that fails, they are offered after the records.
 */
async function offerSettingsFirst() {
  try {
    await offerSettings()
    // Somebody may have changed them in the office while the question was open.
    await offerSettings()
  } catch (failure) {
    console.warn('[vaultScan] settings are offered later', failure)
  }
}

async function readFirst(path: string, askedAt: string, before: string | undefined) {
  const lastReadAt = lastReadingOf(path)
  // Another window has just done it.
  if (wasReadSince(path, askedAt, before)) return
  // Where the records of an earlier release lie, nobody would look for them.
  if (!(await updateLayouts())) return
  const isFirst = !lastReadAt
  // Into the folder of a demo business only this device writes, and tells of that by itself.
  if (isFirst && !(await isDemo())) {
    useFolderRead.setState({ firstSync: { phase: 'walking', processed: 0, total: 0 } })
  }
  await mergeListsOnce()
  // Nobody may be there to answer.
  if (isFirst) void offerSettingsFirst()
  const { contacts: _, ...records } = await countRecords()
  const hadRecords = Object.values(records).some((count) => count > 0)
  const onProgress = isFirst ? { onProgress: showProgress } : {}
  // While another folder was in use, records went on there, also into folders with other names.
  const options = { isLaunch: true, isForced: isFirst }
  const { result } = await readWorkFolder(path, { ...options, ...onProgress })
  if (isFirst) await noteOldRecords()
  // All that lies here came from there. A phone would ask a server for each job a second time.
  if (isFirst && !hadRecords && result.recordFilesSeen > 0) await noteNoGaps()
  if (result.isWhole) useWorkFolder.setState({ hasRecords: result.recordFilesSeen > 0 })
  if (isFirst && hasOthers() && !readStoredSettings().autoRefreshSharedFolder) {
    storeSettings((now) => ({ ...now, autoRefreshSharedFolder: true }))
  }
}

/** A drive that was switched off may never answer, and reminders are due all the same. */
const LONGEST_WAIT_MS = 5 * 60_000

async function launch(path: string) {
  useFolderRead.setState({ path, isReading: true, isUpToDate: false })
  useWorkFolder.setState({ hasRecords: undefined })
  const askedAt = new Date().toISOString()
  const before = lastReadingOf(path)
  const goOn = () => useFolderRead.setState({ isRead: true })
  // Of a folder that is new here, everything is still to come.
  const timer = before ? setTimeout(goOn, LONGEST_WAIT_MS) : undefined
  try {
    await withKeyedLock(READING, () => readFirst(path, askedAt, before))
  } catch (failure) {
    console.error('[vaultScan] driver failed:', failure)
  }
  clearTimeout(timer)
  const isUpToDate = wasReadSince(path, askedAt, before)
  useFolderRead.setState({ isReading: false, isRead: true, isUpToDate, firstSync: null })
  void askOpenQuestions()
}

let launched: { path: string; scan: Promise<void> } | undefined

/**
 * Reads the work folder once in each window, and again when another one is chosen. Ends when it was
 * read, also when that failed; then the next look into the folder makes up for it.
 */
export async function runLaunchVaultScan() {
  const path = hasHostFileSystem() ? await getStoredDirectoryPath() : null
  if (!path) return
  // A folder that was chosen a second time rested while it was read for the first time.
  const isInVain = !useFolderRead.getState().isReading && !lastReadingOf(path)
  if (launched?.path !== path || isInVain) launched = { path, scan: launch(path) }
  await launched.scan
}
