/*
 * Runs the owed-PDF marks against an in-memory IndexedDB and checks that a start prints just what
 * was both marked and delivered, with the printing itself replaced by a spy.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { updateInvoiceStatus } from './changeInvoiceStatus'
import { keepInvoicePdf } from './keepInvoicePdf'
import { keepOwedPdfs, owePdf } from './owedPdfs'
import { freshBillingForEachTest } from './testBilling'

vi.mock('./keepInvoicePdf', () => ({ keepInvoicePdf: vi.fn<typeof keepInvoicePdf>() }))
freshBillingForEachTest({ region: 'CH' })

test('the next start makes the PDF of a delivery that was broken off, and no other', async () => {
  const deliveredAt = '2026-01-01'
  await estimateRepo.saveInvoice({ id: 'broken off', invoiceNumber: 'RE-1', deliveredAt })
  await estimateRepo.saveInvoice({ id: 'elsewhere', invoiceNumber: 'RE-2', deliveredAt })
  await estimateRepo.saveInvoice({ id: 'kept', invoiceNumber: 'RE-3' })
  await estimateRepo.saveInvoice({ id: 'not delivered', invoiceNumber: 'RE-4' })
  const kept = () => vi.mocked(keepInvoicePdf).mock.calls.map(([id]) => id)
  await updateInvoiceStatus('kept', 'Rechnung zugestellt')
  await vi.waitFor(() => expect(kept()).toEqual(['kept']))
  await owePdf('broken off')
  // Marked, but without a delivery: keepPdf drops the mark and prints nothing.
  await owePdf('not delivered')
  await keepOwedPdfs()
  // A second pass finds no marks left, since keepPdf forgets each one it has handled; otherwise
  // 'broken off' would be printed twice.
  await keepOwedPdfs()
  expect(kept()).toEqual(['kept', 'broken off'])
})
