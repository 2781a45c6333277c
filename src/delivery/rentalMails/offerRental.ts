import { makePdf } from '../../documents/makePdf'
import { loadRentalPage } from '../../documents/rental/rentalPdf'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { MailAttachment } from '../mailAttachment'
import { readRental } from '../readRental'

/** The agreement on a replacement car, which the user may add to another mail. */
export function offerRental({ id, rentalNumber = '' }: RentalAgreementRecord): MailAttachment {
  const label = `${currentTexts().mietvertrag} ${rentalNumber}`
  return {
    id: `rental_${id}`,
    filename: `${rentalNumber}.pdf`,
    getFile: async () => makePdf(await loadRentalPage(await readRental(id))),
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: id,
    isTicked: false,
  }
}
