/*
 * Checks that a reported share replaces the job's own only when the own one is invalid and the
 * reported one valid: 80 replaces 800, but 900 does not.
 */
import { expect, test } from 'vitest'
import { withValidTerms } from './validTerms'

const share = (percentage: number) =>
  ({ paymentModel: { type: 'percentage', percentage } }) as const

test.each([
  ['a share that can not be meant gives way to what was agreed', 800, 80, 80],
  ['a valid one stays, whatever is reported', 70, 80, 70],
  ['an impossible report changes nothing', 800, 900, 800],
])('%s', (_, own, reported, expected) => {
  const terms = withValidTerms(share(own), share(reported), { id: 'a' })
  expect(terms.paymentModel.percentage).toBe(expected)
})
