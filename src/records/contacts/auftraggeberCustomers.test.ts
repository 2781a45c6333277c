/*
 * Pins how customers sent by a principal are matched, checked for doubles, merged and handed to a
 * job. The rows are plain objects from one small builder, so each test states only the fields that
 * its rule depends on.
 */
import { expect, test } from 'vitest'
import type { AuftraggeberCustomerRecord } from '../types/auftraggeber'
import {
  auftraggeberCustomerToSnapshot,
  findAuftraggeberCustomerDuplicates,
  findAuftraggeberCustomerMatch,
  mergeAuftraggeberCustomers,
} from './auftraggeberCustomers'

/**
 * Rows belong to principal 4 unless a test overrides it.
 */
const company = (id: number, name: string, more: AuftraggeberCustomerRecord = {}) => ({
  id,
  auftraggeberId: 4,
  company: name,
  ...more,
})

// Folding turns "ü" into "ue", so "Mueller" meets "Müller" in the second tier. "Muller" lacks the
// "e" and stays a different name.
test.each([
  ['Mueller AG', 'equivalent'],
  ['müller   ag', 'exact'],
  ['Muller AG', undefined],
])('"%s" is "Müller AG": %s', (name, tier) => {
  const rows = [company(1, 'Müller AG'), company(2, 'Müller AG', { auftraggeberId: 5 })]
  expect(findAuftraggeberCustomerMatch(rows, 4, { company: name })?.tier).toBe(tier)
})

test('a customer in use is preferred to a hidden one, and a company is no person', () => {
  // Row 9 is the newest but archived, so it ranks last. Rows 7 and 5 tie on their time, and the
  // lower id decides.
  const rows = [
    company(9, 'Huber', { archivedAt: 1, updatedAt: 9 }),
    company(7, 'Huber', { updatedAt: 5 }),
    company(5, 'Huber', { updatedAt: 5 }),
  ]
  const match = findAuftraggeberCustomerMatch(rows, 4, { company: 'Huber' })
  expect(match).toMatchObject({ row: { id: 5 }, revived: false })
  expect(findAuftraggeberCustomerMatch(rows, 4, { surname: 'Huber' })).toBeUndefined()
})

test('doubles are found by equal and by similar names', () => {
  // The index becomes the id. "Auto Meier" and "Auto Meyer" differ in one of ten letters, which
  // gives 0.9, while "Abc" and "Abd" are too short to be compared for similarity.
  const rows = ['Auto Meier', 'Abc', 'Müller & Co.', 'Auto Meyer', 'Abd', 'Mueller Co'].map(
    (name, id) => company(id, name),
  )
  const groups = findAuftraggeberCustomerDuplicates([
    ...rows,
    company(9, 'Abc', { auftraggeberId: 5 }),
  ])
  expect(groups.map(({ rows, confidence }) => [confidence, rows.map(({ id }) => id)])).toEqual([
    ['equivalent', [2, 5]],
    ['similar', [0, 3]],
  ])
})

test('the kept customer takes the chosen values and a decision that only another had', () => {
  const rows = [
    company(5, 'Huber', { subAttachOverride: { kunde: false } }),
    company(9, 'Huber', { archivedAt: 3 }),
  ]
  // The id in the patch must not take effect: the kept row stays 9.
  const merged = mergeAuftraggeberCustomers(rows, 9, { email: 'a@b.ch', id: 1 }, [5, 9])
  expect(merged).toMatchObject([
    { id: 5, archivedAt: expect.any(Number) },
    { id: 9, email: 'a@b.ch', subAttachOverride: { kunde: false } },
  ])
  expect(merged[1]).not.toHaveProperty('archivedAt')
  // No row has id 1, so the same array comes back, not a copy.
  expect(mergeAuftraggeberCustomers(rows, 1, {}, [5])).toBe(rows)
})

test('a job knows him with his prices and where he came from', () => {
  const row = company(5, 'Huber', { phone: '081', city: 'Chur', hourlyRate: 120, archivedAt: 1 })
  const snapshot = auftraggeberCustomerToSnapshot(row)
  expect(snapshot).toMatchObject({
    customerType: 'company',
    officeTel: '081',
    deliveryAddress: { city: 'Chur' },
    hourlyRate: 120,
    auftraggeberCustomerId: 5,
    _auftraggeberSource: 4,
  })
  expect(snapshot).not.toHaveProperty('id')
  expect(snapshot).not.toHaveProperty('archivedAt')
})
