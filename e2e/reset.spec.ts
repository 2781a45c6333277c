import type { Page } from '@playwright/test'
import { hailEditor } from './pages/hailEditor'
import { expect, startApplication, test } from './test'

const settings = (page: Page) => page.getByRole('dialog', { name: 'Einstellungen' })
const openSettings = (page: Page) =>
  page.getByRole('button', { name: 'Einstellungen', exact: true }).click()

test('a reset also empties the other window, whatever is typed there', async ({
  page,
  context,
}) => {
  await startApplication(page)
  await openSettings(page)
  await settings(page).getByRole('textbox', { name: 'Firma' }).fill('Garage Muster')
  await settings(page).getByRole('button', { name: 'Speichern' }).click()
  await expect(page).toHaveTitle('Zelvano — Garage Muster')
  const other = await context.newPage()
  await startApplication(other)
  await hailEditor(other).start()
  await other.getByRole('textbox', { name: 'Kennzeichen' }).fill('ZH 1')

  await openSettings(page)
  await settings(page)
    .getByRole('combobox', { name: 'Einstellung suchen' })
    .fill('alle daten löschen')
  await page.keyboard.press('Enter')
  await settings(page)
    .getByRole('textbox', { name: /DELETE ALL DATA/ })
    .fill('DELETE ALL DATA')
  await settings(page).getByRole('button', { name: 'Alle Daten jetzt löschen' }).click()

  // Only a new installation asks for its language.
  for (const window of [page, other]) {
    await window.getByRole('button', { name: 'Deutsch' }).click()
    await expect(window).toHaveTitle('Zelvano')
    const left = await window.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))
    expect(left).not.toContain('Garage')
  }
})
