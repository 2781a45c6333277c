/*
 * Turns the stored facts of a case into one summary sentence and a list of warnings. The summary
 * rests on the snapshot taken when the case was billed, while the warnings compare that snapshot
 * with the agreements as they are now. Nothing is read or written here, so the result is only as
 * fresh as the facts and cars handed in.
 */
import { getCurrencyFormat } from '../../../engine/currencies'
import { formatMoney } from '../../../engine/format'
import { getVatLabel } from '../../../engine/regions/regionTexts'
import type { SplitCars, SplitFacts } from '../../../invoicing/split/readSplitFacts'
import type { TextTable } from '../../../locales/types'
import { isInvoiceBilledRental } from '../../../records/rentals/billRental'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'

/** Less is no difference. */
const HALF_A_CENT = 0.005

type Facts = Pick<SplitFacts, 'insuranceCase' | 'billing' | 'price'>

/** What the bills of a case ask for its replacement car. */
function summarize({ insuranceCase, price }: Facts, t: TextTable, region: string | undefined) {
  const snapshot = insuranceCase?.splitSnapshot ?? {}
  const { rentalOnInsuranceHalf: net = 0, rentalOnCustomerHalf: vat = 0 } = snapshot
  const write = (amount: number | undefined) =>
    amount === undefined ? '–' : formatMoney(amount, getCurrencyFormat(price.currency))
  const nummer = snapshot.rentalNumber ?? ''
  const gross = write(snapshot.rentalGrossTotal)
  // Both halves above zero mean that the insurer bears the net and the customer the VAT: 300.00
  // and 24.30 of 324.30. With one half at zero a single payer is named instead.
  if (net > 0 && vat > 0) {
    const steuer = getVatLabel(t, region)
    const parts = { nummer, gesamt: gross, netto: write(net), mwst: write(vat), steuer }
    return fillPlaceholders(t.insuranceRentalBilledSummarySplit, parts)
  }
  const isCustomers = snapshot.rentalBilledTo === 'customer'
  const zahler = isCustomers ? t.insuranceRentalPayerCustomer : t.insuranceRentalPayerInsurance
  return fillPlaceholders(t.insuranceRentalBilledSummary, { nummer, zahler, betrag: gross })
}

/** What has become of the agreement since. */
function findChanges({ insuranceCase, billing }: Facts, cars: SplitCars | undefined, t: TextTable) {
  const snapshot = insuranceCase?.splitSnapshot
  const billed = cars?.candidates.find(({ rental }) => rental.id === snapshot?.rentalAgreementId)
  // Cars that could not be read, or an agreement that is no candidate any more, give no warning.
  if (!billed) return []
  const { invoiceId, grossTotal } = billed.rental
  const bills = [billing.insuranceInvoice, billing.customerInvoice]
  // The amounts come from that bill of the case which the agreement points to. If it points
  // elsewhere both stay undefined, and the VAT warning can't arise.
  const { rentalBilledAmount, rentalNetTotal } =
    bills.find((bill) => bill?.id === invoiceId)?.customerSnapshot ?? {}
  const ids = [insuranceCase?.insuranceInvoiceId, insuranceCase?.customerInvoiceId]
  // Both amounts must be known. 24.30 billed against a net of 300.00 lies below 299.995 and
  // counts; a rounding difference such as 299.996 does not.
  const isForVatAlone =
    rentalBilledAmount !== undefined &&
    rentalNetTotal !== undefined &&
    rentalBilledAmount < rentalNetTotal - HALF_A_CENT
  // An agreement without an invoice id is not elsewhere, it is merely not linked.
  const isElsewhere = invoiceId && !ids.includes(invoiceId)
  return [
    ...(grossTotal === snapshot?.rentalGrossTotal
      ? []
      : [t.insuranceRentalSnapshotMismatchWarning]),
    ...(isElsewhere ? [t.insuranceRentalForeignInvoiceWarning] : []),
    ...(isForVatAlone ? [t.insuranceRentalVatSliverWarning] : []),
  ]
}

/** Of a case that is billed: what was done with its car, and what is to be looked at. */
export function describeBilledCar(
  facts: Facts,
  cars: SplitCars | undefined,
  t: TextTable,
  region: string | undefined,
) {
  const billedId = facts.insuranceCase?.splitSnapshot?.rentalAgreementId
  // One that is paid in cash is nobody's bill.
  const left = (cars?.candidates ?? []).filter(
    ({ rental, eligible }) => eligible && rental.id !== billedId && isInvoiceBilledRental(rental),
  )
  // Agreements left over are listed even when the case billed another car, after the warnings on
  // the billed one.
  return {
    summary: billedId ? summarize(facts, t, region) : t.insuranceRentalNotBilledSummary,
    warnings: [
      ...findChanges(facts, cars, t),
      ...left.map(({ rental }) => `${rental.rentalNumber}: ${t.insuranceRentalNotBilledYetHint}`),
    ],
  }
}
