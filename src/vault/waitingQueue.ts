import type { StampedTable } from '../data/merging/recordParts'
import {
  countWaitingFiles,
  listenToWaitingFiles,
  listWaitingFiles,
  noteWaitingFile,
  settleWaitingFile,
} from '../data/repository/waitingFiles'
import { joinRun } from '../utils/joinedRuns'
import { withKeyedLock } from '../utils/keyedLock'
import { withinTime } from '../utils/withinTime'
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

/**
 * Who reads a job finds the documents that it names. While one file reaches the disk, the next ones are
 * made ready; the rows of the other tables share one file.
 */
const AT_ONCE: { readonly [Kind in StampedTable]: number } = {
  invoices: 4,
  receipts: 4,
  rentalAgreements: 4,
  assignments: 1,
  insurance_workflows: 1,
  sub_assignments: 1,
  sub_billing_statements: 1,
  estimates: 4,
}
const KINDS = Object.keys(AT_ONCE) as StampedTable[]

const ASK_AGAIN_MS = 10_000
const TRY_FAILED_AGAIN_MS = 60_000

/** A call to a network drive that was switched off may never return. */
const LONGEST_WRITE_MS = 60_000

async function write(writer: FileWriter, id: string): Promise<FileOutcome> {
  try {
    return await withinTime(writer(id), LONGEST_WRITE_MS, 'away')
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

/** Goes once through all that waits. What fails alone holds nothing up. */
async function drain(writers: FileWriters): Promise<FileOutcome> {
  const outcomes = new Set<FileOutcome>()
  for (const kind of KINDS) {
    const waiting = (await listWaitingFiles(kind)).values()
    const writeInTurn = async () => {
      for (const file of waiting) {
        const written = await write(writers[kind], file.id)
        outcomes.add(written)
        if (written === 'done') await settleWaitingFile(file)
        if (outcomes.has('away')) return
      }
    }
    await Promise.all(Array.from({ length: AT_ONCE[kind] }, writeInTurn))
    if (outcomes.has('away')) return 'away'
  }
  return outcomes.has('failed') ? 'failed' : 'done'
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
    const outcome = await joinRun(QUEUE, () => drain(writers))
    const waiting = await countWaitingFiles()
    if (isStopped) return
    useWorkFolder.setState({ waiting, isReached: outcome !== 'away' })
    // What changed while it was written waits again, and nobody tells of it.
    if (outcome === 'done' && waiting > 0) return run()
    if (outcome !== 'done') {
      timer = setTimeout(follow, outcome === 'away' ? ASK_AGAIN_MS : TRY_FAILED_AGAIN_MS)
    }
  }
  const follow = () =>
    void run().catch((failure) => console.warn('[vault] the work folder does not follow', failure))

  const stopListening = listenToWaitingFiles(follow)
  follow()
  return () => {
    isStopped = true
    clearTimeout(timer)
    stopListening()
  }
}
