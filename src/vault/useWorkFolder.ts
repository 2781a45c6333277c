import { create } from 'zustand'
import { getStoredDirectoryPath, queryFsPermissionState } from '../host/workFolder/baseDirectory'

/** Why the folder takes nothing, so that the user knows what helps. */
export type FolderFailure = 'unreachable' | 'full' | 'readOnly' | FolderChange

/** What lies at the place of the folder instead: nothing, a note of where it is now, or another one. */
const CHANGES = ['emptied', 'moved', 'exchanged'] as const

export type FolderChange = (typeof CHANGES)[number]

export const isChange = (reason: string): reason is FolderChange =>
  CHANGES.some((change) => change === reason)

type WorkFolder = {
  /** Null without one; missing as long as nobody has asked. */
  path?: string | null
  /** Whether the host lets this device use it. */
  permission?: 'granted' | 'none' | 'denied' | 'prompt'
  /** Records whose files are still to be written or removed. */
  waiting: number
  /** Those among them that failed alone in the last run, while others were written. */
  failed: number
  /** False while it takes nothing: switched off, full, or without the right to write. */
  isReached: boolean
  reason?: FolderFailure | undefined
  /** Nothing while it is the folder that this device uses. */
  change?: FolderChange | undefined
  /** Whether the folder holds any record; nobody knows before all of it was read. */
  hasRecords?: boolean | undefined
}

export const useWorkFolder = create<WorkFolder>(() => ({ waiting: 0, failed: 0, isReached: true }))

/** After each choice of a folder, and whenever it may have come back. */
export async function readWorkFolderState() {
  const [path, permission] = await Promise.all([getStoredDirectoryPath(), queryFsPermissionState()])
  useWorkFolder.setState({ path, permission })
}
