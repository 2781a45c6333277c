import type { TextTable } from '../locales/types'
import { fillPlaceholders } from '../utils/fillPlaceholders'

export type WorkDone = {
  done: number
  total: number
  /** Milliseconds since 1970. */
  beganAt: number
}

const MINUTE_MS = 60_000

/** Before that, the first items say nothing about the others. */
const SURE_AFTER_MS = 3_000

/** Empty as long as nobody can tell. */
export function writeTimeLeft({ done, total, beganAt }: WorkDone, t: TextTable, now = Date.now()) {
  const spent = now - beganAt
  if (done <= 0 || done >= total || spent < SURE_AFTER_MS) return ''
  const minutes = ((spent / done) * (total - done)) / MINUTE_MS
  return minutes < 1
    ? t.timeLeftSoon
    : fillPlaceholders(t.timeLeftMinutes, { n: Math.round(minutes) })
}
