import { getRoundFnForCurrency } from '../../engine/money'

export type InvoiceTotalsInput = {
  /** The invoice still follows its jobs. */
  eligible: boolean
  /** One half of a split between insurer and customer. */
  isSplit: boolean
  isSubInvoice: boolean
  storedNet?: number | undefined
  storedVat?: number | undefined
  storedGross?: number | undefined
  recalcNet: number
  recalcVat: number
  recalcGross: number
  /** Printed lines. */
  lineCount: number
}

export type ResolvedInvoiceTotals = {
  netTotal: number
  vatAmount: number
  /** Missing where only net and VAT are stored. */
  gross: number | undefined
  useStoredTotals: boolean
  /** The jobs have changed, and the invoice is to be stored with its new totals. */
  shouldPersistRecalc: boolean
}

/** Each line may have been rounded by as much without a change of its job. */
export const TOLERATED_CENTS_A_LINE = 5

const areClose = (a: number, b: number, lineCount: number) =>
  Math.round(Math.abs(Math.abs(a) - Math.abs(b)) * 100) <=
  TOLERATED_CENTS_A_LINE * Math.max(1, lineCount)

/** Whether an invoice prints its stored totals or those of its jobs as they are now. */
export function resolveInvoiceTotals(input: InvoiceTotalsInput): ResolvedInvoiceTotals {
  const { eligible, storedNet, storedGross, recalcNet, recalcVat, recalcGross } = input
  const stored = {
    netTotal: storedNet ?? recalcNet,
    vatAmount: input.storedVat ?? recalcVat,
    gross: storedGross,
    useStoredTotals: true,
    shouldPersistRecalc: false,
  }
  if (input.isSubInvoice) return stored
  if (input.isSplit) {
    const netTotal = storedNet ?? 0
    return { ...stored, netTotal, vatAmount: 0, gross: netTotal }
  }
  const gross = storedGross ?? 0
  if (gross !== 0 && (!eligible || areClose(gross, recalcGross, input.lineCount))) return stored
  return {
    netTotal: recalcNet,
    vatAmount: recalcVat,
    gross: recalcGross,
    useStoredTotals: false,
    shouldPersistRecalc: eligible && Math.abs(gross - recalcGross) > 0.001,
  }
}

export type CoverTotals = { vatAmount: number; gesamttotal: number }

type CoverTaxes = {
  /** Percentage. */
  vatRate: number
  /** Francs when missing. */
  currency?: string | undefined
  isMwstPflichtig: boolean
  /** Reverse charge or export. */
  suppressVat?: boolean
}

type CoverInput = CoverTaxes & { netTotal: number; storedVatAmount?: number | undefined }

const chargesVat = ({ isMwstPflichtig, suppressVat }: CoverTaxes) => isMwstPflichtig && !suppressVat

export function computeInvoiceCoverTotals(cover: CoverInput): CoverTotals {
  const { netTotal, vatRate, storedVatAmount } = cover
  const round = getRoundFnForCurrency(cover.currency || 'CHF', undefined)
  const vatAmount = chargesVat(cover) ? (storedVatAmount ?? round((netTotal * vatRate) / 100)) : 0
  return { vatAmount, gesamttotal: round(netTotal + vatAmount) }
}

/**
 * What invoice, QR bill and e-invoice name as the total. A stored gross stands as it is: a part
 * credit of 33.33 francs must not become 33.35.
 */
export function getPrintedCoverTotals(
  { netTotal, vatAmount, gross, useStoredTotals }: ResolvedInvoiceTotals,
  taxes: CoverTaxes,
): CoverTotals {
  // Old invoices under reverse charge stored a gross with VAT that nobody owes.
  const isOwed = chargesVat(taxes) || vatAmount === 0
  if (useStoredTotals && gross !== undefined && isOwed) return { vatAmount, gesamttotal: gross }
  return computeInvoiceCoverTotals({ ...taxes, netTotal, storedVatAmount: vatAmount })
}
