import { readPaper } from '../../delivery/counterPapers/counterPaper'
import { RENTAL } from '../../delivery/counterPapers/rental'
import { enqueueCreation } from '../../invoicing/billingQueue'
import { changeStoredRental } from '../../jobs/changeStoredReceipt'
import { refuseChangedSince } from '../../jobs/lifecycle/statusHistory'
import { findChangedParts, sameContent } from '../../records/merging/fieldRules'
import { RECORD_PARTS } from '../../records/merging/recordParts'
import type { RentalBill } from '../../records/rentals/rentalLock'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readRentalBill } from '../../storage/repository/rentalBills'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import { getOperatorSignature } from '../operatorSignature'
import { describeRenter, priceRental, type RentalValues } from './buildRental'
import { tellChangedRental } from './rentalHistory'

type Rental = RentalAgreementRecord

const PRICED = ['startDate', 'endDate', 'dailyRateGross', 'kostenlos'] as const

/** What a document that bills the car has told the customer. */
const BILLED = [...PRICED, 'vehicleSnapshot'] as const

type Agreed = Pick<Rental, (typeof BILLED)[number]>

const isSame = (rental: Rental, values: Agreed, names: typeof PRICED | typeof BILLED) =>
  sameContent(
    pickFields<Agreed, (typeof BILLED)[number]>(rental, names),
    pickFields<Agreed, (typeof BILLED)[number]>(values, names),
  )

/** The customer has signed another price, period or car: he signs anew, and keeps what he holds. */
export const needsNewSignature = (rental: Rental, values: Agreed) =>
  Boolean(rental.signature) && rental.signatureType !== 'none' && !isSame(rental, values, BILLED)

/** A name that was corrected in the job stands right in its agreement too. */
async function readRenter({ rapportId }: Rental): Promise<Partial<Rental>> {
  const job = rapportId ? await estimateRepo.get(rapportId) : undefined
  if (!job) return {}
  const renter = await describeRenter(job, useSettings.getState())
  const isNamed = renter.customerCompany || renter.customerName
  return { ...(isNamed && renter), rapportNumber: job.reportNumber ?? '' }
}

/** In a signed paper VAT, excess and cover stay as they were, whatever the settings say by now. */
function correct(
  rental: Rental,
  values: RentalValues & Partial<Rental>,
  bill: RentalBill | undefined,
): Rental {
  const changes: Partial<Rental> = {
    ...values,
    ...(!isSame(rental, values, PRICED) && priceRental(values, rental)),
    // It is printed anew.
    pdfRelativePath: undefined,
    // What is left of a cancelled receipt.
    ...(!bill && { receiptId: undefined }),
  }
  return { ...getOperatorSignature(), ...patchFields(rental, changes) }
}

function refuseBilled({ kind, number }: RentalBill) {
  const t = currentTexts()
  if (kind === 'invoice') {
    throw new Error([number, t.rentalEditBlockedInvoiced].filter(Boolean).join(': '))
  }
  throw new Error(t.rentalEditBlockedReceipted.replace('{nummer}', () => number))
}

/** Of one that is billed only what costs nothing changes. Throws what to tell the user. */
export async function changeRental(opened: Rental, values: RentalValues) {
  const isPaperAsOpened = (now: Rental) =>
    !findChangedParts(RECORD_PARTS.rentalAgreements, opened, now).has('paper')
  const { after } = await enqueueCreation(async () => {
    const rental = await readPaper(RENTAL, opened.id)
    const [bill, renter] = await Promise.all([readRentalBill(rental), readRenter(rental)])
    return changeStoredRental(opened.id, {
      right: 'always',
      check(now) {
        if (now.status === 'cancelled' || !isPaperAsOpened(now)) refuseChangedSince()
        if (bill && !isSame(now, values, BILLED)) refuseBilled(bill)
        if (needsNewSignature(now, values)) throw new Error(currentTexts().rentalReissueNeeded)
      },
      change: (now) => correct(now, { ...renter, ...values }, bill),
      event: tellChangedRental,
    })
  })
  return after
}
