import 'fake-indexeddb/auto'
import { cleanup, fireEvent, render, screen, within } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { downloadText } from '../../host/downloads'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { bill } from '../testBills'
import { ExportCenterModal, lastFinancialYear } from './ExportCenterModal'

vi.mock('../../host/downloads', () => ({ downloadBlob: vi.fn(), downloadText: vi.fn() }))

beforeEach(() => db.invoices.clear())
afterEach(cleanup)

test('whatever comes of an export stands beside it, and it can be tried again', async () => {
  render(<ExportCenterModal />)
  fireEvent.click(screen.getByLabelText('CSV (.csv)'))
  const debtors = within(screen.getByRole('region', { name: 'Offene Debitoren Vorjahr' }))
  const press = () => fireEvent.click(debtors.getByRole('button', { name: 'Exportieren' }))
  press()
  await debtors.findByText('Keine Daten gefunden')
  expect(downloadText).not.toHaveBeenCalled()

  const lastYear = new Date().getFullYear() - 1
  await db.invoices.add(bill('RE-1', 108.1, `${lastYear}-05-05`))
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  vi.spyOn(estimateRepo, 'listInvoices').mockRejectedValueOnce(new Error('Kein Platz'))
  press()
  expect((await debtors.findByRole('alert')).textContent).toContain('Kein Platz')

  press()
  await debtors.findByText('1 Beleg')
  expect(debtors.queryByRole('alert')).toBeNull()
  expect(downloadText).toHaveBeenCalledWith(
    expect.stringContaining('RE-1'),
    `Offene_Debitoren_${lastYear}-12-31_CH.csv`,
    'text/csv;charset=utf-8',
  )
})

test.each([
  ['CH', '2026-07-01', { from: '2025-01-01', to: '2025-12-31' }],
  ['AU', '2026-06-30', { from: '2024-07-01', to: '2025-06-30' }],
  ['AU', '2026-07-01', { from: '2025-07-01', to: '2026-06-30' }],
])('the last financial year of %s on %s', (region, today, year) => {
  expect(lastFinancialYear(region, today)).toEqual(year)
})
