/*
 * Checks against a fake IndexedDB that marking and renaming reach the invoices, the settings, the
 * history and the list filter.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import { chooseFilter, useListChoices } from '../../lists/listChoices'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { useSettings } from '../../storage/stores/settings'
import { freshBillingForEachTest } from '../testBilling'
import { markInvoice, renameCategory } from './categories'

// Without an answer set by the test the mock gives `undefined`, which counts as a refusal.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
freshBillingForEachTest({ region: 'CH', invoiceCategories: { list: ['Ersatzwagen', 'Politur'] } })

/**
 * Already paid, to show that the category can be changed even then.
 */
const invoice = (id: string, invoiceCategory: string): InvoiceRecord => ({
  id,
  updatedAt: '2026-01-01',
  invoiceNumber: id,
  invoiceType: 'manual',
  invoiceStatus: 'Rechnung bezahlt',
  invoiceCategory,
})

/**
 * Sorted by id, so that each place in the result belongs to a known invoice.
 */
const readCategories = async () =>
  (await db.invoices.orderBy('id').toArray()).map(({ invoiceCategory }) => invoiceCategory)

test('a paid invoice gets another category, and the history tells what changed', async () => {
  await db.invoices.add(invoice('1', 'Politur'))
  // The spaces around the name must not be stored.
  await markInvoice('1', { invoiceCategory: ' Miete ', manualDamageType: 'park' })
  expect(await db.invoices.get('1')).toMatchObject({
    invoiceCategory: 'Miete',
    manualDamageType: 'park',
  })
  expect(useSettings.getState().invoiceCategories?.list).toContain('Miete')
  // The dash stands for the damage type that the invoice did not have before.
  expect(vi.mocked(auditService.logActivity).mock.lastCall?.[0].summary).toBe(
    '1: Kategorie geändert «Politur» → «Miete» · Typ geändert — → «Parkschaden»',
  )
})

test('a new name reaches all invoices and the filter; the name of another takes both in', async () => {
  await db.invoices.bulkAdd([invoice('1', 'Politur'), invoice('2', 'Ersatzwagen')])
  chooseFilter({ filterInvoiceType: 'cat:Politur' })
  // `Ersatzwagen` exists already, so this would merge the two. After a refusal both invoices keep
  // their category.
  vi.mocked(showConfirm).mockResolvedValueOnce(false)
  await renameCategory('Politur', 'Ersatzwagen')
  expect(await readCategories()).toEqual(['Politur', 'Ersatzwagen'])

  vi.mocked(showConfirm).mockResolvedValueOnce(true)
  await renameCategory('Politur', 'Ersatzwagen')
  expect(await readCategories()).toEqual(['Ersatzwagen', 'Ersatzwagen'])
  expect(useSettings.getState().invoiceCategories?.list).toEqual(['Ersatzwagen'])
  // The filter stood on the old name and has to move along, else the list would look for a
  // category that no invoice has.
  expect(useListChoices.getState().filters.filterInvoiceType).toBe('cat:Ersatzwagen')
})
