import { shallow } from 'zustand/shallow'
import { showAlert } from '../../dialogs/notice'
import { catchUpWithSave } from '../../jobs/catchUpWithSave'
import { keepWhenAsked, setKeeper, UNSAVED_JOBS_PREFIX } from '../../state/keepNow'
import {
  findJob,
  hasUnsavedEntries,
  type OpenJob,
  takeOverJobs,
  useOpenJob,
  useWaitingJobs,
} from '../../state/openJob'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { whenAtRest } from '../../ui/whenAtRest'
import { generateUUID } from '../../utils/uuid'

/**
 * Entries that nobody has saved outlive their window: a phone ends it while the user takes a photo
 * with the camera. The next window has these jobs waiting in its header.
 */

/** Each window holds a lock of this name for as long as it lives. */
const OWN_KEY = UNSAVED_JOBS_PREFIX + generateUUID()

const filesKey = (key: string) => `files of ${key}`

/** Also while somebody types on: more than this is never lost with the window. */
const KEEP_EVERY_MS = 1000

/** A page that is loaded anew may still hold its lock when the next one starts. */
const PATIENCE_MS = 5000

/** What is stored under the own key. */
let kept: readonly OpenJob[] = []

const listUnsaved = () =>
  [useOpenJob.getState(), ...useWaitingJobs.getState().jobs].filter(
    // Photos and documents of a stored job are read soon after it was opened.
    (job) => hasUnsavedEntries(job) && job.attachedPhotos && job.attachedDocuments,
  )

/** Photos take megabytes and seldom change, so they are written apart. */
function splitJob(job: OpenJob) {
  const { attachedPhotos, attachedDocuments, untouchedPhotos, untouchedDocuments, ...entries } = job
  const files = { attachedPhotos, attachedDocuments, untouchedPhotos, untouchedDocuments }
  return { entries, files: { session: job.session, ...files } }
}

const listFiles = (jobs: readonly OpenJob[]) =>
  jobs.flatMap((job) => Object.values(splitJob(job).files))

async function keep() {
  const jobs = listUnsaved()
  if (shallow(jobs, kept)) return
  const before = kept
  const areFilesKept = shallow(listFiles(jobs), listFiles(before))
  kept = jobs
  const parts = jobs.map(splitJob)
  try {
    await db.appStorage.bulkPut([
      { key: OWN_KEY, value: parts.map(({ entries }) => entries) },
      ...(areFilesKept ? [] : [{ key: filesKey(OWN_KEY), value: parts.map(({ files }) => files) }]),
    ])
    failures = 0
  } catch (failure) {
    // The next try writes them again.
    kept = before
    throw failure
  }
}

/** In a row, before the eyes of the user. */
let failures = 0

/**
 * A full phone goes on as if nothing were wrong, until it ends the window. A single failure says little:
 * a page that goes to sleep, or one whose data are being deleted, breaks off what it writes.
 */
async function noteFailure() {
  if (document.visibilityState !== 'visible') return
  failures += 1
  if (failures === 1) follow()
  if (failures !== 2) return
  await whenAtRest()
  if (failures > 0) showAlert(currentTexts().databaseUnavailable)
}

let keeping = Promise.resolve(true)

/** One after the other, so that whoever waits for it knows that all is written. */
function keepNow() {
  keeping = keeping.then(keep).then(
    () => true,
    (failure) => {
      console.warn('[entries] kept by this window alone', failure)
      void noteFailure()
      return false
    },
  )
  return keeping
}

/** Once it is saved or dropped, it must not come back as one that never was. */
function isSettled({ session, openRecord }: OpenJob) {
  const now = findJob(session)
  return !now || now.openRecord !== openRecord || !hasUnsavedEntries(now)
}

/** Lists of photos and documents that were written, or are about to be. */
const knownFiles = new WeakSet<object>()

/** Whether photos or documents have come. They are never taken again once the car is gone. */
const bringsFiles = (job: OpenJob) =>
  [
    [job.attachedPhotos, job.untouchedPhotos],
    [job.attachedDocuments, job.untouchedDocuments],
  ].filter(([files, untouched]) => {
    if (!files || files === untouched || knownFiles.has(files)) return false
    knownFiles.add(files)
    return true
  }).length > 0

let isDue = false

function follow() {
  if (!isDue) setTimeout(keepInTime, KEEP_EVERY_MS)
  isDue = true
  // Later, since a job on its way into the editor is in neither store for a moment.
  queueMicrotask(() => {
    const jobs = [useOpenJob.getState(), ...useWaitingJobs.getState().jobs]
    if (jobs.some(bringsFiles) || kept.some(isSettled)) void keepNow()
  })
}

function keepInTime() {
  isDue = false
  void keepNow()
}

async function takeOver(key: string) {
  const [entries, files] = await db.appStorage.bulkGet([key, filesKey(key)])
  const jobs = (entries?.value ?? []) as OpenJob[]
  const theirs = (files?.value ?? []) as Partial<OpenJob>[]
  const left = jobs.map((job) => ({
    ...job,
    ...theirs.find(({ session }) => session === job.session),
  }))
  takeOverJobs((await Promise.all(left.map(catchUpWithSave))).filter(hasUnsavedEntries))
  await db.transaction('rw', db.appStorage, async () => {
    await keep()
    await db.appStorage.bulkDelete([key, filesKey(key)])
  })
}

/** Ends once all that was left is back. */
export async function keepEntries() {
  const { locks } = navigator
  // Without them nobody knows which windows still live.
  if (!locks) return
  void locks.request(OWN_KEY, () => new Promise(() => {}))
  useOpenJob.subscribe(follow)
  useWaitingJobs.subscribe(follow)
  document.addEventListener('visibilitychange', () => void keepNow())
  setKeeper(keepNow)
  keepWhenAsked()
  const left = (await estimateRepo.listAppStorageKeys(UNSAVED_JOBS_PREFIX)).map((key) => {
    const signal = AbortSignal.timeout(PATIENCE_MS)
    // Those of a window that lives stay with it.
    return locks.request(key, { signal }, () => takeOver(key)).catch(() => undefined)
  })
  await Promise.all(left)
}
