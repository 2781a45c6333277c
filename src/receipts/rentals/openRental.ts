import type { RentalAgreementRecord } from '../../data/records/rental'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { readRentalBill } from '../../data/repository/rentalBills'
import { currentTexts } from '../../data/state/currentTexts'
import { readRental } from '../../delivery/readRental'
import { refuseChangedSince, refusePutAside } from '../../jobs/lifecycle/statusHistory'
import { rentalCancellation, rentalTarget } from './rentalTarget'
import { tellBilled } from './unbilledRental'

/** Lends a car to the customer of a job. */
export async function openRental(jobId: string) {
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  refusePutAside(job)
  rentalTarget.open({ job })
}

async function readJob({ rapportId = '' }: RentalAgreementRecord) {
  const job = await estimateRepo.get(rapportId)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  return job
}

async function readStanding(id: string) {
  const rental = await readRental(id)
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

export async function editRental(id: string) {
  const existing = await readStanding(id)
  rentalTarget.open({ job: await readJob(existing), existing })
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
