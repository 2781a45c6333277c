import type { EstimateRecord } from '../../data/records/estimate'
import type { PhotoRecord } from '../../data/records/photo'
import { currentTexts } from '../../data/state/currentTexts'
import { splitPhotosForEmbed } from '../../engine/photoBudget'
import { renderHtmlToPdf } from '../../host/renderHtmlToPdf'
import { showToast } from '../../ui/toasts'
import { buildJobPage } from './buildJobPage'
import { getJobPdfName } from './jobFileNames'
import { loadPrintableJob } from './loadPrintableJob'

export type JobPdfFile = {
  job: EstimateRecord
  file: File
  filename: string
  /** Those that the document has no room for travel beside it. */
  overflowPhotos: PhotoRecord[]
  allPhotos: PhotoRecord[]
}

type Options = { isCopy?: boolean; skipPhotoConfirm?: boolean }

/**
 * The report of a stored job as a file, for the customer or for the insurer. Gives nothing when the
 * user has said no or has been told why; the caller stays silent.
 */
export async function generateJobPdfFile(
  jobId: string,
  withDiscount: boolean,
  { isCopy, skipPhotoConfirm }: Options = {},
): Promise<JobPdfFile | null> {
  const printable = await loadPrintableJob(jobId, { skipPhotoConfirm })
  if (!printable) return null
  const { job, photos, allPhotos } = printable
  const html = await buildJobPage(job, { withDiscount, isCopy, photos })
  const filename = getJobPdfName(job, withDiscount, isCopy)
  try {
    const file = await renderHtmlToPdf(html, filename)
    const overflowPhotos = splitPhotosForEmbed(photos).overflow
    return { job, file, filename, overflowPhotos, allPhotos }
  } catch (error) {
    console.error('[generateJobPdfFile] PDF generation failed:', error)
    if (!skipPhotoConfirm) showToast({ text: currentTexts().pdfGenerationFailed, tone: 'error' })
    return null
  }
}
