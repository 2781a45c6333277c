/*
 * Checks downloadAll on a simulated Android phone, where one of three documents fails.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { downloadBlobs } from '../../host/downloads'
import { downloadAll } from './downloadAll'

vi.mock('../../host/downloads', () => ({ downloadBlobs: vi.fn() }))
afterEach(() => vi.unstubAllGlobals())

const pdf = async (id: string) => {
  if (id === 'broken') throw new Error('Foto fehlt')
  return [{ blob: new Blob([id]), filename: `${id}.pdf` }]
}

test('a phone asks once where the documents are to go, also when one could not be made', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  // With this in place downloadAll collects the files instead of saving them document by document.
  vi.stubGlobal('window', {
    Capacitor: { isNativePlatform: () => true, getPlatform: () => 'android' },
  })
  await expect(downloadAll(['a', 'broken', 'b'], pdf)).rejects.toThrow('Foto fehlt')
  // Each call is reduced to its first argument, the list of files. A second call would mean asking
  // the user twice.
  const [files, ...others] = vi.mocked(downloadBlobs).mock.calls.map(([shared]) => shared)
  expect(files?.map(({ filename }) => filename)).toEqual(['a.pdf', 'b.pdf'])
  expect(others).toEqual([])
})
