import { mkdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { build } from 'vite'
import { job } from './browser/job'
import type { Works } from './browser/workFolder'
import { median } from './shared/median'
import { makeFolder, openHost } from './shared/openHost'
import { preparePlainLoop } from './shared/plainLoop'
import { report } from './shared/report'
import { watchTasks } from './shared/watchTasks'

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
const ALLOWED = { write: 35, read: 4.5 }
/** Times as long as a plain loop takes for a thousand jobs. Whoever types notices a longer wait. */
const ALLOWED_WAIT = 15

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

async function measure(what: string, works: readonly (keyof Works)[], atMost: number) {
  const before = await timed(writePlainly)
  let [time, longest] = [0, 0]
  for (const work of works) {
    const act = async () => {
      time += await timed(() => page.evaluate(`works.${work}()`))
    }
    longest = Math.max(longest, (await watchTasks(page, act)).longest)
  }
  const plain = (before + (await timed(writePlainly))) / 2
  report(what, time / 1000, { unit: 's', plain: plain / 1000, atMost })
  report(`${what}: typing waits`, longest, { plain: plainTask, atMost: ALLOWED_WAIT })
}

let plainTask = Number.NaN
try {
  await page.evaluate(`storeJobs(${jobs})`)
  const loop = await preparePlainLoop(page, 'estimates', 1000)
  plainTask = median([await loop(), await loop(), await loop()])
  await measure(`${jobs} waiting jobs written`, ['note', 'drain'], ALLOWED.write)
  await measure('walk through the folder', ['walk'], ALLOWED.read)
  await measure('gap check', ['check'], ALLOWED.read)
} finally {
  await close()
  await ended
  await rm(folder, { recursive: true })
}
