import { mkdir, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { build } from 'vite'
import type { Works } from './browser/workFolder'
import { makeFolder, openHost } from './shared/openHost'
import { report } from './shared/report'

// A workshop with 20,000 jobs, whose work folder lies on the disk of this machine. To compare two
// states of the code, a smaller number does.
const jobs = Number(process.argv[2] ?? 20_000)

const pageFolder = 'dist/bench/workFolder'

await build({
  configFile: 'vite.config.ts',
  root: 'bench/browser/workFolder',
  logLevel: 'error',
  build: { outDir: `../../../${pageFolder}`, emptyOutDir: true },
})
const folder = await makeFolder()
const workFolder = join(folder, 'work')
await mkdir(workFolder)
const desktop = await openHost(folder, pageFolder, { workFolder })
const { page, close, ended } = desktop

/** Whoever types notices a longer wait. */
const ALLOWED_WAIT_MS = 50

async function measure(work: keyof Works, what: string, allowedSeconds: number) {
  const { ms, longestWaitMs } = await page.evaluate<Awaited<ReturnType<Works[typeof work]>>>(
    `works.${work}()`,
  )
  report(what, ms / 1000, { unit: 's', atMost: allowedSeconds })
  report(`${what}: typing waits`, longestWaitMs, { atMost: ALLOWED_WAIT_MS })
}

try {
  await page.evaluate(`storeJobs(${jobs})`)
  await measure('drain', `${jobs} waiting jobs written`, 120)
  await measure('walk', 'walk through the folder', 15)
  await measure('check', 'gap check', 15)
} finally {
  await close()
  await ended
  await rm(folder, { recursive: true })
}
