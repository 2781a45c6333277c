/*
 * Runs the folder scan over a tree made of plain strings, with no disk and no database. One helper
 * answers the list and read calls of the scan from a map of paths, another builds the few fields
 * by which a job is matched. The single test covers each way to an owner: record file, last place,
 * and car.
 */
import { expect, it, vi } from 'vitest'
import { shortSha256Hex } from '../../utils/sha256'
import type { FolderTree } from './folderTree'
import { type ScannedJob, scanPhotoFolderTree } from './scanPhotoFolderTree'

const bytesOf = (text: string) => new Uint8Array(new TextEncoder().encode(text))

/** Files by their path, with what stands in them. */
const treeOf = (files: { [path: string]: string }): FolderTree => ({
  async list(path) {
    // The root is asked for as '' and must keep an empty prefix: no path here starts with a slash.
    const prefix = path && `${path}/`
    const below = Object.keys(files).filter((file) => file.startsWith(prefix))
    // Files of one folder share this part of their path, so the set names the folder once.
    const names = new Set(below.map((file) => file.slice(prefix.length).split('/', 1)[0] ?? ''))
    if (names.size === 0) return null
    return [...names].map((name) => ({
      name,
      isDir: !(prefix + name in files),
      size: files[prefix + name]?.length ?? 0,
    }))
  },
  async read(path) {
    const text = files[path]
    if (text === 'unreadable') throw new Error('the disk is gone')
    return text === undefined ? null : bytesOf(text)
  },
  isWorkFolder: true,
})

/**
 * With an empty plate a job is not in the index of cars: 'c' is found by its place alone, 'd' by
 * its record.
 */
const job = (id: string, licensePlate: string, more: Partial<ScannedJob> = {}): ScannedJob => ({
  id,
  reportNumber: `R-${id}`,
  estimatePayload: { vehicle: { make: 'VW', model: 'Golf', licensePlate } },
  ...more,
})

it('knows the photos of a job by its record, and guesses by place and car without taking another one', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const record = { id: 'a', photos: [{ id: 'p1', caption: 'Dach' }] }
  const tree = treeOf({
    'Notizen.txt': '',
    '2026/Meier/D-1 VW Polo - ZH 3/D-1 - Backup.json': '{"id":"d"}',
    '2026/Meier/D-1 VW Polo - ZH 3/Fotos/d.jpg': 'written by a plain browser',
    '2026/Meier/R-1 VW Golf - ZH 1/_record.json': JSON.stringify(record),
    '2026/Meier/R-1 VW Golf - ZH 1/Fotos/p1.jpg': 'roof',
    '2026/Meier/R-1 VW Golf - ZH 1/Fotos/p2.JPG': 'here already',
    '2026/Meier/R-1 VW Golf - ZH 1/Fotos/plan.png': 'x',
    '2026/Meier/R-2 VW Golf - ZH 12345/Fotos/03_Front.jpg': 'of another car',
    '2026/Meier/vw golf - zh 2 (alt)/Fotos/1.jpg': 'by its name',
    '2026/Meier/umbenannt/Fotos/2.jpg': 'by its place',
    '2026/Meier/R-9 VW Golf - ZH 2/_record.json': '{"id":"of somebody else"}',
    '2026/Meier/R-9 VW Golf - ZH 2/Fotos/9.jpg': 'foreign',
    '2026/Meier/ohne Fotos/Bericht.pdf': 'x',
    '_audit/x/y/Fotos/z.jpg': 'x',
  })
  const photoHashes = new Set([shortSha256Hex(bytesOf('here already'))])
  const jobs = [
    job('a', 'ZH 1', { photoHashes }),
    job('b', 'ZH 2'),
    job('d', ''),
    job('c', '', { lastFolderPath: '2026/Meier/umbenannt' }),
  ]
  const { matches, ...counts } = await scanPhotoFolderTree(tree, jobs)
  // 7 photos are 4 matches, 1 present and 2 unmatched: ZH 12345 is not ZH 1, and the record in R-9
  // names a foreign id, though the folder name would fit 'b'.
  expect(counts).toEqual({ foldersScanned: 6, photosFound: 7, alreadyPresent: 1, unmatched: 2 })
  expect(
    matches.map(({ estimateId, autoLink, filename }) => [estimateId, autoLink, filename]),
  ).toEqual([
    ['d', true, '2026/Meier/D-1 VW Polo - ZH 3/Fotos/d.jpg'],
    ['a', true, '2026/Meier/R-1 VW Golf - ZH 1/Fotos/p1.jpg'],
    ['b', false, '2026/Meier/vw golf - zh 2 (alt)/Fotos/1.jpg'],
    ['c', false, '2026/Meier/umbenannt/Fotos/2.jpg'],
  ])
  // 'roof' has 4 bytes; the caption comes from the record file, found by the photo's file name.
  expect(matches[1]).toMatchObject({ reportNumber: 'R-a', fileSize: 4, row: { caption: 'Dach' } })
})
