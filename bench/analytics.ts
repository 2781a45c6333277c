/*
 * Fills the database with 20,000 jobs and 15,000 invoices, then times in Chromium how soon the
 * analytics show their figures and how long the page is kept busy by it. Each round reloads the
 * application, opens the analytics and then switches between two periods. Every step is measured
 * from its click and followed by a plain loop, whose median is the yardstick for both limits.
 * Times and task data gather per step over the rounds and are reported only after the last one.
 * Server, browser and profile are shared by the run and cleaned up in the finally block.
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

// The figures of a workshop that has worked with it for ten years: how soon they stand, and whether
// the window stands still meanwhile.

const JOB_COUNT = 20_000
const INVOICE_COUNT = 15_000
const ROUNDS = 5
/** Times as long as a plain loop takes to write as many jobs as text. */
const ALLOWED_OPENING = 35
const ALLOWED_CHOICE = 18
const ALLOWED_STANDSTILL = 1.8

const executablePath = ensureChromium() ?? undefined
if (!executablePath) throw new Error(CHROMIUM_MISSING)
const outDir = 'dist/bench/page'
await build({ logLevel: 'warn', build: { outDir } })
const server = await preview({ build: { outDir }, preview: { host: '127.0.0.1', port: 4724 } })
const profile = await mkdtemp(join(tmpdir(), 'zelvano-bench-'))
const browser = await chromium.launchPersistentContext(profile, { executablePath })

const CUSTOMERS = ['Anna Müller', 'Garage Hofer AG', 'Karin Huber', 'Rita Frei']
const TECHNICIANS = ['Ben', 'Ben, Lara', 'Lara', 'Marco, Ben, Lara', '']
const PANELS = ['hood', 'roof', 'doorFL', 'doorFR', 'fenderFL', 'trunkUpper']

/**
 * Six jobs a day, counted back from now: index 6 is one day old, and 20,000 jobs reach back about
 * nine years.
 */
const dayOf = (index: number) => new Date(Date.now() - index * 4 * 3_600_000).toISOString()

const JOBS = Array.from({ length: JOB_COUNT }, (_, index) => ({
  id: `job ${index}`,
  reportNumber: `ARB-${JOB_COUNT - index}`,
  createdAt: dayOf(index),
  updatedAt: dayOf(index),
  status: 'Erledigt',
  customerName: `${CUSTOMERS[index % 4]} ${index % 900}`,
  insurance: ['AXA', 'Mobiliar', ''][index % 3],
  region: index % 9 === 0 ? 'DE' : 'CH',
  totalCHF: 500 + (index % 3000),
  ...(index < INVOICE_COUNT && { invoiceId: `invoice ${index}` }),
  estimatePayload: {
    documentType: 'arbeitsrapport',
    pricingUnitVersion: 2,
    mwstRateUsed: 8.1,
    techniker: TECHNICIANS[index % 5],
    demontageTechniker: ['Sandro', 'Kunde'][index % 2],
    discountUsed: index % 4 === 0 ? 10 : 0,
    vehicle: { make: ['VW', 'Audi', 'BMW'][index % 3], model: 'Golf' },
    panels: PANELS.map((id) => ({
      id,
      nameKey: id,
      dentSizes: { small: index % 20, medium: 3, large: 1 },
      demontageAW: 5,
    })),
  },
}))

/**
 * The newest 15,000 jobs are invoiced, matching the `invoiceId` given to them above. Index 0 is
 * the newest and gets the highest number, RE-15000; a change to the ids here must be made there
 * too.
 */
const INVOICES = JOBS.slice(0, INVOICE_COUNT).map((job, index) => ({
  id: `invoice ${index}`,
  invoiceNumber: `RE-${INVOICE_COUNT - index}`,
  // Reminded already: else the start would begin with that.
  invoiceStatus: index % 10 === 0 ? 'Zahlungserinnerung' : 'Rechnung bezahlt',
  createdAt: job.createdAt,
  updatedAt: job.createdAt,
  deliveredAt: job.createdAt,
  currency: 'CHF',
  customerName: job.customerName,
  jobIds: [job.id],
  lines: [{ jobId: job.id, amount: job.totalCHF }],
  totals: { netTotal: job.totalCHF, gross: job.totalCHF },
}))

/** Until the figures stand; `act` begins it. */
async function measure(page: Page, act: () => Promise<unknown>) {
  // The clock runs inside the page, from the time stamp of the click event to the first frame with
  // finished figures. Both values count from the same time origin, so their difference leaves out
  // the travel between test and browser.
  await page.evaluate(() => {
    const begin = ({ timeStamp }: Event) => {
      const look = () => {
        const figures = document.querySelector('main [aria-busy]')
        // A missing element counts as unfinished too, so looking goes on frame by frame while the
        // view is still being opened.
        if (figures?.ariaBusy !== 'false') return requestAnimationFrame(look)
        return Object.assign(window, { duration: performance.now() - timeStamp })
      }
      // The choice itself is on the page only with the next picture.
      requestAnimationFrame(() => requestAnimationFrame(look))
    }
    // Capturing on the window comes before the handlers of the elements below it, and `once` keeps
    // later clicks from starting a second measurement.
    addEventListener('click', begin, { once: true, capture: true })
  })
  await act()
  await page.waitForFunction('window.duration')
  const duration = await page.evaluate<number>('window.duration')
  // The next step runs in the same page and would otherwise find this duration and return it at
  // once.
  await page.evaluate('delete window.duration')
  return duration
}

async function open(page: Page) {
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  await page.locator('#boot-splash').waitFor({ state: 'detached' })
}

async function openWithRecords(page: Page) {
  await open(page)
  // The count in the button's name shows that the application has read all the stored invoices.
  await page.getByRole('button', { name: `Rechnungen ${INVOICE_COUNT}` }).waitFor()
  // What the start leaves for later is over.
  await page.waitForTimeout(2000)
}

/**
 * The order matters: the first step opens the analytics, and the period choices of the later ones
 * are clicked in that view.
 */
const STEPS = [
  {
    what: 'to the figures of the analytics',
    act: (page: Page) => page.getByRole('button', { name: 'Analysen' }).click(),
    atMost: ALLOWED_OPENING,
  },
  ...['Alle', 'Laufendes Jahr'].map((period) => ({
    what: `to those of "${period}"`,
    act: (page: Page) => page.getByText(period, { exact: true }).click(),
    atMost: ALLOWED_CHOICE,
  })),
]

type Tasks = Awaited<ReturnType<typeof watchTasks>>

try {
  const page = await openPage(browser)
  await open(page)
  await storeRows(page, 'estimates', JOBS)
  await storeRows(page, 'invoices', INVOICES)
  const plain: number[] = []
  const steps = STEPS.map((step) => ({ ...step, times: [] as number[], tasks: [] as Tasks[] }))
  for (let round = 0; round < ROUNDS; round += 1) {
    await openWithRecords(page)
    const loop = await preparePlainLoop(page, 'estimates', JOB_COUNT)
    // The plain loop runs after each step, so five rounds of three steps give 15 plain times but
    // only five times per step.
    for (const { act, times, tasks } of steps) {
      const measureStep = async () => times.push(await measure(page, () => act(page)))
      tasks.push(await watchTasks(page, measureStep))
      plain.push(await loop())
    }
  }
  for (const { what, times, tasks, atMost } of steps) {
    report(what, median(times))
    report(`${what}, work of the page`, median(tasks.map(({ work }) => work)), {
      plain: median(plain),
      atMost,
    })
    report(`${what}, standstill at once`, median(tasks.map(({ longest }) => longest)), {
      plain: median(plain),
      atMost: ALLOWED_STANDSTILL,
    })
  }
} finally {
  await browser.close()
  await server.close()
  await rm(profile, { recursive: true })
}
