import type { EstimateRecord } from '../src/data/records/estimate'
import { buildPageScript } from './buildPageScript'
import { expect, expectAccessible, openApplication, test } from './test'

const finished = (id: string, customer: string): EstimateRecord => ({
  id,
  reportNumber: `ARB-${id}`,
  status: 'Erledigt',
  customerName: customer,
  customerSnapshot: { company: customer },
  totalCHF: 1081,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    jobType: 'HAGEL',
    status: 'Erledigt',
    customerId: customer,
    // Billed at the total, as every tariff that is not known here.
    profileId: 'later',
  },
})

test('finished jobs become invoices, also in two windows at once', async ({ page, context }) => {
  const script = await buildPageScript('recordsPage.ts')
  const other = await context.newPage()
  for (const tab of [page, other]) {
    await openApplication(tab)
    await tab.evaluate(script)
  }
  await page.evaluate(
    async (jobs) => {
      for (const job of jobs) await window.records.estimateRepo.save(job)
    },
    [
      finished('1', 'Hofer'),
      finished('2', 'Hofer'),
      finished('3', 'Müller'),
      finished('4', 'Rossi'),
    ],
  )
  for (const tab of [page, other]) {
    await tab.getByRole('button', { name: 'Arbeitsrapport 4' }).click()
  }

  const first = page.getByRole('row').filter({ hasText: 'ARB-3' })
  await first.hover()
  await first.getByRole('button', { name: 'Rechnung erstellen' }).click()
  const question = page.getByRole('dialog')
  await expectAccessible(page)
  await question.getByRole('checkbox', { name: 'Nicht mehr anzeigen' }).check()
  await question.getByRole('button', { name: 'Rechnung erstellen' }).click()
  await expect(page.getByText('Rechnung RE-001 ausgestellt.')).toBeVisible()
  await expect(first).toContainText('verrechnet')

  await page.getByRole('row').filter({ hasText: 'ARB-1' }).hover()
  await page.getByRole('row').filter({ hasText: 'ARB-1' }).getByRole('checkbox').check()
  await page.getByRole('row').filter({ hasText: 'ARB-2' }).getByRole('checkbox').check()
  const last = other.getByRole('row').filter({ hasText: 'ARB-4' })
  await last.hover()
  await Promise.all([
    page.getByRole('button', { name: 'Sammelrechnung für 2 Dokumente' }).click(),
    last.getByRole('button', { name: 'Rechnung erstellen' }).click(),
  ])
  const invoices = () =>
    page.evaluate(async () => {
      const stored = await window.records.estimateRepo.listInvoices()
      return stored.map(({ invoiceNumber, totals }) => [invoiceNumber, totals?.gross]).toSorted()
    })
  await expect.poll(async () => (await invoices()).length).toBe(3)
  const stored = await invoices()
  expect(stored.map(([number]) => number)).toEqual(['RE-001', 'RE-002', 'RE-003'])
  expect(stored.map(([, gross]) => gross).toSorted()).toEqual([1081, 1081, 2162])
})
