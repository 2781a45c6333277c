import { round2 } from '../../engine/money'
import { isFiniteNumber, numberOrZero } from '../../engine/values'
import type { InvoiceCustomerSnapshot, InvoiceRecord } from '../../records/types/invoice'

export type SplitKind = InvoiceRecord['invoiceSubType']

export type ExportVat = { netTotal: number; vatAmount: number; vatRate: number }

type Gross = {
  gross: number
  /** Of the split bill; a credit note takes back just a part of it. */
  splitGross: number
}

const toCents = (amount: number) => Math.round(amount * 100)

/** A credit note for a part of a bill takes back the same part of what was in it. */
const partTaker =
  ({ gross, splitGross }: Gross) =>
  (amount: number) =>
    gross < splitGross
      ? Math.round((toCents(amount) * toCents(gross)) / toCents(splitGross)) / 100
      : amount

/** The customer's half of a company's repair: its insurer pays without VAT, so all of it is here. */
function readFullVat({
  vatMode = 'full_vat',
  repairNetTotal,
  repairVatAmount,
  repairVatRate = 0,
  rentalVatAmount,
}: InvoiceCustomerSnapshot) {
  const isKnown = isFiniteNumber(repairNetTotal) && isFiniteNumber(repairVatAmount)
  if (vatMode !== 'full_vat' || !isKnown || repairVatRate <= 0) return undefined
  return { vat: repairVatAmount + numberOrZero(rentalVatAmount), vatRate: repairVatRate }
}

/** The car can be taxed otherwise than the repair, so its own net counts. */
function splitSimplified(
  amounts: Gross,
  { rentalBilledAmount, rentalNetTotal }: InvoiceCustomerSnapshot,
  vatRate: number,
) {
  const { gross } = amounts
  const netOf = (amount: number) => round2(amount / (1 + vatRate / 100))
  const hasCar = isFiniteNumber(rentalBilledAmount) && isFiniteNumber(rentalNetTotal)
  if (!hasCar) return round2(gross - netOf(gross))
  const takePart = partTaker(amounts)
  const net = netOf(gross - takePart(rentalBilledAmount)) + takePart(rentalNetTotal)
  return Math.min(gross, Math.max(0, round2(gross - net)))
}

/**
 * The halves of a bill that an insurer pays in part are stored without VAT, which is in their
 * amounts. Nothing where none was charged.
 */
export function deriveExportVatFromGross(
  amounts: Gross,
  kind: SplitKind,
  snapshot: InvoiceCustomerSnapshot,
  vatRate: number,
): ExportVat | undefined {
  const { gross } = amounts
  if (gross === 0 || vatRate <= 0) return undefined
  const full = readFullVat(snapshot)
  if (!full) {
    const vatAmount = splitSimplified(amounts, snapshot, vatRate)
    return { netTotal: round2(gross - vatAmount), vatAmount, vatRate }
  }
  if (kind !== 'customer_deductible') {
    return { netTotal: gross, vatAmount: 0, vatRate: full.vatRate }
  }
  const vatAmount = round2(Math.min(partTaker(amounts)(full.vat), gross))
  return { netTotal: round2(gross - vatAmount), vatAmount, vatRate: full.vatRate }
}
