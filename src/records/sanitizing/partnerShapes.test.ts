/*
 * Runs rows of all four partner lists through fitPartnerLists at once: a readable value of another
 * kind is converted, an unusable one is dropped, and the row itself stays.
 */
import { expect, test } from 'vitest'
import { fitPartnerLists } from './partnerShapes'

test('a row of another program loses only what is of another kind', () => {
  // Of the offices, the null goes as an entry, while the second one only loses its name and stays
  // as an empty record.
  const insurer = { id: 1, companyName: 55, postalCode: 8000, offices: [null, { name: null }] }
  const lists = {
    insuranceCompanies: [insurer, { id: 2, offices: null, source: 'fair' }],
    subcontractors: [{ id: 3, companyName: 'Weber', permissions: null, hasZelvano: 1 }],
    auftraggeber: [{ id: 4, pendingDelegations: 'none', rateSnapshot: { hourlyRate: 120 } }],
    auftraggeberCustomers: [{ id: 5, auftraggeberId: 4, company: null, surname: 'Keller' }],
  }
  // The lists are compared after the call because their rows are changed in place.
  fitPartnerLists(lists as never)
  expect(lists).toEqual({
    insuranceCompanies: [
      { id: 1, companyName: '55', postalCode: '8000', offices: [{}] },
      { id: 2, source: 'fair' },
    ],
    subcontractors: [{ id: 3, companyName: 'Weber', hasZelvano: true }],
    auftraggeber: [{ id: 4, rateSnapshot: { hourlyRate: 120 } }],
    auftraggeberCustomers: [{ id: 5, auftraggeberId: 4, surname: 'Keller' }],
  })
})
