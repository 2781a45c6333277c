import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { db } from '../../data/database'
import { currentTexts } from '../../data/state/currentTexts'
import { useSettings } from '../../data/state/settings'
import { attachTestFolder, freshBillingForEachTest } from '../testBilling'
import { emptyLine, type ManualInvoiceInput, readManualInvoice } from './manualInvoice'
import { createManualInvoice, updateManualInvoice } from './storeManualInvoice'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
vi.mock('../../lists/switchDocumentTab', () => ({ navigateToDocument: vi.fn() }))
freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })

function write(changes: Partial<ManualInvoiceInput> = {}): ManualInvoiceInput {
  const input = readManualInvoice(undefined, { region: 'CH' }, { intro: '', closing: '' })
  return {
    ...input,
    invoiceDate: '2026-03-02',
    customer: { ...input.customer, company: 'Muster AG' },
    lines: [
      { date: '2026-03-02', description: 'Werkzeug', quantity: 1, unitPrice: 100 },
      { ...emptyLine('2026-03-02') },
    ],
    ...changes,
  }
}

test('an invoice by hand gets its number, and its files follow it to another year', async () => {
  const left: (string | undefined)[] = []
  await attachTestFolder({
    async removeInvoiceFromVault({ createdAt }) {
      left.push(createdAt?.slice(0, 4))
      return true
    },
  })
  const created = await createManualInvoice(write({ invoiceCategory: 'Ersatzwagen' }))
  const id = created?.id ?? ''
  expect(created).toMatchObject({ invoiceNumber: 'RE-001', invoiceType: 'manual' })
  expect(created?.lines).toHaveLength(1)
  expect(useSettings.getState().invoiceCategories?.list).toEqual(['Ersatzwagen'])

  await updateManualInvoice(id, write({ invoiceDate: '2025-12-30' }))
  expect(left).toEqual(['2026'])
  const stored = await db.invoices.get(id)
  expect(stored).toMatchObject({ invoiceNumber: 'RE-001', totals: { gross: 108.1 } })
  expect(stored).not.toHaveProperty('invoiceCategory')
})

test('one without customer or amount is not stored, and a sent one stays as it is', async () => {
  const t = currentTexts()
  const nobody = readManualInvoice(undefined, { region: 'CH' }, { intro: '', closing: '' })
  await expect(createManualInvoice(write({ customer: nobody.customer }))).rejects.toThrow(
    t.manualInvoiceErrorNoCustomer,
  )
  await expect(createManualInvoice(write({ lines: nobody.lines }))).rejects.toThrow(
    t.manualInvoiceErrorNoLines,
  )
  expect(await db.invoices.count()).toBe(0)

  const { id = '' } = (await createManualInvoice(write())) ?? {}
  await db.invoices.update(id, { invoiceStatus: 'Rechnung zugestellt' })
  await expect(updateManualInvoice(id, write())).rejects.toThrow(t.manualInvoiceEditLocked)
})
