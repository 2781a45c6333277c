import { splitPhotosForEmbed } from '../../engine/photoBudget'
import { asDone } from '../../records/jobs/jobDates'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { type DocumentPage, makePdf } from '../makePdf'
import { buildJobPage } from './buildJobPage'
import { getJobPdfName } from './jobFileNames'
import { loadPrintableJob } from './loadPrintableJob'

export type JobPage = DocumentPage & {
  job: EstimateRecord
  /** Those that the document has no room for travel beside it. */
  overflowPhotos: PhotoRecord[]
  allPhotos: PhotoRecord[]
}

type Options = {
  isCopy?: boolean | undefined
  skipPhotoConfirm?: boolean
  /** It goes out as that of finished work. */
  isDone?: boolean | undefined
}

/**
 * The report of a stored job, for the customer or for the insurer. Gives nothing when the user has
 * said no or has been told why; the caller stays silent.
 */
export async function loadJobPage(
  jobId: string,
  withDiscount: boolean,
  { isCopy, skipPhotoConfirm, isDone }: Options = {},
): Promise<JobPage | null> {
  const printable = await loadPrintableJob(jobId, { skipPhotoConfirm })
  if (!printable) return null
  const { photos, allPhotos } = printable
  const job = isDone ? asDone(printable.job) : printable.job
  return {
    job,
    html: await buildJobPage(job, { withDiscount, isCopy, photos }),
    filename: getJobPdfName(job, withDiscount, isCopy),
    overflowPhotos: splitPhotosForEmbed(photos).overflow,
    allPhotos,
  }
}

/** The same as a file. */
export async function generateJobPdfFile(jobId: string, withDiscount: boolean, options?: Options) {
  const page = await loadJobPage(jobId, withDiscount, options)
  const file = page && (await makePdf(page, { isSilent: options?.skipPhotoConfirm }))
  return file && { ...page, file }
}
