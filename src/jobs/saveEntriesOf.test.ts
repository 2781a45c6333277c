/*
 * Checks with an in-memory IndexedDB that saveEntriesOf stores what was entered but not saved, and
 * that it writes nothing when there is nothing new.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { changeEstimate, putInEditor } from '../state/openJob'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { openRecordInEditor } from './openRecord'
import { saveEntriesOf } from './saveEntriesOf'

freshDatabaseForEachTest()
beforeEach(() => vi.stubGlobal('window', { scrollTo: () => undefined }))

test('who signs for a job signs for its unsaved entries too, also while it waits', async () => {
  await estimateRepo.save({ id: 'a', estimatePayload: { documentType: 'kostenvoranschlag' } })
  await openRecordInEditor('a')
  changeEstimate((entries) => ({ ...entries, notiz: 'Dach' }))
  // Another job takes the editor, so the entry of "a" has to be taken up again before it can be
  // saved.
  putInEditor({ currentEstimate: {} })
  expect(await saveEntriesOf('a')).toBe(true)
  expect((await estimateRepo.get('a'))?.estimatePayload?.notiz).toBe('Dach')

  // A second call still answers true, and the unchanged version shows that it didn't write.
  const { version } = (await estimateRepo.get('a')) ?? {}
  expect(await saveEntriesOf('a')).toBe(true)
  expect((await estimateRepo.get('a'))?.version).toBe(version)
})
