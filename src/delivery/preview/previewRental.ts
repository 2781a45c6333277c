/*
 * Opens the preview of a rental through `previewPaper`, with the number and the mail action
 * settled once at opening. A cancelled rental can still be downloaded and printed.
 */
import { currentTexts } from '../../storage/stores/currentTexts'
import { readRental } from '../readRental'
import { previewPaper } from './previewPaper'

export async function previewRentalPDF(id: string) {
  const { rentalNumber, status } = await readRental(id)
  previewPaper({
    label: currentTexts().mietvertrag,
    number: rentalNumber,
    // Reads the rental anew at each call, so a later print can differ from the page on screen.
    async loadPage() {
      const { loadRentalPage } = await import('../../documents/rental/rentalPdf')
      return loadRentalPage(await readRental(id))
    },
    mail:
      status === 'cancelled'
        ? undefined
        : async () => (await import('../rentalMails/emailRental')).emailRental(id),
  })
}
