/*
 * Checks the way of a subcontractor through the form: the defaults he starts with, what is
 * trimmed, dropped or kept on saving, and which prefixes are refused. The share that the workshop
 * keeps is checked here as well.
 */
import { expect, test } from 'vitest'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { getKeptPercentage } from '../../subcontracting/terms/keptPercentage'
import { checkPrefix, finishSubcontractor, startSubcontractor } from './subcontractorForm'

test('a new subcontractor works with the application and may do all; a stored one only what he may', () => {
  expect(startSubcontractor({})).toMatchObject({
    hasZelvano: true,
    permissions: { canCreateRapports: true, canEditRapport: true },
    defaultPaymentModel: { type: 'percentage', subGetsConsumables: true },
    parkPaymentModel: { type: 'percentage', percentage: 90 },
  })
  // An id alone makes him a stored one, so the missing permissions are read as not granted.
  expect(startSubcontractor({ id: 1 })).toMatchObject({
    hasZelvano: false,
    permissions: { canCreateRapports: false, canEditRapport: false },
  })
})

// The rest to 100 isn't cut off at zero: 150 leaves -50.
test.each([
  [80, 20],
  [33.3, 66.7],
  [150, -50],
])('of %d %% for the subcontractor the workshop keeps %d %%', (percentage, kept) =>
  expect(getKeptPercentage(percentage)).toBe(kept),
)

const before: SubcontractorRecord = {
  id: 1,
  companyName: 'Huber',
  email: 'a@b.ch',
  encryptionKey: 'PDR-old',
  keyConfirmedAt: '2026-01-01',
  assignedRapportCounter: 7,
}

test('another key must be confirmed again, and what the form does not show stays', () => {
  // The blank email is trimmed to nothing and must vanish from the saved record, while the note
  // only loses its outer blanks.
  const form = { ...startSubcontractor(before), email: ' ', notiz: ' Ruft an ' }
  const saved = finishSubcontractor(form, before)
  expect(saved).toMatchObject({
    keyConfirmedAt: '2026-01-01',
    assignedRapportCounter: 7,
    notiz: 'Ruft an',
  })
  expect(saved).not.toHaveProperty('email')
  // The confirmation goes only when the key differs from the one in `before`; the first save above
  // kept the same key.
  expect(finishSubcontractor({ ...form, encryptionKey: 'PDR-new' }, before)).not.toHaveProperty(
    'keyConfirmedAt',
  )
})

// A full share of 100 is stored as no value at all, and a negative one is raised to 0.
test.each([
  [100, undefined],
  [-5, 0],
  [99.5, 99.5],
])('a share of %d %% of the consumables is stored as %s', (share, stored) => {
  const form = startSubcontractor(before)
  const defaultPaymentModel = { ...form.defaultPaymentModel, consumablesSharePct: share }
  expect(
    finishSubcontractor({ ...form, defaultPaymentModel }, before).defaultPaymentModel
      ?.consumablesSharePct,
  ).toBe(stored)
})

test('a prefix belongs to one subcontractor, be he archived', () => {
  // Row 1 is in the list itself and is skipped by its id. Row 2 is archived but still holds its
  // prefix, so it can't be given away again.
  const others = [before, { id: 2, assignedRapportPrefix: 'SUB-ABC-', archivedAt: 1 }]
  const check = (assignedRapportPrefix: string) =>
    checkPrefix({ id: 1, assignedRapportPrefix }, others)
  expect(check('SUB-ABC-')).toBe('subPrefixCollision')
  expect(check('SUB-AB1-')).toBe('subPrefixInvalid')
  expect(check('SUB-ABD-')).toBeUndefined()
  // Having no prefix is allowed, so an empty one is neither invalid nor taken.
  expect(check('')).toBeUndefined()
})
