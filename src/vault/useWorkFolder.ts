import { create } from 'zustand'

type WorkFolder = {
  /** Records whose files are still to be written or removed. */
  waiting: number
  /** False while it takes nothing: switched off, full, or without the right to write. */
  isReached: boolean
}

export const useWorkFolder = create<WorkFolder>(() => ({ waiting: 0, isReached: true }))
