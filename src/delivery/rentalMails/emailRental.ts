/*
 * Reads a rental, attaches its page, finds the customer through the job it belongs to, and
 * proposes the mail with that single attachment. The text is written from the rental alone. A
 * rental that is missing throws before anything is proposed.
 */
import { loadRentalPage } from '../../documents/rental/rentalPdf'
import { emailKindLabels, resolveRecipientEmails } from '../../records/contacts/emailRecipients'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { attachPaper } from '../attachPaper'
import { resolveJobCustomer } from '../jobMails/jobRecipients'
import { proposeMail } from '../proposeMail'
import { readRental } from '../readRental'
import { writeRentalMail } from './writeRentalMail'

/** Proposes the mail with which the renter gets what he has signed. */
export async function emailRental(id: string) {
  const t = currentTexts()
  const rental = await readRental(id)
  const attachment = await attachPaper({
    kind: 'rental',
    id,
    label: `${t.mietvertrag} ${rental.rentalNumber}`,
    // Reads by id on each call, so a cancellation made after the mail was opened is noticed.
    loadPage: () => loadPage(id),
  })
  // If the job is not found, the customer is resolved from the rental's id alone, which carries no
  // address of its own.
  const job = await estimateRepo.get(rental.rapportId ?? '')
  const { toPrimary: to, availableEmails } = resolveRecipientEmails({
    resolved: resolveJobCustomer(job ?? { id }),
    labels: emailKindLabels(t),
    prefer: 'billing',
  })
  await proposeMail({
    to,
    availableEmails,
    ...writeRentalMail(rental),
    attachments: [attachment],
    documents: { kind: 'rentals', ids: [id] },
  })
}

/** One that was cancelled may be looked at, but nobody gets it any more. */
async function loadPage(id: string) {
  const rental = await readRental(id)
  // The message begins with the rental's number, so the user knows which one is meant.
  if (rental.status === 'cancelled') {
    throw new Error(`${rental.rentalNumber}: ${currentTexts().rentalStorniert}`)
  }
  return loadRentalPage(rental)
}
