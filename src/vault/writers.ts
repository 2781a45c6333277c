import { inTurn } from './inTurn'
import { writeDocuments } from './jobFiles/writeDocuments'
import { writePhotos } from './jobFiles/writePhotos'
import { sideTableWriters } from './logs/mirrorTable'
import { printsLater } from './papers/printsLater'
import { recordWriters } from './records/recordWriters'
import type { FileWriters } from './waitingQueue'

/** What lies in the work folder of each kind of record. */
export const fileWriters: FileWriters = {
  ...recordWriters,
  estimates: inTurn(recordWriters.estimates, writePhotos, writeDocuments, printsLater('estimates')),
  invoices: inTurn(recordWriters.invoices, printsLater('invoices')),
  receipts: inTurn(recordWriters.receipts, printsLater('receipts')),
  rentalAgreements: inTurn(recordWriters.rentalAgreements, printsLater('rentalAgreements')),
  ...sideTableWriters,
}
