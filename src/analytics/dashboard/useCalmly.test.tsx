/*
 * Runs the hook on small zustand stores under fake timers, so that the pause between two shown
 * states can be counted to the millisecond. Each test puts the real timers back at its end.
 */
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { create } from 'zustand'
import { useCalmly } from './useCalmly'

test('a list that changes all the time is followed once a second, up to its last change', () => {
  vi.useFakeTimers()
  const useCount = create(() => ({ count: 0 }))
  const seen = new Set<number>()
  const { result } = renderHook(() => {
    const list = useCalmly(useCount)
    seen.add(list.count)
    return list
  })
  for (let count = 1; count <= 25; count += 1) {
    act(() => {
      useCount.setState({ count })
      vi.advanceTimersByTime(100)
    })
  }
  // Count n is set at (n - 1) * 100 ms. The 1 shows at once and the next change waits until 1000
  // ms, when 10 is the latest; then 20 shows at 2000 ms. The loop ends at 2500 ms, so 25 still
  // waits.
  expect([...seen]).toEqual([0, 1, 10, 20])
  act(() => void vi.advanceTimersByTime(1000))
  expect(result.current.count).toBe(25)
  vi.useRealTimers()
})

test('the whole list does not wait for the pause after its first half', () => {
  vi.useFakeTimers()
  const useCount = create(() => ({ count: 0, isIncomplete: false }))
  const { result } = renderHook(() => useCalmly(useCount))
  for (const isIncomplete of [true, false]) {
    act(() => {
      // Half a list is shown without starting the pause, so the whole one shows within the next
      // 100 ms.
      useCount.setState({ count: isIncomplete ? 500 : 1500, isIncomplete })
      vi.advanceTimersByTime(100)
    })
  }
  expect(result.current.count).toBe(1500)
  vi.useRealTimers()
})

test('what somebody has just done does not wait for the pause, what follows does', () => {
  vi.useFakeTimers()
  const useCount = create(() => ({ count: 0 }))
  const { result } = renderHook(() => useCalmly(useCount))
  const change = (count: number) => act(() => useCount.setState({ count }))
  change(1)
  act(() => void vi.advanceTimersByTime(10))
  change(2)
  expect(result.current.count).toBe(1)
  document.body.click()
  change(3)
  expect(result.current.count).toBe(3)
  // The change that waited for the pause is shown already.
  expect(vi.getTimerCount()).toBe(0)
  // The press was used up by the change to 3.
  change(4)
  expect(result.current.count).toBe(3)
  vi.useRealTimers()
})
