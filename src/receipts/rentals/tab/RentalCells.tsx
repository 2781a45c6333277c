/*
 * Renders the parts of a rental agreement that a row or a card is made of. The exported components
 * take the agreement itself as their props, so a caller spreads the record into them. The state
 * depends on today's date as well as on the record, and the bills are looked up in the lists of
 * invoices, receipts and doubly billed rentals.
 */
import { formatDate } from '../../../engine/format'
import { useDoubleBilledRentals } from '../../../lists/doubleBilledRentals'
import { useInvoiceList } from '../../../lists/invoiceList'
import { useReceiptList } from '../../../lists/receiptList'
import { showRentalBill } from '../../../lists/switchDocumentTab'
import { useI18n } from '../../../locales/LocaleProvider'
import type { TextKey } from '../../../locales/types'
import { formatRentalVehicleLabel } from '../../../records/rentals/billRental'
import { type RentalDisplayState, rentalDisplayState } from '../../../records/rentals/rentalPeriod'
import type { RentalAgreementRecord } from '../../../records/types/rental'
import { Badge, type Tone } from '../../../ui/Badge'
import { todayIso } from '../../../utils/days'
import { GrossAmount } from '../../tab/ReceiptCells'

type Rental = RentalAgreementRecord

/**
 * The mapped type demands an entry for each display state, so a new state doesn't compile until it
 * has a tone and a label here.
 */
const STATES: { readonly [state in RentalDisplayState]: readonly [Tone, TextKey] } = {
  overdue: ['amber', 'rentalStatusOverdue'],
  running: ['blue', 'rentalStatusRunning'],
  planned: ['slate', 'rentalStatusPlanned'],
  returned: ['green', 'rentalStatusReturned'],
  cancelled: ['red', 'statusStorniert'],
}

export function RentalState(rental: Rental) {
  const { t } = useI18n()
  // Worked out on each render from today's date, so nothing has to be stored when an agreement
  // becomes overdue.
  const [tone, label] = STATES[rentalDisplayState(rental, todayIso())]
  return (
    <Badge tone={tone} title={rental.cancellationReason}>
      {t[label]}
    </Badge>
  )
}

export const RentalNumber = ({ rentalNumber }: Rental) => (
  <span className="whitespace-nowrap tabular-nums">{rentalNumber}</span>
)

export function LentCar(rental: Rental) {
  const car = formatRentalVehicleLabel(rental)
  const { plate = '' } = rental.vehicleSnapshot ?? {}
  // The plate is left out where it already is the label. 'VW Polo' and 'ZH 1' give 'VW Polo · ZH
  // 1', and empty parts leave no stray separator.
  const text = [car, plate !== car && plate].filter(Boolean).join(' · ')
  return (
    <span title={text} className="text-ink-soft min-w-0 truncate">
      {text}
    </span>
  )
}

export function RentalPeriod({ startDate, endDate }: Rental) {
  const { t } = useI18n()
  // The first ten characters are the date of an ISO string, so a time behind it is ignored.
  const end = endDate ? formatDate(endDate.slice(0, 10)) : t.rentalOpenShort
  return (
    <span className="whitespace-nowrap tabular-nums">
      {formatDate(startDate?.slice(0, 10))} – {end}
    </span>
  )
}

export function RentalAmount(rental: Rental) {
  const { t } = useI18n()
  if (rental.kostenlos) return t.rentalKostenlosShort
  // Only undefined counts as open; a total of 0 is shown as an amount. Free cars were dealt with
  // above, since they may have no total.
  if (rental.grossTotal !== undefined) return <GrossAmount {...rental} />
  return <span className="text-ink-soft">{t.rentalOpenShort}</span>
}

/**
 * The agreement's own links, from none to two, with the invoice first.
 */
const linksOf = ({ invoiceId, receiptId }: Rental) => [
  ...(invoiceId ? [{ kind: 'invoice' as const, id: invoiceId }] : []),
  ...(receiptId ? [{ kind: 'receipt' as const, id: receiptId }] : []),
]

/** What bills the car, and the way there. Two devices that didn't know of each other make it two. */
export function RentalBills(rental: Rental) {
  // An entry for double billing replaces the agreement's own links, as those hold at most one bill
  // of each kind.
  const double = useDoubleBilledRentals().find(({ rentalId }) => rentalId === rental.id)
  return (
    <span className="inline-flex max-w-full flex-wrap gap-x-2">
      {(double?.bills ?? linksOf(rental)).map(({ kind, id }) =>
        kind === 'invoice' ? (
          <InvoiceOfRental key={id} {...rental} id={id} />
        ) : (
          <ReceiptOfRental key={id} id={id} />
        ),
      )}
    </span>
  )
}

/**
 * `id` is the invoice's here: `RentalBills` sets it after spreading the agreement, which overrides
 * the agreement's id. `netTotal` is still the agreement's.
 */
function InvoiceOfRental({ id, netTotal = 0 }: Rental) {
  const { t } = useI18n()
  const invoice = useInvoiceList(({ invoices }) => invoices?.find((one) => one.id === id))
  // The rental total noted in the invoice goes before the agreement's. Until the invoice is found,
  // both fall back, no warning shows and a general label stands in for the number.
  const { rentalBilledAmount: billed, rentalNetTotal = netTotal } = invoice?.customerSnapshot ?? {}
  // With 222 agreed, 200 billed is a part, but 221.998 is not, as it lies above 221.995. Without a
  // billed amount nothing is flagged. `LEAST_REST` stands further down, which works because it is
  // read only when rendering.
  const isPart = billed !== undefined && billed < rentalNetTotal - LEAST_REST
  return (
    <Way
      title={isPart ? t.insuranceRentalVatSliverWarning : t.rentalOpenInvoice}
      onClick={() => showRentalBill({ kind: 'invoice', id })}
    >
      {isPart && <Badge tone="amber">!</Badge>} {invoice?.invoiceNumber || t.rentalInvoicedBadge}
    </Way>
  )
}

function ReceiptOfRental({ id }: { id: string }) {
  const { t } = useI18n()
  const receipt = useReceiptList(({ receipts }) => receipts?.find((one) => one.id === id))
  return (
    <Way title={t.rentalOpenReceipt} onClick={() => showRentalBill({ kind: 'receipt', id })}>
      {receipt?.receiptNumber || t.rentalReceiptedBadge}
    </Way>
  )
}

/** Less than that between two amounts comes from rounding. */
const LEAST_REST = 0.005

/**
 * The props are spread last, so a `type` or `className` from the caller would replace the one
 * given here.
 */
const Way = (props: React.ComponentProps<'button'>) => (
  <button
    type="button"
    className="text-ink-soft hover:text-accent max-w-full truncate tabular-nums"
    {...props}
  />
)
