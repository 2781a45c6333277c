import { expect, test } from 'vitest'
import { de } from '../locales/de'
import { writeTimeLeft } from './writeTimeLeft'

test.each([
  [{ done: 0, spent: 60_000 }, ''],
  [{ done: 5, spent: 1_000 }, ''],
  [{ done: 100, spent: 60_000 }, 'noch etwa 9 Min.'],
  [{ done: 990, spent: 60_000 }, 'noch weniger als eine Minute'],
  [{ done: 1000, spent: 60_000 }, ''],
])('of 1000 items with %o the rest takes «%s»', ({ done, spent }, text) => {
  expect(writeTimeLeft({ done, total: 1000, beganAt: 0 }, de.t, spent)).toBe(text)
})
