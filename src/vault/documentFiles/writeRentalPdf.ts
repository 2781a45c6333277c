import { estimateRepo } from '../../data/repository/estimateRepo'
import { keepPdfPath } from '../../data/repository/writtenFiles'
import { makeRentalPdf } from '../../documents/rental/rentalPdf'
import { rentalFolderPath, rentalPdfPath } from '../../host/jobFolders/documentFolders'
import type { FileOutcome } from '../waitingQueue'
import { keepSignedPaper } from './keepSignedPaper'

/** An agreement that was corrected names no file until it is printed anew. */
export async function writeRentalPdf(id: string): Promise<FileOutcome> {
  const rental = await estimateRepo.getRental(id)
  if (!rental?.rentalNumber) return 'done'
  const place = [(rental.createdAt ?? '').slice(0, 4), rental.rentalNumber] as const
  const path = rentalPdfPath(...place)
  const outcome = await keepSignedPaper({
    folder: rentalFolderPath(...place),
    path,
    isOutdated: rental.pdfRelativePath !== path,
    print: () => makeRentalPdf(rental, { isSilent: true }),
  })
  if (outcome === 'done') await keepPdfPath('rentalAgreements', rental, path)
  return outcome
}
