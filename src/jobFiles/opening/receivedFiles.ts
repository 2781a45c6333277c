import { create } from 'zustand'
import { addAlert } from '../../app/dialogs/notice'
import { currentTexts } from '../../data/state/currentTexts'
import { MAX_JOB_FILE_SIZE } from '../../host/jobFileMagic'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { generateUUID } from '../../utils/uuid'

export type ReceivedFile = {
  id: string
  blob: Blob
  filename: string
  /** Known where the operating system opened it. */
  sourcePath?: string | undefined
}

const useReceivedFiles = create<{ files: readonly ReceivedFile[] }>(() => ({ files: [] }))

/** Opens a job file, wherever it came from. While another one is on screen, it waits behind that. */
export function receiveJobFile({ blob, filename, sourcePath }: Omit<ReceivedFile, 'id'>) {
  if (blob.size > MAX_JOB_FILE_SIZE) {
    addAlert(fillPlaceholders(currentTexts().subJobFileTooLarge, { filename }))
    return
  }
  const file = { id: generateUUID(), blob, filename, sourcePath }
  useReceivedFiles.setState(({ files }) => ({ files: [...files, file] }))
}

export const receiveJobFiles = (files: readonly File[]) => {
  for (const file of files) receiveJobFile({ blob: file, filename: file.name })
}

export const shownFile = {
  use: () => useReceivedFiles(({ files }) => files[0]) ?? null,
  close: () => useReceivedFiles.setState(({ files }) => ({ files: files.slice(1) })),
}
