/*
 * Runs weeks from consecutive seeds, starting at a random one, and expects no faults from any.
 */
import { expect, test } from 'vitest'
import { runWeek } from './weeks/runWeek'

const WEEKS = Number(process.env.ZELVANO_TEST_WEEKS ?? 300)

test('after any week three devices agree, and nobody has lost an entry unasked', () => {
  const first = Math.floor(Math.random() * 2 ** 31)
  for (let seed = first; seed < first + WEEKS; seed += 1) {
    // Calm weeks have an old device too: seed 8 gives both, seed 4 only the device.
    const kind = { hasOldDevice: seed % 4 === 0, isCalm: seed % 8 === 0 }
    const faults = runWeek(seed, kind)
    // Seed and kind stand on both sides so that a failure names its week.
    expect({ seed, kind, faults }).toEqual({ seed, kind, faults: [] })
  }
})

test('money of a garage that moves between the bills for its cars is never lost or doubled', () => {
  const first = Math.floor(Math.random() * 2 ** 31)
  // By default 300 / 5 = 60 weeks.
  for (let seed = first; seed < first + WEEKS / 5; seed += 1) {
    const kind = { isOfGarage: true, isCalm: true }
    const faults = runWeek(seed, kind)
    expect({ seed, kind, faults }).toEqual({ seed, kind, faults: [] })
  }
})
