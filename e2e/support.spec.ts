/*
 * Takes the work folder away from the running program and checks that a repeated diagnosis reports
 * it and that its hint opens the tab for storage in the settings.
 */
import { rename } from 'node:fs/promises'
import { join } from 'node:path'
import { test } from './openDesktop'
import { expect, expectAccessible } from './test'

test('the diagnosis notices that the work folder is gone, and leads to where another is chosen', async ({
  openDesktop,
  folder,
}) => {
  const { page } = await openDesktop()
  await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  const settings = page.getByRole('dialog', { name: 'Einstellungen' })
  await settings.getByRole('tab', { name: 'Support' }).click()
  // The button to run it again has the same word in its name, hence the first match. The locator
  // is resolved anew at each use, so it also reads the later result.
  const diagnosis = settings.getByRole('button', { name: 'Diagnose', exact: false }).first()
  await expect(diagnosis).toContainText('alle Prüfungen OK')
  await expect(diagnosis).toHaveAttribute('aria-expanded', 'false')

  await diagnosis.click()
  await expect(settings.getByText('…/')).toContainText('/Arbeitsordner')
  await expectAccessible(page)
  // The program keeps the old path, which now leads nowhere.
  await rename(join(folder, 'Arbeitsordner'), join(folder, 'elsewhere'))
  await settings.getByRole('button', { name: 'Diagnose erneut ausführen' }).click()
  await expect(diagnosis).toContainText('1 Hinweis')
  await settings.getByRole('button', { name: /Der Arbeitsordner ist nicht erreichbar/ }).click()
  await expect(settings.getByRole('tab', { name: 'Speicher' })).toHaveAttribute(
    'aria-selected',
    'true',
  )
})
