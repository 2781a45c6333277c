import { create } from 'zustand'

export type BackupKind = 'daily' | 'weekly' | 'manual' | 'export'

/** How backups of one kind have gone on this device. */
export type BackupHistory = {
  last?: {
    /** ISO. */
    at: string
    filename: string
    /** Where a host has put it; nobody knows what became of a download. */
    filePath?: string | undefined
    /** Photos and documents that could not be had. */
    missing: number
    /** Other damaged rows. */
    unreadable?: number
  }
  /** The newest try, when it failed. */
  failure?: { at: string; error: string }
}

type BackupStatus = {
  underWay: readonly BackupKind[]
  /** Missing as long as nobody has asked. */
  history?: { readonly [Kind in BackupKind]?: BackupHistory }
}

export const useBackupStatus = create<BackupStatus>(() => ({ underWay: [] }))
