import { expect, test } from 'vitest'
import type { InsurerRecord } from '../types/insurer'
import { resolveInsurerAddress } from './insurerAddress'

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
  expect(resolveInsurerAddress(INSURERS, insurer, { officeId })).toEqual({ name, addressBlock })
})
