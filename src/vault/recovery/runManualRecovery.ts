import { workThrough } from '../../dialogs/progress'
import { noteWaitingFile } from '../../storage/repository/waitingFiles'
import { currentTexts } from '../../storage/stores/currentTexts'
import { findMissingFiles } from '../gapCheck/findMissingFiles'
import { inTurn } from '../inTurn'
import { paperWriters } from '../papers/paperWriters'
import { forgetContents } from '../records/contentHashes'
import type { RecordTable } from '../records/recordKinds'
import { type FileOutcome, followAtOnce } from '../waitingQueue'
import { fileWriters } from '../writers'

const COUNTED_AS = {
  estimates: 'estimatesMirrored',
  invoices: 'invoicesMirrored',
  receipts: 'receiptsMirrored',
  rentalAgreements: 'rentalsMirrored',
} as const satisfies { [Table in RecordTable]: string }

/** Here nobody waits for other records, so the papers come with them. */
const WRITERS = {
  ...fileWriters,
  estimates: inTurn(fileWriters.estimates, paperWriters.estimates),
  invoices: inTurn(fileWriters.invoices, paperWriters.invoices),
  receipts: inTurn(fileWriters.receipts, paperWriters.receipts),
  rentalAgreements: inTurn(fileWriters.rentalAgreements, paperWriters.rentalAgreements),
}

/** Writes what the work folder lacks, while the user watches. Nothing when it is out of reach. */
export async function runManualRecovery() {
  const found = await findMissingFiles()
  if (!found) return null
  const missing = found.gaps.filter((gap) => gap.missing)
  forgetContents()
  const counts = {
    estimatesMirrored: 0,
    invoicesMirrored: 0,
    receiptsMirrored: 0,
    rentalsMirrored: 0,
    errors: 0,
  }
  const { unchecked } = found
  let outcome: FileOutcome = 'done'
  await workThrough(currentTexts().recordHealButton, missing, async ({ table, id }) => {
    // The rest follows by itself as soon as the folder is back.
    if (outcome === 'away') await noteWaitingFile(table, id)
    else outcome = await followAtOnce(WRITERS, table, id)
    counts[outcome === 'done' ? COUNTED_AS[table] : 'errors'] += 1
  })
  return { ...counts, unchecked }
}
