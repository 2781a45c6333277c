/*
 * Checks that deleting all data leaves nothing behind, neither in a second browser window nor in
 * the files of the desktop application. Both tests save a recognisable company name first, delete
 * everything through the settings, and then search for that name, in the web storage of each
 * window or in the bytes on disk.
 */
import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { test } from './openDesktop'
import { hailEditor } from './pages/hailEditor'
import { expect, startApplication } from './test'

const settings = (page: Page) => page.getByRole('dialog', { name: 'Einstellungen' })
const openSettings = (page: Page) =>
  page.getByRole('button', { name: 'Einstellungen', exact: true }).click()

async function saveCompany(page: Page, name: string) {
  await openSettings(page)
  await settings(page).getByRole('textbox', { name: 'Firma' }).fill(name)
  await settings(page).getByRole('button', { name: 'Speichern' }).click()
  // The title changes once the name is saved, so waiting for it keeps the next step from running
  // too early.
  await expect(page).toHaveTitle(`Zelvano — ${name}`)
}

async function findCard(page: Page) {
  await openSettings(page)
  await settings(page)
    .getByRole('combobox', { name: 'Einstellung suchen' })
    .fill('alle daten löschen')
  // Enter takes the search hit and leads to the card on which `deleteEverything` works.
  await page.keyboard.press('Enter')
}

async function deleteEverything(page: Page) {
  // The phrase has to be typed before the button is pressed.
  await settings(page)
    .getByRole('textbox', { name: /DELETE ALL DATA/ })
    .fill('DELETE ALL DATA')
  await settings(page).getByRole('button', { name: 'Alle Daten jetzt löschen' }).click()
}

test('a reset also empties the other window, whatever is typed there', async ({
  page,
  context,
}) => {
  await startApplication(page)
  await saveCompany(page, 'Garage Muster')
  const other = await context.newPage()
  await startApplication(other)
  await hailEditor(other).start()
  // Typed but not saved, so the other window holds work of its own when the reset reaches it.
  await other.getByRole('textbox', { name: 'Kennzeichen' }).fill('ZH 1')
  await findCard(page)
  await deleteEverything(page)

  // Only a new installation asks for its language; the answer in one window would do for both.
  const german = (window: Page) => window.getByRole('button', { name: 'Deutsch' })
  for (const window of [page, other]) await expect(german(window)).toBeVisible()
  for (const window of [page, other]) {
    await german(window).click()
    await expect(window).toHaveTitle('Zelvano')
    // Session storage belongs to a single window, so each has to be asked for itself.
    const left = await window.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))
    expect(left).not.toContain('Garage')
  }
})

/** All files in which such a word stands, in one of the two ways in which browsers write it. */
async function findFiles(folder: string, word: string) {
  const found: string[] = []
  for (const entry of await readdir(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue
    const bytes = await readFile(join(entry.parentPath, entry.name))
    // The same word has different bytes in the two encodings: in UTF-16 each of its letters is
    // followed by a zero byte, so a search for the UTF-8 form would miss it.
    if (bytes.includes(word) || bytes.includes(word, 0, 'utf16le')) found.push(entry.name)
  }
  return found
}

test('after a reset of the desktop, no file knows the business any more', async ({
  folder,
  openDesktop,
}) => {
  test.slow()
  const first = await openDesktop()
  // One word without a space, so it can be searched for as a single run of bytes.
  await saveCompany(first.page, 'Garagenmuster')
  await first.close()
  // Proves that the search finds the name while it is there; without this, the empty result at the
  // end would mean nothing.
  expect(await findFiles(folder, 'Garagenmuster')).not.toEqual([])

  const { page, close } = await openDesktop()
  // The deletion closes the page by itself. The wait is set up before it, as an event that has
  // already passed would be missed.
  const closed = page.waitForEvent('close')
  // It names the backups that the computer keeps beside its data.
  await page.getByRole('button', { name: 'Datensicherung', expanded: false }).click()
  await page.getByRole('menuitem', { name: 'Alle Daten löschen' }).click()
  await deleteEverything(page)
  await closed
  await close()
  // What other devices share in the work folder stays.
  expect(await findFiles(join(folder, 'profiles'), 'Garagenmuster')).toEqual([])
})
