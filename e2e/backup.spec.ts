/*
 * Shows that backups can be made, restored and made again without loss, and that the daily and
 * weekly ones come about by themselves. The first test writes an archive in the desktop
 * application, closes it, restores the file in a separate browser page and compares a fresh
 * archive with the first. The second moves a simulated clock forward until both automatic files
 * lie in their folders.
 */
import { readdir } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { canReadZip, readZip } from '../server/testing/readZip'
import { buildPageScript } from './buildPageScript'
import { test } from './openDesktop'
import { expect, expectAccessible, startApplication } from './test'

const JOBS = 5

async function chooseInMenu(page: Page, entry: string) {
  await page.getByRole('button', { name: 'Datensicherung' }).click()
  await page.getByRole('menuitem', { name: entry }).click()
}

/** What the restore itself notes in a job. */
const MARKS = new Set(['restoredAt', 'restoreState', 'stamps'])

/** Each job and each picture, whatever the time of the backup. */
function readContents(path: string) {
  // Fields that the restore adds to a job are left out, and the pictures are sorted by name. Two
  // archives with the same contents are then equal, whatever order their entries have.
  const files = readZip(path)
  const manifest = JSON.parse(files['backup.json']?.toString() ?? '')
  const jobs = manifest.estimates.map((job: object) =>
    Object.fromEntries(Object.entries(job).filter(([field]) => !MARKS.has(field))),
  )
  const pictures = Object.entries(files).filter(([name]) => name.endsWith('.jpg'))
  return { jobs, pictures: pictures.sort(([a], [b]) => (a < b ? -1 : 1)) }
}

test('a business that has lost its computer goes on in another browser with all jobs and photos', async ({
  openDesktop,
  page,
  folder,
}) => {
  test.skip(!canReadZip, 'No other program reads archives here')
  const desktop = await openDesktop()
  await desktop.page.evaluate(await buildPageScript('savingPage.ts'))
  await desktop.page.evaluate((count) => window.saving.saveJobs(count), JOBS)
  await chooseInMenu(desktop.page, 'Komplettbackup')
  await expect(desktop.page.getByText('im Downloads-Ordner gespeichert')).toBeVisible()
  // Nothing else has been downloaded into this folder, so its first entry is the backup.
  const [name = ''] = await readdir(join(folder, 'Downloads'))
  const backup = join(folder, 'Downloads', name)
  await desktop.close()

  await startApplication(page)
  // The chooser opens on the click, so the waiting has to begin before it.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Backup wiederherstellen' }).click()
  await (await chooser).setFiles(backup)
  const dialog = page.getByRole('dialog')
  // Each saved job has two photos, which makes 10 for the 5 jobs.
  await expect(dialog).toContainText(`${JOBS} Rapporte, ${2 * JOBS} Fotos`)
  await expectAccessible(page)
  await page.keyboard.press('Enter')
  await expect(dialog).toContainText('Import abgeschlossen')
  await dialog.getByRole('button', { name: 'Ohne Ordner schliessen' }).click()
  await expect(page.getByRole('button', { name: 'Kostenvoranschläge' })).toContainText(`${JOBS}`)

  const download = page.waitForEvent('download')
  await chooseInMenu(page, 'Komplettbackup')
  const again = join(folder, 'again.zip')
  await (await download).saveAs(again)
  // The first archive is the measure: a job or picture lost or altered by the restore would show
  // up here.
  expect(readContents(again)).toEqual(readContents(backup))

  // Restoring the same file again must find nothing to do and offer no button for it.
  const secondChooser = page.waitForEvent('filechooser')
  await chooseInMenu(page, 'Backup wiederherstellen')
  await (await secondChooser).setFiles(backup)
  await expect(dialog).toContainText('Alles aus diesem Backup ist schon vorhanden.')
  await expect(dialog.getByRole('button', { name: 'Jetzt wiederherstellen' })).toHaveCount(0)
})

test('the day and the week have their backups without anybody thinking of them', async ({
  openDesktop,
  folder,
}) => {
  const { page } = await openDesktop()
  await page.evaluate(await buildPageScript('savingPage.ts'))
  await page.evaluate((count) => window.saving.saveJobs(count), JOBS)
  // Files that are still on their way to the folder hold up a reload.
  page.on('dialog', (dialog) => void dialog.accept())
  // The clock is installed before the reload, so that the timers the application sets at its start
  // already obey it.
  await page.clock.install()
  await page.reload()
  // A folder that does not exist yet counts as empty, since the backup may still have to create
  // it.
  const list = (path: string) => readdir(join(folder, path)).catch(() => [])
  const listBackups = async () =>
    [...(await list('Arbeitsordner/_backups')), ...(await list('Dokumente/Zelvano Backups'))].map(
      (name) => name.replace(/^[\d-]+/, ''),
    )
  // Both begin to wait once the window stands and the folder was read, so that nobody is held up.
  await expect(async () => {
    const made = await listBackups()
    // One that is under way is given up after a minute without progress.
    const isUnderWay = made.some((name) => name.endsWith('.partial'))
    // Ten seconds pass at each try, but only while no partial file is there. The list was read
    // before that, so a finished backup is noticed on a later try.
    if (!isUnderWay) await page.clock.fastForward('00:10')
    expect(made).toEqual(['auto.zip', 'woche.zip'])
  }).toPass({ intervals: [200], timeout: 60_000 })
})
