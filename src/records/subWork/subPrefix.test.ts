/*
 * Checks which texts pass as a prefix, and that one already in use is not given out again.
 */
import { expect, test, vi } from 'vitest'
import { generateUniqueSubPrefix, isValidSubPrefix } from './subPrefix'

test('a prefix has three capital letters and is no other partner’s', () => {
  // A random value of 0 picks A each time, so every attempt gives SUB-AAA- and the second call
  // runs out of them.
  const letters = vi.spyOn(Math, 'random').mockReturnValue(0)
  expect(generateUniqueSubPrefix([undefined])).toBe('SUB-AAA-')
  expect(() => generateUniqueSubPrefix(['SUB-AAA-'])).toThrow('unique')
  letters.mockRestore()
  expect(isValidSubPrefix(generateUniqueSubPrefix([]))).toBe(true)
  for (const text of ['SUB-AB1-', 'sub-abc-', 'SUB-ABCD-', 'XSUB-ABC-'])
    expect(isValidSubPrefix(text)).toBe(false)
})
