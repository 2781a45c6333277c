/*
 * Checks which insurer and which address a paper goes to, and whether a paper and a job mean the
 * same insurer. Both tables use one small address book, whose entries are made to be renamed,
 * archived or ambiguous.
 */
import { expect, test } from 'vitest'
import type { InsurerRecord } from '../types/insurer'
import { isForInsurer, resolveInsurerAddress } from './insurerAddress'

/**
 * "Nord" begins two names and so finds neither. The office "empty" has no address of its own and
 * borrows that of the head office.
 */
const INSURERS: InsurerRecord[] = [
  {
    companyName: 'Alpina',
    formerNames: ['Alpina Alt'],
    street: 'Hauptgasse 1',
    postalCode: '3000',
    city: 'Bern',
    offices: [
      { id: 'zh', name: 'Zürich', street: 'Seeweg 2', city: 'Zürich' },
      { id: 'empty', name: 'Basel' },
    ],
  },
  { companyName: 'Helvia', city: 'Chur', archivedAt: 1 },
  { companyName: 'Zürich Versicherungen AG', city: 'Zürich' },
  { companyName: 'Nord Leben', city: 'Bremen' },
  { companyName: 'Nord Sach', city: 'Kiel' },
]

test.each<[string, string | undefined, string, string]>([
  ['Alpina', undefined, 'Alpina', 'Hauptgasse 1\n3000 Bern'],
  ['Alpina Alt', undefined, 'Alpina', 'Hauptgasse 1\n3000 Bern'],
  ['Alpina', 'zh', 'Alpina — Zürich', 'Seeweg 2\nZürich'],
  ['Alpina', 'empty', 'Alpina — Basel', 'Hauptgasse 1\n3000 Bern'],
  ['Helvia', 'zh', 'Helvia', 'Chur'],
  ['zurich', undefined, 'Zürich Versicherungen AG', 'Zürich'],
  ['Zür', undefined, 'Zür', ''],
  ['Nord', undefined, 'Nord', ''],
  ['', undefined, '', ''],
])('papers for %j, office %j, go to %s', (insurer, officeId, name, addressBlock) => {
  // Short names count by whole words: "zurich" finds its insurer, "Zür" doesn't. A name that isn't
  // found comes back as typed, with an empty address.
  expect(resolveInsurerAddress(INSURERS, insurer, { officeId })).toEqual({ name, addressBlock })
})

test.each<[string, string, boolean]>([
  ['Alpina Alt', 'Alpina', true],
  ['Alpina — Zürich', 'Alpina Alt', true],
  ['Nord Leben', 'Nord Sach', false],
  ['Nord', 'Nord Sach', true],
  ['AXA', 'Axa Winterthur', true],
  ['AXA Winterthur', 'Alpina', false],
  ['Zürich Versicherungen AG', 'Basler', false],
  ['', 'Alpina', true],
  ['Alpina', '', true],
])('a paper for %j in a job for %j: %s', (named, insurerOfJob, isSame) => {
  // Two insurers that are both found are compared as records, so a former name equals the present
  // one. "Nord" finds none, so the names decide, and "nord" begins "nord sach".
  expect(isForInsurer(INSURERS, named, insurerOfJob)).toBe(isSame)
})
