/*
 * Runs tellWrongClock against a folder in memory whose file times can be shifted, and reads the
 * outcome from the toasts that were added.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { formatDate } from '../../engine/format'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import { deviceFilePath } from '../../host/workFolder/workFolderLayout'
import { getDeviceId } from '../../storage/deviceIdentity'
import { toastManager } from '../../ui/toasts'
import { createStorage } from '../../utils/testing/createStorage'
import { tellWrongClock } from './tellWrongClock'

afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

test('a clock that differs from that of the folder is told, with both days when it is far off', async () => {
  const fs = createMemoryVaultFs()
  // Kept before it is replaced, or the new function would call itself.
  const list = fs.listVaultDir
  let isBehindBy = 0
  fs.listVaultDir = async (request) => {
    const reply = await list(request)
    for (const entry of reply.body.entries ?? []) entry.mtimeMs -= isBehindBy
    return reply
  }
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  vi.stubGlobal('localStorage', createStorage({ xqb_pdr_device_id: 'pdr-hall' }))
  const tell = vi.spyOn(toastManager, 'add')
  // This device has no file in the folder yet, so there is nothing to compare.
  expect(await tellWrongClock(Date.now())).toBe(false)
  await writeVaultRelative(deviceFilePath(getDeviceId()), '{}')
  // Each round finds the file and gives true, but 5 minutes lie within the tolerated ten: three
  // rounds, two toasts. 75 minutes are told as minutes, 400 days as two dates.
  for (const minutes of [5, 75, 400 * 24 * 60]) {
    isBehindBy = minutes * 60_000
    expect(await tellWrongClock(Date.now())).toBe(true)
  }
  expect(tell.mock.calls.map(([{ title }]) => title)).toEqual([
    expect.stringContaining(' 75 '),
    expect.stringContaining(formatDate(new Date())),
  ])
})
