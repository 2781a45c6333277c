/*
 * Follows the print button of a preview on an emulated phone down to the file that is shared. The
 * phone's share service writes its request to `shared.json`; from there the test takes the address
 * of the PDF and looks at its first bytes.
 */
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { closePdfBrowser } from '../server/pdf/renderPdf'
import { becomePhone } from './becomePhone'
import { buildPageScript } from './buildPageScript'
import { rowOf } from './pages/jobList'
import { expect, openApplication, startApplication, test } from './test'

test('a phone without a printing service offers a document to its other apps', async ({
  page,
  folder,
}) => {
  test.slow()
  await becomePhone(page, folder)
  await startApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(() =>
    window.records.estimateRepo.save({
      id: 'kva',
      reportNumber: 'KOST-001',
      status: 'Entwurf',
      estimatePayload: { documentType: 'kostenvoranschlag', documentDate: '2025-05-02' },
    }),
  )
  await openApplication(page)
  const row = rowOf(page, 'KOST-001')
  await row.hover()
  await row.getByRole('button', { name: 'Vorschau' }).click()
  const preview = page.getByRole('dialog', { name: 'KOST-001' })

  const print = preview.getByRole('button', { name: 'Drucken' })
  await print.click()
  // The first document waits for its browser.
  await expect(print).not.toHaveAttribute('aria-busy', { timeout: 120_000 })
  const { url } = JSON.parse(await readFile(join(folder, 'shared.json'), 'utf8'))
  // The record has neither customer nor vehicle, so the name ends with its `documentDate`.
  expect(url).toMatch(/2025-05-02\.pdf$/)
  expect((await readFile(fileURLToPath(url), 'latin1')).slice(0, 4)).toBe('%PDF')

  await page.keyboard.press('Escape')
  await expect(preview).toHaveCount(0)
  // The browser that prints was started from this test's own process, which therefore has to close
  // it.
  await closePdfBrowser()
})
