import { expect, test } from 'vitest'
import { computeInsuranceSplit, type InsuranceSplitInput } from './insuranceSplit'
import { roundChf } from './money'

const split = (input: Partial<InsuranceSplitInput>) => {
  const result = computeInsuranceSplit({ grossTotal: 0, vatRate: 8.1, roundFn: roundChf, ...input })
  const { insuranceAmount, effectiveCustomerAmount, workshopAbsorptionAmount } = result
  return [insuranceAmount, effectiveCustomerAmount, workshopAbsorptionAmount]
}

const PRIVATE = { grossTotal: 1500, selbstbehalt: 500 }
const COMPANY = { grossTotal: 1081, selbstbehalt: 200, vatMode: 'company_full_deduction' }
const PART = { deductibleMode: 'partial_absorb', workshopAbsorptionType: 'fixed' }
const PERCENT = { ...PART, workshopAbsorptionType: 'percent' }
const CAR = { grossTotal: 324.3, netTotal: 300, vatRate: 8.1 }

test.each<[string, Partial<InsuranceSplitInput>, number[]]>([
  ['private', PRIVATE, [1000, 500, 0]],
  ['no deductible', { ...PRIVATE, selbstbehalt: undefined }, [1500, 0, 0]],
  ['a fifth given away', { ...PRIVATE, ...PERCENT, workshopAbsorptionValue: 20 }, [1000, 400, 100]],
  ['more than all', { ...PRIVATE, ...PART, workshopAbsorptionValue: 600 }, [1000, 0, 500]],
  ['nothing typed yet', { ...PRIVATE, ...PART }, [1000, 500, 0]],
  ['company', COMPANY, [800, 281, 0]],
  ['company, 50 given away', { ...COMPANY, ...PART, workshopAbsorptionValue: 50 }, [800, 231, 50]],
  ['150 percent', { ...COMPANY, ...PERCENT, workshopAbsorptionValue: 150 }, [800, 81, 200]],
  ['all given away', { ...COMPANY, deductibleMode: 'full_absorb' }, [800, 81, 200]],
  [
    'company and a car that the insurer pays',
    {
      ...COMPANY,
      ...PART,
      workshopAbsorptionValue: 50,
      rental: { ...CAR, billedTo: 'insurance' },
    },
    [1100, 255.3, 50],
  ],
  [
    'a car that the customer pays',
    { ...COMPANY, vatMode: 'private', rental: { ...CAR, billedTo: 'customer' } },
    [881, 524.3, 0],
  ],
  ['a workshop without VAT', { ...COMPANY, grossTotal: 1000, vatRate: 0 }, [800, 200, 0]],
  ['a deductible beside the coins', { ...PRIVATE, selbstbehalt: 287.16 }, [1212.85, 287.15, 0]],
])('%s', (_, input, amounts) => {
  expect(split(input)).toEqual(amounts)
})
