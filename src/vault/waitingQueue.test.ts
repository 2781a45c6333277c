import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { estimateRepo } from '../data/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../data/repository/testDatabase'
import { listWaitingFiles } from '../data/repository/waitingFiles'
import { useWorkFolder } from './useWorkFolder'
import { type FileOutcome, type FileWriters, startWaitingQueue } from './waitingQueue'

freshDatabaseForEachTest()

const written: string[] = []
let answer: (kind: string, id: string) => FileOutcome | Promise<FileOutcome>
let stop = () => {}

const writers = new Proxy({} as FileWriters, {
  get: (_, kind: string) => async (id: string) => {
    written.push(`${kind} ${id}`)
    return answer(kind, id)
  },
})

beforeEach(() => {
  vi.stubGlobal('window', { zelvanoHost: {} })
  written.length = 0
  answer = () => 'done'
})
afterEach(() => stop())

const waitingIds = async () => (await listWaitingFiles('estimates')).map(({ id }) => id)

test('what was saved while nobody wrote follows at the next start, documents before their jobs', async () => {
  await estimateRepo.save({ id: 'job' })
  await estimateRepo.saveInvoice({ id: 'bill' })
  stop = startWaitingQueue(writers)
  await vi.waitFor(async () => expect(await waitingIds()).toEqual([]))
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
  await estimateRepo.save({ id: 'c' })
  await vi.waitFor(() =>
    expect(useWorkFolder.getState()).toMatchObject({ waiting: 0, isReached: true }),
  )
})

test('one record that fails holds up no other', async () => {
  for (const id of ['a', 'b', 'c']) await estimateRepo.save({ id })
  answer = (_, id) => {
    if (id === 'a') throw new Error('a name of 300 signs')
    return 'done'
  }
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  stop = startWaitingQueue(writers)
  await vi.waitFor(async () => expect(await waitingIds()).toEqual(['a']))
})

test('a record that is saved while its file is written is written again', async () => {
  await estimateRepo.save({ id: 'a' })
  let isSavedAgain = false
  answer = async (): Promise<FileOutcome> => {
    if (!isSavedAgain) {
      isSavedAgain = true
      await estimateRepo.save({ id: 'a' })
    }
    return 'done'
  }
  stop = startWaitingQueue(writers)
  await vi.waitFor(async () => expect(await waitingIds()).toEqual([]))
  expect(written.length).toBeGreaterThan(1)
})
