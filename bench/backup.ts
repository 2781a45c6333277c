import { execFileSync } from 'node:child_process'
import { randomBytes } from 'node:crypto'
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build } from 'vite'
import { CHROMIUM_MISSING, ensureChromium } from '../scripts/chromium.mjs'
import { startDesktop } from '../server/desktop/startDesktop'

// A backup of 1,000 photos that lie in the work folder, beside a program that only packs them.

const PHOTOS = 1000
const PHOTO_BYTES = 400_000
const ROUNDS = 3
const ALLOWED = 1.5
const ALLOWED_MB = 100

const executablePath = ensureChromium()
if (!executablePath) throw new Error(CHROMIUM_MISSING)
const pageFolder = 'dist/bench/backup'
await build({
  configFile: 'vite.config.ts',
  root: 'bench/browser/backup',
  logLevel: 'error',
  build: { outDir: `../../../${pageFolder}`, emptyOutDir: true },
})
const folder = await mkdtemp(join(tmpdir(), 'zelvano-bench-'))
const workFolder = join(folder, 'work')
await mkdir(workFolder)
for (let index = 0; index < PHOTOS; index++) {
  await writeFile(join(workFolder, `${index}.jpg`), randomBytes(PHOTO_BYTES))
}
const desktop = await startDesktop({
  executablePath,
  mainFile: '',
  pageFolder,
  profileFolder: join(folder, 'app', 'profiles', 'default'),
  appVersion: '',
  headless: true,
  workFolder,
  userFolders: { documents: folder, downloads: folder },
})
if (!desktop) throw new Error('Another host has taken its place')
const { page, close, ended } = desktop
const devtools = await page.context().newCDPSession(page)

async function timeOf(work: () => Promise<unknown>) {
  let best = Infinity
  for (let round = 0; round < ROUNDS; round++) {
    const started = performance.now()
    await work()
    best = Math.min(best, performance.now() - started)
  }
  return best
}

async function pack() {
  const file = join(folder, 'packed.zip')
  await rm(file, { force: true })
  execFileSync('zip', ['-q0r', file, '.'], { cwd: workFolder })
}

async function readMemory() {
  const { usedSize } = await devtools.send('Runtime.getHeapUsage')
  return [process.memoryUsage().rss, usedSize]
}

/** How many megabytes host and page take more than before, at the most. */
async function watchMemory() {
  const before = await readMemory()
  const most = before.map(() => 0)
  const timer = setInterval(async () => {
    for (const [index, bytes] of (await readMemory()).entries()) {
      most[index] = Math.max(most[index] ?? 0, (bytes - (before[index] ?? 0)) / 1024 ** 2)
    }
  }, 50)
  return () => {
    clearInterval(timer)
    return most
  }
}

try {
  await page.evaluate(`works.storeJobs(${PHOTOS})`)
  const packed = await timeOf(pack)
  const stopWatching = await watchMemory()
  const backup = await timeOf(() => page.evaluate('works.backUp()'))
  const memory = stopWatching()
  const ratio = backup / packed
  console.log(`${PHOTOS} photos: zip ${packed.toFixed(0)} ms, backup ${backup.toFixed(0)} ms`)
  console.log(`ratio ${ratio.toFixed(2)} (at most ${ALLOWED})`)
  const [host = 0, window = 0] = memory
  console.log(
    `host ${host.toFixed(0)} MB more, page ${window.toFixed(0)} MB (at most ${ALLOWED_MB})`,
  )
  if (ratio > ALLOWED || Math.max(...memory) > ALLOWED_MB) process.exitCode = 1
} finally {
  await close()
  await ended
  await rm(folder, { recursive: true })
}
