/*
 * Turns invoice lines into net, VAT and gross totals, with net and gross rounded by the rule for
 * the currency and region.
 */
import { sumLineVat } from '../../engine/invoiceTotals'
import { getRoundFnForCurrency } from '../../engine/money'
import { sum } from '../../engine/sum'
import { numberOrZero } from '../../engine/values'
import type { InvoiceLine } from '../types/invoice'

type Taxes = { vatRate: number; chargesVat: boolean; currency: string; region: string | undefined }

/** The sum is rounded, not the lines: francs have no single centimes. */
export function sumUpLines(lines: readonly InvoiceLine[], taxes: Taxes) {
  const { vatRate, chargesVat, currency, region } = taxes
  const round = getRoundFnForCurrency(currency, region)
  // Made numbers once, so that the net sum and the VAT start from the same amounts.
  const amounts = lines.map((line) => ({ ...line, amount: numberOrZero(line.amount) }))
  const netTotal = round(sum(amounts.map(({ amount }) => amount)))
  const vatAmount = chargesVat ? sumLineVat(amounts, vatRate, round) : 0
  const gross = round(netTotal + vatAmount)
  // Where no VAT is charged the rate is 0 too, whatever was passed.
  return { netTotal, vatAmount, gross, vatRate: chargesVat ? vatRate : 0 }
}
