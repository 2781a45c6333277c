/*
 * Follows one rental through the code that bills it: its invoice line, the scan of invoices and
 * receipts, the receipt lock, the sorting for automatic billing and the surcharge that already
 * contains a car. The fixtures share ids, so that invoice, credit note and receipt all lead back
 * to the same car.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import type { RentalAgreementRecord } from '../types/rental'
import { buildRentalInvoiceLine, hasReplacementCarSurcharge } from './billRental'
import { classifyRentalsForAutoBill } from './classifyRentals'
import { evaluateRentalReceiptLock, isRentalBilledElsewhere } from './rentalLock'
import { scanRentalBilling } from './scanRentalBilling'

const rental: RentalAgreementRecord = {
  id: 'car',
  rentalNumber: 'MV-001',
  paymentMethod: 'invoice_renter',
  vehicleSnapshot: { make: 'VW', model: 'Polo', plate: 'ZH 1' },
  startDate: '2025-03-01',
  endDate: '2025-03-03',
  days: 3,
  currency: 'CHF',
  vatRate: 8.1,
  netTotal: 222,
  vatAmount: 18,
  grossTotal: 240,
}

const invoice: InvoiceRecord = {
  id: 'bill',
  invoiceNumber: 'RE-1',
  rentalAgreementId: 'car',
  totals: { gross: 240 },
}
/**
 * Takes back the whole gross of 'bill', -240 against 240, so that invoice no longer bills the car.
 */
const credit: InvoiceRecord = {
  id: 'credit',
  invoiceType: 'credit_note',
  invoiceNumber: 'GS-1',
  creditNoteForInvoiceId: 'bill',
  totals: { gross: -240 },
}
const receipt = { id: 'paid', receiptNumber: 'QUT-1', rentalAgreementId: 'car' } as const

test('the line of a car names it, its days and its own VAT', () => {
  // The date is only matched as two parts joined by a dash, which leaves the day format open.
  expect(buildRentalInvoiceLine(rental)).toMatchObject({
    vehicle: 'VW Polo',
    date: expect.stringMatching(/^\d.*–.*\d$/),
    amount: 222,
    vatAmount: 18,
  })
})

// The rental has no link of its own here, so the answer comes from the scanned rows alone. An
// invoice with the id 'own' is the one being asked about and doesn't count as elsewhere.
test.each([
  [[invoice], [], true],
  [[invoice, credit], [], false],
  [[{ ...invoice, invoiceStatus: 'Storniert' as const }], [], false],
  [[{ ...invoice, id: 'own' }], [], false],
  [[], [receipt], true],
  [[], [{ ...receipt, status: 'cancelled' as const }], false],
])('with %j and %j the car is billed elsewhere: %s', (invoices, receipts, isBilled) => {
  const scan = scanRentalBilling([rental], invoices, receipts)
  expect(isRentalBilledElsewhere(rental, { id: 'own' }, scan)).toBe(isBilled)
})

// With null instead of rows, a receiptId is enough to lock. Once the rows show that receipt as
// cancelled, the lock opens and the link is reported as stale.
test('a receipt locks the car by its link alone where receipts cannot be read', () => {
  const linked = { ...rental, receiptId: 'paid' }
  expect(evaluateRentalReceiptLock(linked, null).locked).toBe(true)
  expect(evaluateRentalReceiptLock(rental, null).locked).toBe(false)
  const rows = [{ receiptId: 'paid', rentalAgreementId: 'car', cancelled: true }]
  expect(evaluateRentalReceiptLock(linked, rows)).toMatchObject({
    locked: false,
    stalePointer: true,
  })
})

// The context is in EUR and the cars are in CHF, yet the open car isn't reported for its currency,
// because the missing end is checked first. The cash car is filtered out before the pick and
// appears in neither list.
test('a car without an end is told apart from one that does not fit, and cash is nobody’s business', () => {
  const context = {
    splitCurrency: 'EUR',
    effectiveSplitVatRate: 8.1,
    jobVatExempt: false,
    pairInvoiceIds: [],
  }
  const open: RentalAgreementRecord = { ...rental, id: 'open', endDate: undefined }
  const cash: RentalAgreementRecord = { ...rental, id: 'cash', paymentMethod: 'cash' }
  const result = classifyRentalsForAutoBill([rental, open, cash], context)
  expect(result.openEndedIntent.map(({ id }) => id)).toEqual(['open'])
  expect(result.droppedIneligible).toEqual([{ rental, reason: 'currency_mismatch' }])
})

// Either a price or a number of days above zero is enough, and a price may be text: '80' counts.
// Other types don't count, whatever they cost.
test.each([
  [{ type: 'Ersatzwagen', priceCHF: 0, days: 2 }, true],
  [{ type: 'Ersatzwagen', priceCHF: '80' }, true],
  [{ type: 'Ersatzwagen', priceCHF: 0 }, false],
  [{ type: 'Anfahrt', priceCHF: 80 }, false],
])('a surcharge %j has a car in its price: %s', (surcharge, has) => {
  expect(hasReplacementCarSurcharge({ estimatePayload: { parkSurcharges: [surcharge] } })).toBe(has)
})
