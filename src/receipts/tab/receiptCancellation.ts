import type { ReceiptRecord } from '../../records/types/receipt'
import { createTarget } from '../../state/createTarget'

/** Why a receipt is cancelled. */
export const receiptCancellation = createTarget<ReceiptRecord>()
