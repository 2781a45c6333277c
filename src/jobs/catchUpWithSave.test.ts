/*
 * Checks what is still unsaved in a job that comes back after the browser died. Each test takes a
 * copy of the open job, lets a save happen or not, and hands the copy to catchUpWithSave, which
 * compares it with what is stored. hasUnsavedEntries then tells whether the user would be asked to
 * save again.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import {
  changeEstimate,
  changeOpenJob,
  hasUnsavedEntries,
  putInEditor,
  useOpenJob,
} from '../state/openJob'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { useSettings } from '../storage/stores/settings'
import { catchUpWithSave } from './catchUpWithSave'
import { newJob } from './newJob'
import { openRecordInEditor } from './openRecord'
import { saveCurrentEstimate } from './saveCurrentEstimate'

freshDatabaseForEachTest()

beforeEach(() => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  putInEditor({ currentEstimate: newJob('HAGEL', useSettings.getState()) })
  type('Hof')
})

const type = (notiz: string) => changeEstimate((job) => ({ ...job, notiz }))
/**
 * Replaces the whole list: a photo that is not named here is removed.
 */
const attach = (...ids: string[]) =>
  changeOpenJob(useOpenJob.getState().session, {
    attachedPhotos: ids.map((id) => ({ id, compressedDataUrl: 'data:image/png;base64,AA==' })),
  })

/** The browser dies: what was kept last comes back. */
const keptNow = () => structuredClone(useOpenJob.getState())

test('a new job that was stored in the last moment has nothing left to save', async () => {
  attach('dent')
  const kept = keptNow()
  // Nothing is stored yet, so the kept job must still count as unsaved.
  expect(hasUnsavedEntries(await catchUpWithSave(kept))).toBe(true)
  type('typed right before the save')
  await saveCurrentEstimate()
  // The copy is older than the save and lacks the last note, yet it has nothing left to save.
  expect(hasUnsavedEntries(await catchUpWithSave(kept))).toBe(false)
})

test('a photo that the stored job lacks still waits, and no second job comes of it', async () => {
  attach('dent')
  const id = await saveCurrentEstimate()
  attach('dent', 'not stored any more')
  const { currentEstimate } = useOpenJob.getState()
  // Plays a copy from before the job had a stored id: it knows just the id the job was going to
  // get. By that id the stored job has to be found.
  const kept = { ...keptNow(), currentEstimateId: null, newId: id ?? '', currentEstimate }
  const job = await catchUpWithSave(kept)
  // Both photos stay, although the stored job has only the first.
  expect(job).toMatchObject({ currentEstimateId: id, attachedPhotos: [{}, {}] })
  expect(hasUnsavedEntries(job)).toBe(true)
})

test.each([
  ['Hagel', false],
  ['Hagel am Dach', true],
])('of a stored job, "%s" waits: %s', async (typed, isWaiting) => {
  const id = await saveCurrentEstimate()
  await openRecordInEditor(id ?? '')
  type('Hagel')
  const kept = keptNow()
  await saveCurrentEstimate()
  // The stored note is \"Hagel\". The same text leaves nothing to save, while \"Hagel am Dach\"
  // was typed later and waits.
  const later = { ...kept, currentEstimate: { ...kept.currentEstimate, notiz: typed } }
  expect(hasUnsavedEntries(await catchUpWithSave(later))).toBe(isWaiting)
})

test.each([
  ['added', ['dent', 'door']],
  ['removed', []],
])(
  'a photo that was %s right before the browser died waits until it is stored, and no longer',
  async (_, now) => {
    attach('dent')
    const id = await saveCurrentEstimate()
    await openRecordInEditor(id ?? '')
    // One case adds \"door\" to the stored \"dent\", the other empties the list.
    attach(...now)
    const kept = keptNow()
    expect(hasUnsavedEntries(await catchUpWithSave(kept))).toBe(true)
    await saveCurrentEstimate()
    // The same copy as before, but now its photos are stored, so it no longer waits.
    const job = await catchUpWithSave(kept)
    expect(hasUnsavedEntries(job)).toBe(false)
    // Else a photo that is removed now would stay.
    expect(job.untouchedPhotos).toHaveLength(now.length)
  },
)
