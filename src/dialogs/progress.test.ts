/*
 * Checks that `workThrough` goes on after a failure and throws at its end, and that stopping ends
 * it before the next item.
 */
import { expect, test, vi } from 'vitest'
import { progressTarget, workThrough } from './progress'

test('what fails is told at the end, and the others still get their turn', async () => {
  // The failure is expected, so its log entry is kept out of the test output.
  vi.spyOn(console, 'error').mockReturnValue()
  const done: string[] = []
  const work = workThrough('Saving', ['a', 'b', 'c'], async (item) => {
    if (item === 'b') throw new Error('b is broken')
    done.push(item)
  })
  await expect(work).rejects.toThrow('b is broken')
  expect(done).toEqual(['a', 'c'])
  expect(progressTarget.get()).toBeNull()
})

test('the user can stop it', async () => {
  const done: string[] = []
  await workThrough('Saving', ['a', 'b', 'c'], async (item) => {
    done.push(item)
    // Stops while 'b' is in work: 'b' still counts as done, 'c' never starts, and the promise
    // resolves.
    if (item === 'b') progressTarget.get()?.stop()
  })
  expect(done).toEqual(['a', 'b'])
})
