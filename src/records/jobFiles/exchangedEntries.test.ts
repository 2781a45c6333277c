/*
 * Plays through what becomes of a vehicle entry when a report comes back: each case gives the last
 * common state, the own and the reported one, then the expected mix and the labels in dispute.
 * Both functions get the same sides, since they must agree on what was taken.
 */
import { expect, test } from 'vitest'
import type { Vehicle } from '../types/estimate'
import { findDisputedEntries, mixEntries } from './exchangedEntries'

const plate = (licensePlate: string): Vehicle => ({ licensePlate })
const extra = (customFieldLabel: string, customFieldValue: string): Vehicle => ({
  customFieldLabel,
  customFieldValue,
})

// An entry is taken if it is filled there and here either empty or unchanged. A blank counts as
// empty. In the last case 'Nr.: 1' and 'Flotte: 2' both differ from 'Flotte: 1', so name and value
// stay together and are disputed once.
test.each<[string, Vehicle | undefined, Vehicle, Vehicle, Vehicle, string[]]>([
  ['that only he changed is his', plate('ZH 1'), plate('ZH 1'), plate('ZH 2'), plate('ZH 2'), []],
  [
    'that was only changed here stays',
    plate('ZH 1'),
    plate('ZH 2'),
    plate('ZH 1'),
    plate('ZH 2'),
    [],
  ],
  [
    'that both changed stays and is named',
    plate('ZH 1'),
    plate('ZH 2'),
    plate('ZH 3'),
    plate('ZH 2'),
    ['licensePlate'],
  ],
  [
    'that both changed alike is settled',
    plate('ZH 1'),
    plate('ZH 2'),
    plate('ZH 2'),
    plate('ZH 2'),
    [],
  ],
  ['that is empty there stays', plate('ZH 1'), plate('ZH 1'), plate(' '), plate('ZH 1'), []],
  ['that is empty here is filled', plate('ZH 1'), plate(''), plate('ZH 1'), plate('ZH 1'), []],
  [
    'that differs stays where nobody knows who changed it',
    undefined,
    plate('ZH 1'),
    plate('ZH 2'),
    plate('ZH 1'),
    ['licensePlate'],
  ],
  [
    'with a name of its own goes with it',
    extra('Flotte', '1'),
    extra('Flotte', '1'),
    extra('Halter', '2'),
    extra('Halter', '2'),
    [],
  ],
  [
    'whose name alone was changed here stays as a whole',
    extra('Flotte', '1'),
    extra('Nr.', '1'),
    extra('Flotte', '2'),
    extra('Nr.', '1'),
    ['customFieldLabel'],
  ],
])('an entry %s', (_, before, own, reported, vehicle, disputed) => {
  // Without a common state this stays undefined, which differs from a state with an empty vehicle.
  const sides = {
    before: before && { vehicle: before },
    own: { vehicle: own },
    reported: { vehicle: reported },
  }
  expect(mixEntries(sides).vehicle).toEqual(vehicle)
  expect(findDisputedEntries(sides).map(({ label }) => label)).toEqual(disputed)
})
