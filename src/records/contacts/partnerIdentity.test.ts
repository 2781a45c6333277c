/*
 * Checks how a partner is recognised from the marks in a job file, and how doubles and existing
 * keys are found among partner records. The marks are tried in turn: sender id, VAT number,
 * company with email, company alone.
 */
import { expect, test } from 'vitest'
import type { SubcontractorRecord } from '../types/subcontractor'
import {
  findDuplicateCompanyGroups,
  findPartnerByIdentity,
  findPartnerEncryptionKey,
  matchPartnerByIdentity,
  type PartnerIdentity,
} from './partnerIdentity'

const partners: SubcontractorRecord[] = [
  { id: 1, companyName: 'Dellen AG', email: 'a@x.ch', vatNumber: 'che-123.456.789  mwst' },
  { id: 2, companyName: 'dellen  ag', email: 'b@x.ch', senderId: 's2' },
  { id: 3, companyName: 'Hagel GmbH', email: 'c@x.ch' },
]

// An unknown sender id falls through to the VAT number, compared without spaces or case. Two
// partners are called Dellen AG, so the name alone decides nothing, while the single Hagel matches
// despite a new email.
test.each<[PartnerIdentity, number | undefined]>([
  [{ senderId: 's2', vatNumber: 'CHE-123.456.789 MWST' }, 2],
  [{ senderId: 'new', vatNumber: 'CHE-123.456.789 MWST' }, 1],
  [{ company: 'Dellen AG', email: 'B@x.ch' }, 2],
  [{ company: 'Dellen AG' }, undefined],
  [{ company: 'HAGEL GmbH', email: 'new@x.ch' }, 3],
  [{ email: 'c@x.ch' }, undefined],
  [{}, undefined],
])('%j is partner %s', (identity, id) => {
  expect(matchPartnerByIdentity(partners, identity)?.id).toBe(id)
})

test('archived partners come last, whatever matches', () => {
  const archived = { id: 9, companyName: 'Hagel GmbH', email: 'new@x.ch', archivedAt: 1 }
  const identity = { company: 'Hagel GmbH', email: 'new@x.ch' }
  // The archived row matches by name and email, the live one by name only, and still the live one
  // wins.
  expect(findPartnerByIdentity([archived, ...partners], identity)?.id).toBe(3)
  expect(findPartnerByIdentity([archived], identity)?.id).toBe(9)
})

test('companies that stand twice', () => {
  // Records 4 and 5 both lack a name, which must not make them a pair.
  const groups = findDuplicateCompanyGroups([...partners, { id: 4 }, { id: 5 }])
  expect(groups.map((group) => group.map(({ id }) => id))).toEqual([[1, 2]])
})

test('a company keeps its key when it is asked for under another record', () => {
  const withoutKey = { id: 1, companyName: 'A' }
  const principals = [
    { id: 2, companyName: 'A', email: 'other@x.ch', encryptionKey: 'wrong' },
    { id: 3, companyName: ' a', encryptionKey: 'key' },
  ]
  // Record 1 has no key and record 2 has another email. Record 3 has no email, which counts as
  // agreement.
  expect(findPartnerEncryptionKey('A', 'a@x.ch', [withoutKey], principals)).toBe('key')
  expect(
    findPartnerEncryptionKey('', 'a@x.ch', [{ encryptionKey: 'x' }], principals),
  ).toBeUndefined()
})
