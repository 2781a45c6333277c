/*
 * Covers the default payer of a replacement car, the fallback for stored choices that aren't
 * known, and the conditions that hold back creating a split. Each table starts from a base in
 * which nothing stands in the way and changes a field or two, so a row shows which rule wins over
 * which.
 */
import { expect, test } from 'vitest'
import type { InsuranceWorkflow } from '../types/insuranceWorkflow'
import { readSplitChoices } from './splitChoices'
import { defaultRentalPayer, isSplitCreateDisabled, type RentalPayer } from './splitRules'

type Rental = Parameters<typeof defaultRentalPayer>[0]

/**
 * Unchanged, this leads to the insurer: a car can be picked, nothing is stored, and the agreement
 * names the insurance.
 */
const RENTAL: Rental = {
  persisted: undefined,
  hasEligiblePick: true,
  parkSurchargePresent: false,
  pickPaymentMethod: 'invoice_insurance',
}

test.each<[string, Partial<Rental>, RentalPayer]>([
  ['as agreed', {}, 'insurance'],
  ['paid by the renter', { pickPaymentMethod: 'invoice_renter' }, 'customer'],
  ['paid in cash', { pickPaymentMethod: 'cash' }, 'none'],
  ['in the report already', { parkSurchargePresent: true }, 'none'],
  ['chosen before', { persisted: 'customer', parkSurchargePresent: true }, 'customer'],
  ['chosen, but billed since', { persisted: 'customer', hasEligiblePick: false }, 'none'],
])('the payer of a car: %s', (_, rental, payer) => {
  expect(defaultRentalPayer({ ...RENTAL, ...rental })).toBe(payer)
})

test('choices that only a newer release knows count as not made', () => {
  // The cast lets in values that the types forbid but stored data can hold.
  const newer = { id: 'case', deductibleMode: 'lottery', vatMode: 'half' } as object
  const company = { customerSnapshot: { customerType: 'company' } } as const
  expect(readSplitChoices(company, newer as InsuranceWorkflow)).toMatchObject({
    deductibleMode: 'full',
    vatMode: 'company_full_deduction',
  })
  // An unknown payer is passed over, and the agreement's payment method decides again.
  const persisted = 'friend' as RentalPayer
  expect(defaultRentalPayer({ ...RENTAL, persisted })).toBe('insurance')
})

const READY = {
  splitCreating: false,
  insuranceRepairAmount: 800,
  rentalFeatureEnabled: true,
  rentalProbe: 'ready',
  rentalPayerChosen: false,
  hasPickedRental: false,
} as const

// True means the split can't be created yet. A failed search for cars doesn't block it, a pending
// one does.
test.each([
  ['all is there', {}, false],
  ['nothing is left for the insurer', { insuranceRepairAmount: 0 }, true],
  ['the cars are still looked through', { rentalProbe: 'pending' as const }, true],
  ['they could not be', { rentalProbe: 'error' as const }, false],
  ['a payer without a car', { rentalPayerChosen: true }, true],
])('a split waits: %s', (_, changes, isDisabled) => {
  expect(isSplitCreateDisabled({ ...READY, ...changes })).toBe(isDisabled)
})
