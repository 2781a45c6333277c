import { create } from 'zustand'

/** Why the folder takes nothing, so that the user knows what helps. */
export type FolderFailure = 'unreachable' | 'full' | 'readOnly'

type WorkFolder = {
  /** Records whose files are still to be written or removed. */
  waiting: number
  /** False while it takes nothing: switched off, full, or without the right to write. */
  isReached: boolean
  reason?: FolderFailure | undefined
  /** Whether the folder holds any record; nobody knows before all of it was read. */
  hasRecords?: boolean
}

export const useWorkFolder = create<WorkFolder>(() => ({ waiting: 0, isReached: true }))
