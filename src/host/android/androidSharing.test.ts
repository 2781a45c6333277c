import { mkdtemp, readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { downloadBlobs, downloadText, openBlob } from '../downloads'
import { createPhoneStandIn } from '../testing/phoneStandIn'
import { fileUriToPath } from './androidSharing'

const share = vi.fn()
let folder: string

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'share-'))
  const phone = createPhoneStandIn(folder)
  vi.stubGlobal('window', {
    Capacitor: { ...phone, Plugins: { ...phone.Plugins, Share: { share } } },
  })
})

afterEach(async () => {
  vi.unstubAllGlobals()
  share.mockReset()
  await rm(folder, { recursive: true })
})

test.each([
  ['Rechnung: RE-001/2025?.pdf', 'Rechnung_ RE-001_2025_.pdf'],
  ['..hidden', '_hidden'],
])('«%s» is shared as «%s»', async (filename, name) => {
  await downloadText('Grüsse', filename)
  const request = share.mock.calls[0]?.[0]
  expect(request).toMatchObject({ title: name, dialogTitle: name })
  expect(await readFile(fileURLToPath(request.url), 'utf8')).toBe('Grüsse')
})

test('several files go in one share, each with its own content', async () => {
  const blobs = ['a', 'b', 'c'].map((text) => new Blob([text]))
  const names = ['1.pdf', '1.pdf', '2.pdf']
  await downloadBlobs(blobs.map((blob, index) => ({ blob, filename: names[index] ?? '' })))
  const request = share.mock.calls[0]?.[0]
  expect(request).toMatchObject({ title: '1.pdf, 1 (2).pdf, 2.pdf', dialogTitle: '3 Dateien' })
  const contents = request.files.map((uri: string) => readFile(fileURLToPath(uri), 'utf8'))
  expect(await Promise.all(contents)).toEqual(['a', 'b', 'c'])
  await downloadBlobs([])
  expect(share).toHaveBeenCalledTimes(1)
})

test('closing the sheet is no failure, everything else is', async () => {
  share.mockRejectedValueOnce(new Error('Share canceled'))
  await openBlob(new Blob(['a']), 'a.pdf')
  share.mockRejectedValueOnce(new Error('No app'))
  await expect(openBlob(new Blob(['a']), 'a.pdf')).rejects.toThrow('No app')
})

test.each([
  ['file:///data/a%20b.pdf', '/data/a b.pdf'],
  ['file:///data/50%.pdf', '/data/50%.pdf'],
  ['file://data/a%20b', 'data/a%20b'],
  ['content://a/b', undefined],
])('the path of %s is %s', (uri, path) => {
  expect(fileUriToPath(uri)).toBe(path)
})
