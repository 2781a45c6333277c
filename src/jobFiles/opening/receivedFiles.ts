import { create } from 'zustand'
import type { JobFileOpenError } from '../../host/hostBridge'
import type { OpenedJobFile } from '../../host/jobFileMagic'
import { generateUUID } from '../../utils/uuid'

type Received = OpenedJobFile | JobFileOpenError

/** Also one that could not be opened: it is told in its turn. */
export type ReceivedFile = Received & { id: string }

const useReceivedFiles = create<{ files: readonly ReceivedFile[] }>(() => ({ files: [] }))

/** Opens a job file, wherever it came from. While another one is on screen, it waits behind that. */
export function receiveJobFile(received: Received) {
  const file = { ...received, id: generateUUID() }
  useReceivedFiles.setState(({ files }) => ({ files: [...files, file] }))
}

export const receiveJobFiles = (files: readonly File[]) => {
  for (const file of files) receiveJobFile({ blob: file, filename: file.name })
}

export const shownFile = {
  use: () => useReceivedFiles(({ files }) => files[0]) ?? null,
  close: () => useReceivedFiles.setState(({ files }) => ({ files: files.slice(1) })),
}
