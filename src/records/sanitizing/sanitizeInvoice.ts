/*
 * Decides whether an unknown value is an invoice and brings its amounts into range, so that later
 * sums stay finite. Id and number are checked first, so a refused value is left unchanged. After
 * that the totals, payment fields, customer snapshot, lines and payments are cleaned in place, and
 * the caller gets back the very object it gave.
 */
import { getDefaultVatRate } from '../../engine/regions/regions'
import { isRecord, readNumber } from '../../engine/values'
import { stringOrEmpty } from '../../utils/texts'
import type { InvoiceCustomerSnapshot, InvoiceRecord } from '../types/invoice'
import {
  type Cleaner,
  clamped,
  clampedOrNone,
  cleanFields,
  type Fields,
  forEachField,
} from './fieldCleaning'

/**
 * Two amounts of 1e308 would add up to Infinity, two of these give 20 million.
 */
const HIGHEST = 10_000_000

const amount = clamped(-HIGHEST, HIGHEST, 0)

const finiteAmount = clampedOrNone(-HIGHEST, HIGHEST)

/** Also from text; what is no number goes. */
const amountOrNone: Cleaner = (value) => finiteAmount(readNumber(value))

const PAYMENT = [
  'actualPaymentAmount',
  'manualChfAmount',
  'writeOffAmount',
] satisfies (keyof InvoiceRecord)[]

/** Of rentals and insurance splits. */
const CUSTOMER_AMOUNTS = [
  'rentalDailyRateGross',
  'rentalGrossTotal',
  'rentalNetTotal',
  'rentalVatAmount',
  'rentalBilledAmount',
  'deductibleAmount',
  'grossTotal',
  'repairNetTotal',
  'repairVatAmount',
  'insuranceAmount',
  'directInsurancePayment',
] satisfies (keyof InvoiceCustomerSnapshot)[]

function sanitizeTotals(totals: Fields, region: string) {
  // Written even where they are missing, so that a totals record holds all three sums afterwards.
  for (const name of ['netTotal', 'vatAmount', 'gross']) totals[name] = amount(totals[name])
  cleanFields(totals, { vatRate: clamped(0, 100, getDefaultVatRate(region)) })
}

function sanitizeLine(line: Fields) {
  line.amount = amount(line.amount)
  cleanFields(line, forEachField(['quantity', 'unitPrice'], amountOrNone))
  cleanFields(line, { vatAmount: finiteAmount })
}

/**
 * Changes the given record; null when it is no invoice. `ownRegion` is that of the business, for
 * invoices that name none.
 */
export function sanitizeImportedInvoice(value: unknown, ownRegion = 'CH'): InvoiceRecord | null {
  if (!isRecord(value) || !stringOrEmpty(value.id)) return null
  if (typeof value.invoiceNumber !== 'string') return null
  // A region that is empty or no text counts as unnamed, and the rate then falls back to that of
  // `ownRegion`.
  if (isRecord(value.totals)) {
    sanitizeTotals(value.totals, stringOrEmpty(value.region) || ownRegion)
  }
  cleanFields(value, forEachField(PAYMENT, amountOrNone))
  if (isRecord(value.customerSnapshot)) {
    cleanFields(value.customerSnapshot, forEachField(CUSTOMER_AMOUNTS, amountOrNone))
  }
  // The filter gives a new list of the same objects: the changes reach the record, and a null
  // among the lines keeps its place.
  if (Array.isArray(value.lines)) value.lines.filter(isRecord).forEach(sanitizeLine)
  if (Array.isArray(value.payments)) {
    const payments = value.payments.filter(isRecord)
    for (const payment of payments) cleanFields(payment, { amount: amountOrNone })
  }
  return value as InvoiceRecord
}
