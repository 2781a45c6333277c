import { useCallback, useEffect } from 'react'
import { create } from 'zustand'
import { isReceiptCancelled } from '../data/receipts/receiptFacts'
import type { EstimateRecord } from '../data/records/estimate'
import type { ReceiptRecord } from '../data/records/receipt'
import { estimateRepo } from '../data/repository/estimateRepo'
import { joinIds, listenToWrites, type WrittenIds } from '../data/writtenRows'
import { joinRun } from '../utils/joinedRuns'
import { loadEstimatesList } from './loadEstimatesList'

interface ReceiptList {
  /**
   * Newest first, without the signatures: thousands of pictures would fill the memory. Missing until
   * they were read.
   */
  receipts: readonly ReceiptRecord[] | undefined
  /** Older ones are still being read. */
  isIncomplete: boolean
  /** Settled by a receipt that stands. */
  receiptedJobIds: ReadonlySet<string>
  cancelledIds: ReadonlySet<string>
}

export const useReceiptList = create<ReceiptList>(() => ({
  receipts: undefined,
  isIncomplete: false,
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

let unread: WrittenIds = 'all'

/** Reads what isn't read yet: all receipts at first and after a failure, then the written ones. */
export function loadReceiptList(written: WrittenIds = new Set()) {
  unread = joinIds(unread, written)
  return joinRun('receipt list', readUnread)
}

async function readUnread() {
  const ids = unread
  if (ids !== 'all' && ids.size === 0) return
  unread = new Set()
  try {
    showReceipts(ids === 'all' ? await readAll() : await readAgain(ids))
  } catch (error) {
    console.error('Error loading receipts:', error)
    unread = 'all'
  }
}

const withoutSignatures = ({ signature, operatorSignature, ...receipt }: ReceiptRecord) => receipt

async function readAll() {
  const receipts: ReceiptRecord[] = []
  for await (const page of estimateRepo.iterateReceiptsChunked()) {
    receipts.push(...page.map(withoutSignatures))
    // Nobody waits for the oldest one to see the newest.
    if (!useReceiptList.getState().receipts) showReceipts([...receipts], { isIncomplete: true })
  }
  return receipts
}

async function readAgain(ids: ReadonlySet<string>) {
  const { receipts = [] } = useReceiptList.getState()
  const written = await Promise.all([...ids].map(estimateRepo.getReceipt))
  return [
    ...written.filter((receipt) => receipt !== undefined).map(withoutSignatures),
    ...receipts.filter(({ id }) => !ids.has(id)),
  ].sort((one, other) => ((one.createdAt ?? '') < (other.createdAt ?? '') ? 1 : -1))
}

function showReceipts(receipts: readonly ReceiptRecord[], { isIncomplete = false } = {}) {
  const standing = receipts.filter((receipt) => !isReceiptCancelled(receipt))
  useReceiptList.setState({
    receipts,
    isIncomplete,
    receiptedJobIds: new Set(standing.map(({ rapportId = '' }) => rapportId)),
    cancelledIds: new Set(receipts.filter(isReceiptCancelled).map(({ id }) => id)),
  })
}
