/*
 * Lays out the table and totals of either bill when a repair is split between insurer and
 * customer. The stored split is first brought into one shape with its gaps filled, then one of
 * three layouts is chosen: the insurer's half, the customer's half with full VAT, or the
 * customer's half with a deductible. The amount to pay comes from the totals handed in and is not
 * added up here, so the lines above it have to lead to it.
 */
import { round2 } from '../../engine/money'
import { getVatLabel, nameVat } from '../../engine/regions/regionTexts'
import { nameWorkshop } from '../../jobs/insurance/nameWorkshop'
import type { TextTable } from '../../locales/types'
import { isInsuranceHalfInvoice } from '../../records/invoices/invoiceFacts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { TotalsRow } from '../page/Totals'
import { getSalutationKind, pickSalutationText } from '../salutationText'
import type { InvoiceBody, InvoiceRow } from './InvoiceTable'
import type { InvoicePdfInput } from './invoicePdfInput'
import { rentalLine } from './rentalLine'
import { formatSwissPlate } from './swissPlate'

/** How much of the repair who pays: what stands on both halves of a split. */
function readSplit(input: InvoicePdfInput, t: TextTable) {
  const { invoice, lines } = input
  const split = invoice.customerSnapshot ?? {}
  const [first] = lines
  // The stored fields are spread first so that the completed ones win. An empty text or a gross of
  // zero falls back to the first invoice line, and to an empty text or zero if there is no line.
  // The note on included VAT is dropped for a rate of exactly 0; an unknown rate keeps it.
  return {
    ...split,
    date: split.dateStr || first?.date || '',
    vehicle: split.vehicleStr || first?.vehicle || '',
    reportNumber: split.reportNumber || first?.reportNumber || '',
    plate: formatSwissPlate(split.licensePlate),
    repairGross: split.grossTotal || first?.amount || 0,
    deductible: split.deductibleAmount ?? 0,
    rentalPart: split.rentalBilledAmount ?? 0,
    hasFullVat: split.vatMode === 'full_vat',
    toPay: input.coverTotals.gesamttotal,
    inclVat:
      split.repairVatRate === 0
        ? ''
        : ` ${t.pdfInklPrefix} ${getVatLabel(t, input.userSettings.region)}`,
  }
}

type Split = ReturnType<typeof readSplit>

/**
 * The cells match the columns by position, so the flag for the report must be the same here and in
 * columnsOf.
 */
const repairRow = (split: Split, amount: number, hasReport: boolean): InvoiceRow => {
  const { date, vehicle, reportNumber, plate } = split
  return {
    cells: hasReport ? [date, vehicle, reportNumber, plate] : [date, vehicle, plate],
    amount,
    details: [],
  }
}

const columnsOf = (t: TextTable, hasReport: boolean) => [
  { label: t.leistungsdatum, width: '18%' },
  { label: t.fahrzeug },
  ...(hasReport ? [{ label: t.rapportNr, width: '17%' }] : []),
  { label: t.kontrollschild, width: '20%' },
  { label: t.betrag, width: '23%', isFigure: true },
]

/** Rates are printed with a comma in every language. */
const writeRate = (rate: number) => String(rate).replace('.', ',')

/** The figure that is declared for the bill. Nothing where none was charged. */
export function splitVatRow(
  { splitVat, userSettings }: InvoicePdfInput,
  t: TextTable,
): TotalsRow[] {
  if (!splitVat || splitVat.vatAmount <= 0) return []
  // A rate of 8.1 is written as 8,1 in the label.
  const label = fillPlaceholders(t.davonMwStLabel, { rate: writeRate(splitVat.vatRate) })
  const amount = splitVat.vatAmount
  return [{ label: nameVat(label, t, userSettings.region), amount, tone: 'detail' }]
}

/** The insurer pays the repair less deductible and VAT; the customer pays these. */
function customerWithFullVat(split: Split, input: InvoicePdfInput, t: TextTable): InvoiceBody {
  const { repairGross, rentalGrossTotal, deductible, toPay } = split
  // Tested against undefined: a stored rental of zero still gets its lines.
  const hasRental = rentalGrossTotal !== undefined
  const rentalGross = rentalGrossTotal ?? 0
  const isRentalBilled = hasRental && split.rentalBilledTo === 'customer'
  const invoiceNr = split.directInsuranceInvoiceNumber || input.invoice.splitPairInvoiceNumber || ''
  const paidByInsurer = { nummer: split.rentalNumber ?? '' }

  const paid = split.directInsurancePayment ?? 0
  // What neither side pays is shown as the workshop's goodwill. A repair of 1000 without rental,
  // 850 from the insurer and 100 to pay leave 50, and 1000 - 850 - 50 gives the 100 again.
  // Rounding keeps tiny remainders of the subtraction from printing such a line.
  const givenAway = round2(repairGross + rentalGross - paid - toPay)
  const company = nameWorkshop(input.userSettings, t)

  // The rental is listed even when it is not billed to the customer, because the insurer's payment
  // is deducted from the sum of repair and rental. The label then tells that the insurer pays it.
  const rental: TotalsRow[] = [
    {
      label: isRentalBilled
        ? t.rentalInvoiceLineLabel
        : fillPlaceholders(t.pdfRentalRowLabelPaidByInsurer, paidByInsurer),
      amount: rentalGross,
    },
    { label: t.gesamttotalInklErsatzwagen, amount: round2(repairGross + rentalGross) },
  ]
  const vat = splitVatRow(input, t)
  // A rental not billed to the customer counts as zero here and is filtered out below.
  const netParts = [
    { label: t.davonSelbstbehaltLabel, amount: deductible },
    { label: t.davonErsatzwagenNetLabel, amount: isRentalBilled ? (split.rentalNetTotal ?? 0) : 0 },
  ]
  // Without a rental, the deductible is told apart only when a VAT row stands beside it.
  const tellsParts = hasRental || (deductible > 0 && vat.length > 0)
  return {
    columns: columnsOf(t, true),
    rows: [
      repairRow(split, repairGross, true),
      ...(isRentalBilled
        ? [rentalLine(input, t, { amount: rentalGross, hasPlateColumn: true })]
        : []),
    ],
    totals: [
      { label: t.gesamttotalGemaessRapport + split.inclVat, amount: repairGross },
      ...(hasRental ? rental : []),
      {
        label: fillPlaceholders(t.insuranceDirectPaymentDeductionLabel, { invoiceNr }),
        amount: -paid,
      },
      ...(givenAway > 0
        ? [{ label: fillPlaceholders(t.werkstattKulanz, { company }), amount: -givenAway }]
        : []),
      { label: t.zuBezahlen, amount: toPay, tone: 'grand' },
      ...netParts
        .filter(({ amount }) => tellsParts && amount > 0)
        .map((part): TotalsRow => ({ ...part, tone: 'detail' })),
      ...vat,
    ],
  }
}

/** The customer pays his deductible, and a replacement car that the insurer doesn't. */
function customerWithDeductible(split: Split, input: InvoicePdfInput, t: TextTable): InvoiceBody {
  const { rentalPart, toPay } = split
  const columns = columnsOf(t, false)
  const vat = splitVatRow(input, t)
  // Without a rental the deductible is the whole bill, so one row and its total are enough.
  if (rentalPart <= 0) {
    return {
      columns,
      rows: [repairRow(split, toPay, false)],
      totals: [{ label: t.selbstbehalt, amount: toPay, tone: 'grand' }, ...vat],
    }
  }
  // The amount to pay includes the rental: 800 with a rental of 300 leaves a deductible of 500. If
  // nothing is left, the repair gets no row and the rental stands alone.
  const deductible = round2(toPay - rentalPart)
  const rental = rentalLine(input, t, { amount: rentalPart })
  const grand: TotalsRow = { label: t.zuBezahlen, amount: toPay, tone: 'grand' }
  if (deductible <= 0) return { columns, rows: [rental], totals: [grand, ...vat] }
  return {
    columns,
    rows: [repairRow(split, deductible, false), rental],
    totals: [
      { label: t.selbstbehalt, amount: deductible },
      { label: t.rentalInvoiceLineLabel, amount: rentalPart },
      grand,
      ...vat,
    ],
  }
}

function insurerHalf(split: Split, input: InvoicePdfInput, t: TextTable): InvoiceBody {
  const { repairGross, repairNetTotal, rentalGrossTotal, rentalPart, deductible } = split
  // With full VAT the customer bears the tax, so the insurer's repair is net; the gross stands in
  // where no net was stored.
  const repair = split.hasFullVat ? (repairNetTotal ?? repairGross) : repairGross
  // A part that differs from the gross by more than half a cent is labelled as net: 222 of 240 is,
  // 240 is not. Without a stored gross there is nothing to compare, and the plain label is used.
  const isNetRental =
    rentalGrossTotal !== undefined && Math.abs(rentalPart - rentalGrossTotal) > 0.005
  // The wording about the insured person depends on the form of address, also on the insurer's
  // bill.
  const insured = getSalutationKind(input.invoice.customerSnapshot)
  return {
    columns: columnsOf(t, true),
    rows: [
      repairRow(split, repair, true),
      ...(rentalPart > 0
        ? [rentalLine(input, t, { amount: rentalPart, hasPlateColumn: true })]
        : []),
    ],
    totals: [
      { label: t.gesamttotalGemaessRapport, amount: repair },
      ...(rentalPart > 0
        ? [
            {
              label: isNetRental ? t.rentalInvoiceLineLabelNet : t.rentalInvoiceLineLabel,
              amount: rentalPart,
            },
          ]
        : []),
      ...(deductible > 0
        ? [
            {
              label: pickSalutationText(t, 'deductibleChargedToInsured', insured),
              amount: -deductible,
            },
          ]
        : []),
      {
        label: split.hasFullVat ? t.zuBezahlen : t.gesamttotal + split.inclVat,
        amount: split.toPay,
        tone: 'grand',
      },
      ...splitVatRow(input, t),
      // It tells what is not in the total: beside the amount it would name the wrong debtor.
      ...(split.hasFullVat
        ? [
            {
              label: nameVat(
                pickSalutationText(t, 'insuranceGrandTotalLabelModeB', insured),
                t,
                input.userSettings.region,
              ),
              text: '',
              tone: 'detail' as const,
            },
          ]
        : []),
    ],
  }
}

/** One of the two bills for a repair that an insurer pays in part. */
export function getSplitBody(input: InvoicePdfInput, t: TextTable): InvoiceBody {
  const split = readSplit(input, t)
  // The half is decided before the VAT mode, since that mode can be set on both bills of a pair.
  if (isInsuranceHalfInvoice(input.invoice)) return insurerHalf(split, input, t)
  return split.hasFullVat
    ? customerWithFullVat(split, input, t)
    : customerWithDeductible(split, input, t)
}
