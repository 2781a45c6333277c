/*
 * Seeds two finished jobs with one active receipt each, goes from the first job to its receipt,
 * cancels that receipt and goes back to the job. The seeding runs inside the page through
 * `window.records`, so the application has to be started and the script from `recordsPage.ts`
 * evaluated before it. The second pair is left alone and shows that the cancellation frees just
 * the job it belongs to.
 */
import type { ReceiptRecord } from '../src/records/types/receipt'
import { buildPageScript } from './buildPageScript'
import { expect, expectAccessible, startApplication, test } from './test'

/**
 * The number is set into padded strings, so it has to be a single digit: 1 gives `QUT-001` and
 * `2026-05-01`, while 10 would give the invalid date `2026-05-010`.
 */
const paid = (number: number): ReceiptRecord => ({
  id: `receipt ${number}`,
  receiptNumber: `QUT-00${number}`,
  createdAt: `2026-05-0${number}T09:00:00.000Z`,
  rapportId: `job ${number}`,
  rapportNumber: `ARB-00${number}`,
  status: 'active',
  customerCompany: 'Garage Hofer AG',
  vehicleSummary: `VW Golf · ZH ${number}`,
  currency: 'CHF',
  grossTotal: 395,
  paymentMethod: 'twint',
})

test('a job leads to its receipt and back, and is free once that is cancelled', async ({
  page,
}) => {
  await startApplication(page)
  await page.evaluate(await buildPageScript('recordsPage.ts'))
  await page.evaluate(
    async (receipts) => {
      for (const receipt of receipts) {
        const { rapportId: id = '', rapportNumber: reportNumber, id: quittungId } = receipt
        // Job and receipt have to name each other: the job takes its id from the receipt's
        // `rapportId` and keeps the receipt's id as `quittungId`.
        const job = { id, reportNumber, quittungId, status: 'Erledigt' as const }
        const estimatePayload = { documentType: 'arbeitsrapport' as const }
        await window.records.estimateRepo.save({ ...job, estimatePayload })
        await window.records.estimateRepo.saveReceipt(receipt)
      }
    },
    [paid(1), paid(2)],
  )
  const rowOf = (number: string) => page.getByRole('row').filter({ hasText: number })

  await page.getByRole('button', { name: 'Arbeitsrapport 2' }).click()
  await rowOf('ARB-001').getByRole('button', { name: 'quittiert' }).click()
  await expect(rowOf('QUT-001').getByRole('button', { name: 'QUT-001' })).toBeFocused()
  // Both receipts are in the sum, 395 + 395.
  await expect(page.getByText('CHF 790.00')).toBeVisible()
  await expectAccessible(page)

  await page.getByRole('searchbox').fill('zh 1')
  // The search ignores case: `zh 1` finds `VW Golf · ZH 1` and drops the row with `ZH 2`.
  await expect(rowOf('QUT-002')).toHaveCount(0)
  await rowOf('QUT-001').getByRole('button', { name: 'Aktionen' }).click()
  await page.getByRole('menuitem', { name: 'Stornieren' }).click()
  const dialog = page.getByRole('dialog')
  await dialog.getByLabel('Stornogrund').fill('Falscher Betrag')
  await dialog.getByRole('button', { name: 'Stornieren' }).click()
  await page.getByRole('button', { name: 'Quittungen · Archiviert 1' }).click()
  await expect(rowOf('QUT-001')).toContainText('Storniert')
  await expect(rowOf('QUT-001')).toContainText('Falscher Betrag')
  await expectAccessible(page)

  await rowOf('QUT-001').getByRole('button', { name: 'ARB-001' }).click()
  await expect(rowOf('ARB-002')).toContainText('QUITTIERT')
  await expect(rowOf('ARB-001')).not.toContainText('QUITTIERT')
})
