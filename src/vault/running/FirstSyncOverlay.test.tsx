/*
 * Checks when the overlay of the first reading appears, when it lets the user go, and when it
 * stays away. Each test puts a `firstSync` into the shared store, renders, and moves the faked
 * timeout past the delay of the overlay.
 */
import 'fake-indexeddb/auto'
import { act, cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { FirstSyncOverlay } from './FirstSyncOverlay'
import { useFolderRead } from './folderRead'

afterEach(() => {
  cleanup()
  vi.useRealTimers()
  // The stores outlive a test; `true` replaces the whole state instead of merging into it.
  useFolderRead.setState(useFolderRead.getInitialState(), true)
  useSettings.setState(useSettings.getInitialState(), true)
})

test('whoever has answered about the settings of the business may begin before the first job is here', () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  useFolderRead.setState({ firstSync: { phase: 'walking', processed: 0, total: 0 } })
  render(<FirstSyncOverlay />)
  act(() => void vi.advanceTimersByTime(1000))
  expect(screen.getByRole('dialog')).toBeTruthy()
  // Neither a job nor an answer about the settings is here, so the dialog has no way out yet.
  expect(screen.queryByRole('button')).toBeNull()
  act(() => void storeSettings((now) => ({ ...now, lastImportedPrimaryDeviceId: 'pdr-boss' })))
  act(() => screen.getByRole('button').click())
  expect(screen.queryByRole('dialog')).toBeNull()
})

test('whoever stands in a list by then keeps his place', () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  useFolderRead.setState({ firstSync: { phase: 'walking', processed: 0, total: 0 } })
  render(
    <>
      <main>
        <button type="button">ARB-007</button>
      </main>
      <FirstSyncOverlay />
    </>,
  )
  // Focus inside `main` counts as being at work. When the timeout fires, the overlay clears
  // `firstSync` instead of opening a dialog that would take the focus.
  screen.getByRole('button').focus()
  act(() => void vi.advanceTimersByTime(1000))
  expect(screen.queryByRole('dialog')).toBeNull()
  expect(document.activeElement?.textContent).toBe('ARB-007')
})
