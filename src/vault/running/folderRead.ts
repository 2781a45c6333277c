import { useEffect, useState } from 'react'
import { create } from 'zustand'
import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import type { ScanProgress } from '../scan/scanResult'

type FolderRead = {
  /** The folder whose first reading in this window has begun. */
  path: string | null
  isReading: boolean
  /** Once true it stays so, also when another folder is chosen. */
  isRead: boolean
  /** Whether that worked: otherwise records may still be on their way. */
  isUpToDate: boolean
  /** Of a folder that this device reads for the first time. */
  firstSync: (ScanProgress & { importingSince?: number }) | null
  /** The user is to say whether he wants the settings of the business. Nothing covers that question. */
  isOffering: boolean
}

/** How far this window has read what other devices wrote. */
export const useFolderRead = create<FolderRead>(() => ({
  path: null,
  isReading: false,
  isRead: false,
  isUpToDate: false,
  firstSync: null,
  isOffering: false,
}))

/**
 * What the program does by itself waits for it: else each device reminds the same customers and makes
 * the same records. Where there is no folder nobody waits.
 */
export async function whenFolderRead() {
  if (!(await isWorkFolderInUse())) return
  await new Promise<void>((read) => {
    const check = ({ isRead }: FolderRead) => {
      if (isRead) read()
      return isRead
    }
    if (check(useFolderRead.getState())) return
    const stop = useFolderRead.subscribe((state) => {
      if (check(state)) stop()
    })
  })
}

export function useIsFolderRead() {
  const [isRead, setRead] = useState(false)
  useEffect(() => void whenFolderRead().then(() => setRead(true)), [])
  return isRead
}

/** Null while nobody has to wait for it. */
export const useFirstSync = () =>
  useFolderRead(({ firstSync, isOffering }) => (isOffering ? null : firstSync))
