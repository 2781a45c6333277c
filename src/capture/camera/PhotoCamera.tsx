import { MAX_PHOTOS_PER_JOB } from '../../engine/photoBudget'
import { ingestPhotoFiles } from '../../jobs/attachments/ingestPhotoFiles'
import { reachJob } from '../../jobs/attachments/reachJob'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { findJob, type OpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { CameraCaptureModal } from './CameraCaptureModal'
import { photoCameraTarget } from './photoCameraTarget'

/** Takes photos of the damage, as many as the job still has room for. */
export function PhotoCamera() {
  const { t } = useI18n()
  const job = findJob(photoCameraTarget.use()?.session ?? 0)
  const close = (use: (job: OpenJob, files: File[]) => unknown) => (files: File[]) => {
    photoCameraTarget.close()
    if (job && files.length > 0) use(job, files)
  }
  return (
    <CameraCaptureModal
      remainingSlots={Math.max(0, MAX_PHOTOS_PER_JOB - (job?.attachedPhotos?.length ?? 0))}
      limitText={t.photoMaxReached}
      onCapture={close(bringIn)}
      onCancel={close(offerAgain)}
    />
  )
}

const bringIn = (job: OpenJob, files: File[]) => ingestPhotoFiles(files, reachJob(job))

/** A press of the back button can be a slip, and the car may be gone. */
function offerAgain(job: OpenJob, files: File[]) {
  const t = currentTexts()
  showToast({
    text: writeCount(t, 'cameraShotsLeft', files.length),
    action: { label: t.scanApply, onClick: () => void bringIn(job, files) },
  })
}
