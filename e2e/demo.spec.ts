import { execFileSync, spawnSync } from 'node:child_process'
import { chmod, cp, mkdir, readdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { chromium, type Page } from '@playwright/test'
import { findChromium } from '../scripts/chromium.mjs'
import { buildPageScript } from './buildPageScript'
import { killBrowser } from './killBrowser'
import { test as base } from './openDesktop'
import { hailEditor } from './pages/hailEditor'
import { answer, expect, expectAccessible, startApplication } from './test'

const test = base.extend<{ pickFolder: (path: string) => Promise<void> }>({
  /** Answers the next dialog of the system. */
  pickFolder: async ({ folder }, use) => {
    const { PATH } = process.env
    const programs = join(folder, 'bin')
    await mkdir(programs)
    await writeFile(join(programs, 'zenity'), `#!/bin/sh\ncat "${folder}/picked"\n`)
    await chmod(join(programs, 'zenity'), 0o755)
    process.env.PATH = `${programs}:${PATH}`
    await use((path) => writeFile(join(folder, 'picked'), path))
    process.env.PATH = PATH
  },
})

/** A folder that the browser may use at once. */
const grantFolder = () =>
  Object.assign(window, {
    showDirectoryPicker: async () =>
      (await navigator.storage.getDirectory()).getDirectoryHandle('Werkstatt', { create: true }),
  })

async function chooseInMenu(page: Page, entry: string) {
  await page.getByRole('button', { name: 'Datensicherung' }).click()
  await page.getByRole('menuitem', { name: entry }).click()
}

const dialog = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name })
/** The card that asks has a button of that name too. */
const agree = (page: Page) =>
  page.getByRole('alertdialog').getByRole('button', { name: 'Demo-Daten jetzt laden' }).click()

/** The files that follow can wait: the one dialog that tells of them leaves at once. */
async function expectDemo(page: Page) {
  await expect(page.getByText('Guten').first()).toContainText('Reto', { timeout: 60_000 })
  const files = dialog(page, 'Demodaten werden vorbereitet')
  const work = files.getByRole('button', { name: 'Im Hintergrund weiter' })
  await work.click({ timeout: 30_000 })
}

test.describe('a new installation', () => {
  test.use({ storageState: { cookies: [], origins: [] } })

  test('shows a workshop at work, in all windows, and gets rid of it without a trace', async ({
    page,
    context,
  }) => {
    test.slow()
    await context.addInitScript(grantFolder)
    await startApplication(page)
    const readKeys = () => page.evaluate(() => Object.keys(localStorage).sort())
    const fresh = await readKeys()
    const other = await context.newPage()
    await startApplication(other)
    await page.getByRole('button', { name: 'Deutsch' }).click()
    await expect(page.getByRole('radio', { name: 'Schweiz' })).toBeFocused()
    await page.getByRole('radio', { name: 'Belgien' }).check({ force: true })
    await expect(page.getByRole('button', { name: 'Demodaten laden' })).toBeDisabled()
    await page.getByRole('radio', { name: 'Schweiz' }).check({ force: true })
    await expectAccessible(page)
    await page.getByRole('button', { name: 'Demodaten laden' }).click()
    await answer(page, 'Ordner jetzt wählen')
    await expectDemo(page)
    const figure = (name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) })
    await expect(figure('Überfällig').first()).toContainText('2')
    await expect(other.getByText('Guten').first()).toContainText('Reto')

    await chooseInMenu(page, 'Alle Daten löschen')
    const question = dialog(page, 'Alle Daten löschen')
    await question.getByRole('textbox').fill('löschen')
    await expect(question.getByRole('button', { name: 'Alle Daten löschen' })).toBeDisabled()
    await question.getByRole('textbox').fill('LÖSCHEN')
    await page.keyboard.press('Enter')
    await expect(page.getByRole('button', { name: 'Deutsch' })).toBeVisible()
    await page.evaluate(await buildPageScript('demoPage.ts'))
    const { appStorage, ...left } = await page.evaluate(() => window.demo.readAll())
    expect(Object.values(left).flat()).toEqual([])
    expect(JSON.stringify(appStorage)).not.toContain('Reto')
    // The last ones come after the first picture.
    await expect.poll(readKeys).toEqual(expect.arrayContaining(fresh))
    const files = await page.evaluate(async () => {
      const names: string[] = []
      const root = await navigator.storage.getDirectory()
      for await (const name of (await root.getDirectoryHandle('Werkstatt')).keys()) names.push(name)
      return names
    })
    expect(files).toEqual([])
  })
})

const KILLS = Number(process.env.ZELVANO_KILLS ?? 2)
/** From the first records that are written to the start with them. */
const WRITING_MS = 600

test('a browser that dies while demo data are loaded has the own business or the whole demo', async ({
  baseURL,
  folder,
}) => {
  test.setTimeout(180_000 * (1 + KILLS))
  const script = await buildPageScript('demoPage.ts')
  const executablePath = findChromium() ?? undefined
  const own = join(folder, 'own')
  const profile = join(folder, 'profile')
  async function open(from: string) {
    const context = await chromium.launchPersistentContext(from, { executablePath, baseURL })
    await context.addInitScript(() => localStorage.setItem('xqb_pdr_onboarding_shown', '1'))
    const page = await context.newPage()
    await startApplication(page)
    await page.evaluate(script)
    return { context, page }
  }
  const begin = await open(own)
  await hailEditor(begin.page).start()
  await hailEditor(begin.page).save()
  await begin.page.getByText(/^KOST-001 gespeichert/).waitFor()
  const [job = ''] = await begin.page.evaluate(() => window.demo.listJobs())
  await begin.context.close()

  const seen = { own: 0, demo: 0 }
  for (let run = 0; run < KILLS; run += 1) {
    await rm(profile, { recursive: true, force: true, maxRetries: 10 })
    await cp(own, profile, { recursive: true })
    const { context, page } = await open(profile)
    await page.evaluate(() =>
      window.demo.requestDemo({ region: 'CH', savedAt: new Date().toISOString() }),
    )
    void page.reload().catch(() => undefined)
    // A busy machine begins to write late, and a fast one may be through before anybody looks.
    const written = page.getByText(/^\d+ \/ \d+/)
    await written.waitFor({ timeout: 10_000 }).catch(() => undefined)
    await new Promise((resolve) => setTimeout(resolve, (WRITING_MS * run) / KILLS))
    await killBrowser(context)

    const next = await open(profile)
    const jobs = await next.page.evaluate(() => window.demo.listJobs())
    const stored = await next.page.evaluate(() => window.demo.readAll())
    const mark = await next.page.evaluate(() => window.demo.readDemoMark())
    await next.context.close()
    const isOwn = jobs.includes(job)
    seen[isOwn ? 'own' : 'demo'] += 1
    expect(jobs).toEqual(isOwn ? [job] : mark?.jobIds.toSorted())
    expect(JSON.stringify(stored.appStorage).includes('Rätikon')).toBe(!isOwn)
  }
  console.log('Kills during a demo load:', seen)
})

test('own records go only after a backup that was read back, and come back from it', async ({
  page,
  context,
  folder,
}) => {
  test.slow()
  await context.addInitScript(grantFolder)
  await startApplication(page)
  await hailEditor(page).start()
  await hailEditor(page).save()
  await page.getByText(/^KOST-001 gespeichert/).waitFor()
  const script = await buildPageScript('demoPage.ts')
  await page.evaluate(script)
  const before = await page.evaluate(() => window.demo.listJobs())
  const isUnchanged = async () =>
    expect(await page.evaluate(() => window.demo.listJobs())).toEqual(before)

  async function saveBackup() {
    const downloading = page.waitForEvent('download')
    await chooseInMenu(page, 'Demodaten laden')
    const backup = join(folder, 'backup.zip')
    await (await downloading).saveAs(backup)
    return backup
  }
  const pick = async (path: string) => {
    const chooser = page.waitForEvent('filechooser')
    await answer(page, 'Sicherung auswählen')
    await (await chooser).setFiles(path)
  }
  await saveBackup()
  const damaged = join(folder, 'damaged.zip')
  await writeFile(damaged, 'PK damaged')
  await pick(damaged)
  await expect(page.getByText('nicht die Sicherung von eben')).toBeVisible()
  await page.keyboard.press('Enter')
  await isUnchanged()

  const backup = await saveBackup()
  await pick(backup)
  const question = dialog(page, 'Eigene Daten durch Demodaten ersetzen?')
  await expect(question).toContainText('1 Rapport')
  await question.getByRole('textbox').fill('demo')
  await expect(question.getByRole('button', { name: 'jetzt laden' })).toBeDisabled()
  await isUnchanged()
  await question.getByRole('textbox').fill('DEMO')
  await page.keyboard.press('Enter')
  await answer(page, 'Ordner jetzt wählen')
  await expectDemo(page)

  await chooseInMenu(page, 'Backup wiederherstellen')
  await answer(page, 'Demodaten entfernen')
  const chooser = page.waitForEvent('filechooser')
  await answer(page, 'OK')
  await (await chooser).setFiles(backup)
  await answer(page, 'Jetzt wiederherstellen')
  await expect(dialog(page, /./)).toContainText('Import abgeschlossen')
  await page.evaluate(script)
  await isUnchanged()
})

/** Of both folders, but for what tells of the devices. */
const compare = (first: string, second: string) =>
  spawnSync('diff', ['-r', '-x', '_devices', first, second], { encoding: 'utf8' }).stdout

test('a workshop that tries the demo finds its shared folder as it has left it', async ({
  openDesktop,
  pickFolder,
  folder,
}) => {
  test.slow()
  const [shared, empty] = [join(folder, 'Arbeitsordner'), join(folder, 'Demo')]
  await mkdir(empty)
  const { page, close } = await openDesktop([], 'office')
  await page.evaluate(await buildPageScript('savingPage.ts'))
  await page.evaluate(() => window.saving.saveJobs(4))
  const own = await page.evaluate(() => window.saving.listStored())
  await expect.poll(() => page.evaluate(() => window.saving.countWaitingFiles())).toBe(0)

  const card = page.getByRole('dialog', { name: 'Einstellungen' })
  async function openCard(words: string) {
    await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
    await card.getByRole('combobox', { name: 'Einstellung suchen' }).fill(words)
    await page.keyboard.press('Enter')
  }
  await openCard('Demo-Daten laden')
  await card.getByRole('textbox', { name: /DEMO/ }).fill('demo')
  const load = card.getByRole('button', { name: 'Demo-Daten jetzt laden' })
  await expect(load).toBeDisabled()
  await card.getByRole('textbox', { name: /DEMO/ }).fill('DEMO')
  // The folder takes no backup.
  await writeFile(join(folder, 'Downloads'), '')
  await load.click()
  await expect(card.getByRole('alert')).toContainText('nichts geladen und nichts gelöscht')
  await rm(join(folder, 'Downloads'))
  await load.click()
  await expect(page.getByText('4 Rapporte')).toBeVisible()
  await agree(page)
  const [backup = ''] = await readdir(join(folder, 'Downloads'))
  execFileSync('unzip', ['-tq', join(folder, 'Downloads', backup)])

  // A business lives there too.
  await pickFolder(shared)
  await answer(page, 'Ordner jetzt wählen')
  await expect(page.getByText('Demodaten kommen nie in denselben Ordner').last()).toBeVisible()
  await answer(page, 'OK')
  await pickFolder(empty)
  await load.click()
  await agree(page)
  const before = join(folder, 'before')
  await cp(shared, before, { recursive: true })
  await answer(page, 'Ordner jetzt wählen')
  await expectDemo(page)
  await hailEditor(page).start()
  await hailEditor(page).save()
  expect(compare(before, shared)).toBe('')

  await pickFolder(shared)
  await openCard('Arbeitsordner')
  await card.getByRole('button', { name: 'Verzeichnis ändern' }).click()
  await expect(page.getByText('1 Rapport, den Sie selbst gemacht haben')).toBeVisible()
  const isLoadedAnew = page.waitForEvent('load')
  await answer(page, 'Demodaten entfernen')
  await isLoadedAnew
  await page.evaluate(await buildPageScript('savingPage.ts'))
  const ids = (jobs: { id: string }[]) => jobs.map(({ id }) => id).sort()
  await expect
    .poll(async () => ids(await page.evaluate(() => window.saving.listStored())))
    .toEqual(ids(own))
  expect(await readdir(empty)).toEqual([])
  await close()

  const hall = await openDesktop([], 'hall')
  await hall.page.evaluate(await buildPageScript('savingPage.ts'))
  await expect
    .poll(async () => ids(await hall.page.evaluate(() => window.saving.listStored())))
    .toEqual(ids(own))
})
