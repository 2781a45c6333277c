/*
 * Drives the estimate repository against a fake IndexedDB and checks the two traces that changed
 * photos and documents leave for the folder of a job: the list of files left over there, and the
 * waiting entry that lets the folder follow. The tests write through `estimateRepo` and read back
 * through `listLeftFiles` or `isWaiting`, which settles what it finds.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { estimateRepo } from './estimateRepo'
import { listLeftFiles } from './leftFiles'
import { freshDatabaseForEachTest } from './testDatabase'
import { listWaitingFiles, settleWaitingFile } from './waitingFiles'

freshDatabaseForEachTest()
// Without a host file system or directory picker `noteLeftFiles` returns early, and the first test
// would find an empty list.
beforeEach(() => void vi.stubGlobal('window', { zelvanoHost: {} }))

const photo = (id: string) => ({ id, estimateId: 'job', sortOrder: 0 })

/** Whether the folder is to follow again. */
async function isWaiting(write: Promise<unknown>) {
  await write
  const waiting = await listWaitingFiles('estimates')
  // Settled entries cannot be mistaken for the result of the next write.
  for (const file of waiting) await settleWaitingFile(file)
  return waiting.some(({ id }) => id === 'job')
}

test('the folder of a job learns which photos and documents it is to lose, and no others', async () => {
  await estimateRepo.save({ id: 'job' })
  await estimateRepo.replacePhotosForEstimate('job', [photo('a/1'), photo('b')])
  const letter = { id: 'd', estimateId: 'job', filename: 'Brief.pdf' }
  await estimateRepo.replaceDocumentsForEstimate('job', [letter])
  await estimateRepo.changePhotosOfEstimate('job', [photo('a/1'), photo('b')], [photo('b')])
  // The id stays but the name changes, so the file under the old name is left over.
  await estimateRepo.changeDocumentsOfEstimate(
    'job',
    [letter],
    [{ ...letter, filename: 'Brief neu.pdf' }],
  )
  const paths = (await listLeftFiles('job')).map(({ path }) => path)
  expect(paths).toEqual(['Fotos/a-1.jpg', 'Dokumente/Brief.pdf'])
  await estimateRepo.remove('job')
  expect(await listLeftFiles('job')).toEqual([])
})

test('each change of a photo lets the folder follow, also one of its bytes alone', async () => {
  await estimateRepo.save({ id: 'job' })
  expect(await isWaiting(estimateRepo.savePhoto(photo('a')))).toBe(true)
  const turned = { ...photo('a'), compressedDataUrl: 'data:,turned' }
  expect(await isWaiting(estimateRepo.savePhoto(turned))).toBe(true)
  // Saving the same photo again differs in nothing, so no folder has to follow.
  expect(await isWaiting(estimateRepo.savePhoto(turned))).toBe(false)
  const { updatedAt } = (await estimateRepo.get('job')) ?? {}
  await estimateRepo.savePhoto({ ...photo('a'), relativePath: 'old/a.jpg' })
  const healed = [{ ...photo('a'), relativePath: 'new/a.jpg' }]
  expect(await isWaiting(estimateRepo.healPhotoPaths('job', healed))).toBe(true)
  expect(await isWaiting(estimateRepo.healPhotoPaths('job', healed))).toBe(false)
  expect(await estimateRepo.get('job')).toMatchObject({ updatedAt })
})
