/*
 * Checks with faked time that the question holds back while a job is open, and then covers all the
 * folders that have gathered.
 */
import { expect, test, vi } from 'vitest'
import { showView } from '../../state/navigation'
import { mayReplace, overwriteTarget } from './overwriteQuestion'

test('whoever pauses in a job is asked once he has left it, about all folders together', async () => {
  vi.useFakeTimers()
  try {
    showView('main')
    for (const id of ['a', 'b']) {
      mayReplace({ table: 'estimates', id, folder: id, state: '' })
      // Two minutes in all, and still no question in this view.
      await vi.advanceTimersByTimeAsync(60_000)
    }
    expect(overwriteTarget.get()).toBeNull()
    showView('documents')
    await vi.advanceTimersByTimeAsync(10_000)
    expect(overwriteTarget.get()?.map(({ id }) => id)).toEqual(['a', 'b'])
  } finally {
    vi.useRealTimers()
    overwriteTarget.close()
  }
})
