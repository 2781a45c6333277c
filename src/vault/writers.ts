import { sideTableWriters } from './logs/mirrorTable'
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

/** Nobody writes these yet: they go on waiting. */
const waits: FileWriter = async () => 'failed'

/** What lies in the work folder of each kind of record. */
export const fileWriters: FileWriters = {
  estimates: inTurn(waits),
  invoices: inTurn(waits),
  receipts: inTurn(waits),
  rentalAgreements: inTurn(waits),
  ...sideTableWriters,
}
