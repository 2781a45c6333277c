/*
 * Checks how a name read from a document is brought to the spelling of the address book, and how a
 * job finds its insurer by a present or former name.
 */
import { expect, test } from 'vitest'
import { findInsurer, isZurichInsurer, matchInsurerName } from './insurerNames'

const INSURERS = ['AXA', 'Zürich', 'Zürich Versicherung', 'VZ'].map((companyName) => ({
  companyName,
}))

test.each([
  ['ZURICH  Versicherung', 'Zürich Versicherung'],
  ['Zurich Insurance Group', 'Zürich'],
  ['Axa Winterthur', 'AXA'],
  ['ax', 'ax'],
  ['vz', 'VZ'],
  [' Neue Kasse ', 'Neue Kasse'],
  [undefined, ''],
])('%j read from a document means %j', (scanned, name) => {
  // An equal name goes before a contained one, so "Zürich Versicherung" wins although "Zürich"
  // stands earlier in the list. "ax" is too short to be searched for in others, while "vz" is
  // equal.
  expect(matchInsurerName(scanned, INSURERS)).toBe(name)
})

test('Zurich is known by its beginning', () => {
  expect(isZurichInsurer('ZÜRICH Versicherungs-Gesellschaft')).toBe(true)
  expect(isZurichInsurer('Neue Zürich')).toBe(false)
})

test('older jobs still find an insurer that was renamed', () => {
  const insurers = [
    { id: 1, companyName: 'Helvetia Versicherungen', formerNames: ['Helvetia'] },
    { id: 2, companyName: 'Smile', archivedAt: 1 },
  ]
  expect(findInsurer('Helvetia', insurers)?.id).toBe(1)
  // An archived insurer isn't found here, even by its exact name.
  expect(findInsurer('Smile', insurers)).toBeUndefined()
  expect(findInsurer(undefined, insurers)).toBeUndefined()
})
