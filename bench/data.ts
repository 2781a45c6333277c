import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { build, preview } from 'vite'
import { CHROMIUM_MISSING, ensureChromium } from '../scripts/chromium.mjs'
import type { Works } from './browser/data'
import { median } from './shared/median'
import { report } from './shared/report'

// Only a real browser tells what the database costs, beside the same work without any library.

/** Times as long. */
const ALLOWED = 1.5
/** Times as long as reading ten jobs. */
const ALLOWED_TO_NUMBER = 4
/** Times as long as reading the list of jobs once. */
const ALLOWED_TO_FIND = 1.2
const OPENINGS = 11
/** A starting browser has work of its own. */
const SETTLING_MS = 500

const config = {
  // As the application is built.
  configFile: 'vite.config.ts',
  root: 'bench/browser',
  logLevel: 'warn',
  build: {
    outDir: '../../dist/bench/browser',
    emptyOutDir: true,
    rolldownOptions: { input: 'bench/browser/data.html' },
  },
  preview: { host: '127.0.0.1', port: 4721 },
} as const

const executablePath = ensureChromium() ?? undefined
if (!executablePath) throw new Error(CHROMIUM_MISSING)
await build(config)
const server = await preview(config)
const profile = mkdtempSync(join(tmpdir(), 'zelvano-bench-'))

/** In a browser that was just started, as on the morning of a working day. */
async function inNewBrowser<Name extends keyof Works>(work: Name) {
  const browser = await chromium.launchPersistentContext(profile, { executablePath })
  try {
    const page = await browser.newPage()
    await page.goto(`${server.resolvedUrls?.local[0]}data.html`)
    await page.waitForTimeout(SETTLING_MS)
    return await page.evaluate<Awaited<ReturnType<Works[Name]>>>(`works.${work}()`)
  } finally {
    await browser.close()
  }
}

type Times = { what: string; ours: number[]; plain: number[] }

function print({ what, ours, plain }: Times, allowed = ALLOWED) {
  report(`${what}, beside the same work without a library`, median(ours) / median(plain), {
    unit: '×',
    atMost: allowed,
  })
}

try {
  report('20,000 jobs stored', await inNewBrowser('storeJobs'))
  const opening = { what: 'open the database', ours: [] as number[], plain: [] as number[] }
  for (let run = 0; run < OPENINGS; run += 1) {
    opening.ours.push(await inNewBrowser('openDatabase'))
    opening.plain.push(await inNewBrowser('openPlainly'))
  }
  for (const times of [opening, ...(await inNewBrowser('compareRecords'))]) print(times)
  print(await inNewBrowser('findPartnerJob'), ALLOWED_TO_FIND)
  const { ours, plain } = await inNewBrowser('numberJobs')
  const [first = Number.NaN, ...numbers] = ours
  report('first number with 100,000 jobs', first)
  report('next number with 100,000 jobs', median(numbers), {
    plain: median(plain),
    atMost: ALLOWED_TO_NUMBER,
  })
} finally {
  await server.close()
  rmSync(profile, { recursive: true, force: true })
}
