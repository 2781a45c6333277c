/*
 * Builds two pages, then measures one thing after another, each with a server or host of its own
 * that is closed before the next begins. One part compares how a figure grows with the number of
 * awaited jobs, one does the same clicks in a small and a large business and divides the medians,
 * and two leave a large business alone and watch standstills and memory. Most limits are ratios,
 * so they hold on slow and fast machines. A missed limit is reported and the run goes on, while an
 * error ends it.
 */
import { mkdir, readdir, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import {
  type BrowserContext,
  type CDPSession,
  chromium,
  type Locator,
  type Page,
} from 'playwright-core'
import { build, preview } from 'vite'
import type { Works } from './browser/awaited'
import { openPage } from './browser/openPage'
import { storeRows } from './browser/storeRows'
import { IN_HAND, makeBusiness } from './shared/makeBusiness'
import { median } from './shared/median'
import { makeFolder, openHost, requireChromium } from './shared/openHost'
import { report } from './shared/report'

// Whether the program is as quick after ten years as in the first, and whether what it does by itself
// leaves the user alone. A small and a large business take turns, so that a busy machine slows down both.

const SMALL = 100
const LARGE = 20_000
/**
 * Each round uses up records, so this can't grow alone: round 4 delivers the invoice of job 37,
 * but round 5 would reach job 41, whose invoice is already paid.
 */
const ROUNDS = 5

/** Times as much as in the small business. */
const ALLOWED_WORK = 2.5
const ALLOWED_WAIT = 2
/** What follows from a change is done by then. */
const FOLLOWING_MS = 3_000

const WATCHED_MS = 30_000
/**
 * Shorter tasks don't count at all; a longer one counts in full.
 */
const STANDSTILL_MS = 200
const ALLOWED_STANDSTILLS = 10
/** Times as much as at the start. */
const ALLOWED_HEAP = 2

/**
 * Ten times as many may cost three times as much. A cost that grows in step with the number would
 * give 10 and miss the limit.
 */
const AWAITED = { few: 1_400, many: 14_000 }
const ALLOWED_NOTING = 3

const pageFolder = 'dist/bench/page'
const awaitedFolder = 'dist/bench/awaited'
await build({ logLevel: 'warn', build: { outDir: pageFolder } })
await build({
  configFile: 'vite.config.ts',
  root: 'bench/browser',
  logLevel: 'error',
  build: {
    outDir: `../../${awaitedFolder}`,
    emptyOutDir: true,
    rolldownOptions: { input: 'bench/browser/awaited.html' },
  },
})

type Window = { page: Page; devtools: CDPSession }

/**
 * The browser gives the seconds of work since it began to count, so callers subtract two readings.
 * A missing figure becomes NaN, which keeps no limit and so is reported as missed.
 */
async function readWork({ devtools }: Window) {
  const { metrics } = await devtools.send('Performance.getMetrics')
  return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000
}

/** Until what follows from a start is done. */
async function settle(window: Window) {
  let last = await readWork(window)
  // Three seconds in a row must each bring less than 100 ms of work; a busy one starts the count
  // again. With 400, 60, 150, 20, 10 and 5 ms it ends after the sixth.
  for (let quiet = 0; quiet < 3; ) {
    await wait(1_000)
    const work = await readWork(window)
    quiet = work - last < 100 ? quiet + 1 : 0
    last = work
  }
}

async function openBusiness(
  browser: BrowserContext,
  address: string,
  jobs: number,
): Promise<Window> {
  const page = await openPage(browser)
  page.setDefaultTimeout(120_000)
  const load = async () => {
    await page.goto(address)
    await page.locator('#boot-splash').waitFor({ state: 'detached' })
  }
  // The rows are stored from within a page of this address, so it has to be loaded before. The
  // second load starts the program with the rows already there.
  await load()
  for (const [table, rows] of Object.entries(makeBusiness(jobs))) await storeRows(page, table, rows)
  await load()
  const devtools = await browser.newCDPSession(page)
  // The work of the page alone, however busy the machine is.
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  await settle({ page, devtools })
  return { page, devtools }
}

type Both = readonly [small: Window, large: Window]

/** The large business beside the small one: the median for each figure that a round gives. */
async function compare<Name extends string>(
  windows: Both,
  measure: (window: Window, round: number) => Promise<{ [name in Name]: number }>,
) {
  // First by window, then by round. The order small, large of `windows` carries through to the
  // division at the end.
  const rounds: { [name in Name]: number }[][] = windows.map(() => [])
  for (let round = 0; round < ROUNDS; round++) {
    for (const [index, window] of windows.entries()) {
      await window.page.bringToFront()
      rounds[index]?.push(await measure(window, round))
    }
  }
  // Medians keep one disturbed round out of the result: 40, 44, 41, 90 and 42 ms give 42, and
  // beside 84 ms in the large business the ratio is 2.
  return (name: Name) => {
    const [small = Number.NaN, large = Number.NaN] = rounds.map((figures) =>
      median(figures.map((figure) => figure[name])),
    )
    return large / small
  }
}

/**
 * The row is looked up anew at each use, so it is still found after the table has been drawn
 * again.
 */
const rowOf = (page: Page, text: string) => page.getByRole('row').filter({ hasText: text }).first()

/**
 * The digit after the name picks the button that shows a count, not another one that starts with
 * the same word.
 */
const openTab = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name} \\d`) }).click()

async function workAfter(window: Window, tab: string, number: string, status: string) {
  const { page } = window
  await openTab(page, tab)
  await rowOf(page, number).hover()
  // Read after the tab and the row have been drawn, so that their work is left out. What remains
  // is the change itself and whatever follows within the fixed wait.
  const before = await readWork(window)
  await rowOf(page, number).getByRole('combobox').selectOption(status)
  await wait(FOLLOWING_MS)
  return (await readWork(window)) - before
}

async function compareDay(windows: Both) {
  const ratio = await compare(windows, async (window, round) => {
    // Round 0 takes the invoice of job 21, round 4 that of job 37: all billed and still open. The
    // jobs below are 0 to 4, all still in hand, so that each change is a real one.
    const invoice = `RE-${100_000 - 2 * IN_HAND - 4 * round - 1}`
    return {
      invoice: await workAfter(window, 'Rechnungen', invoice, 'Rechnung zugestellt'),
      job: await workAfter(window, 'Arbeitsrapport', `ARB-${100_000 - round}`, 'Erledigt'),
    }
  })
  const limit = { unit: '×', atMost: ALLOWED_WORK }
  report('work after an invoice was delivered, beside the first year', ratio('invoice'), limit)
  report('work after a job was finished, beside the first year', ratio('job'), limit)
}

async function timeOf(act: () => Promise<unknown>) {
  const start = performance.now()
  await act()
  return performance.now() - start
}

/** The page itself sees when the question goes: Playwright would look again up to half a second later. */
async function timeOfAnswer(field: Locator, button: Locator) {
  const question = await field.evaluateHandle((element) => {
    const gone = new Promise<void>((resolve) => {
      const look = () => element.isConnected || resolve()
      new MutationObserver(look).observe(document, { childList: true, subtree: true })
    })
    // Wrapped in an object, because `evaluateHandle` waits for a promise that is returned bare. It
    // would then wait for the question to go before the button that closes it is clicked.
    return { gone }
  })
  return timeOf(async () => {
    await button.click()
    await question.evaluate(({ gone }) => gone)
  })
}

async function choose(page: Page, invoice: string, action: string) {
  await rowOf(page, invoice).getByRole('button', { name: 'Aktionen' }).click()
  await page.getByRole('menuitem', { name: action }).click()
}

async function billAndCancel({ page }: Window, round: number) {
  await openTab(page, 'Arbeitsrapport')
  // Jobs 10 to 14 are finished but not billed yet, and `compareDay` has not touched them.
  const job = rowOf(page, `ARB-${100_000 - IN_HAND - round}`)
  await job.hover()
  await job.getByRole('button', { name: 'Rechnung erstellen' }).click()
  const bill = page.getByRole('dialog').getByRole('button', { name: 'Rechnung erstellen' })
  await bill.waitFor()
  const billing = await timeOf(async () => {
    await bill.click()
    await page.frameLocator('iframe').getByText(/RE-\d/).first().waitFor()
  })
  // The program gives out the number itself, so it is read from the heading to find the same
  // invoice in the table later.
  const title = await page.getByRole('heading', { name: /^Rechnung RE-\d+$/ }).textContent()
  const number = title?.replace('Rechnung ', '') ?? ''
  await page.keyboard.press('Escape')

  await openTab(page, 'Rechnungen')
  await choose(page, number, 'Zahlungseingang erfassen')
  const amount = page.getByRole('textbox', { name: 'Erhaltener Betrag' })
  // Less than the 1081 of the job, so it stays a part payment.
  await amount.fill('500')
  const paying = await timeOfAnswer(amount, page.getByRole('button', { name: 'Speichern' }))

  await choose(page, number, 'Rechnung stornieren')
  const reason = page.getByRole('textbox', { name: 'Stornogrund' })
  await reason.fill('Falscher Kunde')
  // Without `exact`, the name would also match a button called "Rechnung stornieren".
  const cancel = page.getByRole('button', { name: 'Stornieren', exact: true })
  const cancelling = await timeOfAnswer(reason, cancel)
  return { billing, paying, cancelling }
}

async function compareWait(windows: Both) {
  const ratio = await compare(windows, billAndCancel)
  const limit = { unit: '×', atMost: ALLOWED_WAIT }
  report('wait for a bill, beside the first year', ratio('billing'), limit)
  report('wait for a part payment, beside the first year', ratio('paying'), limit)
  report('wait for a cancellation, beside the first year', ratio('cancelling'), limit)
}

async function measureYears(folder: string) {
  const server = await preview({
    build: { outDir: pageFolder },
    preview: { host: '127.0.0.1', port: 4726 },
  })
  const browsers: BrowserContext[] = []
  async function open(jobs: number) {
    // Each has a browser of its own, so that neither waits for the disk of the other.
    const browser = await chromium.launchPersistentContext(join(folder, `${jobs}`), {
      executablePath: requireChromium(),
      viewport: { width: 1440, height: 900 },
      reducedMotion: 'reduce',
    })
    // Noted before the business is opened, so that the browser is closed even if that fails.
    browsers.push(browser)
    return openBusiness(browser, server.resolvedUrls?.local[0] ?? '', jobs)
  }
  try {
    const both = [await open(SMALL), await open(LARGE)] as const
    await compareDay(both)
    await compareWait(both)
  } finally {
    for (const browser of browsers) await browser.close()
    await server.close()
  }
}

/** In this order a restore has left them to the work folder. */
const FILED = ['invoices', 'receipts', 'assignments', 'insurance_workflows', 'estimates'] as const

async function openDesktop(folder: string, workFolder?: string) {
  // The same for both starts, so that the second host finds what `storeBusiness` stored with the
  // first.
  const profileFolder = join(folder, 'app', 'profiles', 'default')
  const desktop = await openHost(folder, pageFolder, {
    profileFolder,
    userFolders: { documents: folder, downloads: folder },
    ...(workFolder && { workFolder }),
  })
  await desktop.page.locator('#boot-splash').waitFor({ state: 'detached' })
  return desktop
}

async function storeBusiness(folder: string, isUndated: boolean) {
  // Opened without a work folder, so that no filing begins before the measured start.
  const { page, close, ended } = await openDesktop(folder)
  const business = makeBusiness(LARGE, { isUndated })
  for (const [table, rows] of Object.entries(business)) await storeRows(page, table, rows)
  // One entry for each record, such as `folder:invoices:invoice 21`, table by table in the order
  // of `FILED`.
  const waiting = FILED.flatMap((table) =>
    business[table].map(({ id }) => ({ key: `folder:${table}:${id}`, value: 'new' })),
  )
  if (!isUndated) await storeRows(page, 'appStorage', waiting)
  await page.evaluate(() => localStorage.setItem('xqb_pdr_onboarding_shown', '1'))
  // The first host must have ended before the next one starts on the same profile.
  await close()
  await ended
}

async function readHeap(devtools: CDPSession) {
  // Without this, garbage not yet collected would count as memory in use.
  await devtools.send('HeapProfiler.collectGarbage')
  return (await devtools.send('Runtime.getHeapUsage')).usedSize
}

const watchStandstills = (page: Page) =>
  page.evaluate((longest) => {
    // A task of 250 ms adds 250, one of 180 ms nothing. The sum hangs on `window`, where
    // `measureByItself` reads it after the wait.
    const watch = new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) if (duration > longest) stood.ms += duration
    })
    const stood = { ms: 0 }
    watch.observe({ type: 'longtask' })
    Object.assign(window, { stood })
  }, STANDSTILL_MS)

async function measureByItself(what: string, folder: string, isUndated: boolean) {
  await storeBusiness(folder, isUndated)
  const workFolder = join(folder, 'work')
  await mkdir(workFolder)
  const { page, close, ended } = await openDesktop(folder, isUndated ? undefined : workFolder)
  try {
    const devtools = await page.context().newCDPSession(page)
    await page.getByRole('button', { name: /^Rechnungen \d/ }).waitFor({ timeout: 120_000 })
    const heap = await readHeap(devtools)
    // The first file of a record lies in the folder of its year.
    const hasBegun = async () => (await readdir(workFolder)).some((name) => /^\d{4}$/.test(name))
    // Watching starts once the first year folder is there, so that the filling itself is measured.
    // With undated invoices the host gets no work folder, and this would never end.
    while (!isUndated && !(await hasBegun())) await wait(100)
    await watchStandstills(page)
    await wait(WATCHED_MS)
    const stood = await page.evaluate<number>('stood.ms')
    // Standstills of 2,400 ms in the 30 seconds give 8 %, which is within the limit.
    const share = (stood / WATCHED_MS) * 100
    report(`standstills while ${what}`, share, { unit: '%', atMost: ALLOWED_STANDSTILLS })
    const growth = (await readHeap(devtools)) / heap
    report(`memory while ${what}`, growth, { unit: '×', atMost: ALLOWED_HEAP })
  } finally {
    await close()
    await ended
  }
}

async function measureJoining() {
  const server = await preview({
    build: { outDir: awaitedFolder },
    preview: { host: '127.0.0.1', port: 4727 },
  })
  const browser = await chromium.launch({ executablePath: requireChromium() })
  try {
    const page = await browser.newPage()
    await page.goto(`${server.resolvedUrls?.local[0]}awaited.html`)
    const note = (awaited: number) =>
      page.evaluate<Awaited<ReturnType<Works['join']>>>(`works.join(${awaited})`)
    const few = await note(AWAITED.few)
    const ratio = (await note(AWAITED.many)) / few
    const what = `jobs that come before their invoices, ${AWAITED.many} awaited beside ${AWAITED.few}`
    report(what, ratio, { unit: '×', atMost: ALLOWED_NOTING })
  } finally {
    await browser.close()
    await server.close()
  }
}

async function inFolder(work: (folder: string) => Promise<unknown>) {
  const folder = await makeFolder()
  try {
    await work(folder)
  } finally {
    // A browser that has just closed may hold its files a moment longer, hence the retries.
    await rm(folder, { recursive: true, force: true, maxRetries: 10 })
  }
}

// One after the other, as two at once would take the processor from each other.
await measureJoining()
await inFolder(measureYears)
await inFolder((folder) => measureByItself('a work folder is filled', folder, false))
await inFolder((folder) => measureByItself('old invoices get their dates', folder, true))
