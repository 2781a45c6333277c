/*
 * Describes rental agreements to the code shared by the counter papers, with the code for page and
 * mail loaded on demand.
 */
import { RENTALS_DIR } from '../../host/workFolder/workFolderLayout'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { CounterPaper } from './counterPaper'

export const RENTAL: CounterPaper<RentalAgreementRecord> = {
  table: 'rentalAgreements',
  mailedAs: 'rentals',
  folder: RENTALS_DIR,
  label: 'mietvertrag',
  find: estimateRepo.getRental,
  missing: 'rentalNotFound',
  // The status alone decides; once it is true, openPaper offers no mail for the agreement.
  isCancelled: ({ status }) => status === 'cancelled',
  cancelled: 'rentalStorniert',
  isCorrectable: true,
  loadPage: async (rental) =>
    (await import('../../documents/rental/rentalPdf')).loadRentalPage(rental),
  draftMail: async (rental) =>
    (await import('../rentalMails/writeRentalMail')).writeRentalMail(rental),
}
