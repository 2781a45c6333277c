/*
 * Tests a lazily loaded part inside `Suspense`, with `PartSpinner` as the fallback, on fake
 * timers. One test lets loading fail at first and then succeed, and checks that keys pressed
 * meanwhile reach the fields; the other checks that loading is given up when the page fetched
 * names a different script.
 */
import { act, render, screen } from '@testing-library/react'
import { Suspense, useState } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { LazyPart, lazyPart } from './LazyPart'
import { PartSpinner } from './PartSpinner'

const NO_CONNECTION = new TypeError('Failed to fetch dynamically imported module: /editor.js')

/**
 * Stands for the loaded part. Its first field takes the focus on mounting, and the second one is
 * there for Tab to reach.
 */
function Count() {
  const [count, setCount] = useState('')
  return (
    <>
      <input
        // biome-ignore lint/a11y/noAutofocus: the editor begins in its first field too
        autoFocus
        aria-label="Dellen"
        value={count}
        onChange={(event) => setCount(event.target.value)}
      />
      <input aria-label="grosse" />
    </>
  )
}

/**
 * Looks up the focused element anew for each key, since a key may move the focus. The result tells
 * for each key whether a handler prevented its default.
 */
const press = (...keys: string[]) =>
  keys.map((key) => {
    const event = new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true })
    document.activeElement?.dispatchEvent(event)
    return event.defaultPrevented
  })

// The second test puts a script into the head and stubs `fetch`; neither may reach another test.
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  document.head.replaceChildren()
})

/**
 * The fake clock has to run before the part is rendered, so that waits begun by loading or by the
 * spinner obey `advanceTimersByTimeAsync`.
 */
function renderPart(load: Parameters<typeof lazyPart>[0]) {
  vi.useFakeTimers()
  vi.spyOn(console, 'warn').mockReturnValue()
  const part = lazyPart(load)
  render(
    <Suspense fallback={<PartSpinner className="" />}>
      <LazyPart part={part} />
    </Suspense>,
  )
}

test('a part waits for the connection, and what is typed meanwhile for its fields', async () => {
  let isConnected = false
  renderPart(async () => {
    if (!isConnected) throw NO_CONNECTION
    return Count
  })
  expect(press('Enter')).toEqual([false])
  // Replayed in order: "27" loses its 7 to Backspace and becomes "25", then Tab moves on and "9"
  // lands in the second field.
  press('2', '7', 'Backspace', '5', 'Tab', '9')
  await act(() => vi.advanceTimersByTimeAsync(4000))
  expect(screen.queryByLabelText('Dellen')).toBeNull()
  isConnected = true
  await act(() => vi.advanceTimersByTimeAsync(4000))
  expect(screen.getByLabelText('Dellen')).toHaveProperty('value', '25')
  expect(screen.getByLabelText('grosse')).toHaveProperty('value', '9')
  // With the part in place, keys are no longer held back.
  expect(press('0')).toEqual([false])
})

test('after a newer release the part never comes, which is said', async () => {
  const script = document.head.appendChild(document.createElement('script'))
  script.type = 'module'
  // Nothing is to be loaded here.
  Object.defineProperty(script, 'src', { value: 'http://localhost/assets/index-1.js' })
  // The page names index-2.js while the document runs index-1.js, which is how a newer release
  // shows itself.
  const page = vi.fn(async () => new Response('<script src="/assets/index-2.js"></script>'))
  vi.stubGlobal('fetch', page)
  const load = vi.fn(async () => {
    throw NO_CONNECTION
  })
  vi.spyOn(console, 'error').mockReturnValue()
  renderPart(load)
  // The error is thrown while rendering, and as no error boundary catches it, it comes out of
  // `act`. The single call of `load` shows that nothing was tried again.
  await expect(act(() => vi.advanceTimersByTimeAsync(9000))).rejects.toThrow(NO_CONNECTION)
  expect(load).toHaveBeenCalledTimes(1)
})
