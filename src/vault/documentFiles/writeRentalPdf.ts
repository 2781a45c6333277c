/*
 * Looks up a rental agreement by its id, has keepSignedPaper see to its PDF, and notes the path on
 * the record after the outcome 'done'.
 */
import { makeRentalPdf } from '../../documents/rental/rentalPdf'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { keepPdfPath } from '../../storage/repository/writtenFiles'
import type { FileOutcome } from '../waitingQueue'
import { findPaperPath, keepSignedPaper } from './keepSignedPaper'

/** An agreement that was corrected names no file until it is printed anew. */
export async function writeRentalPdf(id: string): Promise<FileOutcome> {
  const rental = await estimateRepo.getRental(id)
  if (!rental?.rentalNumber) return 'done'
  const path = await findPaperPath('rentalAgreements', rental)
  const outcome = await keepSignedPaper({
    path,
    isOutdated: rental.pdfRelativePath !== path,
    print: () => makeRentalPdf(rental, { isSilent: true }),
  })
  // This note ends the outdated state: until it is stored, pdfRelativePath differs from path and
  // the next run asks for a new print.
  if (path && outcome === 'done') await keepPdfPath('rentalAgreements', rental, path)
  return outcome
}
