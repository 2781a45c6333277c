/*
 * Plays several devices on one database. `copyOf` takes a job with its photos and documents as
 * another device would hold it, `changedElsewhere` adds a stamped change under another name, and
 * `takeOverCopy` brings the result back in. The tests then look at the merged job, the open
 * questions and the files that wait to be written. The order matters: a copy has to be taken
 * before the local change that it must not know of.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { markerOf } from '../../records/merging/isDeleted'
import { mergeCopies } from '../../records/merging/mergeCopies'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from './estimateRepo'
import { readAttachments } from './jobAttachments'
import { listOpenQuestions } from './openQuestions'
import { type RecordCopy, takeOverCopy } from './takeOverCopy'
import { freshDatabaseForEachTest } from './testDatabase'
import { listWaitingFiles, settleWaitingFile } from './waitingFiles'

freshDatabaseForEachTest()
beforeEach(() => vi.stubGlobal('window', { zelvanoHost: {} }))

const PLATE = 'vehicle.licensePlate'

/**
 * Photos and documents lie in rows of their own and don't come with the job, so they are read
 * beside it and joined to it here.
 */
async function copyOf(id: string): Promise<RecordCopy> {
  const [job, attached] = await Promise.all([estimateRepo.get(id), readAttachments(id)])
  return { ...(job as EstimateRecord), ...attached }
}

/** Another device had the same copy, and its person changed this of it. */
const changedElsewhere = (
  copy: RecordCopy,
  part: string,
  change: object,
  name = 'hall',
): RecordCopy => {
  // One above the copy it starts from: from version 2 it becomes 3, with `seen.hall` 3 and the
  // part stamped `[3, 'hall']`. Other writers stay in `seen` as they were, so a merge can tell
  // what this device knew.
  const version = (copy.version ?? 0) + 1
  const { seen = {}, changes = {} } = copy.stamps ?? {}
  return {
    ...copy,
    ...change,
    version,
    lastEditedByDeviceId: `pdr-${name}`,
    stamps: {
      version,
      seen: { ...seen, [name]: version },
      changes: { ...changes, [part]: [version, name] },
    },
  }
}

/**
 * Empties the list, so that what waits afterwards comes from the step under test.
 */
const settleAll = async () => {
  for (const file of await listWaitingFiles('estimates')) await settleWaitingFile(file)
}

test('what two devices changed in one job is in it afterwards, and the folder follows', async () => {
  await estimateRepo.save({ id: 'job', status: 'Neu' })
  await estimateRepo.savePhoto({ id: 'a', estimateId: 'job', compressedDataUrl: 'data:a' })
  const start = await copyOf('job')
  const hall = changedElsewhere(start, 'photos.b', {
    photos: [...(start.photos ?? []), { id: 'b', relativePath: 'x/b.jpg' }],
  })
  // Saved after `start` was taken: neither side knows of the other's change.
  await estimateRepo.save({ ...(await estimateRepo.get('job')), id: 'job', status: 'Erledigt' })
  await settleAll()
  const taken = await takeOverCopy('estimates', 'job', hall, [])
  // The file is behind because the merged job has the status from here, which the copy from the
  // hall lacks.
  expect(taken).toMatchObject({ outcome: 'taken', conflicts: [], isFileBehind: true })
  const { photos, status } = (await copyOf('job')) as EstimateRecord
  expect(status).toBe('Erledigt')
  expect(photos).toMatchObject([
    { id: 'a', compressedDataUrl: 'data:a' },
    { id: 'b', relativePath: 'x/b.jpg' },
  ])
  expect(await listWaitingFiles('estimates')).toHaveLength(1)
  await settleAll()
  // Taking over its own state changes nothing and lets no file wait; otherwise reading a file
  // would lead to writing it again.
  const again = await takeOverCopy('estimates', 'job', await copyOf('job'), [])
  expect(again).toMatchObject({ outcome: 'unchanged', isFileBehind: false })
  expect(await listWaitingFiles('estimates')).toEqual([])
})

test('whoever brings the same changes together, all devices end up with the same record', async () => {
  const join = (...copies: [RecordCopy, RecordCopy]) => mergeCopies('estimates', ...copies).record
  const stamps = {
    version: 1,
    seen: { first: 1 },
    changes: { '': [1, 'first'] as [number, string] },
  }
  for (const id of ['here', 'there']) {
    const start: RecordCopy = { id, version: 1, stamps }
    // Each device stamps a part named after itself and sets its own `updatedAt`, so the three
    // copies, all at version 2, differ in something that must come out the same.
    const change = (name: string, updatedAt: string) =>
      changedElsewhere(start, name, { updatedAt }, name)
    const [office, hall, phone] = [
      change('office', '2026-06-03T08:00:00Z'),
      change('hall', '2026-06-02T08:00:00Z'),
      change('phone', '2026-06-01T08:00:00Z'),
    ]
    // The same three changes, brought together in two groupings. One job takes them in this order,
    // the other in reverse; both must end with the latest time and the device it belongs to.
    const joined = [join(join(office, hall), phone), join(office, join(hall, phone))]
    for (const copy of id === 'here' ? joined : joined.toReversed()) {
      await takeOverCopy('estimates', id, copy, [])
    }
    expect(await estimateRepo.get(id)).toMatchObject({
      updatedAt: '2026-06-03T08:00:00Z',
      lastEditedByDeviceId: 'pdr-office',
    })
  }
})

const payload = (licensePlate: string) => ({ estimatePayload: { vehicle: { licensePlate } } })

// The empty answer leaves the plate as it is but stamps it anew: confirming what stands is a
// decision too.
test.each([
  ['the plate that stands', {}],
  ['the other one', payload('ZH 12345')],
])('a question waits until somebody has decided elsewhere for %s', async (_, answer) => {
  await estimateRepo.save({ id: 'job', ...payload('ZH 1') })
  const start = await copyOf('job')
  await estimateRepo.save({ ...start, ...payload('ZH 12345') })
  const hall = changedElsewhere(start, PLATE, payload('ZH 12354'))
  await takeOverCopy('estimates', 'job', hall, [])
  // Lists the value that stands first and the one that lost second, for each open question.
  const readPlates = async () =>
    (await listOpenQuestions()).flatMap(({ kept, lost }) =>
      [kept, lost].flatMap((value) => Object.values(value)),
    )
  expect(await readPlates()).toEqual(['ZH 12354', 'ZH 12345'])
  const [question] = await listOpenQuestions()
  expect(question?.otherDeviceId).toBe('pdr-hall')
  // Who hasn't heard of the other plate goes on with his own.
  await takeOverCopy('estimates', 'job', changedElsewhere(hall, PLATE, payload('ZH 12435')), [])
  // The hall's newer plate replaces its older one within the question, and no second question is
  // added.
  expect(await readPlates()).toEqual(['ZH 12435', 'ZH 12345'])
  expect(await listOpenQuestions()).toHaveLength(1)
  // Nor has who met the job when only one plate was left in it.
  const later = changedElsewhere(await copyOf('job'), PLATE, payload('ZH 12354'))
  await takeOverCopy('estimates', 'job', later, [])
  const beside = changedElsewhere(later, 'status', { status: 'Erledigt' })
  await takeOverCopy('estimates', 'job', beside, [])
  // A third device has brought copies together, and given the plate that stands a new stamp.
  const joined = changedElsewhere(beside, 'status', { status: 'Neu' })
  // The plate keeps its value and gets another stamp, which must not close the question.
  if (joined.stamps) joined.stamps.changes[PLATE] = [(beside.version ?? 0) + 0.25, 'hall']
  await takeOverCopy('estimates', 'job', joined, [])
  expect(await readPlates()).toEqual(['ZH 12354', 'ZH 12345'])
  await takeOverCopy('estimates', 'job', changedElsewhere(await copyOf('job'), PLATE, answer), [])
  expect(await listOpenQuestions()).toEqual([])
})

test('a job that was deleted elsewhere goes with its photos, one that somebody went on with stays', async () => {
  for (const id of ['done', 'alive']) {
    await estimateRepo.save({ id })
    await estimateRepo.savePhoto({ id: `${id} photo`, estimateId: id })
  }
  const copies = [await copyOf('done'), await copyOf('alive')]
  // An hour ahead, so both markers are later than the save below. The job `alive` stays all the
  // same: what its marker had seen decides, not the clock.
  const deletedAt = new Date(Date.now() + 3_600_000).toISOString()
  const markers = copies.map((copy) => ({
    type: 'estimate' as const,
    ...markerOf(copy),
    deletedAt,
  }))
  // Comes after the copies were taken, so the marker of `alive` doesn't know this version.
  await estimateRepo.save({
    ...(await estimateRepo.get('alive')),
    id: 'alive',
    status: 'Erledigt',
  })
  // No copy is handed in, and both calls get both markers: each has to find the one for its own
  // id.
  const outcomes = ['done', 'alive'].map((id) => takeOverCopy('estimates', id, undefined, markers))
  expect((await Promise.all(outcomes)).map(({ outcome }) => outcome)).toEqual([
    'deleted',
    'unchanged',
  ])
  expect(await estimateRepo.getPhotosForEstimate('done')).toEqual([])
  expect(await estimateRepo.getPhotosForEstimate('alive')).toHaveLength(1)
})

test('a job that an earlier release wrote keeps what that one left out', async () => {
  await estimateRepo.save({ id: 'job', status: 'Neu', subBookedAt: 'today' })
  for (const id of ['a', 'b']) await estimateRepo.savePhoto({ id, estimateId: 'job' })
  await estimateRepo.saveDocument({ id: 'd', estimateId: 'job' })
  // Takes away what the earlier release did not write; `old` is the rest.
  const { stamps, subBookedAt, documents, ...old } = (await copyOf('job')) as EstimateRecord
  const [photo] = old.photos ?? []
  // Lists one photo but counts two. The difference shows that the second was left out and not
  // deleted, so it has to stay.
  const file = { ...old, status: 'Erledigt', version: 99, photos: photo && [photo], photoCount: 2 }
  const taken = await takeOverCopy('estimates', 'job', file, [])
  expect(taken).toMatchObject({ outcome: 'taken', isFileBehind: true })
  const now = (await copyOf('job')) as EstimateRecord
  expect(now).toMatchObject({ status: 'Erledigt', subBookedAt: 'today' })
  expect([now.photos?.length, now.documents?.length]).toEqual([2, 1])
  // Whoever deleted one there had them all.
  await takeOverCopy('estimates', 'job', { ...file, version: 100, photoCount: 1 }, [])
  // Now one photo is listed and one counted, so the missing one was deleted there and goes here as
  // well.
  expect((await copyOf('job')).photos).toHaveLength(1)
})
