/*
 * Stores one invoice, opens it from the list and checks it twice, as a preview on screen and as a
 * downloaded PDF. The settings have to be stored before the application opens, while the invoice
 * can be saved only once the page script has put the repository on the window. The preview is a
 * letter in an iframe, so its rows, seal and sheets are looked up inside that frame.
 */
import { readFile } from 'node:fs/promises'
import { PDFDocument } from '@cantoo/pdf-lib'
import type { InvoiceRecord } from '../src/records/types/invoice'
import type { AppSettings } from '../src/records/types/settings'
import { buildPageScript } from './buildPageScript'
import { expect, expectAccessible, openApplication, storeBefore, test } from './test'

const seal = `<svg xmlns="http://www.w3.org/2000/svg" width="90" height="90"><circle cx="45" cy="45" r="40"/></svg>`

const settings: AppSettings = {
  region: 'DE',
  zugferdEnabled: true,
  company: 'Dellenwerk GmbH',
  street: 'Weg 1',
  postalCode: '80331',
  city: 'München',
  vatNumber: 'DE123456789',
  iban: 'DE89370400440532013000',
  invoiceCertImage: `data:image/svg+xml;base64,${btoa(seal)}`,
}

/**
 * Ten lines of 10 make 100 net, 19 % VAT adds 19, and the preview has to show the gross of 119,00.
 */
const invoice: InvoiceRecord = {
  id: 'i',
  invoiceNumber: 'RE-7',
  invoiceStatus: 'Rechnung zugestellt',
  createdAt: '2026-12-01T08:00:00Z',
  currency: 'EUR',
  customerName: 'Autohaus Süd',
  customerSnapshot: {
    company: 'Autohaus Süd',
    country: 'DE',
    billingAddress: { street: 'Gasse 2', postalCode: '10115', city: 'Berlin' },
  },
  // With the usual gaps the greeting would stand alone on a second sheet.
  lines: Array.from({ length: 10 }, (_, index) => ({
    reportNumber: `RA-${index}`,
    vehicle: 'VW Golf',
    date: '30.11.2026',
    amount: 10,
  })),
  totals: { netTotal: 100, vatAmount: 19, gross: 119, vatRate: 19 },
}

test('an invoice is looked at, and saved as a PDF that carries its data', async ({ page }) => {
  await storeBefore(page, { xqb_pdr_settings: settings })
  await openApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate((stored) => window.records.estimateRepo.saveInvoice(stored), invoice)
  await page.getByRole('button', { name: 'Rechnungen' }).click()
  await page.getByRole('button', { name: 'RE-7' }).click()

  const preview = page.getByRole('dialog', { name: 'Rechnung RE-7' })
  const letter = preview.frameLocator('iframe')
  await expect(letter.getByRole('row', { name: /^Gesamttotal/ })).toHaveText(/119,00/)
  // Its script has placed it, so the policy of the page lets that run.
  await expect(letter.locator('.seal')).toHaveAttribute('style', /top:/)
  await expect(letter.locator('.page')).toHaveCount(1)
  await expectAccessible(page)

  // The wait starts before the click, since a download that begins earlier would be missed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    preview.getByRole('button', { name: 'Download' }).click(),
  ])
  expect(download.suggestedFilename()).toBe('2026-12-01 [ Rechnung ] RE-7.pdf')
  const pdf = await readFile(await download.path())
  // Latin-1 turns each byte into one character, so the binary parts do not disturb the search.
  // AFRelationship is the PDF key that tells how an embedded file belongs to the document.
  expect(pdf.toString('latin1')).toMatch(/^%PDF[\s\S]*\/AFRelationship/)
  expect((await PDFDocument.load(pdf)).getPageCount()).toBe(1)
})
