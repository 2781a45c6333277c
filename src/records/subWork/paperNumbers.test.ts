/*
 * Checks how paper numbers continue from the stored counter and the numbers already used.
 */
import { expect, test } from 'vitest'
import { countPaper, nextPaperNumber } from './paperNumbers'

// AA-041 lifts the counter from 7 to 42, while WO-900 has another prefix and AA-12b is not purely
// digits, so neither counts.
test.each([
  [{}, [], 'AA-001'],
  [{ workOrderNextNumber: 7 }, ['AA-003', undefined], 'AA-007'],
  [{ workOrderNextNumber: 7 }, ['AA-041', 'WO-900', 'AA-12b'], 'AA-042'],
  [{ workOrderPrefix: 'WO', workOrderNextNumber: 1234 }, ['AA-9999'], 'WO1234'],
])('a work order gets the next number of its series: %j', (settings, used, number) => {
  expect(nextPaperNumber('workOrder', settings, used)).toBe(number)
})

test('the counter only rises', () => {
  expect(countPaper('statement', {}, 'SUB-001').subBillingNextNumber).toBe(2)
  const later = { subBillingNextNumber: 9 }
  expect(countPaper('statement', later, 'SUB-004').subBillingNextNumber).toBe(9)
})
