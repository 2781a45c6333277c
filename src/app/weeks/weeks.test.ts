import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { PLACES, runWeek } from './runWeek'

/** Any others: `ZELVANO_DEVICE_WEEKS=50`, from a seed on: `ZELVANO_DEVICE_SEED=7`. */
const WEEKS = Number(process.env.ZELVANO_DEVICE_WEEKS ?? 1)
const FIRST = Number(process.env.ZELVANO_DEVICE_SEED ?? 1)

test.each(PLACES)('after a week with %s all devices agree, and nothing is lost', async (place) => {
  for (let seed = FIRST; seed < FIRST + WEEKS; seed += 1) {
    expect({ seed, faults: await runWeek(seed, { place }) }).toEqual({ seed, faults: [] })
  }
})
