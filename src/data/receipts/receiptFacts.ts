import type { ReceiptRecord } from '../records/receipt'

export const isReceiptCancelled = ({ status }: ReceiptRecord) => status === 'cancelled'
