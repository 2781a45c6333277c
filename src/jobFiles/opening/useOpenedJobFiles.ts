import { useEffect } from 'react'
import { addAlert } from '../../app/dialogs/notice'
import { currentTexts } from '../../data/state/currentTexts'
import { ownEntry } from '../../engine/values'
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
import type { JobFileOpenError } from '../../host/hostBridge'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { receiveJobFile, receiveJobFiles } from './receivedFiles'

/** A double click that does nothing would be tried again and again. */
function tellUnopened({ reason, filename }: JobFileOpenError) {
  const { subJobFileTooLarge, jobFileDamaged, jobFileUnreadable } = currentTexts()
  const texts = { too_large: subJobFileTooLarge, damaged: jobFileDamaged }
  addAlert(fillPlaceholders(ownEntry(texts, reason) ?? jobFileUnreadable, { filename }))
}

const hasFiles = ({ dataTransfer }: DragEvent) => dataTransfer?.types.includes('Files') ?? false

/** Else the browser would leave the application to show the file. */
function acceptFiles(event: DragEvent) {
  if (hasFiles(event)) event.preventDefault()
}

const isJobFile = ({ name }: File) => /\.(zvx|zelvano)$/i.test(name)

/** Takes job files wherever they are dropped, and leaves others to the place below the pointer. */
function takeJobFiles(event: DragEvent) {
  acceptFiles(event)
  receiveJobFiles([...(event.dataTransfer?.files ?? [])].filter(isJobFile))
}

/** Job files that are opened in the operating system or dropped on the window. */
export function useOpenedJobFiles() {
  useEffect(() => {
    initDesktopJobFileChannel()
    void initAndroidIntents()
    const endings = [
      subscribeDesktopJobFile(receiveJobFile),
      subscribeDesktopJobFileError(tellUnopened),
      subscribeSubJobFileIntent(receiveJobFile),
      subscribeSubJobFileIntentError(tellUnopened),
    ]
    window.addEventListener('dragover', acceptFiles)
    window.addEventListener('drop', takeJobFiles)
    return () => {
      for (const end of endings) end()
      window.removeEventListener('dragover', acceptFiles)
      window.removeEventListener('drop', takeJobFiles)
    }
  }, [])
}
