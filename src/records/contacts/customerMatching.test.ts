/*
 * Pins which tier an incoming customer reaches against the address book, and whether that match
 * may be linked without asking. Each case gives the wanted customer, the expected tier with its
 * id, and the answer to the second question.
 */
import { expect, test } from 'vitest'
import type { CustomerRecord } from '../types/customer'
import { isConfidentCustomerMatch, matchTransferCustomer } from './customerMatching'

/**
 * "north" and "second" have the same normalized name on purpose. "old" is archived and therefore
 * never found, and "abc" is too short for the similarity search.
 */
const customers: CustomerRecord[] = [
  { id: 'old', company: 'Garage Huber', archivedAt: 1 },
  { id: 'keller', company: 'Carrosserie Keller AG', email: 'info@keller.example' },
  { id: 'north', company: 'Auto Nord GmbH' },
  { id: 'second', company: 'Auto  Nord gmbh', email: 'zweite@nord.example' },
  { id: 'müller', company: 'Müller & Co.' },
  { id: 'anna', firstName: 'Anna', surname: 'Meier' },
  { id: 'abc', company: 'Abc' },
]

// "Carroserie Keler AG" lacks two of 21 letters, which gives about 0.9 and thus a similar match,
// never linked unasked. An e-mail without a name finds nobody.
test.each<[CustomerRecord, string, isLinked: boolean]>([
  [{ company: 'carrosserie keller ag' }, 'exact keller', true],
  [{ firstName: 'anna', surname: 'Meier' }, 'exact anna', true],
  [{ company: 'Mueller Co' }, 'equivalent müller', true],
  [{ company: 'Carroserie Keler AG' }, 'similar keller', false],
  // Nobody knows which of the two, unless the mail tells.
  [{ company: 'Auto Nord GmbH' }, 'exact north', false],
  [{ company: 'Auto Nord GmbH', email: 'ZWEITE@nord.example ' }, 'exact second', true],
  [{ company: 'Garage Huber' }, 'none', false],
  [{ company: 'Abd' }, 'none', false],
  [{ email: 'info@keller.example' }, 'none', false],
])('%o of another workshop is %s', (wanted, expected, isLinked) => {
  const match = matchTransferCustomer(wanted, customers)
  expect(match ? `${match.tier} ${match.customer.id}` : 'none').toBe(expected)
  expect(isConfidentCustomerMatch(match)).toBe(isLinked)
})
