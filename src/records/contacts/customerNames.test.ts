/*
 * Checks how a customer's display name is chosen, how a job finds its customer and where the
 * similarity limit lies. In the table, undefined as the second value lets customerType decide,
 * while true or false overrules it.
 */
import { expect, test } from 'vitest'
import { CUSTOMER_SIMILARITY_THRESHOLD, stringSimilarity } from './customerMatching'
import { customerDisplayName, resolveEstimateCustomer } from './customerNames'

const person = { firstName: 'Anna', surname: 'Meier' }

test.each([
  [{ ...person, company: ' Garage AG ' }, undefined, 'Garage AG'],
  [{ ...person, company: 'Garage AG', customerType: 'private' as const }, undefined, 'Anna Meier'],
  [{ ...person, company: 'Garage AG', customerType: 'private' as const }, false, 'Garage AG'],
  [{ ...person, customerType: 'company' as const }, undefined, 'Anna Meier'],
  [{ surname: 'Meier' }, true, 'Meier'],
  [{ name: ' Alt ' }, undefined, 'Alt'],
  [null, undefined, ''],
])('display name %#', (customer, isPrivate, name) => {
  expect(customerDisplayName(customer, isPrivate)).toBe(name)
})

test('a job finds its customer by snapshot, then by id, 0 included', () => {
  // The second row has the same empty id as a job below, so the null there shows that an empty id
  // is refused before the search.
  const customers = [{ id: 0, company: 'Null' }, { id: '' }]
  const job = (customerId: string | number | null) => ({ id: 'j', estimatePayload: { customerId } })
  expect(resolveEstimateCustomer(job(0), customers)?.company).toBe('Null')
  expect(resolveEstimateCustomer(job(''), customers)).toBeNull()
  // The list holds a customer with id 0 too, yet the very snapshot object comes back.
  expect(resolveEstimateCustomer({ ...job(0), customerSnapshot: person }, customers)).toBe(person)
  expect(resolveEstimateCustomer(null, customers)).toBeNull()
})

test('three of twenty letters may differ, four may not', () => {
  const name = 'carrosserie muster a'
  const withChanges = (count: number) => '#'.repeat(count) + name.slice(count)
  // Three of twenty characters replaced give 1 - 3/20 = 0.85.
  expect(stringSimilarity(name, withChanges(3))).toBe(CUSTOMER_SIMILARITY_THRESHOLD)
  expect(stringSimilarity(name, withChanges(4))).toBe(0.8)
  expect(stringSimilarity('Meier', 'Meyer')).toBe(0.8)
  // The longer text is the divisor: four of nine characters were added, so 5/9 remain.
  expect(stringSimilarity('Meier', 'Meiers AG')).toBeCloseTo(5 / 9)
  expect(stringSimilarity('', '')).toBe(0)
})
