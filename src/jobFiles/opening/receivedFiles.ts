import { create } from 'zustand'
import type { JobFileOpenError } from '../../host/hostBridge'
import { MAX_JOB_FILE_SIZE, type OpenedJobFile } from '../../host/jobFileMagic'
import { generateUUID } from '../../utils/uuid'

type Received = OpenedJobFile | JobFileOpenError

/** Also one that could not be opened: it is told in its turn. */
export type ReceivedFile = Received & {
  id: string
  /** Missing where it is too large. */
  content?: Promise<ArrayBuffer> | undefined
}

const useReceivedFiles = create<{ files: readonly ReceivedFile[] }>(() => ({ files: [] }))

/** At once: mail programs take back what was dropped, long before its turn or its key has come. */
function readContent(received: Received) {
  if ('reason' in received || received.blob.size > MAX_JOB_FILE_SIZE) return undefined
  const content = received.blob.arrayBuffer()
  // Told when its turn comes.
  content.catch(() => undefined)
  return content
}

/** Opens a job file, wherever it came from. While another one is on screen, it waits behind that. */
export function receiveJobFile(received: Received) {
  const file = { ...received, id: generateUUID(), content: readContent(received) }
  useReceivedFiles.setState(({ files }) => ({ files: [...files, file] }))
}

export const receiveJobFiles = (files: readonly File[]) => {
  for (const file of files) receiveJobFile({ blob: file, filename: file.name })
}

export const shownFile = {
  use: () => useReceivedFiles(({ files }) => files[0]) ?? null,
  close: () => useReceivedFiles.setState(({ files }) => ({ files: files.slice(1) })),
}
