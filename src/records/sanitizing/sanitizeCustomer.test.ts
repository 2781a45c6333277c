/*
 * Checks which imported values count as a customer and how their rates are limited.
 */
import { expect, test } from 'vitest'
import { sanitizeImportedCustomer } from './sanitizeCustomer'

// A company of 5 is no name, since only text counts. Fields that a customer lacks are not added.
test.each([
  [{ firstName: ' ', surname: '' }, null],
  [{ company: 5 }, null],
  [[], null],
  [
    { company: 'A', hourlyRate: 'x', discountPercent: 120 },
    { company: 'A', hourlyRate: 0, discountPercent: 100 },
  ],
  [{ surname: 'A', demontageAnsatz: 0 }, { surname: 'A' }],
  [
    { surname: 'A', demontageAnsatz: 2000, notiz: 'x' },
    { surname: 'A', demontageAnsatz: 1500, notiz: 'x' },
  ],
])('%j', (value, customer) => {
  expect(sanitizeImportedCustomer(value)).toEqual(customer)
})
