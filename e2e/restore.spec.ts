/*
 * Tests backup and restore in real browsers: one test compares a workshop before and after the
 * move into an empty browser, the other kills the browser in the middle of a restore. The page
 * side is `window.backup`, which the script from `backupPage.ts` provides and which has to be
 * evaluated again after each start. Backups leave a page through `saveBackup` and enter another
 * through `pickBackup`, which must come before `restore`.
 */
import { execFileSync, spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { readdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { chromium, type Page } from '@playwright/test'
import { findChromium } from '../scripts/chromium.mjs'
import { buildPageScript } from './buildPageScript'
import { killBrowser } from './killBrowser'
import { expect, passLanguageQuestion, startApplication, test } from './test'

async function pickBackup(page: Page, path: string) {
  // Playwright can set files only on an input, so one is added to the page. Call this once per
  // page load: a second input with the same id would make the selector ambiguous.
  await page.evaluate(() => {
    document.body.append(
      Object.assign(document.createElement('input'), { type: 'file', id: 'picked-backup' }),
    )
  })
  await page.setInputFiles('#picked-backup', path)
}

async function saveBackup(page: Page, path: string) {
  // The wait starts before the click, so that the download can't slip by.
  const downloading = page.waitForEvent('download')
  await page.evaluate(async () => {
    const link = document.createElement('a')
    link.href = await window.backup.write()
    link.download = 'backup.zip'
    link.click()
  })
  await (await downloading).saveAs(path)
}

/** What differs by itself: times of the backups, and the marks of the restore. */
const WITHOUT_MARKS = `
  walk(if type == "object" then del(.exportedAt, .restoredAt, .restoreState, ._importedAt) else . end)
  | if type == "array" then map(select((.actorId? // "") != "system:restore")) | sort_by(.id) else . end
  | if type == "object" then .estimates |= sort_by(.id) else . end`

/** Everything that stands in a backup, read by programs that others wrote. */
async function judge(zip: string, folder: string) {
  // Each of these commands throws if it exits with an error, so a damaged archive ends the test
  // here.
  execFileSync('unzip', ['-tq', zip])
  execFileSync('python3', [
    '-c',
    'import sys, zipfile; assert zipfile.ZipFile(sys.argv[1]).testzip() is None',
    zip,
  ])
  execFileSync('unzip', ['-q', zip, '-d', folder])
  const entries = await readdir(folder, { recursive: true, withFileTypes: true })
  const files = entries
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
  // JSON files are rewritten with sorted keys and without the marks, so that order and times don't
  // count as differences. Other files stay as they are and are compared byte by byte.
  for (const file of files.filter((name) => name.endsWith('.json'))) {
    // 1 << 30 is 1 GiB. Node's default limit for captured output is far smaller and would abort on
    // a large file.
    const options = { maxBuffer: 1 << 30 }
    await writeFile(file, execFileSync('jq', ['-S', WITHOUT_MARKS, file], options))
  }
}

test('a workshop comes back into an empty browser as it was, to the last byte and cent', async ({
  page,
  browser,
  baseURL,
  folder,
}) => {
  const script = await buildPageScript('backupPage.ts')
  await startApplication(page)
  await page.evaluate(script)
  const jobs = await page.evaluate(() => window.backup.fillWorkshop())
  // The next start completes what an installation has by itself.
  await startApplication(page)
  await page.evaluate(script)
  // Taken after the second start, so the totals include what that start completed, as does the
  // backup.
  const totals = await page.evaluate(() => window.backup.listTotals())
  const [first, second] = [join(folder, 'first.zip'), join(folder, 'second.zip')]
  await saveBackup(page, first)

  // A new context shares no storage with the first one.
  const other = await browser.newContext({ baseURL })
  const empty = await other.newPage()
  await startApplication(empty)
  await passLanguageQuestion(empty)
  await empty.evaluate(script)
  await pickBackup(empty, first)
  const result = await empty.evaluate(() => window.backup.restore())
  expect(result).toMatchObject({ estImported: jobs, photosImported: jobs, filesMissing: 0 })
  expect(await empty.evaluate(() => window.backup.listTotals())).toEqual(totals)
  await saveBackup(empty, second)
  await other.close()

  const [before, after] = [join(folder, 'before'), join(folder, 'after')]
  await judge(first, before)
  await judge(second, after)
  // `diff` exits with 1 when it finds differences. `spawnSync` returns the output in that case,
  // where `execFileSync` would throw.
  const { stdout } = spawnSync('diff', ['-r', before, after], { encoding: 'utf8' })
  expect(stdout.slice(0, 5_000)).toBe('')
})

/**
 * Both numbers can be raised through the environment for a longer run; without it there are 2
 * kills and 40 jobs.
 */
const KILLS = Number(process.env.ZELVANO_KILLS ?? 2)
const JOBS = Number(process.env.ZELVANO_JOBS ?? 40)

test('a browser that dies during a restore holds all of it or nothing', async ({
  baseURL,
  folder,
}) => {
  test.slow()
  const script = await buildPageScript('backupPage.ts')
  const executablePath = findChromium() ?? undefined
  const zip = join(folder, 'backup.zip')
  const profile = join(folder, 'profile')

  async function open() {
    // The profile lies in a folder of its own, so what was stored survives the killed process and
    // the next `open` finds it.
    const context = await chromium.launchPersistentContext(profile, { executablePath, baseURL })
    // The killed browser may have forgotten the answer, and what the next one tells stands before it.
    await context.addInitScript(() => localStorage.setItem('xqb_pdr_onboarding_shown', '1'))
    const page = await context.newPage()
    await startApplication(page)
    await page.evaluate(script)
    // The first call comes before there is a backup; later ones find the file and pick it at once.
    if (existsSync(zip)) await pickBackup(page, zip)
    return { context, page }
  }
  const begin = await open()
  await begin.page.evaluate((count) => window.backup.fillWithJobs(count, 100_000), JOBS)
  await saveBackup(begin.page, zip)
  await begin.context.close()

  const beginAnew = () => rm(profile, { recursive: true, maxRetries: 10 })
  await beginAnew()
  const whole = await open()
  const started = Date.now()
  await whole.page.evaluate(() => window.backup.restore())
  // One undisturbed restore gives the scale for the moments at which the browser is killed.
  const fullTime = Date.now() - started
  await whole.context.close()
  await beginAnew()

  const seen = { old: 0, whole: 0 }
  for (let run = 0; run < KILLS; run += 1) {
    const { context, page } = await open()
    // Not awaited, as the browser is to die meanwhile; the call then rejects, and the catch keeps
    // that from failing the test.
    void page.evaluate(() => window.backup.restore()).catch(() => undefined)
    // If a full restore takes 2000 ms, the wait is anything from 0 to 2400 ms, so some kills also
    // fall at or after its end.
    await page.waitForTimeout(Math.random() * fullTime * 1.2)
    await killBrowser(context)

    const next = await open()
    const findState = () => next.page.evaluate(() => window.backup.findState())
    // The new start may still have to finish or undo what was interrupted, so the state is judged
    // once no notes are left.
    await expect.poll(async () => (await findState()).notes).toBe(0)
    const { jobs, photos, strayPhotos } = await findState()
    // Either nothing is there, `[0, 0, 0]`, or all of it, by default `[40, 40, 0]`. Jobs without
    // their photos, or photos without a job, fail in both cases.
    expect([jobs, photos, strayPhotos]).toEqual(jobs === 0 ? [0, 0, 0] : [JOBS, JOBS, 0])
    seen[jobs === 0 ? 'old' : 'whole'] += 1
    await next.context.close()
    // A profile without jobs can serve the next run as it is; a restored one has to go, or the
    // next run wouldn't start from nothing.
    if (jobs > 0) await beginAnew()
  }
  console.log(`killed ${KILLS} times: ${seen.old} as before, ${seen.whole} restored`)
})
