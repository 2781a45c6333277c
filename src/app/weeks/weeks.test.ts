import 'fake-indexeddb/auto'
import { expect, test } from 'vitest'
import { PLACES, runWeek } from './runWeek'

/** More of them, and any others: `ZELVANO_DEVICE_WEEKS=50 ZELVANO_DEVICE_SEED=7`. */
const { ZELVANO_DEVICE_WEEKS: wanted, ZELVANO_DEVICE_SEED: seedText } = process.env
const first = Number(seedText ?? 10)
const end = first + Number(wanted ?? 1)
const length = wanted ? {} : { steps: 16 }

/** The same seed always plays the same week, but a busy machine may take long for it. */
const timeout = (end - first) * 120_000

/** Who changes nothing here needs no third one each time. */
const places = PLACES.filter((place) => wanted || place !== 'a cloud without copies')

test.each(places)(
  'after a week with %s all devices agree, and nothing is lost',
  { timeout },
  async (place) => {
    for (let seed = first; seed < end; seed += 1) {
      expect({ seed, faults: await runWeek(seed, { place, ...length }) }).toEqual({
        seed,
        faults: [],
      })
    }
  },
)
