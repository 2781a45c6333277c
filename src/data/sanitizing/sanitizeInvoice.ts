import { getDefaultVatRate } from '../../engine/regions/regions'
import { isRecord, readNumber } from '../../engine/values'
import { stringOrEmpty } from '../../utils/texts'
import type { InvoiceRecord } from '../records/invoice'
import { clamped, cleanFields, type Fields, onlyFiniteNumber } from './fieldCleaning'

const amount = clamped(-10_000_000, 10_000_000, 0)

function sanitizeTotals(totals: Fields, region: string) {
  for (const name of ['netTotal', 'vatAmount', 'gross']) totals[name] = amount(totals[name])
  cleanFields(totals, { vatRate: clamped(0, 100, getDefaultVatRate(region)) })
}

function sanitizeLine(line: Fields) {
  line.amount = amount(line.amount)
  cleanFields(line, { vatAmount: onlyFiniteNumber, quantity: readNumber, unitPrice: readNumber })
}

/**
 * Changes the given record; null when it is no invoice. `ownRegion` is that of the business, for
 * invoices that name none.
 */
export function sanitizeImportedInvoice(value: unknown, ownRegion = 'CH'): InvoiceRecord | null {
  if (!isRecord(value) || !stringOrEmpty(value.id)) return null
  if (typeof value.invoiceNumber !== 'string') return null
  if (isRecord(value.totals)) {
    sanitizeTotals(value.totals, stringOrEmpty(value.region) || ownRegion)
  }
  if (Array.isArray(value.lines)) value.lines.filter(isRecord).forEach(sanitizeLine)
  return value as InvoiceRecord
}
