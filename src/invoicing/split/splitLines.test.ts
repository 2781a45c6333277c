/*
 * Checks splits with random figures for two rules: insurer, customer and workshop together bear
 * exactly the price of repair and car, and the lines of each bill add up to its total. The dice
 * are seeded, so a failing case comes back with the next run. Failures are gathered and compared
 * with an empty list at the end, which shows the input and result of each.
 */
import { expect, test } from 'vitest'
import {
  computeInsuranceSplit,
  type InsuranceSplitInput,
  type InsuranceSplitResult,
} from '../../engine/insuranceSplit'
import { round2, roundChf } from '../../engine/money'
import { sum } from '../../engine/sum'
import { describeRepair, linesOfCustomer, linesOfInsurer, type SplitBill } from './splitLines'

/** The lines of each bill make its total. */
function hasRightLines(split: InsuranceSplitResult, { rental, vatMode }: InsuranceSplitInput) {
  // Just the fields that the sums depend on matter here; names and numbers stay empty.
  const bill: SplitBill = {
    job: { id: 'job', updatedAt: '2026-06-01' },
    insurer: { name: '', claimNumber: '', policyNumber: '' },
    split,
    currency: 'CHF',
    isCompany: vatMode === 'company_full_deduction',
    car: rental ? { rental: { id: 'car' }, billedTo: rental.billedTo } : undefined,
  }
  const repair = describeRepair(bill)
  // Adding amounts such as 0.1 and 0.2 leaves float noise, so the sum is rounded before the strict
  // comparison.
  const totalOf = (lines: { amount?: number }[]) =>
    round2(sum(lines.map(({ amount = 0 }) => amount)))
  const isForCustomer = split.needsCustomerInvoice
  return (
    totalOf(linesOfInsurer(bill, repair)) === split.insuranceAmount &&
    (!isForCustomer || totalOf(linesOfCustomer(bill, repair)) === split.effectiveCustomerAmount)
  )
}

/** The same numbers with each run. */
function startDice(seed: number) {
  let state = seed
  return (below: number) => {
    // Math.imul keeps the low 32 bits of the product but may give a negative number; the shift by
    // 0 brings the state back to 0 up to 2^32 - 1. Dividing by 2^32 thus stays below 1, and a roll
    // below its limit.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0
    return Math.floor((state / 2 ** 32) * below)
  }
}

test('each coin is paid by somebody and stands on his bill, whatever is split', () => {
  const roll = startDice(7)
  const cents = (amount: number) => Math.round(amount * 100)
  const wrong: unknown[] = []
  for (let run = 0; run < 20_000; run += 1) {
    const isFranc = roll(2) === 0
    const round = isFranc ? roundChf : round2
    const vatRate = [0, 7.7, 8.1, 19, 20, 21][roll(6)] ?? 0
    // From 100 up to 10,099.99 before rounding. An additional roll anywhere in the loop shifts the
    // figures of all that follow.
    const grossTotal = round((roll(1_000_000) + 10_000) / 100)
    const car = round((roll(100_000) + 100) / 100)
    // The given-away value goes up to 149.99, beyond 100 percent and beyond the highest deductible
    // of 69.99, so that its capping is tested too.
    const input: InsuranceSplitInput = {
      grossTotal,
      selbstbehalt: roll(5) === 0 ? 0 : roll(7_000) / 100,
      deductibleMode: ['full', 'partial_absorb', 'full_absorb'][roll(3)],
      workshopAbsorptionType: ['fixed', 'percent'][roll(2)],
      workshopAbsorptionValue: roll(15_000) / 100,
      vatMode: ['private', 'company_full_deduction'][roll(2)],
      vatRate,
      roundFn: round,
      rental:
        roll(2) === 0
          ? undefined
          : {
              billedTo: roll(2) === 0 ? 'insurance' : 'customer',
              grossTotal: car,
              netTotal: round(car / (1 + vatRate / 100)),
            },
    }
    const result = computeInsuranceSplit(input)
    // Compared as whole cents, where a strict comparison is exact.
    const parts = [
      result.insuranceAmount,
      result.effectiveCustomerAmount,
      result.workshopAbsorptionAmount,
    ].map(cents)
    const whole = cents(grossTotal) + cents(input.rental?.grossTotal ?? 0)
    const isWhole = parts.reduce((all, part) => all + part, 0) === whole
    const addsUp = result.insuranceRepairAmount <= 0 || hasRightLines(result, input)
    // The sum alone would miss a negative share that another one makes up for.
    if (!isWhole || !addsUp || parts.some((part) => part < 0)) wrong.push({ input, result })
  }
  expect(wrong).toEqual([])
})
