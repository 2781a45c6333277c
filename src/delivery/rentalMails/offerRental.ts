/*
 * Turns a rental into an attachment that starts unticked, and prints it only when its file is
 * asked for.
 */
import { makePdf } from '../../documents/makePdf'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { namePaper, readPaper } from '../counterPapers/counterPaper'
import { RENTAL } from '../counterPapers/rental'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'

/** The agreement on a replacement car, which the user may add to another mail. */
export function offerRental(rental: RentalAgreementRecord): MailAttachment {
  const { id, rentalNumber } = rental
  const label = namePaper(RENTAL, rental)
  return {
    id: `rental_${id}`,
    filename: `${rentalNumber}.pdf`,
    getFile: printNewest(undefined, {
      // Goes back to storage by id on each request. The rental passed in serves only for id, file
      // name and label, which stay as they were when it was offered.
      reload: async () => RENTAL.loadPage(await readPaper(RENTAL, id)),
      print: makePdf,
    }),
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: id,
    isTicked: false,
  }
}
