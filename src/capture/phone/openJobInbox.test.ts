/*
 * Runs the inbox against the real job state and a fake IndexedDB, with only the image compression
 * replaced. Each test opens a job, gets an inbox for its session and hands in files one after the
 * other. It then compares the outcome that the phone would be told with the place where the photos
 * ended up: the open job, a waiting job or the stored record.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { newJob } from '../../jobs/newJob'
import { saveCurrentEstimate } from '../../jobs/saveCurrentEstimate'
import { setKeeper } from '../../state/keepNow'
import { putInEditor, useOpenJob, useWaitingJobs } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useSettings } from '../../storage/stores/settings'
import { openJobInbox } from './openJobInbox'

/** No canvas here: the picture is its name. */
vi.mock('../../host/photos/imageTools', () => ({
  // A name that starts with 'odd' plays a picture that fails to compress. Other names serve as
  // data and hash at once, so different names have different hashes.
  async compressImage({ name }: File) {
    if (name.startsWith('odd')) throw new Error('too large to draw')
    return { dataUrl: name, contentHash: name }
  },
}))

freshDatabaseForEachTest()

beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  // The store outlives a test, so jobs left waiting by one would show up in the next.
  useWaitingJobs.setState({ jobs: [] })
})

const openNewJob = () => putInEditor({ currentEstimate: newJob('HAGEL', useSettings.getState()) })

const namesOf = (photos: { originalFilename?: string }[] = []) =>
  photos.map(({ originalFilename }) => originalFilename)

test('late photos wait for their job, as it was saved after the phone had begun', async () => {
  const inbox = openJobInbox(openNewJob())
  const take = (name: string) => inbox.take(new File([], name))
  expect(await take('a.jpg')).toBe('taken')
  const id = await saveCurrentEstimate()
  openNewJob()
  // The first photo was saved with its job, so nothing waits yet; the next photo is what brings
  // the job back as a waiting one.
  expect(useWaitingJobs.getState().jobs).toEqual([])

  expect([await take('b.jpg'), await take('c.jpg')]).toEqual(['taken', 'taken'])
  expect(useOpenJob.getState().attachedPhotos).toEqual([])
  const [job, ...others] = useWaitingJobs.getState().jobs
  expect(others).toEqual([])
  expect(job?.currentEstimateId).toBe(id)
  expect(namesOf(job?.attachedPhotos)).toEqual(['a.jpg', 'b.jpg', 'c.jpg'])
  // The record was written before the last two photos came, so it still has the first one only.
  const { photos } = await estimateRepo.readAttachments(id ?? '')
  expect(namesOf(photos)).toEqual(['a.jpg'])
})

test('a full job takes no more, and says so', async () => {
  const session = openNewJob()
  const inbox = openJobInbox(session)
  // One more than fits: 0.jpg to 29.jpg are taken, 30.jpg is turned away.
  const names = Array.from({ length: 31 }, (_, index) => `${index}.jpg`)
  const outcomes: string[] = []
  for (const name of names) outcomes.push(await inbox.take(new File([], name)))
  expect(outcomes.slice(-2)).toEqual(['taken', 'full'])
  expect(useOpenJob.getState().attachedPhotos).toHaveLength(30)
})

test('what the job could not keep goes back to the phone', async () => {
  const inbox = openJobInbox(openNewJob())
  const take = (name: string) => inbox.take(new File([], name))
  expect(await take('odd.jpg')).toBe('unreadable')
  setKeeper(async () => false)
  // The keeper is shared by all tests here, so it is put back even when an expectation fails.
  onTestFinished(() => setKeeper(async () => true))
  expect(await take('a.jpg')).toBe('no-space')
  expect(useOpenJob.getState().attachedPhotos).toEqual([])
})
