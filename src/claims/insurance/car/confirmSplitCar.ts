/*
 * Settles the replacement car just before a split is billed. The candidates are read afresh,
 * because an agreement can be cancelled or overtaken while the dialog is open. Eligibility comes
 * first and throws; then follow up to two questions, and a "no" to either ends in "refused". The
 * car comes back only when whatever was asked got a yes.
 */
import { showConfirm } from '../../../dialogs/confirm'
import { getCurrencyFormat } from '../../../engine/currencies'
import { formatMoney } from '../../../engine/format'
import { sum } from '../../../engine/sum'
import { numberOrZero } from '../../../engine/values'
import { readSplitCars, type SplitFacts } from '../../../invoicing/split/readSplitFacts'
import type { SplitOrder } from '../../../invoicing/split/splitOrder'
import { hasReplacementCarSurcharge } from '../../../records/rentals/billRental'
import type { EstimateRecord } from '../../../records/types/estimate'
import { currentTexts } from '../../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { writeRentalPrice } from './writeContractLine'

type Car = NonNullable<SplitOrder['car']>

/**
 * Adds up the entries of type "Ersatzwagen" alone, so one of 120 is shown as CHF 120.00 in the
 * question.
 */
const sumSurcharges = ({ estimatePayload }: EstimateRecord) =>
  sum(
    (estimatePayload?.parkSurcharges ?? [])
      .filter(({ type }) => type === 'Ersatzwagen')
      .map(({ priceCHF }) => numberOrZero(priceCHF)),
  )

const ask = (message: string) =>
  showConfirm({ title: currentTexts().insuranceRentalPickerLabel, message, variant: 'warning' })

/**
 * The replacement car that is billed with a split, looked at once more before. Throws why it no longer
 * can be; "refused" when the user thinks better of it.
 */
export async function confirmSplitCar(
  { job, price }: Pick<SplitFacts, 'job' | 'price'>,
  { agreementId, billedTo }: Pick<Car, 'agreementId' | 'billedTo'>,
): Promise<Car | 'refused'> {
  const t = currentTexts()
  const { pick, candidates } = await readSplitCars(job, price, [])
  const chosen = candidates.find(({ rental }) => rental.id === agreementId)
  // Covers both an agreement that is no longer among the candidates and one that is there but not
  // eligible.
  if (!chosen?.eligible) throw new Error(t.insuranceRentalIneligibleAbort)
  const { rental } = chosen
  const { rentalNumber: nummer = '' } = rental
  // Without a pick this is false as well, so the user is asked rather than passed over.
  const isNewest = pick?.id === agreementId
  const stale = fillPlaceholders(t.insuranceRentalStalePickConfirm, { nummer })
  if (!isNewest && !(await ask(stale))) return 'refused'
  if (!hasReplacementCarSurcharge(job)) return { agreementId, billedTo }
  const isWanted = await ask(
    fillPlaceholders(t.insuranceRentalParkSurchargeConfirm, {
      nummer,
      zuschlag: formatMoney(sumSurcharges(job), getCurrencyFormat(price.currency)),
      betrag: writeRentalPrice(rental),
    }),
  )
  // The override is set only after this yes; a car without a surcharge in the report goes back
  // without the field.
  return isWanted ? { agreementId, billedTo, parkSurchargeOverride: true } : 'refused'
}
