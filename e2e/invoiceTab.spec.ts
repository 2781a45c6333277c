import { expect, expectAccessible, startApplication, test } from './test'

test('an invoice by hand is written, paid in parts and its rest credited', async ({ page }) => {
  await startApplication(page)
  await page.getByRole('button', { name: 'Rechnungen', exact: true }).click()
  await page.getByRole('button', { name: 'Manuelle Rechnung' }).click()
  const dialog = page.getByRole('dialog')
  await dialog.getByLabel('Firma').fill('Garage Hofer AG')
  await dialog.getByLabel('Beschreibung').fill('Ersatzwagen')
  await dialog.getByLabel('Einzelpreis').fill('1000')
  await dialog.getByLabel('Einzelpreis').press('Enter')
  await expect(dialog.getByLabel('Beschreibung').last()).toBeFocused()
  await expect(dialog).toContainText("CHF 1'081.00")
  await expectAccessible(page)
  await dialog.getByRole('button', { name: 'Rechnung erstellen' }).click()

  const row = page.getByRole('row').filter({ hasText: 'Garage Hofer AG' }).first()
  await expect(row).toContainText('RE-001')
  await expectAccessible(page)
  const choose = async (action: string) => {
    await row.getByRole('button', { name: 'Aktionen' }).click()
    await page.getByRole('menuitem', { name: action }).click()
  }
  await choose('Zahlungseingang')
  await dialog.getByLabel('Erhaltener Betrag').fill('581')
  await dialog.getByRole('button', { name: 'Speichern' }).click()
  await expect(row).toContainText('Teilbezahlt')

  await choose('Restbetrag')
  await expectAccessible(page)
  await dialog.getByRole('button', { name: 'Speichern' }).click()
  await expect(row).toContainText('GS-001')
  await expect(row).toContainText('Bezahlt')

  await page.keyboard.press('Control+k')
  await page.keyboard.type('garage hof')
  await page.getByRole('option', { name: 'RE-001 Garage Hofer AG' }).click()
  const invoice = page.getByRole('row').filter({ hasText: 'RE-001' }).first()
  await expect(invoice).toBeInViewport()
})
