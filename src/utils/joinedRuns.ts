import { withKeyedLock } from './keyedLock'

/** Runs that have not begun, so what is written before they do is in them. */
const waitingRuns = new Map<string, Promise<unknown>>()

/**
 * Runs the action, one run at a time for each key; who asks while one waits joins it. So an action
 * has to read what it works on itself, and gets the same result for everybody.
 */
export function joinRun<Result>(key: string, action: () => Promise<Result>) {
  const waiting = waitingRuns.get(key)
  if (waiting) return waiting as Promise<Result>
  const run = withKeyedLock(key, () => {
    waitingRuns.delete(key)
    return action()
  })
  waitingRuns.set(key, run)
  return run
}
