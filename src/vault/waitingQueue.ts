import type { StampedTable } from '../records/merging/recordParts'
import {
  countWaitingFiles,
  listenToWaitingFiles,
  listWaitingFiles,
  noteWaitingFile,
  settleWaitingFiles,
  WAITING_KINDS,
  type WaitingFile,
} from '../storage/repository/waitingFiles'
import { joinRun } from '../utils/joinedRuns'
import { withKeyedLock } from '../utils/keyedLock'
import { printLater } from './papers/printLater'
import { noteLeftRecords, writeChanges } from './records/changesFile'
import { unlessSilent } from './unlessSilent'
import { useWorkFolder } from './useWorkFolder'

/**
 * - `done`: the folder holds the record as it stands by now, or nothing of it where it is deleted
 * - `failed`: this record alone has a problem
 * - `away`: the folder takes nothing
 */
export type FileOutcome = 'done' | 'failed' | 'away'

/** Reads the newest state of the record itself, and writes or removes its files. */
export type FileWriter = (id: string) => Promise<FileOutcome>

export type FileWriters = { readonly [Kind in StampedTable]: FileWriter }

/** While one file reaches the disk, the next ones are made ready; the rows of the other tables share one. */
const AT_ONCE: { readonly [Kind in StampedTable]: number } = {
  invoices: 4,
  receipts: 4,
  rentalAgreements: 4,
  assignments: 1,
  insurance_workflows: 1,
  sub_assignments: 1,
  sub_billing_statements: 1,
  estimates: 8,
}

/**
 * Each change of the list waits for the disk, and tells the other devices. After a crash, what was
 * written since the last one is looked at once more.
 */
const SETTLED_AT_ONCE = 20
const SETTLE_EVERY_MS = 1000

const ASK_AGAIN_MS = 10_000
const TRY_FAILED_AGAIN_MS = 60_000

/** Another window that was closed right after its save has told nobody. */
const LOOK_AGAIN_MS = 60_000

const LONGEST_SILENCE_MS = 60_000

async function write(writer: FileWriter, id: string): Promise<FileOutcome> {
  try {
    return await unlessSilent(writer(id), LONGEST_SILENCE_MS, 'away')
  } catch (failure) {
    console.warn('[vault] the files of a record were not written', failure)
    return 'failed'
  }
}

const QUEUE = 'work folder files'

/** Lets the files of one record follow before all that waits. What fails waits with the others. */
export async function followAtOnce(writers: FileWriters, kind: StampedTable, id: string) {
  const outcome = await withKeyedLock(QUEUE, () => write(writers[kind], id))
  if (outcome !== 'done') await noteWaitingFile(kind, id)
  return outcome
}

async function settle(files: readonly WaitingFile[]) {
  await writeChanges()
  await printLater(files)
  await settleWaitingFiles(files)
}

/** Until all that was left by earlier windows has had its turn. */
let isFirst = true

/** Goes once through all that waits. What fails alone holds nothing up. */
async function drain(writers: FileWriters) {
  let failed = 0
  let isReached = true
  for (const kind of WAITING_KINDS) {
    const files = await listWaitingFiles(kind)
    if (isFirst) noteLeftRecords(files.map(({ id }) => id))
    const waiting = files.values()
    const done: WaitingFile[] = []
    let settledAt = Date.now()
    const writeInTurn = async () => {
      for (const file of waiting) {
        const written = await write(writers[kind], file.id)
        if (written === 'done') done.push(file)
        const isDue = Date.now() - settledAt >= SETTLE_EVERY_MS
        if (isDue && done.length >= SETTLED_AT_ONCE) {
          settledAt = Date.now()
          await settle(done.splice(0))
        }
        if (written === 'failed') {
          failed += 1
          // A missing photo keeps no report back.
          await printLater([file])
        }
        if (written === 'away') isReached = false
        if (!isReached) return
      }
    }
    await Promise.all(Array.from({ length: AT_ONCE[kind] }, writeInTurn))
    if (done.length > 0) await settle(done)
    if (!isReached) break
  }
  if (isReached) isFirst = false
  return { isReached, failed }
}

/**
 * Lets the work folder follow behind the records, one run at a time for all windows. Gives how to
 * stop.
 */
export function startWaitingQueue(writers: FileWriters) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isStopped = false

  async function run() {
    clearTimeout(timer)
    const { isReached, failed } = await joinRun(QUEUE, () => drain(writers))
    const waiting = await countWaitingFiles()
    if (isStopped) return
    useWorkFolder.setState({ waiting, failed, isReached })
    if (!isReached) timer = setTimeout(follow, ASK_AGAIN_MS)
    else if (failed > 0) timer = setTimeout(follow, TRY_FAILED_AGAIN_MS)
    // What changed while it was written waits again, and nobody tells of it.
    else if (waiting > 0) return run()
    else timer = setTimeout(follow, LOOK_AGAIN_MS)
  }
  const follow = () =>
    void run().catch((failure) => {
      if (!isStopped) console.warn('[vault] the work folder does not follow', failure)
    })

  const stopListening = listenToWaitingFiles(follow)
  // Back from the hall without reception.
  globalThis.addEventListener?.('online', follow)
  follow()
  return () => {
    isStopped = true
    clearTimeout(timer)
    globalThis.removeEventListener?.('online', follow)
    stopListening()
  }
}
