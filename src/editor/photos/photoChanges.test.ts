/*
 * Runs the photo changes against the real editor state and repository, on an in-memory IndexedDB
 * whose import stands first so that the global exists before the storage modules load. Photos go
 * in through choose, are changed in the open job, and are read back from storage by saveAndRead,
 * so the expectations concern what was stored and not only what the editor shows. Several tests
 * leave a promise unawaited on purpose: the overlap of shrinking, saving and changing jobs is what
 * they check.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { noticeTarget } from '../../dialogs/notice'
import { PHOTOS } from '../../jobs/attachments/attachments'
import { ingestPhotoFiles } from '../../jobs/attachments/ingestPhotoFiles'
import { newJob } from '../../jobs/newJob'
import { openRecordInEditor } from '../../jobs/openRecord'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import {
  hasUnsavedEntries,
  putInEditor,
  takeUpJob,
  useOpenJob,
  useWaitingJobs,
} from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { wait } from '../../utils/wait'
import { movePhoto, removePhoto, rotatePhoto, updatePhotoCaption } from './photoChanges'

/** No canvas here: the picture is its name, and a turned one says how far. */
vi.mock('../../host/photos/imageTools', () => ({
  // The short wait keeps a photo in the making while the test goes on to save or to open another
  // job. A name ending in .heic stands for a picture that can't be read.
  compressImage: async ({ name }: File) => {
    await wait(2)
    if (name.endsWith('.heic')) throw new Error('unreadable')
    return { dataUrl: name, contentHash: name }
  },
  // The number of quarters ends up in the stored text, so a test can tell one half turn from two
  // separate turns.
  rotateImageDataUrlQuarters: async (dataUrl: string, quarters: number) => ({
    dataUrl: `${dataUrl} turned ${quarters}`,
  }),
}))

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))

freshDatabaseForEachTest()

// Waiting jobs and the notice live in module state and would otherwise pass from one test to the
// next.
beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  useWaitingJobs.setState({ jobs: [] })
  noticeTarget.close()
})

/**
 * Returns the session, by which a test finds this job again after another has taken its place in
 * the editor.
 */
const openNewJob = () => putInEditor({ currentEstimate: newJob('HAGEL', useSettings.getState()) })

const choose = (...names: string[]) => ingestPhotoFiles(names.map((name) => new File([], name)))

/**
 * Counts from 0 at each call, so two calls share names and thus content hashes: 28 and then 2
 * photos make 30 only because equal pictures both count.
 */
const numbered = (count: number) => Array.from({ length: count }, (_, index) => `${index}.jpg`)

const attached = () => useOpenJob.getState().attachedPhotos ?? []

/**
 * Reads from the repository after the save. Without an id from the save it looks under the empty
 * one.
 */
async function saveAndRead() {
  const id = (await saveCurrentEstimate()) ?? ''
  const { photos } = await estimateRepo.readAttachments(id)
  return { id, photos, pictures: photos.map((photo) => photo.compressedDataUrl) }
}

// Neither the choosing nor the save is awaited before the next job opens. The last line shows that
// the saved job is no longer among the waiting ones.
test('a save waits for the photos that are being shrunk, and another job gets none of them', async () => {
  const session = openNewJob()
  void choose(...numbered(10))
  const saving = saveAndRead()
  openNewJob()
  expect((await saving).pictures).toEqual(numbered(10))
  expect(attached()).toEqual([])
  expect(takeUpJob((job) => job.session === session)).toBe(false)
})

// The photos finish only after their job has left the editor, and must still land in that job,
// found by its session.
test('a job with nothing but photos waits for its save, and is whole when it is taken up', async () => {
  const session = openNewJob()
  const choosing = choose('a.jpg', 'b.jpg')
  openNewJob()
  await choosing
  takeUpJob((job) => job.session === session)
  expect((await saveAndRead()).pictures).toEqual(['a.jpg', 'b.jpg'])
  expect(hasUnsavedEntries(useOpenJob.getState())).toBe(false)
})

test('a picture that cannot be read is named, and the others stay', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  openNewJob()
  await choose('a.jpg', 'b.heic', 'c.jpg')
  expect(attached().map((photo) => photo.originalFilename)).toEqual(['a.jpg', 'c.jpg'])
  expect(noticeTarget.get()?.text).toContain('b.heic')
})

test('a message of the save leaves the name of an unreadable picture in sight', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  openNewJob()
  void choose('a.jpg', 'b.heic')
  // Only the first store call fails. The notice must then name a.jpg, which was not stored, before
  // b.heic, which was not readable; the s flag lets the pattern run across line breaks.
  vi.spyOn(PHOTOS, 'store').mockRejectedValueOnce(new Error('full'))
  await saveCurrentEstimate()
  expect(noticeTarget.get()?.text).toMatch(/a\.jpg.*b\.heic/s)
})

// Each row gives the photos present, those added, the resulting count and the notice. From 28,
// five more fill the two free places; exactly two more fit and bring no notice.
test.each([
  [28, 5, 30, 'Nur 2 weitere Fotos möglich. Maximum: 30.'],
  [29, 2, 30, 'Nur 1 weiteres Foto möglich. Maximum: 30.'],
  [30, 1, 30, 'Maximum von 30 Fotos erreicht.'],
  [28, 2, 30, undefined],
])('with %i photos, %i more make %i', async (before, more, after, text) => {
  openNewJob()
  await choose(...numbered(before))
  await choose(...numbered(more))
  expect(attached()).toHaveLength(after)
  expect(noticeTarget.get()?.text).toBe(text)
})

test('a save keeps order and turns, what is typed meanwhile, and what another window has added', async () => {
  openNewJob()
  await choose('a.jpg', 'b.jpg', 'c.jpg')
  const { id } = await saveAndRead()
  await openRecordInEditor(id)
  const [a, , c] = attached()
  if (!a || !c) throw new Error('no photos')
  // Both writes go past the editor, which knows neither the new photo nor the new path of a. The
  // save has to merge them instead of writing its own rows over them.
  await estimateRepo.savePhoto({ id: 'other window', estimateId: id, sortOrder: 3 })
  await estimateRepo.savePhoto({ ...a, relativePath: 'moved/a.jpg' })

  // Turns a, b, c into c, a, b. The two rotations add up to 180 degrees, hence "turned 2" below.
  movePhoto(c.id, a.id)
  rotatePhoto(a.id)
  rotatePhoto(a.id)
  const saving = saveAndRead()
  // Rotation falls back to 0 once the save has turned the picture itself. Waiting for that puts
  // the caption in the middle of the save; typed earlier, it might simply be saved along.
  await vi.waitFor(() => expect(attached()[1]?.rotation).toBe(0))
  updatePhotoCaption(a.id, 'typed late')
  await saving
  // The late caption isn't part of the finished save, so the job must still count as unsaved.
  expect(hasUnsavedEntries(useOpenJob.getState())).toBe(true)

  const { photos } = await saveAndRead()
  expect(photos).toMatchObject([
    { id: c.id, sortOrder: 0 },
    {
      id: a.id,
      compressedDataUrl: 'a.jpg turned 2',
      relativePath: 'moved/a.jpg',
      caption: 'typed late',
    },
    { compressedDataUrl: 'b.jpg' },
    { id: 'other window', sortOrder: 3 },
  ])
})

test('a photo that was removed by mistake comes back, also once its job is saved and the next one open', async () => {
  openNewJob()
  await choose('a.jpg', 'b.jpg')
  const { id } = await saveAndRead()
  await openRecordInEditor(id)
  removePhoto(attached()[0]?.id ?? '')
  expect((await saveAndRead()).pictures).toEqual(['b.jpg'])
  openNewJob()
  // Presses the action of the first toast that has one, while another job is open. The photo must
  // return to its own job, which takeUpJob then finds waiting.
  vi.mocked(showToast)
    .mock.calls.find(([toast]) => toast.action)?.[0]
    .action?.onClick()
  expect(takeUpJob((job) => job.currentEstimateId === id)).toBe(true)
  expect((await saveAndRead()).pictures).toEqual(['a.jpg', 'b.jpg'])
})

test('photos that could not be read are left as they are stored', async () => {
  openNewJob()
  await choose('a.jpg')
  const { id } = await saveAndRead()
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const reading = vi.spyOn(estimateRepo, 'readAttachments').mockRejectedValue(new Error('broken'))
  await openRecordInEditor(id)
  // Only the opening may fail. saveAndRead uses the same method and would be rejected as well.
  reading.mockRestore()
  expect((await saveAndRead()).pictures).toEqual(['a.jpg'])
})
