/*
 * Hands one listing of a file to lookAt again and again, with the clock given as a number, so that
 * nothing has to wait.
 */
import { expect, test } from 'vitest'
import { lookAt } from './seenFiles'

/**
 * A multiple of 1000, which lookAt takes for a time without milliseconds.
 */
const SECOND = 1_700_000_000_000

test('a file that may change again within the same second is read once more', () => {
  const file = { relativePath: 'x', isFile: true, isDir: false, mtimeMs: SECOND, size: 9 }
  const first = lookAt(file, undefined, SECOND)
  expect(first?.isSettled).toBe(false)
  const second = lookAt(file, first, SECOND + 30_000)
  expect(second?.isSettled).toBe(true)
  expect(lookAt(file, second, SECOND + 60_000)).toBeUndefined()
  expect(lookAt({ ...file, size: 10 }, second, SECOND + 60_000)).toBeDefined()
  // A disk tells the millisecond.
  expect(lookAt({ ...file, mtimeMs: SECOND + 1 }, undefined, SECOND)?.isSettled).toBe(true)
})
