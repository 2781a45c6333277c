import { execFileSync } from 'node:child_process'
import { randomBytes } from 'node:crypto'
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { CHROMIUM_MISSING, findChromium } from '../scripts/chromium.mjs'
import { startDesktop } from '../server/desktop/startDesktop'
import type { HostBridge } from '../src/host/hostBridge'

const PHOTOS = 1000
const PHOTO_BYTES = 400_000
const ROUNDS = 3
/** The backup may take this many times as long as a program that only packs the photos. */
const ALLOWED = 1.5
const ALLOWED_MB = 100

const executablePath = findChromium()
if (!executablePath) throw new Error(CHROMIUM_MISSING)
const folder = await mkdtemp(join(tmpdir(), 'zelvano-bench-'))
const [workFolder, pageFolder] = [join(folder, 'work'), join(folder, 'page')]
await mkdir(workFolder)
await mkdir(pageFolder)
await writeFile(join(pageFolder, 'index.html'), '<!doctype html>')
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

async function timeOf(work: () => Promise<unknown>) {
  let best = Infinity
  for (let round = 0; round < ROUNDS; round++) {
    const started = performance.now()
    await work()
    best = Math.min(best, performance.now() - started)
  }
  return best
}

const packed = await timeOf(async () => {
  const file = join(folder, 'packed.zip')
  await rm(file, { force: true })
  execFileSync('zip', ['-q0r', file, '.'], { cwd: workFolder })
})
const before = process.memoryUsage().rss
let most = before
const watch = setInterval(() => {
  most = Math.max(most, process.memoryUsage().rss)
}, 20)
const backup = await timeOf(() =>
  page.evaluate(async (count) => {
    const { backup } = (window as unknown as { zelvanoHost: Required<HostBridge> }).zelvanoHost
    const { body } = await backup.start({ target: 'downloads', outputName: 'a.zip' })
    const { sessionId = '' } = body
    const manifest = { sessionId, archivePath: 'backup.json', content: '{}' }
    await backup.addFile({ ...manifest, encoding: 'text' })
    for (let start = 0; start < count; start += 50) {
      const photos = Array.from({ length: 50 }, (_, index) => ({
        archivePath: `photos/${start + index}.jpg`,
        vaultRelativePath: `${start + index}.jpg`,
      }))
      await backup.addPhotosFromVault({ sessionId, photos })
    }
    const { status } = await backup.finish({ sessionId })
    if (status !== 200) throw new Error('No backup was written')
  }, PHOTOS),
)
clearInterval(watch)
const memory = (most - before) / 1024 ** 2
await close()
await ended
await rm(folder, { recursive: true })

const ratio = backup / packed
console.log(`${PHOTOS} photos: zip ${packed.toFixed(0)} ms, backup ${backup.toFixed(0)} ms`)
console.log(`ratio ${ratio.toFixed(2)} (at most ${ALLOWED}), host ${memory.toFixed(0)} MB more`)
process.exit(ratio > ALLOWED || memory > ALLOWED_MB ? 1 : 0)
