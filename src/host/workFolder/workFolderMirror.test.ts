import { afterEach, expect, test, vi } from 'vitest'
import { attachWorkFolderMirror, workFolderMirror } from './workFolderMirror'

afterEach(() => {
  attachWorkFolderMirror(null)
  vi.restoreAllMocks()
})

test('the mirror is loaded once, on first use, and again after a failure', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const unattached = await workFolderMirror()
  const real = { ...unattached }
  const load = vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(real)
  attachWorkFolderMirror(load)
  expect(load).not.toHaveBeenCalled()
  expect(await workFolderMirror()).toBe(unattached)
  expect(await Promise.all([workFolderMirror(), workFolderMirror()])).toEqual([real, real])
  expect(await workFolderMirror()).toBe(real)
  expect(load).toHaveBeenCalledTimes(2)
})
