/*
 * Checks when the built-in insurers are added to a list.
 */
import { expect, test } from 'vitest'
import { addSwissInsurers } from './seedSwissInsurers'

test('a new list gets the Swiss insurers, one that knows any of them stays as it is', () => {
  // One own row and the ten built-in ones.
  expect(addSwissInsurers([{ id: 1, companyName: 'Own', archivedAt: 1 }])).toHaveLength(11)
  const known = [{ id: 1, companyName: ' groupe  MUTUEL', archivedAt: 1 }]
  expect(addSwissInsurers(known)).toEqual(known)
})
