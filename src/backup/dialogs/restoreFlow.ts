import { create } from 'zustand'
import type { TextKey } from '../../locales/types'
import { restoreTarget, runningRestore } from '../../state/restoreTarget'
import { isDatabaseRefusal } from '../../storage/quotaErrors'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { scanForPhotos } from '../photoFolders/scanForPhotos'
import type { PhotoFolderScanResult } from '../photoFolders/scanPhotoFolderTree'
import { DemoBackupError } from '../restoring/admitDemo'
import { analyzeBackupFile } from '../restoring/analyzeBackupFile'
import { importBackup } from '../restoring/importBackup'
import { LockedJobError } from '../restoring/importSingle'
import type { BackupAnalysis, BackupImportResult, RestoreProgressEvent } from '../restoring/types'

type Flow = {
  file: File | null
  analysis?: BackupAnalysis
  /** Of the work folder, for what the backup lacks. */
  found?: PhotoFolderScanResult
  /** From the moment when the restore begins. */
  progress?: RestoreProgressEvent
  beganAt?: number
  result?: BackupImportResult
  failure?: string
}

/** Goes on while its dialog is hidden. */
export const useRestoreFlow = create<Flow>(() => ({ file: null }))

const { setState, getState } = useRestoreFlow

const isRunning = ({ progress, result, failure }: Flow) =>
  progress !== undefined && !result && failure === undefined

/** What the browser says of a drive that is away or full helps; what a parser says of a file doesn't. */
function explain(failure: unknown, ofFile: TextKey) {
  const isTold =
    failure instanceof DOMException ||
    failure instanceof LockedJobError ||
    failure instanceof DemoBackupError
  return isTold || isDatabaseRefusal(failure) ? errorText(failure) : currentTexts()[ofFile]
}

/** One restore at a time: a file that is chosen meanwhile shows how far the first has come. */
export async function lookInto(file: File) {
  if (isRunning(getState()) || getState().file === file) return
  setState({ file }, true)
  const outcome = await analyzeBackupFile(file).then(
    (analysis) => ({ analysis }),
    (failure) => {
      console.warn('[restore] no backup:', failure)
      return { failure: explain(failure, 'errorInvalidBackupFile') }
    },
  )
  // Another one may have been chosen since.
  if (getState().file === file) setState(outcome)
}

/** Asks for the work folder where there is none. */
export async function findPhotos() {
  const { file } = getState()
  const found = file && (await scanForPhotos(file))
  if (found && getState().file === file) setState({ found })
}

export function closeRestore() {
  restoreTarget.close()
  // Its end is told wherever the user is by then.
  if (!isRunning(getState())) setState({ file: null }, true)
}

function tellEnd(file: File) {
  if (restoreTarget.get()) return
  const t = currentTexts()
  const { failure } = getState()
  showToast({
    text: failure ?? t.importComplete,
    tone: failure === undefined ? 'success' : 'error',
    action: { label: t.anzeigen, onClick: () => restoreTarget.open(file) },
  })
}

/** Enough for the eye; each change draws the dialog anew. */
const PROGRESS_MS = 120

function createRelay() {
  let last: RestoreProgressEvent | undefined
  let lastAt = 0
  return (progress: RestoreProgressEvent) => {
    if (progress.stage === last?.stage && Date.now() - lastAt < PROGRESS_MS) return
    last = progress
    lastAt = Date.now()
    setState({ progress })
  }
}

export async function restore() {
  const { file, found } = getState()
  if (!file || isRunning(getState())) return
  setState({ progress: { stage: 'reading', processed: 0, total: 0 }, beganAt: Date.now() })
  runningRestore.open(file)
  try {
    const result = await importBackup(file, createRelay(), {
      folderPhotos: found?.matches ?? [],
    })
    setState({ result })
  } catch (failure) {
    console.error('[restore] failed:', failure)
    setState({ failure: explain(failure, 'errorImportingBackupCorrupted') })
  }
  runningRestore.close()
  tellEnd(file)
}
