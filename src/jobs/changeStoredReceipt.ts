import type { ReceiptRecord } from '../records/types/receipt'
import type { RentalAgreementRecord } from '../records/types/rental'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { type StoredChange, writeChange } from './writeChange'

/** Their history belongs to the job that they are about, and only `check` refuses a change. */
const ON_THE_JOB = {
  entityType: 'estimate',
  historyOf: ({ rapportId }: { rapportId?: string }) => rapportId ?? '',
  keep: () => undefined,
} as const

export const STORED_RECEIPTS = {
  ...ON_THE_JOB,
  read: estimateRepo.getReceipt,
  write: estimateRepo.changeReceipt,
} as const

export const STORED_RENTALS = {
  ...ON_THE_JOB,
  read: estimateRepo.getRental,
  write: estimateRepo.changeRental,
} as const

/** Changes the receipt as it is stored by now. Throws what to tell the user when it is gone. */
export async function changeStoredReceipt(id: string, change: StoredChange<ReceiptRecord>) {
  const written = await writeChange(STORED_RECEIPTS, id, change)
  if (!written) throw new Error(currentTexts().quittungNichtGefunden)
  return written
}

/** The same for a rental agreement. */
export async function changeStoredRental(id: string, change: StoredChange<RentalAgreementRecord>) {
  const written = await writeChange(STORED_RENTALS, id, change)
  if (!written) throw new Error(currentTexts().rentalNotFound)
  return written
}
