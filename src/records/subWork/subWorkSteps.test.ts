/*
 * Checks the offered times: 14 hours of four quarters and the closing 20:00 make 57.
 */
import { expect, test } from 'vitest'
import { APPOINTMENT_TIMES } from './subWorkSteps'

test('appointments are offered in quarters from six to eight, both included', () => {
  expect(APPOINTMENT_TIMES).toHaveLength(57)
  expect(APPOINTMENT_TIMES.slice(0, 3)).toEqual(['06:00', '06:15', '06:30'])
  expect(APPOINTMENT_TIMES.at(-1)).toBe('20:00')
})
