/*
 * Follows a business customer from the search in the address book to a job and through deletion,
 * undo and final deletion. Two customers are stored through the page script, and the application
 * is started again to read them. The job created on the way is the measure for the rest: its price
 * has to stay the same when the customer is gone.
 */
import { buildPageScript } from './buildPageScript'
import { hailEditor } from './pages/hailEditor'
import { openJob } from './pages/jobList'
import { expect, expectAccessible, startApplication, test } from './test'

test('a customer is found by phone, gets a job, and is deleted without harm', async ({ page }) => {
  await startApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(() => {
    const { onSaveCustomer } = window.records
    onSaveCustomer({ company: 'Garage Hofer AG', hourlyRate: 120, mobile: '+41 79 123 45 67' })
    onSaveCustomer({ firstName: 'Anna', surname: 'Müller', mobile: '+41 78 200 00 00' })
  })
  // The new start leaves the page, so the lists must have reached storage before it.
  await page.waitForFunction(() => window.records.areMasterListsStored())
  await startApplication(page)

  await page.getByRole('button', { name: 'Adressbuch' }).click()
  // A locator is looked up afresh at each use, so this one also serves when the book is opened
  // again later.
  const book = page.getByRole('dialog', { name: 'Adressbuch' })
  await expect(book.getByRole('combobox')).toBeFocused()
  await page.keyboard.type('anna müller')
  // She stands in the other tab, but nobody else is called so.
  await expect(book.getByRole('button', { name: 'Privatkunden: Anna Müller' })).toBeVisible()
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('Nachname')).toHaveValue('Müller')
  await page.keyboard.press('Escape')
  // A single expected text demands exactly one matching row, so this also shows that the list was
  // narrowed down.
  await expect(book.getByRole('row')).toHaveText(/Anna Müller/)
  await book.getByRole('tab', { name: 'Firmenkunden' }).click()
  // The number is stored with its country code, +41 79 123, yet has to be found in the form with a
  // leading zero.
  await book.getByRole('combobox').fill('079 123')
  await expect(book.getByRole('row')).toHaveText(/Garage Hofer AG/)
  await expectAccessible(page)

  await book.getByRole('button', { name: 'Anzeigen' }).click()
  const card = page.getByRole('dialog', { name: 'Garage Hofer AG' })
  await expect(card.getByRole('link', { name: '+41 79 123 45 67' })).toHaveAttribute(
    'href',
    'tel:+41791234567',
  )
  await expectAccessible(page)
  await card.getByRole('button', { name: 'Hagel Auftrag' }).click()
  await expect(book).toBeHidden()

  const editor = hailEditor(page)
  // The rate comes from the customer stored above with an hourlyRate of 120.
  await expect(page.getByText('Ansatz CHF 120')).toBeVisible()
  await editor.countDents('Dach', 'klein', 20)
  await expect(editor.total()).toContainText('326.90')
  await editor.save()
  await openJob(page, 'KOST-001')
  await page.getByRole('button', { name: 'Adressbuch' }).click()
  await book.getByRole('button', { name: 'Löschen' }).click()
  const question = page.getByRole('alertdialog')
  // The one job saved a moment ago is what the question counts.
  await expect(question).toContainText('1 Rapport(en)')
  await question.getByRole('button', { name: 'Löschen' }).click()
  await page.getByRole('button', { name: 'Rückgängig' }).click()
  await expect(book.getByRole('row')).toHaveText(/Garage Hofer AG/)
  // The undo brought the customer back, so the deletion is repeated and this time left to stand.
  await book.getByRole('button', { name: 'Löschen' }).click()
  await question.getByRole('button', { name: 'Löschen' }).click()
  await expect(book.getByText('Noch keine Firmenkunden erfasst')).toBeVisible()
  await page.keyboard.press('Escape')
  // Going to 21 dents and back to 20 has the price worked out anew. It must come to 326.90 again,
  // although the customer with that rate is no longer in the book.
  await editor.countDents('Dach', 'klein', 21)
  await editor.save()
  await openJob(page, 'KOST-001')
  await editor.countDents('Dach', 'klein', 20)
  await expect(page.getByText('Garage Hofer AG', { exact: true })).toBeVisible()
  await expect(editor.total()).toContainText('326.90')
})
