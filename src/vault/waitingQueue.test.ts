/*
 * Runs the waiting queue against a test database, with writers that only note each call and return
 * what the test has put into `answer`. Records saved through estimateRepo start to wait; the tests
 * then watch the waiting list, the order of the calls and the state in useWorkFolder. They cover
 * order, an absent folder, single failures, slow photos and saves during a write.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../host/testing/memoryVaultFs'
import { restWhileUnsettled } from '../host/workFolder/unsettledFolder'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { listWaitingFiles } from '../storage/repository/waitingFiles'
import { wait } from '../utils/wait'
import { listWaitingPapers } from './papers/waitingPapers'
import { useWorkFolder } from './useWorkFolder'
import { type FileOutcome, type FileWriters, startWaitingQueue } from './waitingQueue'

freshDatabaseForEachTest()

const written: string[] = []
/**
 * Read at each call, so a test can change the outcome while the queue is running.
 */
let answer: (kind: string, id: string) => FileOutcome | Promise<FileOutcome>
let stop = () => {}

const write = (kind: string) => async (id: string) => {
  written.push(`${kind} ${id}`)
  return answer(kind, id)
}
/** Jobs with photos. */
const photographed = new Set<string>()
const writers = {
  records: new Proxy({} as FileWriters, { get: (_, kind: string) => write(kind) }),
  hasAttached: async (id: string) => photographed.has(id),
  writeAttached: write('photos'),
}

beforeEach(() => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  written.length = 0
  photographed.clear()
  answer = () => 'done'
})
// Looks up `stop` only when it runs, and so ends the queue that the test has started.
afterEach(() => stop())

const waitingIds = async () => (await listWaitingFiles('estimates')).map(({ id }) => id)

test('what was saved while nobody wrote follows at the next start, documents before their jobs', async () => {
  await estimateRepo.save({ id: 'job' })
  await estimateRepo.saveInvoice({ id: 'bill' })
  stop = startWaitingQueue(writers)
  await vi.waitFor(async () => expect(await waitingIds()).toEqual([]))
  // The invoice was saved last and still comes first.
  expect(written).toEqual(['invoices bill', 'estimates job'])
})

test('a folder that is away keeps nothing back, and nothing is forgotten', async () => {
  answer = () => 'away'
  stop = startWaitingQueue(writers)
  await estimateRepo.save({ id: 'a' })
  await estimateRepo.save({ id: 'b' })
  await vi.waitFor(() =>
    expect(useWorkFolder.getState()).toMatchObject({ waiting: 2, isReached: false }),
  )
  answer = () => 'done'
  // This save wakes the queue through its listener. Otherwise the next try would come only after
  // ten seconds, longer than waitFor has patience.
  await estimateRepo.save({ id: 'c' })
  await vi.waitFor(() =>
    expect(useWorkFolder.getState()).toMatchObject({ waiting: 0, isReached: true }),
  )
})

test('one record that fails holds up no other, nor what is printed of it', async () => {
  for (const id of ['a', 'b', 'c']) await estimateRepo.save({ id })
  // The error becomes a rejected promise in the writer, which the queue turns into `failed` for
  // this record alone.
  answer = (_, id) => {
    if (id === 'a') throw new Error('a name of 300 signs')
    return 'done'
  }
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  stop = startWaitingQueue(writers)
  await vi.waitFor(async () => expect(await waitingIds()).toEqual(['a']))
  // Record a is among them too, since the queue passes a failed record on for printing although it
  // goes on waiting.
  expect((await listWaitingPapers()).map(({ id }) => id)).toEqual(['a', 'b', 'c'])
})

test('records go first, also past photos that are on their way', async () => {
  for (const id of ['a', 'b']) await estimateRepo.save({ id })
  photographed.add('a').add('b')
  // Holds the ends of the photo writes, which stay open until the test calls them.
  const arrive: (() => void)[] = []
  const photos = () => new Promise<FileOutcome>((done) => arrive.push(() => done('done')))
  answer = (kind) => (kind === 'photos' ? photos() : 'done')
  stop = startWaitingQueue(writers)
  await vi.waitFor(() => expect(arrive).toHaveLength(2))
  // Saved again, b has a newer change than the one its photos set out with, so its record is due
  // once more. That of a is not, and c has no photos and is settled at once.
  await estimateRepo.save({ id: 'b' })
  await estimateRepo.save({ id: 'c' })
  await vi.waitFor(async () => expect(await waitingIds()).toEqual(['a', 'b']))
  expect(written).toEqual([
    ...['estimates a', 'estimates b', 'photos a', 'photos b'],
    ...['estimates b', 'estimates c'],
  ])

  // Has to come before the open writes end: b changed meanwhile, so its photos are written again,
  // and that second write must end by itself.
  answer = () => 'done'
  for (const end of arrive) end()
  await vi.waitFor(async () => expect(await waitingIds()).toEqual([]))
})

test('a record that is saved while its file is written is written again', async () => {
  await estimateRepo.save({ id: 'a' })
  let isSavedAgain = false
  answer = async (): Promise<FileOutcome> => {
    if (!isSavedAgain) {
      // Set before the save, so that only the first write saves again; otherwise the record would
      // never stop waiting.
      isSavedAgain = true
      await estimateRepo.save({ id: 'a' })
    }
    return 'done'
  }
  stop = startWaitingQueue(writers)
  await vi.waitFor(async () => expect(await waitingIds()).toEqual([]))
  // The save also wakes the queue, so the exact number of writes is left open.
  expect(written.length).toBeGreaterThan(1)
})

test('a job whose photos take minutes is no sign of a folder that is away, a silent one is', async () => {
  // Only these are faked, so that the database can go on working in real time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  const folder = restWhileUnsettled(createMemoryVaultFs())
  let isAnswering = true
  photographed.add('a').add('b')
  answer = async (kind): Promise<FileOutcome> => {
    // Six photos of 40 seconds make 240, four times the silence the queue bears. What keeps the
    // job alive is the folder's answer after each photo, with never more than 40 seconds between
    // two.
    for (let photo = 0; kind === 'photos' && photo < 6; photo += 1) {
      await wait(40_000)
      if (isAnswering) await folder.listVaultDir({})
    }
    return 'done'
  }
  await estimateRepo.save({ id: 'a' })
  stop = startWaitingQueue(writers)
  const pass = async (seconds: number) => {
    // Small steps give promises and the database room between the timers.
    for (let second = 0; second < seconds; second += 1) await vi.advanceTimersByTimeAsync(1000)
  }
  await pass(250)
  expect(await waitingIds()).toEqual([])
  expect(useWorkFolder.getState()).toMatchObject({ isReached: true })

  // From here on the photos take as long as before, but no answer comes from the folder, so the
  // limit of 60 seconds is reached.
  isAnswering = false
  await estimateRepo.save({ id: 'b' })
  // The database takes real time, which on a busy machine is more than a few of these seconds.
  for (let tries = 0; tries < 30 && useWorkFolder.getState().isReached; tries += 1) await pass(5)
  expect(useWorkFolder.getState()).toMatchObject({ waiting: 1, isReached: false })
  vi.useRealTimers()
})
