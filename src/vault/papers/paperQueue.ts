import { withKeyedLock } from '../../utils/keyedLock'
import { unlessSilent } from '../unlessSilent'
import type { FileOutcome, FileWriter } from '../waitingQueue'
import { typingPause } from './typingPause'
import {
  isStillWaiting,
  listenToWaitingPapers,
  listWaitingPapers,
  type PaperTable,
  settleWaitingPaper,
  type WaitingPaper,
} from './waitingPapers'

export type PaperWriters = { readonly [Table in PaperTable]: FileWriter }

const ASK_AGAIN_MS = 10_000
const TRY_FAILED_AGAIN_MS = 60_000

/** With all its photos a report takes seconds; a host that hangs never answers. */
const LONGEST_SILENCE_MS = 120_000

async function print(writers: PaperWriters, paper: WaitingPaper): Promise<FileOutcome> {
  // A page with thirty photos is 12 MB on its way to the printer, which the screen would feel.
  await typingPause()
  if (!(await isStillWaiting(paper))) return 'done'
  try {
    const writing = writers[paper.table](paper.id)
    const outcome = await unlessSilent(writing, LONGEST_SILENCE_MS, 'failed')
    if (outcome === 'done') await settleWaitingPaper(paper)
    return outcome
  } catch (failure) {
    console.warn('[vault] nothing was printed into the work folder', failure)
    return 'failed'
  }
}

/**
 * Prints behind the records, which never wait for it: a folder that is being filled takes hours. One
 * paper at a time for all windows, first those of what was saved here just now. Gives how to stop.
 */
export function startPaperQueue(
  writers: PaperWriters,
  /** For a folder that only the user can bring back: whoever hears of it tells him, and the next save tries again. */
  onRest?: (rest: { isReached: boolean; failed: number }) => void,
) {
  const urgent: WaitingPaper[] = []
  let timer: ReturnType<typeof setTimeout> | undefined
  let isRunning = false
  let isStopped = false

  async function work() {
    const others = (await listWaitingPapers()).values()
    let failed = 0
    let isReached = true
    while (!isStopped && isReached) {
      const paper = urgent.pop() ?? others.next().value
      if (!paper) break
      const outcome = await withKeyedLock('work folder papers', () => print(writers, paper))
      if (outcome === 'failed') failed += 1
      if (outcome === 'away') isReached = false
    }
    onRest?.({ isReached, failed })
    if (!isReached) {
      urgent.length = 0
      return onRest ? undefined : ASK_AGAIN_MS
    }
    return failed > 0 ? TRY_FAILED_AGAIN_MS : undefined
  }

  async function run() {
    if (isRunning || isStopped) return
    isRunning = true
    clearTimeout(timer)
    const pause = await work().catch((failure) => {
      console.warn('[vault] printing into the work folder rests', failure)
      return TRY_FAILED_AGAIN_MS
    })
    isRunning = false
    // Noted while the last one was on its way out.
    if (urgent.length > 0) return run()
    if (pause && !isStopped) timer = setTimeout(() => void run(), pause)
  }

  const stopListening = listenToWaitingPapers((paper) => {
    urgent.push(paper)
    void run()
  })
  void run()
  return () => {
    isStopped = true
    clearTimeout(timer)
    stopListening()
  }
}
