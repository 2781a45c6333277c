import { afterEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { getOwnLastHeartbeatMs } from '../../host/workFolder/heartbeat'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { toastManager } from '../../ui/toasts'
import { tellWrongClock } from './tellWrongClock'

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

test('a clock that differs from that of the folder is told once', async () => {
  const fs = createMemoryVaultFs()
  const list = fs.listVaultDir
  // The clock of the folder is 75 minutes behind.
  fs.listVaultDir = async (request) => {
    const reply = await list(request)
    for (const entry of reply.body.entries ?? []) entry.mtimeMs -= 75 * 60_000
    return reply
  }
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  const tell = vi.spyOn(toastManager, 'add')
  await tellWrongClock()
  await writeVaultRelative('2026/a', 'x')
  await vi.waitFor(() => expect(getOwnLastHeartbeatMs()).toBeGreaterThan(0))
  await vi.waitFor(async () => {
    await tellWrongClock()
    expect(tell).toHaveBeenCalled()
  })
  await tellWrongClock()
  expect(tell.mock.calls.map(([{ title }]) => title)).toEqual([expect.stringContaining(' 75 ')])
})
