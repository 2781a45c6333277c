import type { Page } from '@playwright/test'
import type { EstimateRecord } from '../src/records/types/estimate'
import type { InvoiceRecord } from '../src/records/types/invoice'
import { rowOf } from './pages/jobList'
import { startWith } from './pages/startWith'
import { expect, expectAccessible, test } from './test'

const report = (
  reportNumber: string,
  status: EstimateRecord['status'],
  fields: Partial<EstimateRecord> = {},
): EstimateRecord => ({
  id: reportNumber,
  reportNumber,
  status,
  customerName: `Garage ${reportNumber}`,
  estimatePayload: { documentType: 'arbeitsrapport', listDisplayDate: '2026-01-05' },
  ...fields,
})

const REPORTS = [
  report('ARB-1', 'Neu'),
  report('ARB-2', 'In Arbeit'),
  report('ARB-3', 'Erledigt'),
  report('ARB-4', 'Erledigt', { quittungId: 'q' }),
  report('ARB-5', 'Neu', { isArchived: true }),
]

const totals = { gross: 100 }
const INVOICES: InvoiceRecord[] = [
  { id: 'sent', invoiceNumber: 'RE-1', invoiceStatus: 'Rechnung zugestellt', totals },
  { id: 'new', invoiceNumber: 'RE-2', invoiceStatus: 'Rechnung erstellt', totals },
]

const figure = (page: Page, label: string) =>
  page.getByRole('button', { name: new RegExp(`^${label} \\d+$`) })

for (const [name, width, height] of [
  ['office', 1440, 900],
  ['phone', 390, 844],
] as const) {
  test(`the day begins with what is due, one click from its rows (${name})`, async ({ page }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' })
    await page.setViewportSize({ width, height })
    await startWith(page, REPORTS, INVOICES)
    await expect(figure(page, 'Neue Aufträge')).toHaveAccessibleName('Neue Aufträge 1')
    await expectAccessible(page)

    await page.getByRole('button', { name: /(Als erledigt markieren|Abschliessen): ARB-2/ }).click()
    await expect(figure(page, 'In Arbeit')).toHaveAccessibleName('In Arbeit 0')
    await page.getByRole('button', { name: 'Rückgängig' }).click()
    await expect(figure(page, 'In Arbeit')).toHaveAccessibleName('In Arbeit 1')

    await figure(page, 'Fertig, nicht verrechnet').click()
    await expect(page.getByText('Garage ARB-3')).toBeVisible()
    await expect(page.getByText('Garage ARB-4')).toBeHidden()

    await page.getByRole('button', { name: 'Zelvano' }).click()
    await figure(page, 'Rechnungen zugestellt').click()
    await expect(page.getByText('RE-1')).toBeVisible()
    await expect(page.getByText('RE-2')).toBeHidden()
  })
}

test('work that was billed elsewhere is no longer due', async ({ page }) => {
  await startWith(page, [report('ARB-3', 'Erledigt')])
  await figure(page, 'Fertig, nicht verrechnet').click()
  const row = rowOf(page, 'ARB-3')
  const chooseInMenu = async (item: string) => {
    await row.hover()
    await row.getByRole('button', { name: 'Aktionen' }).click()
    await page.getByRole('menuitem', { name: item }).click()
  }
  await chooseInMenu('Als verrechnet markieren')
  const reason = page.getByRole('textbox', { name: 'Begründung' })
  await reason.fill(' \n ')
  await reason.press('Control+Enter')
  await reason.fill('Manuelle Rechnung\nMR-12')
  await expectAccessible(page)
  await reason.press('Control+Enter')
  await expect(row).toHaveCount(0)

  await page.getByRole('button', { name: 'Zelvano' }).click()
  await expect(figure(page, 'Neue Aufträge')).toBeVisible()
  await expect(figure(page, 'Fertig, nicht verrechnet')).toBeHidden()
  await page.getByRole('button', { name: 'Arbeitsrapport' }).click()
  await expect(row.getByTitle('Manuelle Rechnung MR-12 · ')).toBeVisible()
  await chooseInMenu('Verrechnet-Markierung entfernen')
  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await expect(row.getByText('Nicht verrechnet')).toBeVisible()
})
