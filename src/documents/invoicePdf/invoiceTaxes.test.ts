/*
 * Checks why an invoice without VAT, from a Swiss business to a company in France, is exempt. Each
 * case is put to getInvoiceTaxes and to readDeclaredTax, so that the reason and the declared
 * treatment are held together.
 */
import { expect, test } from 'vitest'
import { readDeclaredTax } from '../../records/invoices/splitVat'
import type { InvoiceRecord } from '../../records/types/invoice'
import { getInvoiceTaxes } from './invoiceTaxes'

const GARAGE = { company: 'Garage Est', country: 'FR', kundeUstIdNr: 'FR1' }
const SETTINGS = { region: 'CH', vatRate: 8.1, vatLiableSince: '2026-01-01T08:00:00.000Z' }

/**
 * The rate of 0 keeps chargesVat false in each case; only the reason varies.
 */
const bill = (fields: Partial<InvoiceRecord>): InvoiceRecord => ({
  id: 'bill',
  customerSnapshot: GARAGE,
  totals: { netTotal: 100, vatAmount: 0, gross: 100, vatRate: 0 },
  ...fields,
})

const BEFORE = '2025-06-01T08:00:00.000Z'
const AFTER = '2026-06-01T08:00:00.000Z'

// The date of issue goes before that of creation: the third case was created before the business
// became liable but issued after, and is a reverse charge. A stored vatExemptionType goes before
// what the dates would give.
test.each([
  ['before the business charged VAT', { issuedAt: BEFORE }, 'small_business', 'exempt'],
  ['dated before it', { createdAt: BEFORE }, 'small_business', 'exempt'],
  ['since then', { issuedAt: AFTER, createdAt: BEFORE }, 'reverse_charge', 'reverse_charge'],
  [
    'before, by a business that charged VAT at that time',
    { issuedAt: BEFORE, vatExemptionType: 'reverse_charge' },
    'reverse_charge',
    'reverse_charge',
  ],
  [
    'since then, in place of an older one',
    { issuedAt: AFTER, vatExemptionType: 'small_business' },
    'small_business',
    'exempt',
  ],
] as const)('an invoice for a company abroad, issued %s', (_, fields, reason, declared) => {
  const invoice = bill(fields)
  const facts = { split: undefined, job: undefined, settings: SETTINGS }
  expect(getInvoiceTaxes(invoice, SETTINGS, undefined)).toEqual({
    chargesVat: false,
    vatExemptionType: reason,
  })
  expect(readDeclaredTax(invoice, facts).taxTreatment).toBe(declared)
})
