import { expect, test, vi } from 'vitest'
import { hideBootSplash } from './hideBootSplash'

test('nothing can be pressed before the question that the first screen begins with is there', async () => {
  vi.useFakeTimers()
  document.body.innerHTML = '<div id="boot-splash"></div><i data-dialog-loading></i>'
  hideBootSplash()
  await vi.advanceTimersByTimeAsync(10_000)
  expect(document.getElementById('boot-splash')?.className).toBe('')
  document.querySelector('i')?.setAttribute('role', 'dialog')
  await vi.advanceTimersByTimeAsync(1000)
  expect(document.getElementById('boot-splash')).toBeNull()
  vi.useRealTimers()
  document.body.replaceChildren()
})
