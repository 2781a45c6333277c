import { isRecord } from '../../engine/values'
import type { InvoiceCancellation, InvoicePayment } from './invoice'
import type { RecordStamps } from './stamp'

export const TOMBSTONE_TYPES = [
  'estimate',
  'invoice',
  'receipt',
  'sub_assignment',
  'assignment',
  'insurance_workflow',
  'rental',
] as const

export type TombstoneType = (typeof TOMBSTONE_TYPES)[number]

/** Tells the other devices that a record was deleted. */
export type Tombstone = {
  type: TombstoneType
  id: string
  deletedAt: string
  /** That of the deleted copy. */
  version?: number
  /** What the deleted copy had seen. One with changes beyond that lives on. */
  seen?: RecordStamps['seen']
  /** Where the deleted copy was a cancelled invoice: one that lives on may not know of that. */
  cancelled?: InvoiceCancellation
  /** Payments that no longer counted on the deleted invoice: on one that lives on they may. */
  takenBack?: InvoicePayment[]
  /** What a person recognises, such as the number. */
  label?: string
  /** It went with this job, so it comes back with it. */
  withJob?: string
  /** Insurance workflows only. */
  estimateId?: string
  reportNumber?: string
  documentType?: string
  prefix?: string
  numericPart?: number
  /** The number may be given out again. */
  reusable?: boolean
  /** No customer had the invoice. Earlier releases don't tell, and free other numbers too. */
  neverOut?: boolean
}

/** Whether a line of the log is one. */
export const isTombstone = (row: unknown): row is Tombstone =>
  isRecord(row) && typeof row.id === 'string' && TOMBSTONE_TYPES.some((type) => type === row.type)
