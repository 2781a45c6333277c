import { hasHostFileSystem } from '../../host/detect'
import { queryFsPermissionState } from '../../host/workFolder/baseDirectory'
import { listWaitingFiles } from '../../storage/repository/waitingFiles'
import { removeFromLocalStorage } from '../../storage/safeLocalStorage'
import { wait } from '../../utils/wait'
import { fillLogs } from '../../vault/logs/fillLogs'
import { listWaitingPapers, noteAllPapers, PAPER_TABLES } from '../../vault/papers/waitingPapers'
import { seedWorkFolder } from '../../vault/seeding/seedWorkFolder'
import { demoFilesProgress, FILES_PENDING_KEY } from './demoFiles'

const LOOK_EVERY_MS = 500

/** Of each kind, the documents that are still to be printed, and the records that come before them. */
async function countWaiting() {
  const papers = await listWaitingPapers()
  const counts = PAPER_TABLES.map(async (table) => {
    const records = await listWaitingFiles(table)
    const own = papers.filter((paper) => paper.table === table)
    return [table, new Set([...records, ...own].map(({ id }) => id)).size] as const
  })
  return new Map(await Promise.all(counts))
}

/** Until all is there, or the user works on. */
async function watch() {
  let total = 0
  for (let isFirst = true; isFirst || demoFilesProgress.get(); isFirst = false) {
    const waiting = await countWaiting()
    const left = [...waiting.values()].reduce((sum, count) => sum + count, 0)
    if (left === 0) return
    total ||= left
    const phase = waiting.get('invoices') ? 'invoices' : 'estimates'
    if (isFirst || demoFilesProgress.get()) {
      demoFilesProgress.open({ phase, processed: total - left, total })
    }
    await wait(LOOK_EVERY_MS)
  }
}

/** Lets the folder get the files of a demo business, as it gets those of any other. */
export async function followDemoFiles() {
  try {
    if ((await queryFsPermissionState()) !== 'granted') return
    if (hasHostFileSystem()) await seedWorkFolder()
    else await noteAllPapers()
    await watch()
    if (hasHostFileSystem()) void fillLogs()
  } finally {
    demoFilesProgress.close()
    removeFromLocalStorage(FILES_PENDING_KEY)
  }
}
