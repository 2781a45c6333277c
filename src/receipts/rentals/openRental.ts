/*
 * Gathers what the rental dialogs need and opens them: for a new agreement, a correction, a
 * replacement or a cancellation. Each way reads the stored records afresh by id and refuses or
 * stops before a dialog opens. Replacing and cancelling need an agreement that no document bills,
 * whereas a correction opens with the bill handed along.
 */
import { readPaper } from '../../delivery/counterPapers/counterPaper'
import { RENTAL } from '../../delivery/counterPapers/rental'
import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { refuseChangedSince, refusePutAside } from '../../jobs/lifecycle/statusHistory'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { loadRentalList, useRentalList } from '../../lists/rentalList'
import { isInvoiceBilledRental } from '../../records/rentals/billRental'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readRentalBill } from '../../storage/repository/rentalBills'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { rentalCancellation, rentalTarget } from './rentalTarget'
import { tellBilled } from './unbilledRental'

/**
 * Terms that are only blanks count as none; the default then comes in the language of the
 * documents.
 */
async function readUsualTerms() {
  const settings = useSettings.getState()
  const { t } = await loadDocumentTexts(resolveDocumentLanguage(settings))
  return settings.mietfahrzeug?.terms?.trim() || t.rentalTermsDefault
}

/** Most workshops have one way. What is special to one customer is not proposed to the next. */
function findUsualPayment() {
  // Takes the first entry of the list. An empty list gives cash, and so does a first agreement
  // that is not billed by invoice.
  const [last] = useRentalList.getState().rentals ?? []
  return last && isInvoiceBilledRental(last) ? last.paymentMethod : 'cash'
}

/** Lends a car to the customer of a job. */
export async function openRental(jobId: string) {
  // The job is read from storage below, so entries still open have to be saved first; if that does
  // not succeed, no dialog opens.
  if (!(await saveEntriesOf(jobId))) return
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  refusePutAside(job)
  // `findUsualPayment` reads the list without waiting, so it has to be loaded by then.
  await loadRentalList()
  rentalTarget.open({
    job,
    usualTerms: await readUsualTerms(),
    usualPayment: findUsualPayment(),
  })
}

/**
 * Both a correction and a replacement need the job; when it is gone, this throws and the dialog
 * stays shut.
 */
async function readJob({ rapportId = '' }: RentalAgreementRecord) {
  const job = await estimateRepo.get(rapportId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  return job
}

async function readStanding(id: string) {
  const rental = await readPaper(RENTAL, id)
  if (rental.status === 'cancelled') refuseChangedSince()
  return rental
}

/** Nothing when a document bills it, and the user knows which one. */
async function readUnbilled(id: string) {
  const rental = await readStanding(id)
  const bill = await readRentalBill(rental)
  if (!bill) return rental
  tellBilled(bill)
  return undefined
}

/**
 * A bill does not stop the dialog here; `changeRental` decides on saving which values may still
 * differ.
 */
export async function editRental(id: string) {
  const existing = await readStanding(id)
  const [job, bill] = await Promise.all([readJob(existing), readRentalBill(existing)])
  rentalTarget.open({ job, existing, bill })
}

/** Another agreement is signed in its place. */
export async function reissueRental(id: string) {
  const reissueOf = await readUnbilled(id)
  if (reissueOf) rentalTarget.open({ job: await readJob(reissueOf), reissueOf })
}

export async function askWhyCancelled(id: string) {
  const rental = await readUnbilled(id)
  if (rental) rentalCancellation.open(rental)
}
