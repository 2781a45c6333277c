import { dateDelivery } from '../../records/invoices/sweepInvoice'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import { idleMoment } from '../../utils/idleMoment'
import { db } from '../database'
import { putNextVersion } from './stampedPut'

/** Each transaction waits for the disk, and a save of the user for one of them. */
const DATED_AT_ONCE = 200

const dateAll = (ids: readonly string[]) =>
  db.transaction('rw', db.invoices, async () => {
    for (const row of await db.invoices.bulkGet([...ids])) {
      if (!row) continue
      const invoice = normalizeInvoiceOnRead(row)
      // Nobody did this, so it keeps the time of its last change.
      const dated = { ...invoice, ...dateDelivery(invoice) }
      // Another window may have dated it meanwhile.
      if (dated.deliveredAt === invoice.deliveredAt) continue
      await putNextVersion(db.invoices, dated, { isAutomatic: true })
    }
  })

/** An earlier release leaves thousands without the day on which they were delivered. */
export async function dateDeliveries(ids: readonly string[]) {
  for (let start = 0; start < ids.length; start += DATED_AT_ONCE) {
    await idleMoment()
    await dateAll(ids.slice(start, start + DATED_AT_ONCE))
  }
}
