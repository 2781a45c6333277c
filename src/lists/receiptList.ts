import { useCallback, useEffect } from 'react'
import { create } from 'zustand'
import { isReceiptCancelled } from '../records/receipts/receiptFacts'
import type { EstimateRecord } from '../records/types/estimate'
import type { ReceiptRecord } from '../records/types/receipt'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { listenToWrites } from '../storage/writtenRows'
import { loadEstimatesList } from './loadEstimatesList'
import { createSignedListReader } from './signedRows'

interface ReceiptList {
  /** Newest first, without their signatures. Missing until they were read. */
  receipts: readonly ReceiptRecord[] | undefined
  /** Older ones are still being read. */
  isIncomplete: boolean
  hasFailed: boolean
  /** Settled by a receipt that stands. */
  receiptedJobIds: ReadonlySet<string>
  cancelledIds: ReadonlySet<string>
}

export const useReceiptList = create<ReceiptList>(() => ({
  receipts: undefined,
  isIncomplete: false,
  hasFailed: false,
  receiptedJobIds: new Set(),
  cancelledIds: new Set(),
}))

/**
 * A job need not name its receipt: the two may have come from different devices. A link to a receipt
 * that is missing counts, since the customer may have paid.
 */
const settles = ({ receiptedJobIds, cancelledIds }: ReceiptList, job: EstimateRecord) =>
  receiptedJobIds.has(job.id) || Boolean(job.quittungId && !cancelledIds.has(job.quittungId))

export const isReceipted = (job: EstimateRecord) => settles(useReceiptList.getState(), job)

/** The same, and whoever shows it follows the list. */
export function useReceiptedCheck() {
  const list = useReceiptList()
  return useCallback((job: EstimateRecord) => settles(list, job), [list])
}

/** Follows every write. At the start the jobs come first, unless somebody asks for the receipts. */
export function useLiveReceiptList() {
  useEffect(() => {
    void loadEstimatesList().then(() => loadReceiptList())
    return listenToWrites('receipts', loadReceiptList)
  }, [])
}

export const loadReceiptList = createSignedListReader({
  name: 'receipts',
  iterate: estimateRepo.iterateReceiptsChunked,
  read: estimateRepo.getReceipt,
  listed: () => useReceiptList.getState().receipts,
  show: showReceipts,
  fail: () => useReceiptList.setState({ hasFailed: true }),
})

function showReceipts(receipts: readonly ReceiptRecord[], isIncomplete: boolean) {
  const standing = receipts.filter((receipt) => !isReceiptCancelled(receipt))
  useReceiptList.setState({
    receipts,
    isIncomplete,
    hasFailed: false,
    receiptedJobIds: new Set(standing.map(({ rapportId = '' }) => rapportId)),
    cancelledIds: new Set(receipts.filter(isReceiptCancelled).map(({ id }) => id)),
  })
}
