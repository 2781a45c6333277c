/*
 * Runs the filling of a folder against a database and a folder in memory, with the real waiting
 * queue but writers that only note which record they got. Each test sets `answer` to decide what
 * becomes of a record, then looks at what was written, told or still waits. The queue is started
 * anew before each test and stopped after it, as it would otherwise work on into the next one.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { confirmQuestion } from '../../dialogs/confirm'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { countWaitingFiles } from '../../storage/repository/waitingFiles'
import { useSettings } from '../../storage/stores/settings'
import { toastManager } from '../../ui/toasts'
import { useWorkFolder } from '../useWorkFolder'
import { type FileOutcome, type FileWriters, startWaitingQueue } from '../waitingQueue'
import { fillWorkFolder } from './fillWorkFolder'
import { promptVaultRebuild } from './promptVaultRebuild'

// True stands for shared files that went well; otherwise `fillWorkFolder` would count one error
// more.
vi.mock('../shared/mirrorSharedFiles', () => ({ mirrorSharedFiles: async () => true }))

freshDatabaseForEachTest()

const written: string[] = []
let answer: (id: string) => FileOutcome
let stop = () => {}
const toasts: unknown[] = []

/**
 * Only what is done gets noted, so a record that failed or was put off is missing from the list.
 */
const write = async (id: string) => {
  const outcome = answer(id)
  if (outcome === 'done') written.push(id)
  return outcome
}
const writers = {
  records: new Proxy({} as FileWriters, { get: () => write }),
  hasAttached: async () => false,
  writeAttached: write,
}

beforeEach(async () => {
  vi.stubGlobal('window', { zelvanoHost: { fs: createMemoryVaultFs() } })
  vi.spyOn(toastManager, 'add').mockImplementation(({ title }) => String(toasts.push(title)))
  // Replaces the whole state, so that neither failures nor a lost folder are left from the test
  // before.
  useWorkFolder.setState(useWorkFolder.getInitialState(), true)
  useSettings.setState({ vaultRebuildPromptShown: undefined })
  written.length = 0
  toasts.length = 0
  answer = () => 'done'
  // Stored by an earlier release, so nothing of it waits.
  const updatedAt = '2026-01-05T10:00:00.000Z'
  // Put straight into the tables, past the repository. Only "a" has both a number and a time, so
  // it is the one by which the offer to rebuild sees that a file is missing.
  await db.estimates.bulkPut([
    { id: 'a', reportNumber: 'KV-1', updatedAt },
    { id: 'b' },
    { id: 'c' },
  ])
  await db.invoices.put({ id: 'bill' })
  stop = startWaitingQueue(writers)
})
afterEach(() => stop())

test('a folder gets all that is stored, the bills before their jobs', async () => {
  await fillWorkFolder()
  expect(written).toEqual(['bill', 'a', 'b', 'c'])
  expect(toasts).toEqual([expect.stringContaining('3 Rapporte, 1 Rechnung')])
})

test('what fails is told, and goes on waiting', async () => {
  answer = (id) => (id === 'b' ? 'failed' : 'done')
  // Comes to an end although "b" still waits: one is left and one has failed, so everything has
  // been tried.
  await fillWorkFolder()
  expect(toasts).toEqual([expect.stringContaining('1 Fehler')])
  expect(await countWaitingFiles()).toBe(1)
})

test('broken off by a restart, it goes on where it stopped', async () => {
  answer = (id) => (id === 'b' ? 'away' : 'done')
  // Not awaited: "b" is left but doesn't count as failed, so the filling goes on watching until
  // the second queue has written it.
  void fillWorkFolder()
  await vi.waitFor(() => expect(useWorkFolder.getState().isReached).toBe(false))
  stop()
  // From here on the list shows only what the second queue writes.
  written.length = 0
  answer = () => 'done'
  stop = startWaitingQueue(writers)
  await vi.waitFor(async () => expect(await countWaitingFiles()).toBe(0))
  expect(written).toContain('b')
  expect(written).not.toContain('a')
})

test('nobody who saves his first job is asked whether it belongs into the folder', async () => {
  await Promise.all([db.estimates.clear(), db.invoices.clear()])
  // The saved job keeps waiting for its file, and what waits isn't missing. So nothing is asked,
  // yet the offer counts as made.
  answer = () => 'away'
  await estimateRepo.save({ id: 'first', reportNumber: 'KV-1' })
  useWorkFolder.setState({ hasRecords: false })
  await promptVaultRebuild()
  expect(useSettings.getState().vaultRebuildPromptShown).toBe(true)
})

// A folder with records settles the offer without a question, one that wasn't read leaves it open
// for the next time, and an empty one leads to the question.
test.each([
  { hasRecords: true, isAsked: false, isOver: true },
  { hasRecords: undefined, isAsked: false, isOver: false },
  { hasRecords: false, isAsked: true, isOver: true },
])('an offer to rebuild: $hasRecords', async ({ hasRecords, isAsked, isOver }) => {
  useWorkFolder.setState({ hasRecords })
  const offer = promptVaultRebuild()
  if (isAsked) {
    // The database and the folder are read first, so the question doesn't come at once.
    await vi.waitFor(() => expect(confirmQuestion.isOpen()).toBe(true))
    // A newer question breaks it off.
    void confirmQuestion.ask({ title: '', message: '' })
  }
  await offer
  expect(useSettings.getState().vaultRebuildPromptShown ?? false).toBe(isOver)
  // A question that was broken off is no consent, so nothing is filled.
  expect(written).toEqual([])
})
