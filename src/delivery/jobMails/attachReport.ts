import { type JobPage, loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { makePdf } from '../../documents/makePdf'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'
import { nameJobDocument } from './nameJobDocument'

type Variant = { withDiscount: boolean; isCopy?: boolean }

/** The document that the mail is about. Two of one car and day are told apart by their numbers. */
export function attachReport(page: JobPage, { withDiscount, isCopy }: Variant): MailAttachment {
  const { job, filename } = page
  const label = `${nameJobDocument(job, currentTexts())} ${job.reportNumber || job.id}`
  const getFile = printNewest(page, {
    async reload(printed) {
      const stored = await estimateRepo.get(job.id)
      // Its photos take long to read.
      const isNewest = stored?.updatedAt === printed.job.updatedAt
      return isNewest ? printed : loadJobPage(job.id, withDiscount, { isCopy })
    },
    print: (newest) => makePdf(newest),
  })
  return {
    id: `report_${job.id}`,
    filename,
    getFile,
    isBeingMade: true,
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: job.id,
    isTicked: true,
  }
}
