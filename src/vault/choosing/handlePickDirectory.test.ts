/*
 * Plays through the choice of a work folder on a simulated computer with two folders, "old" and
 * "new". A test sets which folder is linked and which one will be picked, fills folders and
 * database, and calls handlePickDirectory. It then compares the questions asked, the folder that
 * is linked at the end and whether the choice is settled. The last tests skip the dialog or cut it
 * off, and check that settleLeftChoice finishes what a closed window left open. The variables
 * below are shared by the host and the tests, and beforeEach resets them.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { reconcileStores } from '../../app/startup/reconcileStores'
import { noticeTarget } from '../../dialogs/notice'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import {
  isChoiceKept,
  isFolderMoving,
  isFolderUnsettled,
  markFolderUnsettled,
  UNSETTLED_FOLDER_KEY,
} from '../../host/workFolder/unsettledFolder'
import { writeVaultRelative } from '../../host/workFolder/vaultFiles'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { folderIdentityPath } from '../../host/workFolder/workFolderLayout'
import { db } from '../../storage/database'
import { putDemoMark, readDemoMark } from '../../storage/demoMark'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { recordPathOf } from '../records/recordKinds'
import { takeDiscardRequest } from './discardRequest'
import { discardStored } from './discardStored'
import { handlePickDirectory } from './handlePickDirectory'
import { takeLeaveRequest } from './leaveDemo'
import { recognizeFolder } from './recognizeFolder'
import { settleLeftChoice } from './restoreFolder'

/**
 * The mock factories run while the imports load, before the constants of this module have values.
 * Only a hoisted constant exists by then.
 */
const fillWorkFolder = vi.hoisted(() => vi.fn(async () => undefined))
/**
 * The titles of the questions in the order they were asked. A test that goes through several
 * rounds empties the list itself.
 */
const asked: string[] = []
let answer: boolean
/** While a question is open, nothing reaches either folder, whoever looks why they take nothing. */
async function ask({ title }: { title: string }) {
  // These checks run with each question of each test, so a write that slips through before the
  // answer fails the test that asked.
  expect(await writeVaultRelative('_index/x.json', 'too early')).toBe(false)
  expect(await recognizeFolder(Date.now())).toBe('changed')
  expect(await folders[picked]?.readVaultFile({ relativePath: folderIdentityPath })).toMatchObject({
    status: 404,
  })
  asked.push(title)
  return answer
}
// Both kinds of question end in the same function, so one list shows their order. It can be named
// here because function declarations are hoisted.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: ask }))
vi.mock('./folderSwitchQuestion', () => ({ folderSwitchQuestion: { ask } }))
vi.mock('../seeding/fillWorkFolder', () => ({ fillWorkFolder }))
// A restart can't happen in a test. The rejection stands for it: whoever expects one waits for
// 'reloaded'.
vi.mock('../../storage/runningWindows', () => ({ beginAnew: () => Promise.reject('reloaded') }))

freshDatabaseForEachTest()

/** A computer with several folders, of which one is the work folder. */
const folders: { [path: string]: VaultFs } = {}
/**
 * The path the host remembers as the work folder, and below it the one that the next pick returns.
 */
let stored: string | null
let picked: string
let moveVaultContents: VaultFs['moveVaultContents']

const ok = { status: 200, body: { success: true } }
const choosing: Partial<VaultFs> = {
  getStoredPath: async () => ({ status: 200, body: { path: stored } }),
  queryState: async () => ({ status: 200, body: { state: 'granted', path: stored } }),
  // The host links the folder as soon as it is picked, before the user has answered anything. That
  // is why a refusal has to put the former path back.
  async pickDirectory() {
    stored = picked
    return { status: 200, body: { success: true, path: picked } }
  },
  async setStoredPath({ path }) {
    stored = path
    return ok
  },
  async clearStoredPath() {
    stored = null
    return ok
  },
  // Looks the variable up at the time of the call, so a test can exchange the move although the
  // host is built only once.
  moveVaultContents: (request) => moveVaultContents(request),
}
/**
 * Passes a call on to the folder that is linked at that moment. After a pick the same host
 * therefore reads and writes in the other folder.
 */
const inFolder = (name: string) => (request: unknown) => {
  const operations = folders[stored ?? ''] as unknown as {
    [name: string]: (request: unknown) => unknown
  }
  return operations[name]?.(request)
}
/**
 * Takes the names of the operations from a memory folder. The functions that deal with the choice
 * come last, because they must replace those of the same name.
 */
const host = {
  ...Object.fromEntries(Object.keys(createMemoryVaultFs()).map((name) => [name, inFolder(name)])),
  ...choosing,
}

beforeEach(() => {
  const texts = new Map([['xqb_pdr_device_id', 'pdr-office']])
  const storage = {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, value: string) => void texts.set(key, value),
    removeItem: (key: string) => void texts.delete(key),
  }
  // Both storages share one map. It is new for each test, so notes about an open choice or a
  // restart don't reach the next one.
  vi.stubGlobal('localStorage', storage)
  vi.stubGlobal('sessionStorage', storage)
  vi.stubGlobal('window', { zelvanoHost: { fs: host } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  folders.old = createMemoryVaultFs()
  // Some tests put a folder with a failing operation in this place, so it has to be made anew.
  folders.new = createMemoryVaultFs()
  stored = null
  picked = 'new'
  moveVaultContents = async () => ({ status: 200, body: { success: true, moved: 3, failed: 0 } })
  fillWorkFolder.mockClear()
  noticeTarget.close()
  asked.length = 0
  answer = true
})

/**
 * Writes straight into the named folder, whichever is linked, and so also past the block that
 * holds while a choice is open.
 */
const put = (folder: string, relativePath: string, value: unknown) =>
  folders[folder]?.writeVaultFile({
    relativePath,
    content: JSON.stringify(value),
    encoding: 'text',
  })

const updatedAt = '2026-01-05T08:00:00.000Z'
const JOB = { id: 'job', reportNumber: 'ARB-1', updatedAt, estimatePayload: {} }
const fillWithOthers = () => put('new', '_index/customers.json', [])

test('an empty folder is filled without a question', async () => {
  expect(await handlePickDirectory()).toBe(true)
  // handlePickDirectory doesn't wait for the filling, so it may begin only after the answer has
  // come back.
  await vi.waitFor(() => expect(fillWorkFolder).toHaveBeenCalled())
  expect(asked).toEqual([])
  expect(await writeVaultRelative('_index/x.json', 'now')).toBe(true)
})

test('what lies in a folder is told before it is linked, and no is a no', async () => {
  await fillWithOthers()
  await db.estimates.put(JOB)
  answer = false
  expect(await handlePickDirectory()).toBe(false)
  expect(asked).toEqual(['Ordner enthält bereits Daten'])
  expect([await getStoredDirectoryPath(), isFolderUnsettled()]).toEqual([null, false])
})

test('an empty device takes over a shared folder and writes nothing', async () => {
  stored = 'old'
  await fillWithOthers()
  expect(await handlePickDirectory()).toBe(true)
  expect(asked).toEqual(['Geteilten Ordner übernehmen?'])
  expect(fillWorkFolder).not.toHaveBeenCalled()
})

test('the same folder under another name is recognised by its jobs', async () => {
  stored = 'old'
  await db.estimates.put(JOB)
  // The job lies in the picked folder under the path it would have there, which is enough to know
  // the folder again without a question.
  await put('new', recordPathOf('estimates', JOB), JOB)
  expect(await handlePickDirectory()).toBe(true)
  expect([asked, stored]).toEqual([[], 'new'])
})

test('a folder that others are still moving is recognised by its name', async () => {
  stored = 'old'
  await db.estimates.put(JOB)
  // This device remembers the name of its folder, and the picked one carries the same name. No job
  // has arrived there yet, so the name alone has to decide.
  localStorage.setItem('xqb_pdr_folder_known', JSON.stringify({ path: 'old', id: 'name' }))
  await put('new', folderIdentityPath, { id: 'name' })
  expect(await handlePickDirectory()).toBe(true)
  expect([asked, stored]).toEqual([[], 'new'])
})

test('the folder of another business in the place of the own one is asked about, an emptied one filled', async () => {
  stored = 'new'
  // The path tells that the job has already been in a folder. The picked folder is the linked one
  // itself: empty it is used without a question, with foreign data in it the user is asked.
  await db.estimates.put({ ...JOB, lastFolderPath: '2026/A/ARB-1' })
  expect(await handlePickDirectory()).toBe(true)
  expect([asked, stored]).toEqual([[], 'new'])
  await fillWithOthers()
  answer = false
  expect(await handlePickDirectory()).toBe(false)
  expect([asked, stored]).toEqual([['Ordner enthält bereits Daten'], 'new'])
})

test('whoever chooses the place again that the others have left is told where they are', async () => {
  await put('old', '_moved.json', { to: '/new' })
  // The note counts both for a device that still uses the left folder and for one that has none.
  // Each is refused once and accepted once, with the list emptied in between.
  for (const before of ['old', null]) {
    stored = before
    picked = 'old'
    answer = false
    expect(await handlePickDirectory()).toBe(false)
    expect(asked.splice(0)).toEqual(['Dieser Ordner wurde verlassen'])
    answer = true
    expect(await handlePickDirectory()).toBe(true)
    asked.length = 0
  }
  // All moves back.
  stored = 'new'
  await put('old', '_moved.json', { to: '/new' })
  await db.estimates.put(JOB)
  // Now the device comes from the new folder with a job of its own, so the old note gives way to
  // the question about moving.
  expect(await handlePickDirectory()).toBe(true)
  expect(asked).toEqual(['Arbeitsordner verschieben?'])
})

test('a copy that lacks photos of a folder that is away is used only by whoever wants that', async () => {
  stored = 'old'
  await db.estimates.put(JOB)
  await db.photos.put({ id: 'p', estimateId: 'job', relativePath: '2026/p.jpg' })
  // The folder before can't be reached and one photo is missing, so countOutOfReach returns 1 and
  // the user is asked. If it were reached, the count would be 0.
  const isAway = async () => ({ status: 200, body: { isReached: false, missing: ['2026/p.jpg'] } })
  folders.new = { ...createMemoryVaultFs(), copyMissingFiles: isAway }
  await put('new', recordPathOf('estimates', JOB), JOB)
  answer = false
  expect(await handlePickDirectory()).toBe(false)
  expect([asked, stored]).toEqual([['Der bisherige Ordner ist nicht erreichbar'], 'old'])
})

test('nothing is given up that the folder before lacks', async () => {
  stored = 'old'
  await fillWithOthers()
  // Saving through the repository leaves a change waiting for the folder, which a plain put into
  // the table doesn't. That one change is what the notice counts.
  await estimateRepo.save(JOB)
  expect(await handlePickDirectory()).toBe(false)
  expect([asked, stored]).toEqual([[], 'old'])
  expect(noticeTarget.get()?.text).toContain('fehlen noch 1 Änderungen')
})

// Each row holds the reply of the move, the number of questions and the folder linked at the end.
// A target that is refused leads back to the old folder. One failed file among five keeps the new
// one. If nothing could be moved, a second question follows, and the yes to it keeps the new one
// too.
test.each([
  [{ success: false, moved: 0, failed: 0, code: 'TARGET_NOT_EMPTY' }, 1, 'old'],
  [{ success: false, error: 'im bisherigen', code: 'TARGET_WITHIN' }, 1, 'old'],
  [{ success: true, moved: 4, failed: 1, errors: ['x'] }, 1, 'new'],
  // A folder that is gone for good doesn't hold up the new one.
  [{ success: false, moved: 0, failed: 2, errors: ['offline'] }, 2, 'new'],
])('a move that ends with %o', async (body, questions, folder) => {
  stored = 'old'
  // Only the second row has an error text and so gets status 400; the others fail or succeed by
  // their body alone.
  moveVaultContents = async () => ({ status: 'error' in body ? 400 : 200, body })
  await handlePickDirectory()
  expect([asked.length, stored, isFolderUnsettled()]).toEqual([questions, folder, false])
})

test('a folder that can be read but not written is refused with the reason', async () => {
  // Refuses first the writing and then, in another folder, the listing. Each has its own reason in
  // the notice, and no folder stays linked.
  const refuse = async () => ({ status: 403, body: { error: 'keine Rechte' } })
  folders.new = { ...createMemoryVaultFs(), writeVaultFile: refuse }
  expect(await handlePickDirectory()).toBe(false)
  expect(noticeTarget.get()?.text).toContain('Schreibtest fehlgeschlagen')
  folders.new = { ...createMemoryVaultFs(), listVaultDir: refuse }
  expect(await handlePickDirectory()).toBe(false)
  expect(noticeTarget.get()?.text).toContain('keine Rechte')
  expect(stored).toBeNull()
})

test('what is stored here is given up only after a restart, and only while it is complete', async () => {
  stored = 'old'
  await fillWithOthers()
  await db.estimates.put(JOB)
  await expect(handlePickDirectory()).rejects.toBe('reloaded')
  expect(asked).toEqual(['Lokale Daten verwerfen und Zielordner übernehmen?'])
  expect(takeDiscardRequest()).toBe(true)

  // Plays the start after the restart. discardStored does nothing unless a choice is open, so one
  // is opened by hand.
  markFolderUnsettled('old')
  await estimateRepo.save({ ...JOB, id: 'entered since' })
  expect(await discardStored()).toBe(false)
  // The waiting changes are kept in this table. Once it is empty nothing holds the clearing back,
  // and the same call succeeds.
  await db.appStorage.clear()
  expect(await discardStored()).toBe(true)
  expect([await db.estimates.count(), isFolderUnsettled()]).toEqual([0, false])
})

const DEMO = { region: 'CH', jobIds: ['demo'] }

test('a demo gives way to a business, and is removed from its own folder alone', async () => {
  // Only the first job belongs to the demo, as its mark says; the other one was entered by the
  // user.
  await db.estimates.bulkPut([{ id: 'demo' }, { id: 'own' }])
  await putDemoMark(DEMO)
  stored = 'old'
  await fillWithOthers()
  answer = false
  expect(await handlePickDirectory()).toBe(false)
  expect(takeLeaveRequest()).toBeNull()

  answer = true
  await expect(handlePickDirectory()).rejects.toBe('reloaded')
  expect(asked).toEqual(['Demodaten entfernen?', 'Demodaten entfernen?'])
  // Until the restart the old folder stays linked. The picked one survives only as the path in the
  // request to leave the demo.
  expect([stored, isFolderUnsettled()]).toEqual(['old', false])
  expect(takeLeaveRequest()).toEqual({ kind: 'folder', path: 'new' })
})

test('a device with own records never joins a demo; an empty one knows what it joins', async () => {
  await put('new', '_demo.json', DEMO)
  await fillWithOthers()
  await db.estimates.put(JOB)
  expect(await handlePickDirectory()).toBe(false)
  // Own records and a demo folder are refused by a notice, without a question that could be
  // answered with yes.
  expect(noticeTarget.get()?.text).toContain('nie mit eigenen Daten vermischt')
  expect([asked, stored]).toEqual([[], null])

  await db.estimates.clear()
  expect(await handlePickDirectory()).toBe(true)
  expect(await readDemoMark()).toEqual(DEMO)
})

test('a window that ended while it asked leaves the folder that was used before', async () => {
  stored = 'old'
  // Leaves the state of a window that closed between the pick and the answer: the mark names the
  // old folder while the host already has the new one.
  markFolderUnsettled('old')
  stored = 'new'
  await settleLeftChoice()
  expect([stored, isFolderUnsettled()]).toEqual(['old', false])
})

test('a browser that dies while it asks forgets neither the question nor the folder before', async () => {
  markFolderUnsettled('old')
  await isChoiceKept()
  stored = 'new'
  // Chromium writes the local storage late.
  for (const ending of ['', '_written']) localStorage.removeItem(UNSETTLED_FOLDER_KEY + ending)
  // Makes sure that the mark is really gone from the local storage, so that what follows can only
  // come from the copy that isChoiceKept waited for.
  expect(isFolderUnsettled()).toBe(false)
  await reconcileStores()
  await settleLeftChoice()
  expect([stored, isFolderUnsettled()]).toEqual(['old', false])
})

test('a move that a crash cuts off goes on at the next start, and nobody uses half a folder', async () => {
  stored = 'old'
  await estimateRepo.save(JOB)
  const requests: unknown[] = []
  moveVaultContents = (request) => {
    requests.push(request)
    // This move never answers, so handlePickDirectory hangs in the middle of it and its own
    // clean-up doesn't run. The call must not be awaited.
    return new Promise(() => {})
  }
  void handlePickDirectory()
  await vi.waitFor(() => expect(requests).toHaveLength(1))
  expect([stored, isFolderMoving()]).toEqual(['new', true])

  moveVaultContents = async (request) => {
    requests.push(request)
    return { status: 200, body: { success: true, moved: 1, failed: 0 } }
  }
  // What a killed window leaves is the same, but for its lock.
  vi.resetModules()
  const restarted = await import('./restoreFolder')
  await restarted.settleLeftChoice()
  // The second request names the same two folders and says that it resumes, and only after it
  // succeeds does the new folder count as settled.
  expect(requests[1]).toMatchObject({ oldPath: 'old', newPath: 'new', isResumed: true })
  expect([stored, isFolderUnsettled()]).toEqual(['new', false])
})
