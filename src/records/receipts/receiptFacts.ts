/*
 * A receipt counts as cancelled only by its status; without one it stands.
 */
import type { ReceiptRecord } from '../types/receipt'

export const isReceiptCancelled = ({ status }: ReceiptRecord) => status === 'cancelled'
