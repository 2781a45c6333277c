/*
 * Checks which number a work order gets from the settings and the papers already stored, and that
 * counting a stored paper never lowers its counter.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test } from 'vitest'
import { estimateRepo } from '../repository/estimateRepo'
import { freshDatabaseForEachTest } from '../repository/testDatabase'
import { useSettings } from '../stores/settings'
import { countSubPaper, nextSubPaperNumber } from './subPaperNumbers'

freshDatabaseForEachTest()
// With `true` the whole state is replaced, so no prefix or counter reaches the next test.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

// In the third row AA-041 gives 42, above the stored 7; WO-900 and AA-12b count as 0.
test.each([
  [{}, [], 'AA-001'],
  [{ workOrderNextNumber: 7 }, ['AA-003', undefined], 'AA-007'],
  [{ workOrderNextNumber: 7 }, ['AA-041', 'WO-900', 'AA-12b'], 'AA-042'],
  [{ workOrderPrefix: 'WO', workOrderNextNumber: 1234 }, ['AA-9999'], 'WO1234'],
])('a work order gets the next number of its series: %j', async (settings, used, number) => {
  useSettings.setState(settings, true)
  for (const [index, workOrderNumber] of used.entries()) {
    await estimateRepo.saveSubAssignment({ id: `${index}`, workOrderNumber })
  }
  expect(await nextSubPaperNumber('workOrder')).toBe(number)
})

// SUB-008 raises 4 to 9; SUB-004 would give 5, so 9 stays.
test('the counter only rises', () => {
  useSettings.setState({ subBillingNextNumber: 4 }, true)
  countSubPaper('statement', 'SUB-008')
  countSubPaper('statement', 'SUB-004')
  expect(useSettings.getState().subBillingNextNumber).toBe(9)
})
