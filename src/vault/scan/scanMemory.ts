import { isRecord } from '../../engine/values'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import type { ChangesMark } from '../records/changesFile'
import type { SeenFile } from './seenFiles'

/** A record file that has to be read again: it is still on its way, or nobody can read it. */
export type WaitingRecord = {
  /** What was announced. */
  id?: string
  version?: number
  since: number
  lookedAt?: number
}

/** The other computer may have been switched off for the weekend before its files were through. */
const LONGEST_PAUSE_MS = 10 * 60 * 1000

/** The longer a file is missing, the less often it is asked for. */
export function isLookDue({ since, lookedAt = 0 }: WaitingRecord) {
  const pauseMs = Math.min((lookedAt - since) / 10, LONGEST_PAUSE_MS)
  return Math.abs(Date.now() - lookedAt) >= pauseMs
}

/** What this device remembers of a work folder from one look to the next. */
export type ScanMemory = {
  /** The files that all devices share, as they were when they were read last. */
  files: { [path: string]: SeenFile }
  /** How far each device was followed. */
  devices: { [deviceId: string]: ChangesMark }
  waiting: { [path: string]: WaitingRecord }
  /** Starts of the application since the whole folder was looked through. */
  launches: number
  /** Every record file of the folder was found and read when it was looked through last. */
  isAllSeen: boolean
  /** Something was missed. */
  isWalkDue: boolean
  /** Of some deleted records nobody could tell yet whether somebody went on with them. */
  isDeletionDue: boolean
  logsReadAt: number
  /** Deletions that somebody was told of although the record stayed. */
  outlived: { [key: string]: true }
}

const keyOf = (folder: string) => `vaultScanMemory:${folder}`

export const newScanMemory = (): ScanMemory => ({
  files: {},
  devices: {},
  waiting: {},
  launches: 0,
  isAllSeen: false,
  isWalkDue: true,
  isDeletionDue: false,
  logsReadAt: 0,
  outlived: {},
})

/** Nothing as long as the folder was never looked through. */
export async function readScanMemory(folder: string): Promise<ScanMemory | undefined> {
  const stored = await getAppStorage(keyOf(folder))
  return isRecord(stored) ? { ...newScanMemory(), ...stored } : undefined
}

export const storeScanMemory = (folder: string, memory: ScanMemory) =>
  setAppStorage(keyOf(folder), memory)
