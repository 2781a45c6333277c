/*
 * Leaves a job open in the editor, empties both stores as a new window would, and checks where the
 * return leads on either side of the ten-minute lifetime.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { useNavigation } from '../state/navigation'
import { putInEditor, useOpenJob } from '../state/openJob'
import { db } from '../storage/database'
import { rememberPlace, returnToPlace, wasPlaceLeft } from './leftPlace'

afterEach(() => void vi.useRealTimers())

/** As in a new window, after that many minutes. */
function startAnew(minutes: number) {
  useNavigation.setState(useNavigation.getInitialState(), true)
  useOpenJob.setState(useOpenJob.getInitialState(), true)
  // Date alone is faked: the timers that the asynchronous database calls need go on running. 2
  // minutes lie within the ten, 60 beyond them.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + minutes * 60_000 })
}

test.each([
  [2, 'main', 'a'],
  [60, 'dashboard', null],
])('after %i minutes the window begins with "%s"', async (minutes, view, id) => {
  await db.estimates.put({ id: 'a', updatedAt: '1', estimatePayload: {} } as never)
  putInEditor({ currentEstimate: {}, currentEstimateId: 'a' })
  useNavigation.setState({ activeView: 'main' })
  rememberPlace()
  startAnew(minutes)
  await returnToPlace()
  expect(useNavigation.getState().activeView).toBe(view)
  expect(useOpenJob.getState().currentEstimateId).toBe(id)
  expect(wasPlaceLeft()).toBe(false)
})
