/*
 * Compares the application's backup of 1,000 photos with the `zip` program storing the same files,
 * and watches how much memory host and page gain meanwhile. It builds a small page, fills a
 * temporary work folder with random files and opens the desktop host on them. The page must hold
 * the job and photo records before the first backup. The best time of each side makes the ratio,
 * while the memory figures are the peaks over all backup rounds.
 */
import { execFileSync } from 'node:child_process'
import { randomBytes } from 'node:crypto'
import { mkdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { build } from 'vite'
import { bestTime } from './shared/bestTime'
import { makeFolder, openHost } from './shared/openHost'
import { report } from './shared/report'

// A backup of 1,000 photos that lie in the work folder, beside a program that only packs them.

const PHOTOS = 1000
const PHOTO_BYTES = 400_000
const ROUNDS = 3
const ALLOWED = 1.5
const ALLOWED_MB = 100

const pageFolder = 'dist/bench/backup'
// `outDir` is resolved from `root`, so three steps up from bench/browser/backup lead back to the
// project folder.
await build({
  configFile: 'vite.config.ts',
  root: 'bench/browser/backup',
  logLevel: 'error',
  build: { outDir: `../../../${pageFolder}`, emptyOutDir: true },
})
const folder = await makeFolder()
const workFolder = join(folder, 'work')
await mkdir(workFolder)
for (let index = 0; index < PHOTOS; index++) {
  await writeFile(join(workFolder, `${index}.jpg`), randomBytes(PHOTO_BYTES))
}
const desktop = await openHost(folder, pageFolder, {
  profileFolder: join(folder, 'app', 'profiles', 'default'),
  workFolder,
  userFolders: { documents: folder, downloads: folder },
})
const { page, close, ended } = desktop
const devtools = await page.context().newCDPSession(page)

async function pack() {
  // The archive lies outside the work folder, so it never packs itself. It is removed first
  // because `zip` would update an existing archive instead of writing a new one; `-0` stores
  // without compressing.
  const file = join(folder, 'packed.zip')
  await rm(file, { force: true })
  execFileSync('zip', ['-q0r', file, '.'], { cwd: workFolder })
}

async function readMemory() {
  const { usedSize } = await devtools.send('Runtime.getHeapUsage')
  return [process.memoryUsage().rss, usedSize]
}

/** How many megabytes host and page take more than before, at the most, while the work goes on. */
async function watchMemory(work: () => Promise<unknown>) {
  const before = await readMemory()
  const most = before.map(() => 0)
  let isOver = false
  // Samples about every 50 ms, so a shorter peak can go unnoticed. Starting at 0, the result never
  // turns negative when memory shrinks.
  async function watch() {
    while (!isOver) {
      for (const [index, bytes] of (await readMemory()).entries()) {
        most[index] = Math.max(most[index] ?? 0, (bytes - (before[index] ?? 0)) / 1024 ** 2)
      }
      await wait(50)
    }
  }
  const watching = watch()
  // Returning `watching` waits for the last sample, also when the work fails, so no reading is
  // still under way when the session is closed.
  await work().finally(() => {
    isOver = true
    return watching
  })
  return most
}

/** Its name ends with the second, and no backup takes the place of another. */
async function backUp() {
  await page.evaluate('works.backUp()')
  // The end is taken before the pause, which therefore doesn't count as backup time.
  const ended = performance.now()
  await wait(1000)
  return ended
}

try {
  await page.evaluate(`works.storeJobs(${PHOTOS})`)
  const packed = await bestTime(ROUNDS, pack)
  let backup = Infinity
  const memory = await watchMemory(async () => {
    for (let round = 0; round < ROUNDS; round++) {
      const started = performance.now()
      backup = Math.min(backup, (await backUp()) - started)
    }
  })
  const ratio = backup / packed
  report(`backup of ${PHOTOS} photos, beside packing alone`, ratio, { unit: '×', atMost: ALLOWED })
  const [host = 0, window = 0] = memory
  report('memory of the host for a backup', host, { unit: 'MB', atMost: ALLOWED_MB })
  report('memory of the page for a backup', window, { unit: 'MB', atMost: ALLOWED_MB })
} finally {
  await close()
  await ended
  await rm(folder, { recursive: true })
}
