import { useState } from 'react'
import { MAX_PHOTOS_PER_JOB } from '../../engine/photoBudget'
import { changeRows, PHOTOS } from '../../jobs/attachments/attachments'
import { ingestPhotoFiles } from '../../jobs/attachments/ingestPhotoFiles'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { keepNow } from '../../state/keepNow'
import { findJob, type OpenJob, reachJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { CameraCaptureModal } from './CameraCaptureModal'
import { photoCameraTarget } from './photoCameraTarget'

/** Takes photos of the damage, as many as the job still has room for. */
export function PhotoCamera() {
  const { t } = useI18n()
  const session = photoCameraTarget.use()?.session ?? 0
  const [job] = useState(() => findJob(session))
  const [film] = useState(() => job && createFilm(job))
  return (
    <CameraCaptureModal
      remainingSlots={Math.max(0, MAX_PHOTOS_PER_JOB - (job?.attachedPhotos?.length ?? 0))}
      limitText={t.photoMaxReached}
      onShot={film?.add}
      onRemove={(shot) => film?.remove([shot])}
      onCapture={photoCameraTarget.close}
      onCancel={(shots) => {
        photoCameraTarget.close()
        if (film && shots.length > 0) offerAgain(film, shots)
      }}
    />
  )
}

type Film = ReturnType<typeof createFilm>

/** Each photo is in the job as soon as it was taken: a call can end the page, and the car may be gone. */
function createFilm(job: OpenJob) {
  const photoIds = new Map<File, Promise<readonly string[]>>()
  let last = job
  const reach = () => {
    const session = reachJob(last)
    last = findJob(session) ?? last
    return session
  }
  return {
    add(shot: File) {
      photoIds.set(shot, ingestPhotoFiles([shot], reach()))
      return keepNow()
    },
    async remove(shots: readonly File[]) {
      const ids = (await Promise.all(shots.map((shot) => photoIds.get(shot) ?? []))).flat()
      changeRows(PHOTOS, reach(), (photos) => photos.filter(({ id }) => !ids.includes(id)))
    },
  }
}

/** A press of the back button can be a slip. */
function offerAgain(film: Film, shots: readonly File[]) {
  const t = currentTexts()
  const removal = film.remove(shots)
  showToast({
    text: writeCount(t, 'cameraShotsLeft', shots.length),
    action: {
      label: t.scanApply,
      onClick: () => void removal.then(() => Promise.all(shots.map(film.add))),
    },
  })
}
