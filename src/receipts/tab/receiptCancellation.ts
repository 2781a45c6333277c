import { createTarget } from '../../app/state/createTarget'
import type { ReceiptRecord } from '../../data/records/receipt'

/** Why a receipt is cancelled. */
export const receiptCancellation = createTarget<ReceiptRecord>()
