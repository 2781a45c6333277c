import { pickFields } from '../../utils/pickFields'
import { isInvoiceCancelled } from '../invoices/invoiceFacts'
import { recordVersionOf, updatedAtMs } from '../recordVersions'
import type { InvoiceCancellation, InvoiceRecord } from '../types/invoice'
import type { RecordStamp } from '../types/stamp'
import type { Tombstone } from '../types/tombstone'
import { hasSeen, hasStamps, joinSeen, readStamps } from './stamps'

/** What a deletion marker says of the row that it stands for. */
export function markerOf(
  row: RecordStamp & { id: string } & InvoiceCancellation & Pick<InvoiceRecord, 'payments'>,
) {
  const takenBack = (row.payments ?? []).filter((payment) => payment.takenBackAt)
  return {
    id: row.id,
    version: recordVersionOf(row),
    seen: readStamps(row).seen,
    ...(isInvoiceCancelled(row) && {
      cancelled: pickFields(row, ['invoiceStatus', 'cancelledAt', 'cancellationReason']),
    }),
    ...(takenBack.length > 0 && { takenBack }),
  }
}

/**
 * Whether a copy was deleted, wherever it is still found: whoever deleted it had seen all that is in
 * it. Earlier releases don't tell what they wrote, and what they deleted: there the time counts too.
 */
export function isDeleted(copy: RecordStamp & { id: string }, markers: readonly Tombstone[]) {
  const own = markers.filter(({ id }) => id === copy.id)
  const seen = own.reduce((joined, marker) => joinSeen(joined, marker.seen ?? {}), {})
  const isSeen = hasSeen(seen, readStamps(copy).seen)
  if (isSeen && hasStamps(copy)) return true
  const changedAt = updatedAtMs(copy)
  return own.some(
    (marker) => (marker.seen ? isSeen : changedAt > 0) && changedAt < Date.parse(marker.deletedAt),
  )
}
