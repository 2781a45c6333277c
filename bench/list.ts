/*
 * Measures the built application in Chromium with 20,000 stored jobs: how long a tab takes to show
 * its first row, and how long a key in the search takes to change the number of hits. The work of
 * the page is held against a plain loop in the same page, while the time the user waits is only
 * reported. Stores are filled between the measurements and never emptied, so each list is measured
 * on top of all rows stored before it, and the order of the steps is part of the result.
 */
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { build, preview } from 'vite'
import { CHROMIUM_MISSING, ensureChromium } from '../scripts/chromium.mjs'
import { openPage } from './browser/openPage'
import { storeRows } from './browser/storeRows'
import { median } from './shared/median'
import { preparePlainLoop } from './shared/plainLoop'
import { report } from './shared/report'
import { watchTasks } from './shared/watchTasks'

// The lists of a workshop that has worked with it for ten years: how soon they stand, and how soon
// a search has its hits.

const COUNT = 20_000
const ROUNDS = 3
/** Times as long as a plain loop takes to write as many jobs as text. */
const ALLOWED_TO_OPEN = 85
const ALLOWED_TO_SEARCH = 8.5

const executablePath = ensureChromium() ?? undefined
if (!executablePath) throw new Error(CHROMIUM_MISSING)
const outDir = 'dist/bench/page'
await build({ logLevel: 'warn', build: { outDir } })
const server = await preview({ build: { outDir }, preview: { host: '127.0.0.1', port: 4723 } })
// A real profile: what Chromium keeps in memory alone is slower here.
const profile = await mkdtemp(join(tmpdir(), 'zelvano-bench-'))
const browser = await chromium.launchPersistentContext(profile, { executablePath })

/**
 * The application is ready for clicks once its splash has left the document.
 */
async function open(page: Page) {
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  await page.locator('#boot-splash').waitFor({ state: 'detached' })
}

/**
 * An hour apart with the newest first, which reaches back about 833 days.
 */
const DAYS = Array.from({ length: COUNT }, (_, index) =>
  new Date(Date.now() - index * 3_600_000).toISOString(),
)
const NAMES = ['Anna Müller', 'Garage Hofer AG', 'Karin Huber', 'Rita Frei']
const STATUSES = ['Neu', 'In Arbeit', 'Erledigt']

/**
 * The first job is the newest and has the highest number, ARB-20000. The measurement waits for
 * this very number as the first row.
 */
const JOBS = DAYS.map((day, index) => {
  // Six digits for every job, from ZH 100000 to ZH 119999, so that "zh1" fits all and each further
  // digit narrows them down.
  const rego = `ZH ${100_000 + index}`
  return {
    id: `job ${index}`,
    reportNumber: `ARB-${COUNT - index}`,
    createdAt: day,
    updatedAt: day,
    status: STATUSES[index % 3],
    customerName: `${NAMES[index % 4]} ${index}`,
    rego,
    region: 'CH',
    totalCHF: index,
    estimatePayload: {
      documentType: 'arbeitsrapport',
      pricingUnitVersion: 2,
      listDisplayDate: day.slice(0, 10),
      vehicle: { make: 'VW', model: 'Golf', licensePlate: rego },
    },
  }
})

/** As large as the stroke of a pen. */
const SIGNATURE = `data:image/png;base64,${'A'.repeat(8_000)}`

/**
 * One receipt for each job, in the same order. The signatures alone come to 160 million
 * characters, which is felt if whole rows are read for the list.
 */
const RECEIPTS = JOBS.map(({ id, reportNumber, createdAt, customerName, rego }, index) => ({
  id: `receipt ${index}`,
  receiptNumber: `QUT-${COUNT - index}`,
  rapportId: id,
  rapportNumber: reportNumber,
  createdAt,
  updatedAt: createdAt,
  status: 'active',
  customerName,
  vehicleSummary: `VW Golf · ${rego}`,
  currency: 'CHF',
  grossTotal: index,
  paymentMethod: 'cash',
  signature: SIGNATURE,
  signatureType: 'canvas',
}))

/** A customer in four has assigned his claim. */
const ASSIGNMENTS = JOBS.filter((_, index) => index % 4 === 0).map(({ id }, index) => ({
  id: `assignment ${index}`,
  estimateId: id,
  assignmentNumber: `ABT-${index}`,
  status: 'Unterschrieben',
  signatureType: 'canvas',
  signatureData: SIGNATURE,
}))

/** One in four was given to a subcontractor. */
const DELEGATIONS = JOBS.filter((_, index) => index % 4 === 0).map(({ id, createdAt }, index) => ({
  id: `delegation ${index}`,
  estimateId: id,
  subcontractorId: index % 9,
  subcontractorSnapshot: { companyName: `Dellen ${index % 9}` },
  workStatus: STATUSES[index % 3] === 'Neu' ? 'Zugewiesen' : STATUSES[index % 3],
  paymentStatus: 'Offen',
  agreedAmount: index,
  currency: 'CHF',
  createdAt,
  updatedAt: createdAt,
}))

/** Until the list counts anew; `act` begins it. */
async function measureChange(page: Page, act: () => Promise<unknown>) {
  // The listener is set before the key is pressed. It starts from the time stamp of the event,
  // which runs on the same clock as performance.now(), so a delay before the page gets to handle
  // the key counts too.
  await page.evaluate(() => {
    const count = () => document.querySelector('search [role=status]')?.textContent
    const begin = (event: Event) => {
      const [before, start] = [count(), event.timeStamp]
      // Looks once in each frame until the number differs. A key that leaves the number as it was
      // never ends this, and the wait below runs into its timeout.
      const look = () => {
        if (count() === before) requestAnimationFrame(look)
        else Object.assign(window, { duration: performance.now() - start })
      }
      look()
    }
    // Capturing on the window comes before handlers further down, so the number is read before the
    // search reacts.
    addEventListener('keydown', begin, { once: true, capture: true })
  })
  await act()
  await page.waitForFunction('window.duration')
  const duration = await page.evaluate<number>('window.duration')
  // Without this, the next measurement would find the old duration at once.
  await page.evaluate('delete window.duration')
  return duration
}

/**
 * Three series in milliseconds: what the user waits, what the page works during that time, and
 * what the plain loop takes.
 */
type Turns = { times: number[]; ours: number[]; plain: number[] }

const beginTurns = (): Turns => ({ times: [], ours: [], plain: [] })

/**
 * Two lines for each measurement. Only the second has a limit, because waiting also includes time
 * in which the page does nothing.
 */
function print(what: string, { times, ours, plain }: Turns, atMost: number) {
  report(what, median(times))
  report(`${what}, work of the page`, median(ours), { plain: median(plain), atMost })
}

/**
 * The prefix and the total number of jobs form the text of the first row. `count` is the size of
 * the list, which can be smaller, and `what` tells two measurements of the same tab apart.
 */
type Listed = { tab: string; prefix: string; count?: number; what?: string }

/** How soon the list of a tab stands after the application was opened, and a search in it. */
async function measureList(page: Page, { tab, prefix, count = COUNT, what = tab }: Listed) {
  const opening = beginTurns()
  // Opening the application loads a new page, so the loop is prepared again in every round. The
  // last one remains for the search, which stays in that page.
  let loop = async () => Number.NaN
  for (let round = 0; round < ROUNDS; round += 1) {
    await open(page)
    // Runs from the click until the newest number is visible. This works for the 5,000 delegations
    // too, since the first job is among them.
    const openList = async () => {
      const start = Date.now()
      await page.getByRole('button', { name: new RegExp(`^${tab}`) }).click()
      await page.getByText(`${prefix}-${COUNT}`, { exact: true }).waitFor()
      opening.times.push(Date.now() - start)
    }
    opening.ours.push((await watchTasks(page, openList)).work)
    loop = await preparePlainLoop(page, 'estimates', COUNT)
    opening.plain.push(await loop())
  }
  print(`to the first rows of ${count} (${what})`, opening, ALLOWED_TO_OPEN)

  // The first rows can stand before the list is complete. The search begins only when the tab
  // shows the full count.
  await page.getByRole('button', { name: new RegExp(`^${tab}.*${count}`) }).waitFor()
  await page.getByRole('searchbox').click()
  // Fits every plate, so it is typed without being measured.
  await page.keyboard.type('zh1')
  const search = beginTurns()
  // Each leaves fewer.
  for (const key of '00012') {
    // Lets the work of the key before settle, so that it is not counted for this one.
    await page.waitForTimeout(500)
    const press = async () =>
      search.times.push(await measureChange(page, () => page.keyboard.press(key)))
    search.ours.push((await watchTasks(page, press)).work)
    // The loop runs after each key, in the same state of the page.
    search.plain.push(await loop())
  }
  print(`from a key to its hits (${what})`, search, ALLOWED_TO_SEARCH)
}

try {
  const page = await openPage(browser)
  await open(page)
  await storeRows(page, 'estimates', JOBS)
  await measureList(page, { tab: 'Arbeitsrapport', prefix: 'ARB' })
  // The same tab is measured a second time, now that 5,000 jobs have a signed claim. The
  // difference is what these records cost the list.
  await storeRows(page, 'assignments', ASSIGNMENTS)
  const what = `Arbeitsrapport, ${ASSIGNMENTS.length} claims signed over`
  await measureList(page, { tab: 'Arbeitsrapport', prefix: 'ARB', what })
  await storeRows(page, 'sub_assignments', DELEGATIONS)
  // Turns on the work of subcontractors. The measurement that follows starts by opening the
  // application anew, which is when the setting is read.
  await page.evaluate(() =>
    localStorage.setItem('xqb_pdr_settings', JSON.stringify({ subcontractorEnabled: true })),
  )
  await measureList(page, { tab: 'Sub-Arbeit', prefix: 'ARB', count: DELEGATIONS.length })
  await storeRows(page, 'receipts', RECEIPTS)
  await measureList(page, { tab: 'Quittungen', prefix: 'QUT' })
} finally {
  // Chromium writes to the profile while it runs, so the folder is removed last.
  await browser.close()
  await server.close()
  await rm(profile, { recursive: true })
}
