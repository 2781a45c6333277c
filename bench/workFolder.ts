import { mkdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { build } from 'vite'
import { job } from './browser/job'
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

/** Times as long as a plain loop takes to write a file for each job. */
const ALLOWED = { write: 50, read: 4 }
/** Times as long as while a plain loop writes ten thousand jobs. Whoever types notices a longer wait. */
const ALLOWED_WAIT = 0.85

const mean = ([before = Number.NaN, after = Number.NaN]: number[]) => (before + after) / 2

async function timed(work: () => Promise<unknown>) {
  const start = performance.now()
  await work()
  return performance.now() - start
}

const row = JSON.stringify(job(0))
let written = 0

/** The least that any program does to keep each job in a folder of its own. */
async function writePlainly() {
  const target = join(folder, `plain ${written++}`)
  for (let index = 0; index < jobs; index++) {
    await mkdir(join(target, `${index}`), { recursive: true })
    await writeFile(join(target, `${index}`, 'job.json'), row)
  }
}

const run = (work: keyof Works) =>
  page.evaluate<Awaited<ReturnType<Works[typeof work]>>>(`works.${work}()`)

/** The plain work comes before and after, so that what slows the machine down meets both. */
async function measure(work: keyof Works, what: string, atMost: number) {
  const files = [await timed(writePlainly)]
  const waits = [(await run('writePlainly')).longestWaitMs]
  const { ms, longestWaitMs } = await run(work)
  waits.push((await run('writePlainly')).longestWaitMs)
  files.push(await timed(writePlainly))
  report(what, ms / 1000, { unit: 's', plain: mean(files) / 1000, atMost })
  report(`${what}: typing waits`, longestWaitMs, {
    plain: Math.min(...waits),
    atMost: ALLOWED_WAIT,
  })
}

try {
  await page.evaluate(`storeJobs(${jobs})`)
  await measure('drain', `${jobs} waiting jobs written`, ALLOWED.write)
  await measure('walk', 'walk through the folder', ALLOWED.read)
  await measure('check', 'gap check', ALLOWED.read)
} finally {
  await close()
  await ended
  await rm(folder, { recursive: true })
}
