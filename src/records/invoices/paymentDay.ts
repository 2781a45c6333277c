import { toIsoDay } from '../../utils/days'
import type { InvoiceRecord } from '../types/invoice'

/** Of a paid invoice. Older releases noted no day with the status: then the last change has to do. */
export const getPaymentDay = ({ paymentReceivedAt, paymentRecordedAt, updatedAt }: InvoiceRecord) =>
  toIsoDay(paymentReceivedAt || paymentRecordedAt || updatedAt)

/** Of a paid credit note. Older releases noted no day with that status either. */
export const getReturnDay = ({ paidBackOn, updatedAt }: InvoiceRecord) =>
  paidBackOn ?? toIsoDay(updatedAt) ?? undefined
