/*
 * Checks how terms are proposed from a partner's record and how those of a delegation are read for
 * editing.
 */
import { expect, test } from 'vitest'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { areTermsComplete, readTerms, startTerms, toTerms } from './termsForm'

/**
 * The 50 work units are needed: with none, toTerms would turn the proposed aw_rate into a
 * percentage.
 */
const FIGURES = { input: { totalAW: 50 }, currency: 'CHF', isParking: false }

const propose = (sub: SubcontractorRecord, usualRate?: number) =>
  toTerms(startTerms(sub, false, usualRate), FIGURES, sub)

test('the usual rate is proposed for whoever has no terms of his own', () => {
  const terms = propose({}, 110)
  expect(terms.paymentModel).toMatchObject({ type: 'aw_rate', awRate: 110 })
  expect(areTermsComplete(terms)).toBe(true)
  // With no rate at all the proposal is a percentage model without a percentage, which is
  // incomplete.
  expect(areTermsComplete(propose({}))).toBe(false)
  const own = { type: 'percentage', percentage: 80 } as const
  // The agreed 80 percent overrides the type that the usual rate of 110 had set.
  expect(propose({ defaultPaymentModel: own }, 110).paymentModel).toMatchObject(own)
})

test('the terms that are edited are those that count for the kind of damage', () => {
  const row = {
    id: 'row',
    paymentModel: { type: 'aw_rate', awRate: 95 },
    parkPaymentModel: { type: 'fixed', fixedAmount: 300 },
  } as const
  expect(readTerms(row, undefined, true).model).toMatchObject(row.parkPaymentModel)
  expect(readTerms(row, undefined, false).model).toMatchObject(row.paymentModel)
})
