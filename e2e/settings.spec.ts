import type { Page } from '@playwright/test'
import { hailEditor } from './pages/hailEditor'
import { expect, expectAccessible, startApplication, test } from './test'

const settings = (page: Page) => page.getByRole('dialog', { name: 'Einstellungen' })

async function openSettings(page: Page) {
  await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  await expect(settings(page)).toBeVisible()
}

test.describe('a new installation', () => {
  test.use({ storageState: { cookies: [], origins: [] } })

  test('asks for language and region once; a German business counts with its VAT', async ({
    page,
  }) => {
    await startApplication(page)
    await page.getByRole('button', { name: 'Deutsch' }).click()
    const germany = page.getByRole('radio', { name: 'Deutschland' })
    await expect(page.getByRole('radio', { name: 'Schweiz' })).toBeFocused()
    await page.keyboard.press('ArrowDown')
    await expect(germany).toBeChecked()
    await expectAccessible(page)
    await germany.press('Enter')
    await openSettings(page)
    await settings(page).getByRole('textbox', { name: 'Firma' }).fill('Dellenwerk Köln')
    await settings(page).getByRole('button', { name: 'Speichern' }).click()
    await expect(settings(page)).toBeHidden()

    await startApplication(page)
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await openSettings(page)
    await expect(settings(page).getByRole('textbox', { name: 'Firma' })).toHaveValue(
      'Dellenwerk Köln',
    )
    await page.keyboard.press('Escape')
    await page.getByRole('button', { name: 'AW-Ansatz' }).click()
    await expect(settings(page).getByRole('textbox', { name: 'AW-Ansatz' })).toBeFocused()
    await page.keyboard.press('Escape')
    await hailEditor(page).start()
    await expect(page.getByText('USt 19%').last()).toBeVisible()
  })
})

test('a setting is found by its words; what is not saved can be taken back', async ({ page }) => {
  await startApplication(page)
  await openSettings(page)
  await page.keyboard.type('zahlungsfrist')
  await page.keyboard.press('Enter')
  const days = settings(page).getByRole('textbox', { name: 'Zahlungsfrist' })
  await expect(days).toBeFocused()
  await page.keyboard.type('14')
  await expect(settings(page).getByText('Nicht gespeichert: 1').last()).toBeVisible()
  await expectAccessible(page)
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Rückgängig' }).click()
  await expect(days).toHaveValue('14')
  await settings(page).getByRole('button', { name: 'Abbrechen' }).click()
  await openSettings(page)
  await expect(days).toHaveValue('')
  const other = settings(page).getByRole('tab', { name: 'Parkschaden' })
  await other.press('Enter')
  await expect(settings(page).getByText('Smart-Berechnung')).toBeVisible()
  await expect(other).toBeFocused()
})
