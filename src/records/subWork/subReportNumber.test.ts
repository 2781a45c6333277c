/*
 * Checks how the next number follows from the stored counter and from the numbers found in the
 * jobs.
 */
import { expect, test } from 'vitest'
import { allocateNextSubReportNumber } from './subReportNumber'

test('a subcontractor gets the number after the highest that he or one of his reports has', () => {
  const sub = { id: 1, assignedRapportPrefix: 'SUB-ABC-', assignedRapportCounter: 4 }
  // The letter in 099a makes it count as 0, so the highest is 13 from the last job, and 14
  // follows.
  const jobs = [
    { id: 'a', reportNumber: 'SUB-ABC-012' },
    { id: 'b', reportNumber: 'SUB-ABC-099a' },
    { id: 'c', originatedBySub: { subRapportNumber: 'SUB-ABC-013' } },
  ]
  expect(allocateNextSubReportNumber(sub, jobs)).toMatchObject({
    number: 'SUB-ABC-014',
    updatedSub: { id: 1, assignedRapportCounter: 14 },
  })
  expect(allocateNextSubReportNumber(sub, []).number).toBe('SUB-ABC-005')
  expect(() => allocateNextSubReportNumber({ id: 2 }, jobs)).toThrow('assignedRapportPrefix')
})
