/*
 * Checks that photos of a backup are matched by content and not by id, and that a second merge
 * adds nothing.
 */
import { expect, test } from 'vitest'
import { mergePhotosByContentHash } from './mergePhotosByContentHash'

test('a job gets back the photos that it lacks, each one once', () => {
  const own = [
    { id: '1', contentHash: 'a' },
    { id: '2', compressedDataUrl: 'data:image/jpeg;base64,AAAA' },
  ]
  // Photo '9' has another id but the bytes of '2', so only '3' is new.
  const backup = [
    { id: '1', contentHash: 'a' },
    { id: '9', compressedDataUrl: 'data:image/jpeg;base64,AAAA' },
    { id: '3', estimateId: 'old', contentHash: 'c', caption: 'Dach' },
  ]
  const merged = mergePhotosByContentHash(own, backup, 'job')
  expect(merged.map(({ contentHash, sortOrder }) => [contentHash, sortOrder])).toEqual([
    ['a', 0],
    [undefined, 1],
    ['c', 2],
  ])
  expect(merged[2]).toMatchObject({ estimateId: 'job', caption: 'Dach' })
  expect(merged[2]?.id).not.toBe('3')
  // The added photo has a new id, so its hash alone keeps it out now.
  expect(mergePhotosByContentHash(merged, backup, 'job')).toHaveLength(3)
})
