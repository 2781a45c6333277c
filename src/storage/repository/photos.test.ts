/*
 * Checks against a fake IndexedDB how the estimate repository keeps the photos and documents of a
 * job. Covered are paths that follow a moved folder, writes that succeed whole or not at all,
 * errors of a full device, the stamps that changes leave on the job, and changes made from an
 * outdated list. Some tests put rows straight into the tables first, others go through the
 * repository throughout.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { db } from '../database'
import { estimateRepo } from './estimateRepo'
import { freshDatabaseForEachTest } from './testDatabase'

freshDatabaseForEachTest()

// In the first case ARB-12 begins with the same text as ARB-1 but is another folder, so its path
// has to stay.
test.each([
  {
    what: 'another company, whatever the letter case and slashes at the end',
    from: '2025/Kein Kunde/ARB-1/',
    to: '2025/Meier AG/ARB-1',
    paths: ['2025/kein kunde/arb-1/Fotos/a.jpg', '2025/Kein Kunde/ARB-12/Fotos/b.jpg'],
    moved: ['2025/Meier AG/ARB-1/Fotos/a.jpg', '2025/Kein Kunde/ARB-12/Fotos/b.jpg'],
  },
  {
    what: 'a folder inside the old one, twice',
    from: '2025/Meier',
    to: '2025/Meier/ARB-1//',
    paths: ['2025/Meier/a.jpg', '2025/Meier/ARB-1/b.jpg'],
    moved: ['2025/Meier/ARB-1/a.jpg', '2025/Meier/ARB-1/b.jpg'],
  },
])('paths follow their folder to $what', async ({ from, to, paths, moved }) => {
  // The ids are the positions, so reading the table by primary key gives the rows in the order of
  // `moved`.
  const rows = paths.map((relativePath, index) => ({
    id: `${index}`,
    estimateId: 'job',
    relativePath,
  }))
  await db.photos.bulkPut(rows)
  await db.documents.bulkPut(rows)
  expect(await estimateRepo.replacePhotoFolderPrefix('job', from, to)).toEqual({
    photos: 1,
    documents: 1,
  })
  // Both folders are the same once the slashes at the end are cut, so nothing is rewritten.
  expect(await estimateRepo.replacePhotoFolderPrefix('job', to, `${to}/`)).toMatchObject({
    photos: 0,
  })
  expect((await db.photos.toArray()).map((row) => row.relativePath)).toEqual(moved)
  expect((await db.documents.toArray()).map((row) => row.relativePath)).toEqual(moved)
})

test('a replacement that fails leaves the old photos', async () => {
  await db.photos.bulkPut([
    { id: 'old', estimateId: 'job' },
    { id: 'other', estimateId: 'x' },
  ])
  // IndexedDB cannot clone a function, so storing this caption fails, and the old photo must
  // survive the attempt.
  const unstorable = { id: 'new', estimateId: 'job', caption: (() => '') as unknown as string }
  await expect(estimateRepo.replacePhotosForEstimate('job', [unstorable])).rejects.toThrow()
  expect(await estimateRepo.getPhotosForEstimate('job')).toHaveLength(1)
  await estimateRepo.replacePhotosForEstimate('job', [
    { id: '2', estimateId: 'job', sortOrder: 2 },
    { id: '3', estimateId: 'job', sortOrder: 1 },
  ])
  expect((await estimateRepo.getPhotosForEstimate('job')).map(({ id }) => id)).toEqual(['3', '2'])
  // The job has two photos by now but is listed once.
  expect(await estimateRepo.listEstimateIdsWithPhotos()).toEqual(['job', 'x'])
})

test('a full device is told apart for photos only', async () => {
  const full = new DOMException('no room', 'QuotaExceededError')
  vi.spyOn(db.photos, 'put').mockRejectedValue(full)
  vi.spyOn(db.documents, 'put').mockRejectedValue(full)
  // For photos the error arrives wrapped, with the table named and the original inside; for
  // documents the original name comes through.
  await expect(estimateRepo.savePhoto({ id: 'a' })).rejects.toMatchObject({
    name: 'QuotaExceededWriteError',
    table: 'photos',
    inner: { name: 'QuotaExceededError' },
  })
  await expect(estimateRepo.saveDocument({ id: 'a' })).rejects.toMatchObject({
    name: 'QuotaExceededError',
  })
})

test('a job notes what somebody changed of its photos, and nothing else', async () => {
  const [a, b] = [
    { id: 'a', estimateId: 'job', sortOrder: 0 },
    { id: 'b', estimateId: 'job', sortOrder: 1 },
  ]
  await estimateRepo.save({ id: 'job' })
  // Gives the parts of the job whose stamp is above the version read first, which are those that
  // the write has touched. A job without a version counts as 0.
  const partsAfter = async (write: Promise<unknown>) => {
    const before = (await estimateRepo.get('job'))?.version
    await write
    const { version, stamps } = (await estimateRepo.get('job')) ?? {}
    // The stamps must carry the same version as the job itself, whatever the write was.
    expect(stamps?.version).toBe(version)
    const parts = Object.entries(stamps?.changes ?? {})
    return parts.flatMap(([part, [of]]) => (of > (before ?? 0) ? part : []))
  }
  const change = estimateRepo.changePhotosOfEstimate
  expect(await partsAfter(change('job', [], [a, b]))).toEqual(['photos.a', 'photos.b'])
  // A new order alone marks the list, not the single photos in it.
  expect(await partsAfter(change('job', [a, b], [b, a]))).toEqual(['photos'])
  const turned = { ...a, rotation: 90 }
  expect(await partsAfter(estimateRepo.savePhoto(turned))).toEqual(['photos.a.look'])
  // Where the file lies is no change of the photo itself, so neither a new path nor a healed one
  // marks a part.
  expect(await partsAfter(estimateRepo.savePhoto({ ...turned, relativePath: 'x' }))).toEqual([])
  expect(await partsAfter(estimateRepo.healPhotoPaths('job', [turned]))).toEqual([])
  expect(await partsAfter(estimateRepo.deletePhoto('a'))).toContain('photos.a')
  const document = { id: 'd', estimateId: 'job', filename: 'd.pdf' }
  expect(await partsAfter(estimateRepo.saveDocument(document))).toContain('documents.d')
})

test('a photo that another window has removed stays away, unless it was changed here', async () => {
  const change = estimateRepo.changePhotosOfEstimate
  await change('job', [], [{ id: 'a' }, { id: 'b' }, { id: 'c' }])
  const [a = { id: '' }, b = a, c = a] = await estimateRepo.getPhotosForEstimate('job')
  // Plays the other window, which removes b and c.
  await change('job', [a, b, c], [a])
  // Still starts from the outdated list of three. Here b is the same before and after, so its
  // removal stands, while c has a new caption and comes back.
  await change('job', [a, b, c], [a, b, { ...c, caption: 'Dach' }])
  const stored = await estimateRepo.getPhotosForEstimate('job')
  expect(stored.map(({ id }) => id)).toEqual(['a', 'c'])
})

test('the bytes of an attached document are stored with it', async () => {
  await estimateRepo.saveDocument({ id: 'd', estimateId: 'job', blob: new Blob(['%PDF']) })
  const [stored] = await estimateRepo.getDocumentsForEstimate('job')
  expect(await stored?.blob?.text()).toBe('%PDF')
})

test('a new job comes with all of its photos or not at all', async () => {
  // The second photo fails after the job and the first one were handed over, so both counts of 0
  // show that nothing of them remained.
  const unstorable = { id: 'b', caption: (() => '') as unknown as string }
  await expect(
    estimateRepo.addWithPhotos({ id: 'job' }, [{ id: 'a' }, unstorable]),
  ).rejects.toThrow()
  expect([await db.estimates.count(), await db.photos.count()]).toEqual([0, 0])
  await estimateRepo.addWithPhotos({ id: 'job' }, [{ id: 'a' }])
  expect(await estimateRepo.get('job')).toMatchObject({ version: 1, createdAt: expect.any(String) })
  expect(await estimateRepo.getPhotosForEstimate('job')).toHaveLength(1)
})
