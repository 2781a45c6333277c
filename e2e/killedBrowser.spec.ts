/*
 * Kills the browser at awkward moments and starts it again on the same profile to see what its
 * database still holds. The first test works through the editor and looks at the entries offered
 * for going on. The second adds half a record to the database's log by hand, and the third kills
 * at random moments while jobs are written. A check therefore comes after a new launch, and what
 * one launch leaves behind is the input of the next.
 */
import { appendFile, readdir } from 'node:fs/promises'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { findChromium } from '../scripts/chromium.mjs'
import { buildPageScript } from './buildPageScript'
import { killBrowser } from './killBrowser'
import { hailEditor } from './pages/hailEditor'
import { rowOf } from './pages/jobList'
import { expect, passLanguageQuestion, startApplication, test } from './test'

/** The head of a record of 110 bytes, which the killed browser did not write any more. */
const HALF_RECORD = new Uint8Array([0x12, 0x34, 0x56, 0x78, 110, 0, 1])

test('a job that was saved right before the browser died does not wait; one that was being counted does', async ({
  baseURL,
  folder: profile,
}) => {
  // `findChromium` may give null, which Playwright doesn't take as a path; undefined makes it use
  // its own browser.
  const executablePath = findChromium() ?? undefined
  // Each call launches on the same profile folder, so the earlier browser must be gone before the
  // next call.
  const start = async () => {
    const context = await chromium.launchPersistentContext(profile, { executablePath, baseURL })
    const page = await context.newPage()
    await startApplication(page)
    await passLanguageQuestion(page)
    await page.getByRole('button', { name: 'Kostenvoranschläge' }).click()
    return { context, page }
  }
  const first = await start()
  const editor = hailEditor(first.page)
  await editor.start()
  await editor.countDents('Dach', 'klein', 20)
  // Long enough for the entries to be kept.
  await first.page.waitForTimeout(1500)
  await editor.save()
  await first.page.getByText(/^KOST-001 gespeichert/).waitFor()
  await killBrowser(first.context)

  const next = await start()
  await expect(rowOf(next.page, 'KOST-001')).toBeVisible()
  // What other windows left is taken over once the window stands.
  await next.page.waitForTimeout(1000)
  // The button that offers to go on with unsaved entries. It must be missing after a save and
  // present after a kill in the middle of counting.
  const waiting = ({ page }: typeof next) => page.getByRole('button', { name: /^Weiter an/ })
  await expect(waiting(next)).toHaveCount(0)

  await hailEditor(next.page).start()
  const cells = ({ page }: typeof next) => page.getByRole('textbox', { name: /, klein$/ })
  await cells(next).first().click()
  // Enter is held for 300 ms per panel, so the counting takes at least 12 × 300 ms = 3.6 s and
  // entries are kept along the way. The newest may be lost with the browser: more than 12 − 6 = 6
  // have to come back, so 7 suffice.
  const PANELS = 12
  for (let panel = 0; panel < PANELS; panel += 1) {
    await next.page.keyboard.type('7')
    await next.page.keyboard.press('Enter', { delay: 300 })
  }
  await killBrowser(next.context)
  const last = await start()
  await waiting(last).click()
  await expect(cells(last).first()).toHaveValue('7')
  const counts = await cells(last).evaluateAll((all) =>
    all.map((cell) => (cell as HTMLInputElement).value),
  )
  expect(counts.filter((count) => count === '7').length).toBeGreaterThan(PANELS - 6)
  await last.context.close()
})

test('a browser that was killed in the middle of a write keeps its database', async ({
  baseURL,
  folder: profile,
}) => {
  const script = await buildPageScript('recordsPage.ts')
  const start = async () => {
    const executablePath = findChromium() ?? undefined
    const browser = await chromium.launchPersistentContext(profile, { executablePath, baseURL })
    const page = await browser.newPage()
    await startApplication(page)
    await passLanguageQuestion(page)
    await page.evaluate(script)
    return { browser, page }
  }
  const databases = join(profile, 'Default', 'IndexedDB')
  // Chromium keeps IndexedDB in LevelDB, which writes changes to a file ending in .log first. The
  // search is recursive because that file lies in a folder below.
  const findLog = async () => {
    const files = await readdir(databases, { recursive: true })
    return join(databases, files.find((name) => name.endsWith('.log')) ?? '')
  }

  const first = await start()
  await first.page.evaluate(() => window.records.estimateRepo.save({ id: 'kept' }))
  // Closed properly, so that the half record added next is the one damage in the log.
  await first.browser.close()
  const damagedLog = await findLog()
  await appendFile(damagedLog, HALF_RECORD)

  const second = await start()
  await second.page.evaluate(() => window.records.estimateRepo.save({ id: 'later' }))
  // The name of the log changes once the database has read the damaged one and gone on with
  // another. Closing waits for that, so the third start reads the database after the recovery.
  await expect.poll(findLog).not.toBe(damagedLog)
  await second.browser.close()

  const third = await start()
  const jobs = await third.page.evaluate(() => window.records.estimateRepo.list())
  expect(jobs.map((job) => job.id)).toEqual(['later', 'kept'])
  await third.browser.close()
})

/**
 * With the default of 4 the loop makes five rounds, 0 to 4. Round 0 checks a fresh profile, and
 * each later one checks what the kill before it left.
 */
const KILLS = Number(process.env.ZELVANO_KILLS ?? 4)

test('a browser that dies while jobs are taken over, billed and taken back leaves either all of one or nothing', async ({
  baseURL,
  folder: profile,
}) => {
  test.slow()
  const scripts = await Promise.all(['receiptsPage.ts', 'jobFilesPage.ts'].map(buildPageScript))
  const executablePath = findChromium() ?? undefined
  for (let run = 0; run <= KILLS; run += 1) {
    const context = await chromium.launchPersistentContext(profile, { executablePath, baseURL })
    const page = await context.newPage()
    await startApplication(page)
    // So that the browser dies while it writes, not while it waits.
    await page.route('**/api/generate-pdf', (route) =>
      route.fulfill({ contentType: 'application/pdf', body: '%PDF' }),
    )
    for (const script of scripts) await page.evaluate(script)
    const found = await page.evaluate(() => window.receipts.findContradictions())
    // A job, car or receipt that was written halfway would turn up here. The check has to come
    // before new work starts, which would be half done for good reason.
    expect(found).toEqual({ jobs: [], cars: [], halves: [], doubles: 0 })
    const imports = await page.evaluate(() => window.jobFiles.findHalfImports())
    expect(imports).toEqual({ withoutPhotos: 0, doubles: 0, customersWithoutJob: 0 })
    // They never come back.
    void page.evaluate((name) => window.receipts.settleForever(name), `${run}`).catch(() => {})
    // Runs beside the receipts, so a kill can hit either kind of work. The number of the round
    // goes along as a name.
    void page.evaluate((name) => window.jobFiles.takeOverForever(name), `${run}`).catch(() => {})
    // Both kinds of work must have got going before the kill. The random wait of up to 200 ms then
    // moves the kill to another point of the writing in each round.
    await page.waitForFunction((before) => window.receipts.countIssued() > before, 2)
    await page.waitForFunction(() => window.jobFiles.countImported() > 0)
    await page.waitForTimeout(Math.random() * 200)
    await killBrowser(context)
  }
})
