import { makePdf } from '../../documents/makePdf'
import { loadRentalPage } from '../../documents/rental/rentalPdf'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'
import { readRental } from '../readRental'

/** The agreement on a replacement car, which the user may add to another mail. */
export function offerRental({ id, rentalNumber = '' }: RentalAgreementRecord): MailAttachment {
  const label = `${currentTexts().mietvertrag} ${rentalNumber}`
  return {
    id: `rental_${id}`,
    filename: `${rentalNumber}.pdf`,
    getFile: printNewest(undefined, {
      reload: async () => loadRentalPage(await readRental(id)),
      print: makePdf,
    }),
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: id,
    isTicked: false,
  }
}
