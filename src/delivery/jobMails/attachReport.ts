import { type JobPage, loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { makePdf } from '../../documents/makePdf'
import { getOutsideNumber } from '../../records/subWork/subJobs'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'
import { nameJobDocument } from './nameJobDocument'

type Variant = { withDiscount: boolean; isCopy?: boolean | undefined }

/** As it is stored when somebody asks. Its photos take long to read, so that is done once. */
export const printReport = (
  jobId: string,
  { withDiscount, isCopy = false }: Variant,
  first?: JobPage,
) =>
  printNewest(first, {
    async reload(printed) {
      const stored = printed && (await estimateRepo.get(jobId))
      const isNewest = stored && stored.updatedAt === printed?.job.updatedAt
      return isNewest ? printed : loadJobPage(jobId, withDiscount, { isCopy })
    },
    print: (newest) => makePdf(newest),
  })

/** The document that the mail is about. Two of one car and day are told apart by their numbers. */
export function attachReport(page: JobPage, variant: Variant): MailAttachment {
  const { job, filename } = page
  const label = `${nameJobDocument(job, currentTexts())} ${getOutsideNumber(job) || job.id}`
  return {
    id: `report_${job.id}`,
    filename,
    getFile: printReport(job.id, variant, page),
    isBeingMade: true,
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: job.id,
    isTicked: true,
  }
}
