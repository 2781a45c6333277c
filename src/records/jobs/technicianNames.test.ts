/*
 * Checks how technician names are merged: upper and lower case and outer spaces make no
 * difference, and null reports that nothing changed.
 */
import { expect, test } from 'vitest'
import {
  addNewTechnicianNames,
  addTypedTechnicians,
  dedupeTechnicianNames,
  technicianNamesNotIn,
} from './technicianNames'

test('typed names join the job once, in the spelling that is known', () => {
  // 'anna' is in the job already, 'BEAT' takes the known spelling, and 'Cem' is new and stays as
  // typed.
  expect(addTypedTechnicians('anna, BEAT, Cem', ['Anna'], ['Beat'])).toEqual([
    'Anna',
    'Beat',
    'Cem',
  ])
  expect(addTypedTechnicians(' anna ', ['Anna'], [])).toBeNull()
})

test('the settings learn neither the customer nor the owner', () => {
  expect(technicianNamesNotIn('Anna, Beat, beat', 'ANNA')).toEqual(['Beat'])
  // The placeholder for the customer and the owner's name drop out, and the new name is stored
  // without its spaces.
  expect(
    addNewTechnicianNames(['Anna'], ['Kunde', 'Otto Muster', ' Beat '], 'otto muster'),
  ).toEqual(['Anna', 'Beat'])
  expect(addNewTechnicianNames(undefined, ['Kunde'])).toBeNull()
})

test('the first spelling of a doubled name stays', () => {
  expect(dedupeTechnicianNames(['Anna', 'anna ', '', 'Beat'])).toEqual(['Anna', 'Beat'])
  expect(dedupeTechnicianNames(['Anna'])).toBeNull()
})
