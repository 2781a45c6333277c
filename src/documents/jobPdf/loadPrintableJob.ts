import { logWarn } from '../../host/hostLog'
import { hydratePhotosForRender } from '../../host/photos/photoHydration'
import { confirmPhotoShortfall, countMissing } from '../../jobs/photoShortfall'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fitPhotosToEmbedBudget } from '../report/fitPhotos'

export type PrintableJob = {
  job: EstimateRecord
  /** As small as a document needs them. */
  photos: PhotoRecord[]
  /** As they are stored. */
  allPhotos: PhotoRecord[]
}

type Options = {
  /** Nobody waits for the document: nothing is asked and nothing told. */
  skipPhotoConfirm?: boolean | undefined
}

/** Gives nothing when the user has said no or has been told why. */
export async function loadPrintableJob(
  jobId: string,
  { skipPhotoConfirm }: Options = {},
): Promise<PrintableJob | null> {
  const job = await estimateRepo.get(jobId)
  if (!job) {
    if (!skipPhotoConfirm) {
      showToast({ text: currentTexts().stornoDokumentNichtGefunden, tone: 'error' })
    }
    return null
  }
  const allPhotos = await hydratePhotosForRender(await estimateRepo.getPhotosForEstimate(jobId))
  const missing = countMissing(allPhotos)
  if (skipPhotoConfirm && missing > 0) {
    const counts = `${jobId}: ${missing}/${allPhotos.length}`
    const remark = 'photo(s) unresolved for an archive render (no prompt)'
    logWarn('[photos:shortfall]', `${counts} ${remark}`)
  }
  if (!skipPhotoConfirm && !(await confirmPhotoShortfall(job, missing, allPhotos.length)))
    return null
  return { job, photos: await fitPhotosToEmbedBudget(allPhotos), allPhotos }
}
