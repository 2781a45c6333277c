/*
 * Keeps rental agreements in the local database, read one by one, by job, or newest first as a
 * whole or in pages. Rows are fitted by fitRentalShape on their way out, while writes go through
 * putStamped.
 */
import { fitRentalShape } from '../../records/sanitizing/rentalShape'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { db } from '../database'
import { iterateNewestFirst, listNewestFirst } from './newestFirst'
import { removeFiled } from './noteRemoval'
import { putStamped, type SaveKind } from './stampedPut'

/** Newest first. */
export const listRentals = async () =>
  (await listNewestFirst(db.rentalAgreements, 'createdAt')).map(fitRentalShape)

export async function* iterateRentalsChunked(pageSize?: number) {
  for await (const page of iterateNewestFirst(db.rentalAgreements, 'createdAt', pageSize)) {
    yield page.map(fitRentalShape)
  }
}

/**
 * Rows with the same rapportId come in the order of their ids, not newest first.
 */
export const listRentalsForRapport = async (jobId: string) =>
  (await db.rentalAgreements.where('rapportId').equals(jobId).toArray()).map(fitRentalShape)

export async function getRental(id: string) {
  const agreement = await db.rentalAgreements.get(id)
  // A missing agreement stays undefined and is not fitted, which changeRental relies on to store
  // nothing.
  return agreement && fitRentalShape(agreement)
}

export const saveRental = (agreement: RentalAgreementRecord) =>
  putStamped(db.rentalAgreements, agreement)

/** Changes the agreement as it is stored by now. Nothing when it is gone. */
export const changeRental = (
  id: string,
  change: (agreement: RentalAgreementRecord) => RentalAgreementRecord,
  kind: SaveKind = {},
) =>
  db.transaction('rw', db.rentalAgreements, async () => {
    const agreement = await getRental(id)
    // What change returns is stored as the whole row, so it must carry over the fields it leaves
    // alone.
    return agreement && putStamped(db.rentalAgreements, change(agreement), kind)
  })

/** Not what names it. */
export const removeRental = (id: string) => removeFiled(db.rentalAgreements, id)
