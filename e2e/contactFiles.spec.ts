import { readdir } from 'node:fs/promises'
import { join } from 'node:path'
import { test } from './openDesktop'
import { expect, expectAccessible } from './test'

const EXPORT_OF_BEXIO = 'src/records/contactImport/samples/bexio-windows-1252.csv'

test('contacts come from another program, are saved, deleted and restored', async ({
  folder,
  openDesktop,
}) => {
  const { page } = await openDesktop()
  await page.getByRole('button', { name: 'Adressbuch' }).click()
  const book = page.getByRole('dialog', { name: 'Adressbuch', exact: true })
  const openService = async (name: string) => {
    await book.getByRole('button', { name: 'Mehr Optionen' }).click()
    await page.getByRole('menuitem', { name }).click()
    return page.getByRole('dialog', { name })
  }
  const garage = book.getByRole('row', { name: /Garage Müller & Söhne AG/ })

  const importing = await openService('Kontakte importieren')
  await importing.locator('input[type=file]').setInputFiles(EXPORT_OF_BEXIO)
  const preview = page.getByRole('dialog', { name: 'Kontakt-Import prüfen' })
  await expect(preview).toContainText('3 neue Kontakte werden importiert.')
  await expectAccessible(page)
  await preview.getByRole('button', { name: 'Importieren' }).click()
  await expect(garage).toBeVisible()

  const saving = await openService('Adressbuch sichern')
  await saving.getByRole('button', { name: 'Exportieren' }).click()
  await expect(page.getByText('Adressbuch-Sicherung gespeichert: _backups/contacts-')).toBeVisible()

  const deleting = await openService('Alle Kontakte löschen')
  await deleting.getByRole('textbox').fill('ENTFERNEN')
  await deleting.getByRole('button', { name: 'Alle Kontakte löschen' }).click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Löschen' }).click()
  await expect(book.getByText('Noch keine Firmenkunden erfasst')).toBeVisible()

  const backups = join(folder, 'Arbeitsordner', '_backups')
  const [backup = ''] = await readdir(backups)
  const restoring = await openService('Adressbuch sichern')
  await restoring.locator('input[type=file]').setInputFiles(join(backups, backup))
  await expect(garage).toBeVisible()
})
