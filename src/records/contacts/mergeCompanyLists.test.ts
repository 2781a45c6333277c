/*
 * Checks how two copies of a company list become one, and when the result counts as changed
 * against the first list. Rows are first joined by numeric id; after that insurers lose built-in
 * doubles by name, and customers lose doubles by principal and name. The customer cases also cover
 * what must survive that second step: archived rows and `subAttachOverride`.
 */
import { expect, test } from 'vitest'
import { mergeAuftraggeberCustomers } from './auftraggeberCustomers'
import type { ListRow } from './changedRow'
import { listsEquivalent } from './listsEquivalent'
import { mergeNumericIdLists } from './mergeByIdNewestWins'
import { mergeAuftraggeberCustomerLists, mergeInsuranceCompanies } from './mergeCompanyLists'

const ids = (rows: readonly { id?: unknown }[]) => rows.map(({ id }) => id)

test('new numbers follow in their order, and only news count as a change', () => {
  const first: ListRow[] = [{ id: 9, updatedAt: 2 }, { id: 'text' }]
  const { merged, changed } = mergeNumericIdLists(first, [{ id: 12 }, { id: 3 }, { id: 7 }])
  // The row with the id `text` is dropped, 9 keeps its place from the first list, and the new ids
  // are sorted as numbers, so 12 comes last.
  expect([ids(merged), changed]).toEqual([[9, 3, 7, 12], true])
  expect(mergeNumericIdLists(first, [{ id: 9, updatedAt: 2 }])).toEqual({
    merged: [{ id: 9, updatedAt: 2 }],
    changed: false,
  })
})

test.each([
  [undefined, [2]],
  [5, [1, 2]],
])('a built-in insurer gives way to an own one, archived %s', (archivedAt, left) => {
  const seed = { id: 1, companyName: 'Helvetia Versicherungen', _seed: true }
  // Case and the doubled space must not hide the match. An archived insurer does not oust the
  // built-in one, so with `archivedAt` 5 both stay.
  const own = { id: 2, companyName: 'helvetia  versicherungen', ...(archivedAt && { archivedAt }) }
  const { merged, changed } = mergeInsuranceCompanies([seed, own], [])
  expect([ids(merged), changed]).toEqual([left, left.length < 2])
})

const customer = (id: number, company: string, auftraggeberId = 4) => ({
  id,
  company,
  auftraggeberId,
  updatedAt: 1,
})

test("a principal's customer whom two devices took over stands there once", () => {
  const { merged, changed } = mergeAuftraggeberCustomerLists(
    [customer(9, 'Huber AG'), customer(6, 'Huber AG', 5)],
    [{ ...customer(9, 'Huber AG'), subAttachOverride: { kunde: true } }, customer(5, ' huber ag')],
  )
  // All times are equal, so the lower id wins and 5 ousts 9. Customer 6 has the same name but
  // belongs to principal 5, so it is no double.
  expect([ids(merged), changed]).toEqual([[6, 5], true])
})

test('the customer kept by a merge outlives the exchange with an older copy', () => {
  const older = [customer(5, 'Huber AG'), customer(9, 'Huber AG')]
  const merged = mergeAuftraggeberCustomers(older, 9, {}, [5])
  for (const exchanged of [
    mergeAuftraggeberCustomerLists(merged, older),
    mergeAuftraggeberCustomerLists(older, merged),
  ]) {
    // The archived row takes no part in the search for doubles; otherwise 5 and 9 would compete
    // under one name and one of them would vanish.
    expect(exchanged.merged.map(({ id, archivedAt }) => [id, Boolean(archivedAt)])).toEqual([
      [5, true],
      [9, false],
    ])
  }
})

test('what a business decided for a customer stays, whichever device knows it', () => {
  const decided = { ...customer(9, 'Huber AG'), subAttachOverride: { kunde: false } }
  const newer = { ...customer(9, 'Huber AG'), updatedAt: 2 }
  // Neither row has `times`, so the newer one wins whole, without the override; it is put back
  // from the older copy by id.
  expect(mergeAuftraggeberCustomerLists([decided], [newer]).merged).toEqual([
    { ...newer, subAttachOverride: { kunde: false } },
  ])
})

// The order of rows and of keys makes no difference, but 1 and '1' are different ids. Repeated or
// absent ids give false even for equal lists.
test.each([
  [[{ id: 1, a: 1, b: 2 }, { id: 2 }], [{ id: 2 }, { b: 2, a: 1, id: 1 }], true],
  [[{ id: 1 }], [{ id: '1' }], false],
  [[{ id: 1 }, { id: 1 }], [{ id: 1 }, { id: 1 }], false],
  [[{ a: 1 }], [{ a: 1 }], false],
])('%j and %j hold the same: %s', (a, b, isSame) => expect(listsEquivalent(a, b)).toBe(isSame))
