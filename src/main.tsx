import { StrictMode } from 'react'
import { flushSync } from 'react-dom'
import { createRoot } from 'react-dom/client'
import './styles.css'
import { App } from './app/App'
import { ErrorBoundary } from './app/frame/ErrorBoundary'
import { hideBootSplash } from './app/frame/hideBootSplash'
import { checkTariffTables } from './app/startup/checkTariffTables'
import { discardIfRequested } from './app/startup/discardIfRequested'
import { fetchScripts } from './app/startup/fetchScripts'
import { keepEntries } from './app/startup/keepEntries'
import { leaveDemoIfRequested } from './app/startup/leaveDemoIfRequested'
import { loadDemoIfRequested } from './app/startup/loadDemoIfRequested'
import { loadStoredLanguage } from './app/startup/loadStoredLanguage'
import { reconcileStores } from './app/startup/reconcileStores'
import { resetIfRequested } from './app/startup/resetIfRequested'
import { runInitialLoad } from './app/startup/runInitialLoad'
import { hasHostFileSystem } from './host/detect'
import { followConsole } from './host/hostLog'
import { primeAndroidVaultPhotoUrl } from './host/workFolder/androidVault/androidVaultFiles'
import { attachFolderGuard } from './host/workFolder/unsettledFolder'
import { attachJobFolders, attachWorkFolderMirror } from './host/workFolder/workFolderMirror'
import { returnToPlace, wasPlaceLeft } from './jobs/leftPlace'
import { attachJobPdfGenerator } from './jobs/lifecycle/finishedPdf'
import { attachBilling } from './jobs/saving/billingPort'
import { clearSession } from './settings/storage/reset/clearSession'
import { getDeviceId } from './storage/deviceIdentity'
import { keepStorage } from './storage/keepStorage'
import { renewDatabaseLog } from './storage/renewDatabaseLog'
import { joinRunningWindows } from './storage/runningWindows'
import { wordFailure } from './storage/stores/wordFailure'
import { loadLazyParts } from './ui/LazyPart'
import { rewordFailures } from './utils/errorText'
import { attachJobFolderSources } from './vault/jobFolders/jobFolderFiles'
import { attachSettingWords } from './vault/running/settingWords'
import { askFirstQuestions } from './welcome/firstQuestions'

/** Reading code would slow down whoever begins at once; what he opens meanwhile comes first. */
const LOAD_REST_AFTER_MS = 3000
const READ_FOLDER_AFTER_MS = 300
const FETCH_SCRIPTS_AFTER_MS = 30_000

const root = document.getElementById('root')
if (!root) throw new Error('The page has no element for the application')

/** Not at the top of the module: code that is loaded meanwhile would wait for its end. */
async function start(root: HTMLElement) {
  followConsole()
  rewordFailures(wordFailure)
  await resetIfRequested()
  await discardIfRequested()
  await leaveDemoIfRequested()
  const demoFailure = await loadDemoIfRequested(root)
  await joinRunningWindows(clearSession)

  attachJobFolders(() => import('./host/jobFolders/jobFolders'))
  attachJobPdfGenerator(
    async () => (await import('./documents/jobPdf/generateJobPdfFile')).generateJobPdfFile,
  )
  attachBilling(async () => (await import('./invoicing/fromJobs/billingOfSaves')).billingOfSaves)
  attachSettingWords(() => import('./app/describeSetting'))
  attachJobFolderSources(async () => (await import('./app/jobFolderSources')).JOB_FOLDER_SOURCES)
  attachWorkFolderMirror(async () => (await import('./vault/mirror')).mirror)
  attachFolderGuard(async () => (await import('./vault/choosing/recognizeFolder')).recognizeFolder)
  void primeAndroidVaultPhotoUrl()

  // With everything in place before the first render, no screen shows a default for a moment, and
  // nothing is priced without its customer.
  await reconcileStores()
  // Every record that is saved names the device, so it exists before anything can be.
  getDeviceId()
  await loadStoredLanguage()
  await runInitialLoad()
  await askFirstQuestions(demoFailure)
  // Whoever sees the first screen finds its keys at work, which else come when the browser has time.
  flushSync(() =>
    createRoot(root).render(
      <StrictMode>
        <ErrorBoundary>
          <App />
        </ErrorBoundary>
      </StrictMode>,
    ),
  )
  const entriesBack = keepEntries().catch((failure) => console.warn('[entries] not kept', failure))
  if (wasPlaceLeft()) {
    await entriesBack
    await returnToPlace().catch((failure) => console.warn('[place] not found again', failure))
  }
  hideBootSplash()
  setTimeout(
    () =>
      void import('./vault/startWorkFolder')
        .then(({ startWorkFolder }) => startWorkFolder())
        .catch((failure) => console.error('[vault] the work folder does not follow', failure)),
    // Other devices may have changed what the first screen shows.
    hasHostFileSystem() ? READ_FOLDER_AFTER_MS : LOAD_REST_AFTER_MS,
  )
  renewDatabaseLog()
  keepStorage().catch((failure) => console.warn('[database] the browser may delete it', failure))
  // Else it forgets which scripts are here.
  performance.setResourceTimingBufferSize(1000)
  setTimeout(
    () =>
      void loadLazyParts()
        .then(checkTariffTables)
        .catch((failure) => console.warn('[start] tariffs are not checked', failure)),
    LOAD_REST_AFTER_MS,
  )
  setTimeout(
    () => void fetchScripts().catch((failure) => console.warn('[start] scripts lack', failure)),
    FETCH_SCRIPTS_AFTER_MS,
  )
}

void start(root)
