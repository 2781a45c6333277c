import fc from 'fast-check'
import { expect, test } from 'vitest'
import {
  computeInvoiceLineTotals,
  hasStaleLineVat,
  splitPartialGross,
  sumLineVat,
} from './invoiceTotals'
import { round2 } from './money'

test('VAT fixed on a line counts only together with its rate', () => {
  expect(sumLineVat([{ amount: 100, vatAmount: 5, vatRate: 7.7 }], 8.1, round2)).toBe(5)
  expect(sumLineVat([{ amount: 100, vatAmount: 5 }], 8.1, round2)).toBe(8.1)
})

test.each([
  ['no fixed VAT', [{}], 8.1, false, 0, false],
  ['VAT no longer charged', [{ vatAmount: 8.1 }], 8.1, false, 0, true],
  ['VAT charged now', [{ vatAmount: 0 }], undefined, true, 8.1, true],
  ['fixed under an older rate', [{ vatAmount: 7.7, vatRate: 7.7 }], 7.7, true, 8.1, true],
  ['nothing changed', [{ vatAmount: 8.1, vatRate: 8.1 }], 8.1, true, 8.1, false],
])('stale VAT with %s', (_case, lines, storedRate, chargesNow, rateNow, stale) => {
  expect(hasStaleLineVat(lines, storedRate, chargesNow, rateNow)).toBe(stale)
})

test('a line that rounding moved gets its VAT worked out again', () => {
  const invoice = { vatRate: 8.1, chargesVat: true, region: 'CH' }
  const moved = { quantity: 1, unitPrice: 10.02, vatAmount: 5 }
  expect(computeInvoiceLineTotals({ ...invoice, lines: [moved] })).toEqual({
    perLine: [10],
    netTotal: 10,
    vatAmount: 0.8,
    gross: 10.8,
  })
  const exact = { quantity: '3', unitPrice: 3.35, vatAmount: 5 }
  expect(computeInvoiceLineTotals({ ...invoice, lines: [exact] })).toMatchObject({
    perLine: [10.05],
    vatAmount: 5,
  })
  expect(computeInvoiceLineTotals({ ...invoice, chargesVat: false, lines: [exact] }).gross).toBe(
    10.05,
  )
})

test('a partial credit is split by the VAT of its invoice', () => {
  const credit = {
    region: 'CH',
    currency: 'CHF',
    originalTotals: { vatAmount: 8.1, vatRate: 8.1 },
    partialGross: 54.05,
  }
  expect(splitPartialGross(credit)).toEqual({
    netTotal: 50,
    vatAmount: 4.05,
    gross: 54.05,
    vatRate: 8.1,
  })
  expect(
    splitPartialGross({ ...credit, originalVatExemptionType: 'reverse_charge' }),
  ).toMatchObject({ netTotal: 54.05, vatAmount: 0 })
})

test('in euros a Swiss business credits the VAT to the cent', () => {
  const credit = { region: 'CH', currency: 'EUR', originalTotals: { vatAmount: 1, vatRate: 8.1 } }
  expect(splitPartialGross({ ...credit, partialGross: 100 })).toMatchObject({
    netTotal: 92.51,
    vatAmount: 7.49,
  })
})

test('without a stored rate a credit takes that of its own region', () => {
  const credit = splitPartialGross({
    region: 'DE',
    currency: 'EUR',
    originalTotals: { vatAmount: 19 },
    partialGross: 119,
  })
  expect(credit).toEqual({ netTotal: 100, vatAmount: 19, gross: 119, vatRate: 19 })
  const odd = { region: 'DE', currency: 'EUR', originalTotals: { vatAmount: 19 } }
  expect(splitPartialGross({ ...odd, partialGross: 100.01 })).toMatchObject({
    netTotal: 84.04,
    vatAmount: 15.97,
  })
})

test('net and VAT of a credit always add up to what was typed', () => {
  const cents = fc.integer({ min: 1, max: 10_000_000 })
  const currency = fc.constantFrom('CHF', 'EUR', 'AUD')
  fc.assert(
    fc.property(cents, currency, (amount, currency) => {
      const original = { region: 'CH', currency, originalTotals: { vatAmount: 1 } }
      const credit = splitPartialGross({ ...original, partialGross: amount / 100 })
      expect(round2(credit.netTotal + credit.vatAmount)).toBe(credit.gross)
    }),
  )
})
