/*
 * Walks one car through a single browser: the report gets dents and a subcontractor with a typed
 * share, his dialog marks the work as done and then as paid, and after saving the list must show
 * the same state. No mail is sent, as the button for it is only expected to be there.
 */
import { hailEditor } from './pages/hailEditor'
import { rowOf } from './pages/jobList'
import { expect, expectAccessible, startApplication, storeBefore, test } from './test'

/** Nothing was ever agreed with him. */
const SUB = { id: 7, companyName: 'Dellen Meier' }

test('a car is given away for a share that is typed, done and paid', async ({ page }) => {
  const settings = { subcontractorEnabled: true }
  const entries = { xqb_pdr_settings: settings, xqb_pdr_subcontractors: [SUB] }
  // With `true` the seed skips keys that exist, so another load of the page keeps what the
  // application has stored since.
  await storeBefore(page, entries, true)
  await startApplication(page)
  const editor = hailEditor(page)
  await editor.start()
  await page.getByLabel('Dokumenttyp').selectOption('arbeitsrapport')
  await editor.countDents('Dach', 'klein', 40)
  await page.getByLabel('Subunternehmer zuweisen').selectOption('Dellen Meier')
  // Typed key by key, so the field passes through 8 before it holds 80.
  await page.getByLabel('Prozentsatz (%)').first().pressSequentially('80')
  await page.getByRole('button', { name: 'Zuweisen', exact: true }).click()
  await expect(page.getByRole('button', { name: 'Senden', exact: true })).toBeVisible()
  await page.getByRole('button', { name: 'Verwalten' }).click()
  const dialog = page.getByRole('dialog', { name: 'Dellen Meier' })
  await dialog.getByRole('button', { name: /^Gesamttotal/ }).click()
  await expectAccessible(page)
  await dialog.getByRole('button', { name: 'Als erledigt markieren' }).click()
  await dialog.getByRole('button', { name: 'Als bezahlt markieren' }).click()
  await expect(dialog.getByText('Auftrag abgeschlossen')).toBeVisible()
  await page.keyboard.press('Escape')
  await editor.save()
  await expect(rowOf(page, 'Dellen Meier')).toContainText('SUB bezahlt')
  await expectAccessible(page)
})
