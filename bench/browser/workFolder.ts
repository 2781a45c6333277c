import * as jobFolders from '../../src/host/jobFolders/jobFolders'
import {
  attachJobFolders,
  attachWorkFolderMirror,
} from '../../src/host/workFolder/workFolderMirror'
import { db } from '../../src/storage/database'
import { countWaitingFiles, noteAllWaitingFiles } from '../../src/storage/repository/waitingFiles'
import { gapCheckMirror } from '../../src/vault/gapCheck/gapCheckMirror'
import { mirror } from '../../src/vault/mirror'
import { startWaitingQueue } from '../../src/vault/waitingQueue'
import { walkWorkFolder } from '../../src/vault/walkWorkFolder'
import { queueWriters } from '../../src/vault/writers'
import { job } from './job'

const BATCH = 1000
const COMPANIES = 500

attachJobFolders(async () => jobFolders)
attachWorkFolderMirror(async () => mirror)

const TICK_MS = 10

/** How long the work takes, and the longest time in which nobody could have typed. */
async function timed(work: () => Promise<unknown>) {
  const start = performance.now()
  let [last, longestWaitMs] = [start, 0]
  const ticks = setInterval(() => {
    const now = performance.now()
    longestWaitMs = Math.max(longestWaitMs, now - last - TICK_MS)
    last = now
  }, TICK_MS)
  await work()
  clearInterval(ticks)
  return { ms: performance.now() - start, longestWaitMs }
}

/** As an earlier release has left them: nothing of them is in the folder, and nothing waits. */
async function storeJobs(count: number) {
  for (let start = 0; start < count; start += BATCH) {
    const rows = Array.from({ length: BATCH }, (_, index) => {
      const row = job(start + index)
      const company = `Muster ${(start + index) % COMPANIES} AG`
      return { ...row, customerName: company, customerSnapshot: { company } }
    })
    await db.estimates.bulkPut(rows)
  }
}

const drain = () =>
  timed(async () => {
    await noteAllWaitingFiles()
    const stop = startWaitingQueue(queueWriters)
    while ((await countWaitingFiles()) > 0) await new Promise((done) => setTimeout(done, 1000))
    stop()
  })

const PIECES = 100

/** A plain loop that writes ten thousand jobs as text, again and again, and lets the user type in between. */
function writePlainly() {
  const rows = Array.from({ length: 10_000 }, (_, index) => job(index))
  return timed(async () => {
    for (let piece = 0; piece < PIECES; piece++) {
      if (rows.some((row) => !JSON.stringify(row))) throw new Error('Nothing was written')
      await new Promise((done) => setTimeout(done, TICK_MS))
    }
  })
}

const works = {
  writePlainly,
  drain,
  walk: () => timed(walkWorkFolder),
  check: () => timed(() => gapCheckMirror('bench')),
}
export type Works = typeof works
Object.assign(globalThis, { works, storeJobs })
