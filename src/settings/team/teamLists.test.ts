/*
 * Checks the list functions on plain settings objects, without a store: who becomes the default,
 * and how rates are kept.
 */
import { expect, test } from 'vitest'
import type { AppSettings } from '../../records/types/settings'
import { addPerson, removePerson, setRate } from './teamLists'

test('the first of the removal list is printed by default, and the next one after him', () => {
  const field = 'demontageTechnicians'
  let team: AppSettings = addPerson(addPerson({}, field, 'Kunde'), field, 'Anna')
  expect(team.defaultDemontageTechniker).toBe('Kunde')
  // Differs in case and trailing space alone, so it is the same person and the list stays at two.
  team = addPerson(team, field, 'ANNA ')
  expect(team.demontageTechnicians).toEqual(['Kunde', 'Anna'])
  team = removePerson(team, field, 0)
  expect(team.defaultDemontageTechniker).toBe('Anna')
  // With nobody left, the default becomes an empty string and not a leftover name.
  expect(removePerson(team, field, 0).defaultDemontageTechniker).toBe('')
})

test('a rate serves every spelling of a name and outlives its removal', () => {
  let team = setRate({ technicians: ['Anna'] }, 'technicianPayoutPercent', ' Anna', 60)
  // The removal takes Anna off the list, but her 60 stays under the normalized key.
  team = removePerson(team, 'technicians', 0)
  expect(team.technicianPayoutPercent).toEqual({ anna: 60 })
  expect(
    setRate(team, 'technicianPayoutPercent', 'ANNA', undefined).technicianPayoutPercent,
  ).toEqual({})
})
