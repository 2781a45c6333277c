import { createHandover } from '../utils/createHandover'
import { getHostBridge } from './detect'
import type { HostBridge, ImapAppendResult, JobFileOpenError } from './hostBridge'
import { logWarn } from './hostLog'
import { hasJobFileMagic, jobFileBlob, type OpenedJobFile } from './jobFileMagic'
import { persistPendingJobFiles, restorePendingJobFiles } from './pendingJobFile'

const files = createHandover<OpenedJobFile>((waiting) => void persistPendingJobFiles(waiting))
const errors = createHandover<JobFileOpenError>()

/** Job files opened on the desktop. The first subscriber also gets those that came before it. */
export const subscribeDesktopJobFile = files.subscribe
export const deliverDesktopJobFile = files.deliver

export const subscribeDesktopJobFileError = errors.subscribe
export const deliverDesktopJobFileError = errors.deliver

type Payload = Partial<{ bytes: Uint8Array; filename: string; sourcePath: string }>

function receive({ bytes, filename, sourcePath }: Payload) {
  if (!bytes || !filename) return
  if (!hasJobFileMagic(bytes)) {
    logWarn('[jobFiles]', 'not a job file; length of its name:', filename.length)
    deliverDesktopJobFileError({ reason: 'damaged', filename, sizeBytes: bytes.length })
    return
  }
  deliverDesktopJobFile({ blob: jobFileBlob(bytes), filename, sourcePath })
}

function deliverLeftFiles() {
  const left = restorePendingJobFiles()
  if (left.length > 0) void persistPendingJobFiles([])
  for (const file of left) deliverDesktopJobFile(file)
}

function listenTo(file: HostBridge['file']) {
  if (!file?.onSubJobOpen) {
    logWarn('[jobFiles]', 'this host opens no job files')
    return
  }
  file.onSubJobOpen(receive)
  file.onSubJobOpenError?.(deliverDesktopJobFileError)
}

let isStarted = false

export function initDesktopJobFileChannel() {
  const host = getHostBridge()
  if (!host || isStarted) return
  isStarted = true
  deliverLeftFiles()
  listenTo(host.file)
}

/** Tells late what became of the copy of a sent mail. Only the desktop host does. */
export function subscribeImapAppendResult(listener: (result: ImapAppendResult) => void) {
  const subscribe = getHostBridge()?.email?.onEvent
  if (!subscribe) return () => {}
  return subscribe((event) => {
    if (event.kind === 'imapAppendResult') listener(event)
  })
}
