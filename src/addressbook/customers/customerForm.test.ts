/*
 * Pins down how a stored customer becomes a form, changes between person and company, and is made
 * ready for saving, and when a new entry counts as known. The cases call the pure functions
 * directly, with small records and no rendering.
 */
import { expect, test } from 'vitest'
import type { CustomerRecord } from '../../records/types/customer'
import {
  findNamesake,
  finishForm,
  startForm,
  switchToCompany,
  switchToPrivate,
} from './customerForm'

test.each<[string, CustomerRecord, CustomerRecord]>([
  [
    'the contact person of an imported firm keeps her surname',
    { id: 1, company: 'Huber AG', firstName: 'Anna', surname: 'Keller' },
    { customerType: 'company', firstName: 'Anna Keller', surname: '' },
  ],
  [
    'a country is known by its name, anything else stays as typed',
    { id: 1, surname: 'Keller', country: 'Schweiz' },
    { customerType: 'private', country: 'CH' },
  ],
])('%s', (_, stored, shown) => expect(startForm(stored)).toMatchObject(shown))

test('nobody becomes a man by being edited', () => {
  // The record has an id, so the blank values for new customers are not mixed in. A missing
  // salutation therefore stays missing, and the comparison with the stored record holds.
  const stored: CustomerRecord = { id: 1, surname: 'Keller', country: '' }
  expect(finishForm(startForm(stored))).toEqual({ ...stored, customerType: 'private' })
})

test('a person who becomes a firm is its contact person', () => {
  const person = startForm({ id: 1, firstName: 'Anna', surname: 'Keller' })
  const firm = switchToCompany(person)
  expect(firm).toMatchObject({ customerType: 'company', firstName: 'Anna Keller', surname: '' })
  expect(switchToPrivate({ ...firm, company: 'Keller AG' }).company).toBe('')
})

test('only companies leave their contact person out of invoices', () => {
  const hidden = { showContactPersonOnInvoice: false }
  // A company keeps the field with its value false, while for a private person the key itself must
  // be gone.
  expect(finishForm({ customerType: 'company', ...hidden })).toHaveProperty(
    'showContactPersonOnInvoice',
  )
  expect(finishForm({ customerType: 'private', ...hidden })).not.toHaveProperty(
    'showContactPersonOnInvoice',
  )
})

test('who is entered anew is found where he stands already', () => {
  // The first record matches by name but is archived, so the search has to go on to the second.
  // That one differs in capitals and a trailing space, which the comparison ignores.
  const known: CustomerRecord[] = [
    { id: 1, firstName: 'Anna', surname: 'Keller', archivedAt: 1 },
    { id: 2, firstName: 'anna', surname: 'keller ' },
  ]
  expect(findNamesake({ firstName: 'Anna', surname: 'Keller' }, known)?.id).toBe(2)
  // A form with an id belongs to a stored customer and is not searched for at all.
  expect(findNamesake({ id: 3, firstName: 'Anna', surname: 'Keller' }, known)).toBeUndefined()
  // A blank company gives an empty key, which must not match other customers without a name.
  expect(findNamesake({ company: ' ' }, known)).toBeUndefined()
})
