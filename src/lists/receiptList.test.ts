import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { isReceipted, loadReceiptList, useReceiptList } from './receiptList'

test('a job is settled by any receipt that stands, and by one that is missing', async () => {
  const receipt = { id: 'r', rapportId: 'job', createdAt: '2026-01-02' }
  await estimateRepo.saveReceipt({ ...receipt, signature: 'data:image/png;base64,AA==' })
  vi.spyOn(console, 'error').mockReturnValue()
  const failure = vi.spyOn(db.receipts, 'orderBy').mockImplementationOnce(() => {
    throw new Error('busy')
  })
  await loadReceiptList()
  expect(failure).toHaveBeenCalled()
  expect(useReceiptList.getState()).toMatchObject({ receipts: undefined, hasFailed: true })
  await loadReceiptList()
  expect(useReceiptList.getState().hasFailed).toBe(false)
  expect(isReceipted({ id: 'job' })).toBe(true)
  expect(isReceipted({ id: 'other', quittungId: 'missing' })).toBe(true)
  expect(isReceipted({ id: 'other' })).toBe(false)
  expect(useReceiptList.getState().receipts?.[0]).not.toHaveProperty('signature')

  await estimateRepo.saveReceipt({ ...receipt, status: 'cancelled' })
  await estimateRepo.saveReceipt({ id: 'newer', createdAt: '2026-01-03' })
  await loadReceiptList(new Set(['r', 'newer']))
  expect(isReceipted({ id: 'job', quittungId: 'r' })).toBe(false)
  expect(useReceiptList.getState().receipts?.map(({ id }) => id)).toEqual(['newer', 'r'])
})
