/*
 * Pins the way of a backup from writing through reading to replacing the address book. Reading has
 * to accept files of other programs and older releases, so several tests feed it raw JSON instead
 * of written backups. The last test also runs the merge between devices, since a restore must
 * survive it.
 */
import { expect, test } from 'vitest'
import type { CustomerRecord } from '../types/customer'
import {
  contactsBackupName,
  readContactsBackup,
  replaceCustomers,
  writeContactsBackup,
} from './contactsBackup'
import { isInAddressBook } from './isInAddressBook'
import { mergeByIdNewestWins } from './mergeByIdNewestWins'

/**
 * With unit version 2 set, reading leaves the rates as they are; without it, 12 becomes 120 as in
 * a later test.
 */
const row = (id: string, more: CustomerRecord = {}): CustomerRecord => ({
  id,
  company: id,
  pricingUnitVersion: 2,
  updatedAt: 5,
  ...more,
})

test('a backup is named by the local time and comes back as it was', () => {
  expect(contactsBackupName(new Date(2026, 0, 2, 3, 4, 5))).toBe('contacts-2026-01-02-030405.json')
  const origin = { exportedAt: '2026-01-02T02:04:05.000Z', version: '4.26.63', region: 'CH' }
  const customers = [row('a', { hourlyRate: 420 }), row('b', { archivedAt: 5 })]
  // The region in the file comes before the "DE" passed here, which serves only when the file
  // names none.
  expect(readContactsBackup(writeContactsBackup(customers, origin), 'DE')).toEqual({
    customers,
    origin,
  })
})

// An entry without an id and a null are dropped, leaving one of three. An empty list is still a
// valid backup, whereas customers that are no list make the file unreadable.
test.each([
  ['[{"id":"a","hourlyRate":12,"country":"Schweiz"},{"company":"without id"},null]', 1],
  ['{"customers":[]}', 0],
  ['{"customers":{}}', undefined],
  ['no JSON', undefined],
])('%s holds %s customers', (text, count) =>
  expect(readContactsBackup(text, 'CH')?.customers.length).toBe(count),
)

test('a field of another kind, which no screen could show, is mended or goes', () => {
  // The number 7 becomes a text and "5" a number, an object in place of the payment days goes, and
  // the unknown field "own" stays.
  const odd = '[{"id":"a","company":7,"paymentTermsDays":{},"discountPercent":"5","own":{}}]'
  expect(readContactsBackup(odd, 'CH')?.customers).toEqual([
    { id: 'a', company: '7', discountPercent: 5, own: {}, pricingUnitVersion: 2 },
  ])
})

test('old rates and countries are brought up to date', () => {
  const backup = readContactsBackup('[{"id":"a","hourlyRate":12,"country":"Schweiz"}]', 'CH')
  expect(backup?.customers).toEqual([
    { id: 'a', hourlyRate: 120, country: 'CH', pricingUnitVersion: 2 },
  ])
})

test('names and numbers that another program stored as numbers are texts again', () => {
  const backup = readContactsBackup('[{"id":1,"company":1001,"mobile":791234567}]', 'CH')
  expect(backup?.customers).toMatchObject([{ id: 1, company: '1001', mobile: '791234567' }])
})

test('a restored address book outlives the exchange with an older copy', () => {
  // Not part of the address book, so the restore must leave it alone although the file lacks it.
  const once = row('once', { omitFromAddressBook: true })
  const stored = [row('same'), row('edited', { company: 'New' }), row('added'), once]
  const file = [row('same'), row('edited', { updatedAt: 1 }), row('lost')]
  // "edited" takes the file's content although its time there is 1 against the stored 5; the stamp
  // makes it newer than both. "added" is archived and "lost" is appended.
  const restored = replaceCustomers(stored, file)
  expect(restored[0]).toBe(stored[0])
  expect(restored).toContain(once)
  // Merged in both directions, because the outcome must not depend on which device starts.
  for (const merged of [
    restored,
    mergeByIdNewestWins(restored, stored),
    mergeByIdNewestWins(stored, restored),
  ]) {
    expect(merged.filter(isInAddressBook).map(({ company }) => company)).toEqual([
      'same',
      'edited',
      'lost',
    ])
  }
})
