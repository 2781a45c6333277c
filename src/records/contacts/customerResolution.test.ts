/*
 * Follows a document's customer from the lookup to the addresses offered for its mail.
 * resolveCustomer tries the id, then name and address, then falls back to the snapshot; its result
 * goes on to resolveRecipientEmails and recipientIdentityKey. The cases where no match may be made
 * matter as much as the others.
 */
import { expect, test } from 'vitest'
import type { CustomerRecord } from '../types/customer'
import {
  matchCustomerByIdentity,
  recipientIdentityKey,
  resolveCustomer,
} from './customerResolution'
import { dedupeEmailOptions, emailKindLabels, resolveRecipientEmails } from './emailRecipients'

/**
 * Without texts the German fallback labels apply, which the expected options below repeat.
 */
const labels = emailKindLabels({})

test('the stored customer comes first, archived or not', () => {
  const archived = { id: 7, company: 'A', archivedAt: 1 }
  const snapshot = { id: 8, company: 'A' }
  const found = resolveCustomer({ customerId: 7, snapshot, customers: [archived] })
  expect(found).toEqual({ via: 'live', cust: archived, snapshot })
  // An empty customerId counts as none, so the id of the snapshot finds the row.
  expect(resolveCustomer({ customerId: '', snapshot, customers: [{ id: 8 }] }).via).toBe('live')
  // No id is given, and the row has none either: two missing ids must not count as equal.
  expect(resolveCustomer({ customers: [{ company: 'without id' }] }).cust).toBeNull()
})

test.each<[string, CustomerRecord, CustomerRecord[], boolean]>([
  [
    'name and address',
    { company: 'Müller AG', email: 'a@x.ch' },
    [{ company: 'müller  ag', billingEmail: 'A@X.ch' }],
    true,
  ],
  [
    'name without the address',
    { company: 'Müller AG', email: 'a@x.ch' },
    [{ company: 'müller  ag', email: 'b@x.ch' }],
    false,
  ],
  [
    'two of that name',
    { company: 'A', email: 'a@x.ch' },
    [{ company: 'A', email: 'a@x.ch' }, { company: 'a' }],
    false,
  ],
  ['archived', { company: 'A' }, [{ company: 'A', archivedAt: 1 }], false],
  ['a private person by the address', { email: 'a@x.ch' }, [{ werkstattEmail: 'a@x.ch' }], true],
  ['nothing to go by', { surname: 'B' }, [{ surname: 'B' }], false],
])('recognised by %s', (_name, snapshot, customers, isMatch) => {
  // In the cases that match, toBe asks for the stored row itself, not for a copy.
  expect(matchCustomerByIdentity(snapshot, customers)).toBe(isMatch ? customers[0] : undefined)
})

test('a recognised customer adds addresses, but the document knows the first one', () => {
  const snapshot = { id: 1, company: 'A', email: 'a@x.ch' }
  // The ids differ, so only the name and the address, equal but for their case, can join the two.
  const stored = { id: 2, company: 'A', email: 'A@X.CH', billingEmail: 'b@x.ch' }
  const resolved = resolveCustomer({ snapshot, customers: [stored] })
  expect(resolved.via).toBe('heal')
  // Billing is preferred, but the snapshot has only a main address, and that still goes before the
  // billing address of the stored customer.
  expect(resolveRecipientEmails({ resolved, labels, prefer: 'billing' })).toEqual({
    toPrimary: 'a@x.ch',
    availableEmails: [
      { label: 'Haupt E-Mail', email: 'a@x.ch', kind: 'main' },
      { label: 'Rechnungs-E-Mail', email: 'b@x.ch', kind: 'billing' },
    ],
  })
  expect(recipientIdentityKey(resolved)).toBe('id:2')
  const unknown = resolveCustomer({ snapshot, customers: [stored], allowIdentityMatch: false })
  // The last part is empty because the snapshot has no personal name.
  expect(recipientIdentityKey(unknown)).toBe('snap:a|a@x.ch|')
})

test('the billing address is taken when preferred', () => {
  const customer = { id: 1, email: 'a@x.ch', billingEmail: ' b@x.ch ' }
  const resolved = resolveCustomer({ customerId: 1, customers: [customer] })
  expect(resolveRecipientEmails({ resolved, labels, prefer: 'billing' }).toPrimary).toBe('b@x.ch')
  expect(resolveRecipientEmails({ resolved, labels }).toPrimary).toBe('a@x.ch')
})

test('one option for each address, and billing wins', () => {
  // The first and third addresses differ only in space and case, so their labels are joined and
  // billing becomes the kind. The blank one is dropped. The fourth adds nothing: its label is
  // already contained, and its kind doesn't replace billing.
  expect(
    dedupeEmailOptions([
      { label: 'Haupt', email: ' a@x.ch', kind: 'main' },
      { label: 'Leer', email: ' ' },
      { label: 'Rechnung', email: 'A@x.ch', kind: 'billing' },
      { label: 'Haupt', email: 'a@X.ch', kind: 'werkstatt' },
    ]),
  ).toEqual([{ label: 'Haupt / Rechnung', email: 'a@x.ch', kind: 'billing' }])
})
