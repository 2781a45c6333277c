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

async function drain() {
  const stop = startWaitingQueue(queueWriters)
  while ((await countWaitingFiles()) > 0) await new Promise((done) => setTimeout(done, 1000))
  stop()
}

const works = {
  note: noteAllWaitingFiles,
  drain,
  walk: walkWorkFolder,
  check: () => gapCheckMirror('bench'),
}
export type Works = typeof works
Object.assign(globalThis, { works, storeJobs })
