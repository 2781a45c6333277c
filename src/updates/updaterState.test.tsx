/*
 * Feeds statuses into the updater store and asks after each whether the toast would show. The
 * steps of the first test build on one another through the store and sessionStorage; the second
 * test empties both before it begins.
 */
import { expect, test } from 'vitest'
import type { UpdaterStatus } from '../host/updaterStatus'
import { dismissUpdate, isToastShown, takeStatus, useUpdater } from './updaterState'

const available = (version: string): UpdaterStatus => ({
  phase: 'available',
  version,
  releaseNotes: '',
})
const error = (message: string): UpdaterStatus => ({ phase: 'error', message })
const isShown = () => isToastShown(useUpdater.getState())

test('the toast speaks only of updates, and keeps silent of one that was put off', () => {
  const steps: [UpdaterStatus | 'later', boolean][] = [
    [{ phase: 'checking' }, false],
    // A check in the background that never found anything.
    [error('ENOTFOUND'), false],
    [available('4.26.70'), true],
    [error('ECONNRESET'), true],
    [available('4.26.70'), true],
    ['later', false],
    [{ phase: 'downloading', percent: 1 }, false],
    [{ phase: 'ready', version: '4.26.70' }, false],
    [available('4.26.71'), true],
    ['later', false],
    [available('4.26.71'), false],
  ]
  for (const [step, expected] of steps) {
    if (step === 'later') dismissUpdate()
    else takeStatus(step)
    // The step stands on both sides only so that a failure names it.
    expect([step, isShown()]).toEqual([step, expected])
  }
})

test('whoever finds himself in the version before is told why', () => {
  sessionStorage.clear()
  // True replaces the state instead of merging. Otherwise dismissed would still be set from the
  // test above and hide the toast.
  useUpdater.setState(useUpdater.getInitialState(), true)
  takeStatus(error('UPDATE_NOT_STARTED: 4.26.70'))
  expect(isShown()).toBe(true)
})
