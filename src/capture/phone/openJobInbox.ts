import { MAX_PHOTOS_PER_JOB } from '../../engine/photoBudget'
import { changeRows, PHOTOS } from '../../jobs/attachments/attachments'
import { ingestPhotoFiles } from '../../jobs/attachments/ingestPhotoFiles'
import { keepNow } from '../../state/keepNow'
import { findJob, reachJob, useOpenJob, useWaitingJobs } from '../../state/openJob'
import { wait } from '../../utils/wait'
import type { PhoneInbox } from './phoneSession'

const PATIENCE_MS = 10_000

/** A job that was just opened again is still reading the photos that it has. */
async function readPhotos(session: number) {
  for (const start = Date.now(); Date.now() - start < PATIENCE_MS; await wait(50)) {
    const photos = findJob(session)?.attachedPhotos
    if (photos) return photos
  }
  return null
}

/** The photos reach this job wherever it is by then, and no other one. */
export function openJobInbox(session: number): PhoneInbox {
  let job = findJob(session)
  /** As it was last seen: a job that is left without entries is in no session any more. */
  const follow = () => {
    job = (job && findJob(job.session)) ?? job
  }
  const stops = [useOpenJob.subscribe(follow), useWaitingJobs.subscribe(follow)]
  return {
    async take(file) {
      if (!job) return 'unavailable'
      const reached = reachJob(job)
      job = findJob(reached) ?? job
      const photos = await readPhotos(reached)
      if (!photos) return 'unavailable'
      if (photos.length >= MAX_PHOTOS_PER_JOB) return 'full'
      const [id] = await ingestPhotoFiles([file], reached)
      if (!id) return 'full'
      const now = findJob(reached)?.attachedPhotos
      if (now?.every((photo) => photo.id !== id)) return 'unreadable'
      // The phone gives it up now, and the window may end before anybody saves.
      if (await keepNow()) return 'taken'
      changeRows(PHOTOS, reached, (rows) => rows.filter((photo) => photo.id !== id))
      return 'no-space'
    },
    close() {
      for (const stop of stops) stop()
    },
  }
}
