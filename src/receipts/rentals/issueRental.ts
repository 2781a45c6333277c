/*
 * Turns the values signed in the dialog into a numbered, stored agreement, and cancels the one it
 * replaces, if there is one. The record is put together first; reading the old agreement, claiming
 * the number and storing then run as one queued task. Both history entries are written only after
 * that task has succeeded, because they need the number it returns.
 */
import { workFolderMirror } from '../../host/workFolder/workFolderMirror'
import { enqueueCreation } from '../../invoicing/billingQueue'
import { STORED_RENTALS } from '../../jobs/changeStoredReceipt'
import { storeBilling } from '../../jobs/storeBilling'
import { tellRental } from '../../jobs/tellRental'
import { logHistory } from '../../jobs/writeChange'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { generateUUID } from '../../utils/uuid'
import { claimPaperNumber } from '../claimPaperNumber'
import { getOperatorSignature } from '../operatorSignature'
import { describeRental, type RentalValues } from './buildRental'
import { logNewRental } from './rentalHistory'
import type { RentalTarget } from './rentalTarget'
import { cancelled, readUnbilledRental } from './unbilledRental'

type Rental = RentalAgreementRecord
type Replaced = Awaited<ReturnType<typeof readUnbilledRental>>

/** A crash leaves the old agreement or the new one, never both. */
function storeNew(rental: Rental, replaced: Replaced | undefined) {
  // The creation time of the new agreement is also the time of cancellation of the old one, so the
  // two records meet without a gap.
  const { id: replacedByRentalId, createdAt: cancelledAt } = rental
  const cancellationReason = currentTexts().rentalReissueReason
  const fields = { cancelledAt, cancellationReason, replacedByRentalId }
  return storeBilling({
    added: { rentals: [rental] },
    rentals: replaced && [
      {
        id: replaced.rental.id,
        check: replaced.check,
        // Old and new go into the same `storeBilling` call. Splitting them would allow a state in
        // which only one of the two is written.
        change: (row) => cancelled(row, fields),
      },
    ],
  })
}

async function claimRentalNumber(rental: Rental, replaced: Replaced | undefined) {
  const folder = await workFolderMirror()
  return claimPaperNumber<Rental>({
    documentType: 'mietvertrag',
    folder: {
      read: folder.readRentalRecordFromVault,
      write: folder.mirrorRental,
      remove: folder.removeRentalFromVault,
    },
    numbered: (rentalNumber) => ({ ...rental, rentalNumber }),
    // Each attempt to store takes the old agreement along, so it is cancelled only together with a
    // successor that has its number.
    store: async (row) => (await storeNew(row, replaced)).rentals,
    // Changes the number alone, in the row as it is stored. Going through `storeNew` again would
    // add the agreement and cancel the old one a second time.
    async renumber({ id, rentalNumber }) {
      const change = (row: Rental) => ({ ...row, rentalNumber })
      return (await storeBilling({ rentals: [{ id, change }] })).rentals
    },
  })
}

/**
 * Written to the job of the old agreement, with the number and id of its successor.
 */
function logReplaced(old: Rental, { id: replacedBy, rentalNumber }: Rental) {
  const reason = currentTexts().rentalReissueReason
  logHistory(STORED_RENTALS, old.rapportId ?? '', () =>
    tellRental(old, ['mietvertrag_cancelled', 'auditMietvertragCancelled'], ` → ${rentalNumber}`, {
      reason,
      replacedBy,
      replacedByNumber: rentalNumber,
    }),
  )
}

/** A new agreement, also in place of another one. Throws what to tell the user. */
export async function issueRental({ job, reissueOf }: RentalTarget, values: RentalValues) {
  const now = new Date().toISOString()
  const rental: Rental = {
    ...(await describeRental(job, values, useSettings.getState())),
    ...getOperatorSignature(),
    id: generateUUID(),
    status: 'active',
    createdAt: now,
    signedAt: now,
  }
  const { stored, replaced } = await enqueueCreation(async () => {
    if (!reissueOf) return { stored: await claimRentalNumber(rental, undefined) }
    // Read inside the queued task, not when the dialog was opened, so a bill made in the meantime
    // is noticed.
    const replaced = await readUnbilledRental(reissueOf.id)
    const { id: replacesRentalId, returnedAt } = replaced.rental
    // The car has not left again.
    const renewed = { ...rental, replacesRentalId, ...(returnedAt && { returnedAt }) }
    return { stored: await claimRentalNumber(renewed, replaced), replaced }
  })
  logNewRental(stored)
  if (replaced) logReplaced(replaced.rental, stored)
  return stored
}
