import 'fake-indexeddb/auto'
import { renderHook, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { useLiveInvoiceList } from './invoiceList'
import { useUnbilledCheck } from './jobTasks'

freshDatabaseForEachTest()

const receivedJob = (id: string): EstimateRecord => ({
  id,
  status: 'In Arbeit',
  estimatePayload: { documentType: 'sub_arbeitsrapport' },
})

test('a car is to be billed to its principal again when his bill was cancelled without a new one', async () => {
  const bill = { invoiceSubType: 'sub_invoice' } as const
  const invoices: InvoiceRecord[] = [
    { ...bill, id: 'old', invoiceStatus: 'Storniert', jobIds: ['a', 'b'] },
    { ...bill, id: 'new', invoiceStatus: 'Rechnung erstellt', jobIds: ['b'] },
  ]
  for (const invoice of invoices) await estimateRepo.saveInvoice(invoice)
  const { result, unmount } = renderHook(() => {
    useLiveInvoiceList()
    return useUnbilledCheck()
  })
  await waitFor(() => expect(result.current(receivedJob('a'))).toBe(true))
  expect(result.current(receivedJob('b'))).toBe(false)
  expect(result.current(receivedJob('never billed'))).toBe(false)
  // The list may still be read once more, when the page of this test is gone.
  unmount()
})
