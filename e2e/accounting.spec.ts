/*
 * Stores four invoices and checks what two exports make of them: a CSV journal for a chosen period
 * and the DATEV files, one for each year. The invoices differ in just what the exports must tell
 * apart, namely year, currency and cancellation. openFinances prepares the region, the data and
 * the open settings tab for both tests, and read turns a finished download into lines.
 */
import { readFile } from 'node:fs/promises'
import type { Download, Page } from '@playwright/test'
import type { InvoiceRecord } from '../src/records/types/invoice'
import { buildPageScript } from './buildPageScript'
import { expect, expectAccessible, startApplication, test } from './test'

/**
 * Fields in the last argument win over the defaults, as with the CHF currency of RE-3. The
 * customer name begins like a spreadsheet formula, which the export has to defuse.
 */
const bill = (number: string, day: string, more: Partial<InvoiceRecord> = {}): InvoiceRecord => ({
  id: number,
  invoiceNumber: number,
  invoiceStatus: 'Rechnung zugestellt',
  deliveredAt: `${day}T09:00:00.000Z`,
  createdAt: `${day}T09:00:00.000Z`,
  updatedAt: `${day}T09:00:00.000Z`,
  customerName: '=HYPERLINK("http://x")',
  currency: 'EUR',
  totals: { netTotal: 1000, vatAmount: 190, gross: 1190, vatRate: 19 },
  ...more,
})

async function openFinances(page: Page) {
  await startApplication(page)
  await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  const settings = page.getByRole('dialog', { name: 'Einstellungen' })
  await settings.getByRole('combobox', { name: 'Region' }).selectOption('Deutschland')
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(
    async (invoices) => {
      for (const invoice of invoices) await window.records.estimateRepo.saveInvoice(invoice)
    },
    [
      bill('RE-1', '2025-05-05'),
      bill('RE-2', '2026-02-01'),
      bill('RE-3', '2026-02-02', { currency: 'CHF' }),
      bill('RE-4', '2026-02-03', { invoiceStatus: 'Storniert', cancelledAt: '2026-02-04' }),
    ],
  )
  // The tab is opened only after the invoices are stored, so that it can find them.
  await settings.getByRole('tab', { name: 'Finanzen' }).click()
  return settings
}

/**
 * Drops the one character that stands ahead of the first title, then splits at the line ends of
 * the file.
 */
const read = async (download: Download | undefined) =>
  (await readFile((await download?.path()) ?? '', 'utf8')).slice(1).split('\r\n')

test('the bookkeeper gets the invoices of a period as a file', async ({ page }) => {
  const settings = await openFinances(page)
  await settings.getByRole('button', { name: 'Export-Center' }).click()
  const center = page.getByRole('dialog', { name: 'Export-Center' })
  await center.getByText('CSV (.csv)').click()
  const journal = center.getByRole('region', { name: 'Rechnungen Export' })
  await center.getByRole('textbox', { name: 'Von' }).fill('01.02.2026')
  await center.getByRole('textbox', { name: 'Bis' }).fill('31.03.2026')
  // The waiting begins before the click, or a quick download could be missed.
  const downloading = page.waitForEvent('download')
  await journal.getByRole('button', { name: 'Exportieren' }).click()
  const file = await downloading
  expect(file.suggestedFilename()).toBe('Rechnungen_2026-02-01_2026-03-31_DE.csv')
  // RE-1 is from 2025 and falls out. The other three count, the cancelled one and the one in CHF
  // included.
  await expect(journal.getByRole('status')).toHaveText('3 Belege')
  const lines = await read(file)
  expect(lines[0]).toBe('Rechnungen 01.02.2026 – 31.03.2026')
  // The name comes out with an apostrophe before the equals sign and with its inner quotes
  // doubled, so it is read as text. The net total of 1000 becomes 1000,00.
  expect(lines.filter((line) => line.includes(`"'=HYPERLINK(""http://x"")";1000,00`))).toHaveLength(
    3,
  )

  // The end now lies a day before the start on 01.02.2026, so there is no period to export.
  await center.getByRole('textbox', { name: 'Bis' }).fill('31.01.2026')
  await expect(journal.getByRole('button', { name: 'Exportieren' })).toBeDisabled()
  await page.keyboard.press('Escape')
  await expect(settings).toBeVisible()
})

test('DATEV gets a file for each year, and the adviser hears what is missing', async ({ page }) => {
  const settings = await openFinances(page)
  const send = settings.getByRole('button', { name: 'CSV exportieren' })
  // Without an adviser number the first click exports nothing visible yet but moves the focus to
  // the field that is needed.
  await send.click()
  await expect(settings.getByLabel('Berater-Nr.')).toBeFocused()
  await page.keyboard.type('1001')
  await settings.getByLabel('Mandanten-Nr.').fill('1')
  const downloads: Download[] = []
  // Two files come from one click, so a listener collects them instead of a single wait.
  page.on('download', (download) => downloads.push(download))
  await send.click()
  // These are RE-1 and RE-2. RE-3 is not in euros and RE-4 is cancelled, and both are named to the
  // user.
  await expect(settings.getByText('2 Buchungen exportiert')).toBeVisible()
  await expect(settings.getByText(/nicht in Euro.*RE-3/)).toBeVisible()
  await expect(settings.getByText(/Storniert.*RE-4/)).toBeVisible()
  await expectAccessible(page)
  await expect.poll(() => downloads.length).toBe(2)
  expect(downloads.map((file) => file.suggestedFilename().slice(-9))).toEqual([
    '_2025.csv',
    '_2026.csv',
  ])
  // In the file of 2026, 0102 is the first of February, the day on which RE-2 was delivered.
  expect((await read(downloads[1]))[2]).toContain('1190,00;"S";"EUR";;;"";1400;8400;"";0102;"RE-2"')
})
