import { isDeleted } from '../../records/merging/isDeleted'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { Tombstone } from '../../records/types/tombstone'
import { db } from '../database'
import { putStamped } from './stampedPut'

/**
 * Both halves of a split are one bill: while somebody went on with one that was deleted elsewhere, the
 * customer owes the other too. Saved anew, it comes back to those who have deleted it. Tells whether it
 * stays.
 */
export const keepOtherHalf = (
  { id }: { id: string },
  markersOf: (id: string) => readonly Tombstone[] | undefined,
) =>
  db.transaction('rw', db.invoices, async () => {
    const half: InvoiceRecord | undefined = await db.invoices.get(id)
    const pairId = half?.splitPairInvoiceId
    const markers = pairId ? markersOf(pairId) : undefined
    const pair = pairId && markers ? await db.invoices.get(pairId) : undefined
    if (!half || !pair || isDeleted(pair, markers ?? [])) return false
    await putStamped(db.invoices, half, { isAutomatic: true })
    return true
  })
