/*
 * Enters the same parking job twice, by keyboard on a wide screen and by touch at phone width, and
 * expects the same total from both. Each test ends in `expectStored`, which opens the application
 * anew and follows the job from the list into its editor, so the amount has to come from the store
 * and not from the form.
 */
import type { Page } from '@playwright/test'
import { openJob, rowOf } from './pages/jobList'
import { expect, expectAccessible, openApplication, test } from './test'

const total = (page: Page) => page.getByText('Gesamttotal', { exact: true }).last().locator('..')

/** Two dents of 20 mm: 6.8 work units and 5 for the preparation, at 145 an hour with VAT. */
const GROSS = '184.95'

async function expectStored(page: Page) {
  // The row has to be there first: opening the application anew before the save is through could
  // lose the job.
  await expect(rowOf(page, 'PARK-001')).toBeVisible()
  await openApplication(page)
  await page.getByRole('button', { name: 'Arbeitsrapport' }).click()
  await expect(page.getByText(GROSS).first()).toBeVisible()
  await openJob(page, 'PARK-001')
  await expect(page.getByRole('main').getByRole('heading', { name: 'PARK-001' })).toBeVisible()
  await expect(total(page)).toContainText(GROSS)
}

test('a parking job from the picker to the saved list, by keyboard alone', async ({ page }) => {
  await openApplication(page)
  await page.getByRole('button', { name: 'Parkschaden Auftrag' }).press('Enter')
  await page.getByRole('button', { name: 'Smart-AW' }).press('Enter')
  const add = page.getByRole('button', { name: /hinzufügen$/ }).last()
  // Whoever knows the way doesn't wait for the fields.
  await add.press('Enter')
  // Typed into whatever has the focus: part, number of dents and diameter, each confirmed with
  // Enter.
  await page.keyboard.type('tür vl')
  await page.keyboard.press('Enter')
  await page.keyboard.type('2')
  await page.keyboard.press('Enter')
  await page.keyboard.type('20')
  await page.keyboard.press('Enter')
  await expect(add).toBeFocused()
  await expect(total(page)).toContainText(GROSS)
  await expectAccessible(page)
  await add.press('Enter')
  await page.keyboard.type('dach')
  await page.keyboard.press('Enter')
  // The roof is added and deleted again, so the stored job must still show the total of the door
  // alone.
  await page.getByRole('button', { name: 'Löschen: Dach' }).press('Enter')
  await expect(page.getByRole('button', { name: 'Rückgängig' })).toBeVisible()
  await page.keyboard.press('Control+s')
  await expectStored(page)
})

test.describe('in the hall', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true })

  test('a parking job is entered on the phone with one finger', async ({ page }) => {
    await openApplication(page)
    await page.getByRole('button', { name: 'Parkschaden Auftrag' }).tap()
    await page.getByLabel('Verfügbare Berechnungssysteme').selectOption('Smart-AW')
    await page.locator('#ture-l-v').tap()
    // Together with the tap on the door this has to make two dents, or the total would differ.
    await page.getByRole('button', { name: 'Tür vorne links: +1' }).tap()
    await page.getByLabel('Tür vorne links: Dellengrösse').selectOption('20 mm — 4 AW')
    await expect(total(page)).toContainText(GROSS)
    await expectAccessible(page)
    // As wide as the viewport, so nothing can be scrolled sideways.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(390)
    await page.getByRole('button', { name: 'Speichern' }).tap()
    await expectStored(page)
  })
})
