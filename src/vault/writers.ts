import { sideTableWriters } from './logs/mirrorTable'
import { followInvoice, followJob, followReceipt, followRental } from './records/recordWriters'
import type { FileOutcome, FileWriter, FileWriters } from './waitingQueue'

/** One after the other: the files of a record are all there, or it goes on waiting. */
export const inTurn =
  (...writers: readonly FileWriter[]): FileWriter =>
  async (id) => {
    let outcome: FileOutcome = 'done'
    for (const write of writers) {
      const written = await write(id)
      if (written === 'away') return written
      if (written === 'failed') outcome = written
    }
    return outcome
  }

/** What lies in the work folder of each kind of record. */
export const fileWriters: FileWriters = {
  estimates: inTurn(followJob),
  invoices: inTurn(followInvoice),
  receipts: inTurn(followReceipt),
  rentalAgreements: inTurn(followRental),
  ...sideTableWriters,
}
