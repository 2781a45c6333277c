/*
 * Builds the application, serves it locally and times in Chromium how long three exports take from
 * the click to the start of their download. For each invoice count the rows go straight into the
 * database, the page is loaded anew, and the exports run several rounds, each followed by a plain
 * loop in the same page. The medians are reported twice: the elapsed time alone, and the work of
 * the page beside the plain loop with a limit. Browser, server and temporary profile serve the
 * whole run and are released at the end, even after an error.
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

// How soon the bookkeeper's file is there, from the press of the button.

/** Times as long as a plain loop takes to write as many invoices as text. */
const ALLOWED = { 2000: 700, 20000: 240 }
const ROUNDS = 5

const executablePath = ensureChromium() ?? undefined
if (!executablePath) throw new Error(CHROMIUM_MISSING)
const outDir = 'dist/bench/accounting'
await build({ logLevel: 'warn', build: { outDir } })
const server = await preview({ build: { outDir }, preview: { host: '127.0.0.1', port: 4725 } })
const profile = await mkdtemp(join(tmpdir(), 'zelvano-bench-'))
const browser = await chromium.launchPersistentContext(profile, { executablePath })

/**
 * Rows lie 30 minutes apart, counted back from now, so 20,000 of them span about 416 days. Where
 * `index % 3` is 0 (0, 3, 6 and so on) the invoice is delivered but unpaid, and spreading that 0
 * adds no payment fields.
 */
const writeInvoice = (_: unknown, index: number) => {
  const day = new Date(Date.now() - index * 1_800_000).toISOString()
  return {
    id: `invoice ${index}`,
    invoiceNumber: `RE-${index}`,
    invoiceStatus: index % 3 ? 'Rechnung bezahlt' : 'Rechnung zugestellt',
    customerName: `Garage Hofer ${index % 500}`,
    customerSnapshot: { company: `Garage Hofer ${index % 500}`, country: 'CH' },
    currency: 'CHF',
    createdAt: day,
    updatedAt: day,
    deliveredAt: day,
    lines: [{ jobId: `job ${index}`, reportNumber: `ARB-${index}`, amount: 1000 }],
    totals: { netTotal: 1000, vatAmount: 81, gross: 1081, vatRate: 8.1 },
    ...(index % 3 && { actualPaymentAmount: 1081, paymentReceivedAt: day.slice(0, 10) }),
  }
}

async function openExports(page: Page) {
  await page.goto(server.resolvedUrls?.local[0] ?? '')
  await page.locator('#boot-splash').waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  await page.getByRole('tab', { name: 'Finanzen' }).click()
  await page.getByRole('button', { name: 'Export-Center' }).click()
  await page.getByRole('textbox', { name: 'Von' }).fill('01.01.2000')
}

async function measureExport(page: Page, title: string) {
  const card = page.getByRole('region', { name: title })
  const start = Date.now()
  // Listening starts before the click, or a quick download could begin unheard and the wait would
  // end in a timeout.
  const downloading = page.waitForEvent('download')
  await card.getByRole('button').click()
  await downloading
  return Date.now() - start
}

try {
  const page = await openPage(browser)
  await openExports(page)
  for (const [count, allowed] of Object.entries(ALLOWED)) {
    await storeRows(page, 'invoices', Array.from({ length: Number(count) }, writeInvoice))
    // The rows were written past the running application, so it is loaded again to start with
    // them.
    await openExports(page)
    const loop = await preparePlainLoop(page, 'invoices', Number(count))
    for (const title of ['Rechnungen Export', 'Offene Debitoren — Von / Bis', 'Export für MwSt']) {
      const times: number[] = []
      const [ours, plain]: [number[], number[]] = [[], []]
      for (let round = 0; round < ROUNDS; round += 1) {
        const act = async () => times.push(await measureExport(page, title))
        ours.push((await watchTasks(page, act)).work)
        plain.push(await loop())
      }
      const what = `to the file of ${count} invoices (${title})`
      report(what, median(times))
      report(`${what}, work of the page`, median(ours), { plain: median(plain), atMost: allowed })
    }
  }
} finally {
  await browser.close()
  await server.close()
  await rm(profile, { recursive: true })
}
