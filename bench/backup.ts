import { execFileSync } from 'node:child_process'
import { randomBytes } from 'node:crypto'
import { mkdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { build } from 'vite'
import { bestTime } from './shared/bestTime'
import { makeFolder, openHost } from './shared/openHost'

// A backup of 1,000 photos that lie in the work folder, beside a program that only packs them.

const PHOTOS = 1000
const PHOTO_BYTES = 400_000
const ROUNDS = 3
const ALLOWED = 1.5
const ALLOWED_MB = 100

const pageFolder = 'dist/bench/backup'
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

const timeOf = (work: () => Promise<unknown>) => bestTime(ROUNDS, work)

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
