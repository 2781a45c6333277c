/*
 * Merges principals 2 and 3 into 1, then moves a job's references from 2 to 1, checking what
 * changes and what must come back as the very same object.
 */
import { expect, test } from 'vitest'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import { changePrincipals, mergeAuftraggeber } from './mergeAuftraggeber'

const rows: AuftraggeberRecord[] = [
  { id: 1, companyName: 'Meier', actualRapportPrefix: 'SUB-ABC-', subRapportCounter: 3 },
  {
    id: 2,
    updatedAt: 5,
    actualRapportPrefix: 'SUB-ABC-',
    subRapportCounter: 7,
    permissions: { canCreateRapports: false },
    pendingDelegations: [{ delegationId: 'a' }, { delegationId: 'b', usedAt: '2026' }],
  },
  { id: 3, updatedAt: 9, permissions: { canCreateRapports: true }, lastPaymentTermsDays: 10 },
  { id: 4, companyName: 'Other' },
]

test('what only a merged principal has is kept, and its numbers go on after the highest', () => {
  const [kept, ...others] = mergeAuftraggeber(rows, 1, { email: 'a@b.ch' }, [2, 3])
  // Record 3 is newer than 2 (9 against 5), so its permissions win. The counter is the higher of 3
  // and 7 under the shared prefix, and delegation `b` stays out because it is used.
  expect(kept).toMatchObject({
    id: 1,
    companyName: 'Meier',
    email: 'a@b.ch',
    subRapportCounter: 7,
    permissions: { canCreateRapports: true },
    lastPaymentTermsDays: 10,
    pendingDelegations: [{ delegationId: 'a' }],
  })
  expect(others.map(({ isActive }) => isActive)).toEqual([false, false, undefined])
  expect(others[2]).toBe(rows[3])
})

test('a job follows its principal in every place that names it', () => {
  const job = {
    id: 'a',
    subJobOrigin: { auftraggeberId: 2 },
    customerSnapshot: { id: 2, _auftraggeberSource: 2 },
    estimatePayload: { subJobOrigin: { auftraggeberId: 2 }, customerId: 2 },
  }
  // Only `auftraggeberId` and `_auftraggeberSource` are replaced, at any depth; `id` and
  // `customerId` also hold 2 but are no principal fields.
  expect(changePrincipals(job, (id) => (id === 2 ? 1 : id))).toEqual({
    id: 'a',
    subJobOrigin: { auftraggeberId: 1 },
    customerSnapshot: { id: 2, _auftraggeberSource: 1 },
    estimatePayload: { subJobOrigin: { auftraggeberId: 1 }, customerId: 2 },
  })
  // Nothing in the job names 3, so no copy is made.
  expect(changePrincipals(job, (id) => (id === 3 ? 1 : id))).toBe(job)
})
