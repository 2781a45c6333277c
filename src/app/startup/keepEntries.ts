import { shallow } from 'zustand/shallow'
import { db } from '../../data/database'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { generateUUID } from '../../utils/uuid'
import {
  findJob,
  hasUnsavedEntries,
  type OpenJob,
  takeOverJobs,
  useOpenJob,
  useWaitingJobs,
} from '../state/openJob'

/**
 * Entries that nobody has saved outlive their window: a phone ends it while the user takes a photo
 * with the camera. The next window has these jobs waiting in its header.
 */

const PREFIX = 'unsavedJobs:'

/** Each window holds a lock of this name for as long as it lives. */
const OWN_KEY = PREFIX + generateUUID()

/** Photos are kept too, and take a moment. */
const EVERY_MS = 30_000

/** What is stored under the own key. */
let kept: readonly OpenJob[] = []

const listUnsaved = () =>
  [useOpenJob.getState(), ...useWaitingJobs.getState().jobs].filter(
    // Photos and documents of a stored job are read soon after it was opened.
    (job) => hasUnsavedEntries(job) && job.attachedPhotos && job.attachedDocuments,
  )

async function keep() {
  const jobs = listUnsaved()
  if (shallow(jobs, kept)) return
  kept = jobs
  if (jobs.length > 0) await db.appStorage.put({ key: OWN_KEY, value: jobs })
  else await db.appStorage.delete(OWN_KEY)
}

const keepNow = () =>
  void keep().catch((failure) => console.warn('[entries] kept by this window alone', failure))

/** Once it is saved or dropped, it must not come back as one that never was. */
function isSettled({ session, openRecord }: OpenJob) {
  const now = findJob(session)
  return !now || now.openRecord !== openRecord || !hasUnsavedEntries(now)
}

/** Later, since a job on its way into the editor is in neither store for a moment. */
const forgetSettled = () => queueMicrotask(() => kept.some(isSettled) && keepNow())

async function takeOver(key: string) {
  takeOverJobs((await db.appStorage.get(key))?.value as OpenJob[])
  await db.transaction('rw', db.appStorage, async () => {
    await keep()
    await db.appStorage.delete(key)
  })
}

export async function keepEntries() {
  const { locks } = navigator
  // Without them nobody knows which windows still live.
  if (!locks) return
  void locks.request(OWN_KEY, () => new Promise(() => {}))
  for (const key of await estimateRepo.listAppStorageKeys(PREFIX)) {
    await locks.request(key, { ifAvailable: true }, (lock) => lock && takeOver(key))
  }
  useOpenJob.subscribe(forgetSettled)
  useWaitingJobs.subscribe(forgetSettled)
  document.addEventListener('visibilitychange', keepNow)
  setInterval(keepNow, EVERY_MS)
}
