/*
 * Starts the real queue on a fake IndexedDB with one writer for all tables, which notes the ids it
 * is given and answers as the test at hand wants. The order of the ids shows what was printed
 * when, and the rows still waiting show what was settled.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import type { FileOutcome } from '../waitingQueue'
import { startPaperQueue } from './paperQueue'
import { listWaitingPapers, noteWaitingPaper } from './waitingPapers'

freshDatabaseForEachTest()

const printed: string[] = []
let answer: (id: string) => FileOutcome | Promise<FileOutcome>
const writer = async (id: string) => {
  printed.push(id)
  return answer(id)
}
const start = () =>
  startPaperQueue({
    estimates: writer,
    invoices: writer,
    receipts: writer,
    rentalAgreements: writer,
  })

let stop = () => {}
beforeEach(() => {
  printed.length = 0
  answer = () => 'done'
})
afterEach(() => stop())

const waitingIds = async () => (await listWaitingPapers()).map(({ id }) => id)

test('what was saved just now is printed before all that waits', async () => {
  for (const id of ['a', 'b', 'c']) await noteWaitingPaper('estimates', id)
  answer = async (id): Promise<FileOutcome> => {
    // This comes while the queue is going through its list of a, b and c. The listener puts it
    // among the urgent ones, which are taken before b.
    if (id === 'a') await noteWaitingPaper('invoices', 'new')
    return 'done'
  }
  stop = start()
  await vi.waitFor(async () => expect(await waitingIds()).toEqual([]))
  expect(printed).toEqual(['a', 'new', 'b', 'c'])
})

test('a job that is saved while it is printed is printed again', async () => {
  let isSaved = false
  answer = async (): Promise<FileOutcome> => {
    if (!isSaved) {
      isSaved = true
      // The new note gives the row another change, so settling the first print leaves it waiting
      // and a second one follows.
      await noteWaitingPaper('estimates', 'a')
    }
    return 'done'
  }
  stop = start()
  await noteWaitingPaper('estimates', 'a')
  await vi.waitFor(async () => expect(await waitingIds()).toEqual([]))
  expect(printed).toEqual(['a', 'a'])
})

test('what fails alone holds up nothing, and a folder that is away everything', async () => {
  answer = (id) => (id === 'a' ? 'failed' : 'done')
  for (const id of ['a', 'b']) await noteWaitingPaper('estimates', id)
  stop = start()
  await vi.waitFor(async () => expect(await waitingIds()).toEqual(['a']))
  stop()
  answer = () => 'away'
  await noteWaitingPaper('estimates', 'c')
  // Paper a still waits from before and comes first; 'away' then ends the round, so c isn't tried.
  printed.length = 0
  stop = start()
  await vi.waitFor(() => expect(printed).toEqual(['a']))
  expect(await waitingIds()).toEqual(['a', 'c'])
})
