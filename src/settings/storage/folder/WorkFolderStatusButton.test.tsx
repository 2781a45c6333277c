/*
 * Renders the header button against a host in memory and checks its title, or that there is no
 * button. Each row sets the permission the host reports and the fields of the store that differ
 * from its initial state.
 */
import { cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../../host/testing/memoryVaultFs'
import { useWorkFolder } from '../../../vault/useWorkFolder'
import { WorkFolderStatusButton } from './WorkFolderStatusButton'

afterEach(() => {
  cleanup()
  Object.assign(window, { zelvanoHost: undefined })
})

test.each([
  ['nothing while all is well', 'granted', { waiting: 0 }, null],
  ['nothing while a save is just being written', 'granted', { waiting: 3 }, null],
  ['what waits', 'granted', { waiting: 3, isReached: false }, '3 Änderungen warten'],
  ['what fails alone', 'granted', { waiting: 1, failed: 1 }, '1 Änderung wartet'],
  ['a missing choice', 'none', {}, 'Speicherort fehlt'],
  ['a drive that is away', 'denied', { waiting: 3, isReached: false }, 'Dateizugriff erneut'],
] as const)('the header shows %s', async (_, state, folder, label) => {
  const path = state === 'none' ? null : 'N:/Zelvano'
  const fs = {
    ...createMemoryVaultFs(),
    queryState: async () => ({ status: 200, body: { state, path } }),
    getStoredPath: async () => ({ status: 200, body: { path } }),
  }
  // Set before rendering, because the button asks the host as soon as it is mounted.
  Object.assign(window, { zelvanoHost: { fs } })
  // true replaces the whole state, so nothing is carried over from the row before.
  useWorkFolder.setState({ ...useWorkFolder.getInitialState(), ...folder }, true)
  render(<WorkFolderStatusButton />)
  // Waits for that first read. Otherwise a missing button could merely mean that nothing was known
  // yet.
  await vi.waitFor(() => expect(useWorkFolder.getState().permission).toBe(state))
  if (label)
    expect(await screen.findByRole('button')).toHaveProperty(
      'title',
      expect.stringContaining(label),
    )
  else expect(screen.queryByRole('button')).toBeNull()
})
