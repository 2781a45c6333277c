import { useEffect } from 'react'
import {
  initAndroidIntents,
  subscribeSubJobFileIntent,
  subscribeSubJobFileIntentError,
} from '../../host/android/androidIntents'
import {
  initDesktopJobFileChannel,
  subscribeDesktopJobFile,
  subscribeDesktopJobFileError,
} from '../../host/desktopJobFiles'
import { isJobFileName } from '../../host/jobFileMagic'
import { receiveJobFile, receiveJobFiles } from './receivedFiles'

const hasFiles = ({ dataTransfer }: DragEvent) => dataTransfer?.types.includes('Files') ?? false

/** Else the browser would leave the application to show the file. */
function acceptFiles(event: DragEvent) {
  if (hasFiles(event)) event.preventDefault()
}

/** Wherever they are dropped, before the place below the pointer keeps them as documents. */
function takeJobFiles(event: DragEvent) {
  const files = [...(event.dataTransfer?.files ?? [])]
  const jobFiles = files.filter(({ name }) => isJobFileName(name))
  if (jobFiles.length === 0) return
  if (jobFiles.length === files.length) event.preventDefault()
  receiveJobFiles(jobFiles)
}

/** Job files that are opened in the operating system or dropped on the window. */
export function useOpenedJobFiles() {
  useEffect(() => {
    initDesktopJobFileChannel()
    void initAndroidIntents()
    const endings = [
      subscribeDesktopJobFile(receiveJobFile),
      subscribeDesktopJobFileError(receiveJobFile),
      subscribeSubJobFileIntent(receiveJobFile),
      subscribeSubJobFileIntentError(receiveJobFile),
    ]
    window.addEventListener('dragover', acceptFiles)
    window.addEventListener('drop', acceptFiles)
    window.addEventListener('drop', takeJobFiles, true)
    return () => {
      for (const end of endings) end()
      window.removeEventListener('dragover', acceptFiles)
      window.removeEventListener('drop', acceptFiles)
      window.removeEventListener('drop', takeJobFiles, true)
    }
  }, [])
}
