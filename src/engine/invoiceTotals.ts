import { getRoundFnForCurrency, round2 } from './money'
import { getDefaultVatRate } from './regions/regions'
import { sum } from './sum'
import type { Maybe, RoundFn } from './types'
import { numberOrZero } from './values'

/** A line may carry the VAT that was fixed on it, and the rate under which that was done. */
export type VatLine = {
  amount: number
  vatAmount?: number | null
  vatRate?: number | null
  /** As the report of its job rounds it. */
  vatOfReport?: number | null
}

/** An earlier release changes the amount and leaves the VAT of the report beside it. */
const MOST_ROUNDING = 0.1

export function sumLineVat(lines: readonly VatLine[], vatRate: number, round: RoundFn): number {
  const lineVat = ({ amount, vatAmount, vatRate: fixedRate, vatOfReport }: VatLine) => {
    if (vatAmount != null && fixedRate != null) return vatAmount
    const exact = (numberOrZero(amount) * numberOrZero(vatRate)) / 100
    const isOfReport = vatOfReport != null && Math.abs(vatOfReport - exact) < MOST_ROUNDING
    return isOfReport ? vatOfReport : round(exact)
  }
  return round(sum(lines.map(lineVat)))
}

/** The VAT fixed on some line no longer fits how the invoice is taxed now. */
export function hasStaleLineVat(
  lines: readonly Pick<VatLine, 'vatAmount' | 'vatRate'>[],
  storedRate: Maybe<number>,
  chargesVatNow: boolean,
  rateNow: number,
): boolean {
  const fixed = lines.filter((line) => line.vatAmount != null)
  if (!fixed.length) return false
  if ((storedRate ?? 0) > 0 !== chargesVatNow) return true
  return fixed.some((line) => line.vatRate != null && line.vatRate !== rateNow)
}

export type ManualInvoiceLine = {
  quantity?: number | string | null
  unitPrice?: number | string | null
  vatAmount?: number | null
}

export type InvoiceLineTotals = {
  perLine: number[]
  netTotal: number
  vatAmount: number
  gross: number
}

export function computeInvoiceLineTotals(invoice: {
  lines: readonly ManualInvoiceLine[]
  vatRate: number
  chargesVat: boolean
  region: Maybe<string>
  /** Where it isn't that of the region. */
  currency?: Maybe<string>
}): InvoiceLineTotals {
  const round = getRoundFnForCurrency(invoice.currency, invoice.region)
  const exact = invoice.lines.map(
    (line) => numberOrZero(line.quantity) * numberOrZero(line.unitPrice),
  )
  const perLine = exact.map(round)
  const netTotal = round(sum(perLine))

  const lineVat = (line: ManualInvoiceLine, index: number) => {
    const amount = perLine[index] ?? 0
    // The fixed VAT belongs to the exact amount; where rounding moved the line it no longer fits.
    const isExact = Math.abs(amount - (exact[index] ?? 0)) < 0.000001
    if (isExact && Number.isFinite(line.vatAmount)) return line.vatAmount ?? 0
    return round((amount * numberOrZero(invoice.vatRate)) / 100)
  }
  const vatAmount = invoice.chargesVat ? round(sum(invoice.lines.map(lineVat))) : 0
  return { perLine, netTotal, vatAmount, gross: round(netTotal + vatAmount) }
}

/** A partial credit note: the gross to be credited is typed, net and VAT follow from it. */
export function splitPartialGross(credit: {
  region: Maybe<string>
  /** Of the invoice: euros have single cents, also where the business counts in francs. */
  currency: string
  originalTotals: { vatAmount?: number | null; vatRate?: number | null }
  originalVatExemptionType?: string | null
  partialGross: number
}) {
  const { region, currency, originalTotals, originalVatExemptionType, partialGross } = credit
  const hadVat = (originalTotals.vatAmount ?? 0) > 0 && !originalVatExemptionType
  if (!hadVat) {
    const vatRate = originalTotals.vatRate ?? 0
    return { netTotal: partialGross, vatAmount: 0, gross: partialGross, vatRate }
  }
  const vatRate = originalTotals.vatRate || getDefaultVatRate(region)
  const round = getRoundFnForCurrency(currency, region)
  const netTotal = round(partialGross / (1 + vatRate / 100))
  // To the centime also in francs, so that net and VAT add up to the gross that was typed.
  return { netTotal, vatAmount: round2(partialGross - netTotal), gross: partialGross, vatRate }
}

/** One half of a split between insurer and customer, or a special kind of invoice. */
export function isSplitOrSubTypeInvoice(invoice: {
  invoiceSubType?: string | null
  splitPairInvoiceId?: string | null
}): boolean {
  return Boolean(invoice.invoiceSubType || invoice.splitPairInvoiceId)
}
