import type { InvoiceRecord } from '../../data/records/invoice'
import { createTarget } from './createTarget'

/** The cancelled invoice that a new one stands for. */
export type Replaced = {
  id: string
  number: string
  /** What came in for it, in its currency. */
  payment?: Pick<
    InvoiceRecord,
    'actualPaymentAmount' | 'paymentReceivedAt' | 'paymentNote' | 'paymentRecordedAt'
  >
  currency?: string | undefined
}

type PendingReplacement = { replaced: Replaced; jobIds: readonly string[]; reason: string }

/** Cancelled to change the amounts of its jobs: the next save of one of them bills them anew. */
export const pendingReplacementInvoice = createTarget<PendingReplacement>()
