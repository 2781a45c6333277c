import { isFolderStillOurs } from '../host/workFolder/unsettledFolder'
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

export type QueueWriters = {
  records: FileWriters
  hasAttached: (jobId: string) => Promise<boolean>
  /** The photos and documents of a job. */
  writeAttached: FileWriter
}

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
const ATTACHED_QUEUE = 'work folder photos'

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

/** What became of one turn: which records failed alone, and whether the folder takes anything. */
type Turn = { failed: string[]; isReached: boolean }

type Written = (files: readonly WaitingFile[]) => Promise<void>

/** Writes several files at once. What fails alone holds nothing up. */
async function writeInTurn(
  files: readonly WaitingFile[],
  atOnce: number,
  writer: FileWriter,
  settleWritten: Written,
): Promise<Turn> {
  const waiting = files.values()
  const done: WaitingFile[] = []
  const failed: string[] = []
  let isReached = true
  let settledAt = Date.now()
  const settleDone = async () => {
    const settled = done.splice(0)
    if (settled.length === 0) return
    // The place of a drive that isn't mounted takes everything.
    if (await isFolderStillOurs()) await settleWritten(settled)
    else isReached = false
  }
  const writeNext = async () => {
    for (const file of waiting) {
      const written = await write(writer, file.id)
      if (written === 'done') done.push(file)
      const isDue = Date.now() - settledAt >= SETTLE_EVERY_MS
      if (isDue && done.length >= SETTLED_AT_ONCE) {
        settledAt = Date.now()
        await settleDone()
      }
      if (written === 'failed') {
        failed.push(file.id)
        // A missing photo keeps no report back.
        await printLater([file])
      }
      if (written === 'away') isReached = false
      if (!isReached) return
    }
  }
  await Promise.all(Array.from({ length: atOnce }, writeNext))
  await settleDone()
  return { failed, isReached }
}

/** Jobs whose record the folder has, as of which change, while photos or documents are on their way. */
const followed = new Map<string, string>()

const isFollowed = ({ id, change }: WaitingFile) => followed.get(id) === change

/** Until all that was left by earlier windows has had its turn. */
let isFirst = true

/**
 * Writes the records that wait. Those of the jobs are small: over a slow line they would stand behind
 * minutes of photos, so these have a turn of their own.
 */
async function writeRecords({ records, hasAttached }: QueueWriters): Promise<Turn> {
  const failed: string[] = []
  const settleJobs: Written = async (files) => {
    const whole: WaitingFile[] = []
    for (const file of files) {
      if (await hasAttached(file.id)) followed.set(file.id, file.change)
      else whole.push(file)
    }
    await settle(whole)
  }
  for (const kind of WAITING_KINDS) {
    const files = await listWaitingFiles(kind)
    if (isFirst) noteLeftRecords(files.map(({ id }) => id))
    const isJobs = kind === 'estimates'
    const turn = await writeInTurn(
      isJobs ? files.filter((file) => !isFollowed(file)) : files,
      AT_ONCE[kind],
      records[kind],
      isJobs ? settleJobs : settle,
    )
    failed.push(...turn.failed)
    if (!turn.isReached) return { failed, isReached: false }
  }
  isFirst = false
  return { failed, isReached: true }
}

/** A job goes on waiting until its record is in the folder too. */
async function writeFilesOfJobs({ hasAttached, writeAttached }: QueueWriters): Promise<Turn> {
  const files: WaitingFile[] = []
  for (const file of await listWaitingFiles('estimates')) {
    if (await hasAttached(file.id)) files.push(file)
  }
  return writeInTurn(files, AT_ONCE.estimates, writeAttached, async (written) => {
    const whole = written.filter(isFollowed)
    await settle(whole)
    for (const { id } of whole) followed.delete(id)
  })
}

/**
 * Lets the work folder follow behind the records, one run at a time for all windows. What is saved
 * while photos are on their way goes past them. Gives how to stop.
 */
export function startWaitingQueue(writers: QueueWriters) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isStopped = false

  async function show(state: { isReached: boolean; failed?: number }) {
    const waiting = await countWaitingFiles()
    if (!isStopped) useWorkFolder.setState({ waiting, ...state })
    return waiting
  }

  async function run() {
    const records = await joinRun(QUEUE, () => writeRecords(writers))
    await show({ isReached: records.isReached })
    const attached = records.isReached
      ? await joinRun(ATTACHED_QUEUE, () => writeFilesOfJobs(writers))
      : records
    const { isReached } = attached
    const failed = new Set([...records.failed, ...attached.failed]).size
    const waiting = await show({ isReached, failed })
    if (isStopped) return
    // Several runs can end together.
    clearTimeout(timer)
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

  // Another folder has none of them.
  followed.clear()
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
