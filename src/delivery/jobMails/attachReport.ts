import { type JobPage, loadJobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { makePdf } from '../../documents/makePdf'
import { getOutsideNumber } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { MailAttachment } from '../mailAttachment'
import { printNewest } from '../printNewest'
import { nameJobDocument } from './nameJobDocument'

type Variant = {
  withDiscount: boolean
  isCopy?: boolean | undefined
  isDone?: boolean | undefined
}

/** As it is stored when somebody asks. Its photos take long to read, so that is done once. */
export const printReport = (
  jobId: string,
  { withDiscount, ...options }: Variant,
  first?: JobPage,
) =>
  printNewest(first, {
    async reload(printed) {
      const stored = printed && (await estimateRepo.get(jobId))
      const isNewest = stored && stored.updatedAt === printed?.job.updatedAt
      return isNewest ? printed : loadJobPage(jobId, withDiscount, options)
    },
    print: (newest) => makePdf(newest),
  })

const describe = (job: EstimateRecord) =>
  `${nameJobDocument(job, currentTexts())} ${getOutsideNumber(job) || job.id}`

/** Another window may have accepted or cancelled the estimate that the letter brings. */
async function refuseOutdated(written: EstimateRecord) {
  const job = await estimateRepo.get(written.id)
  const isCancelledSince = job?.status === 'Storniert' && written.status !== 'Storniert'
  if (job && (isCancelledSince || describe(job) !== describe(written))) {
    throw new Error(currentTexts().jobChangedSince)
  }
}

/** The document that the mail is about. Two of one car and day are told apart by their numbers. */
export function attachReport(page: JobPage, variant: Variant): MailAttachment {
  const { job, filename } = page
  const label = describe(job)
  const print = printReport(job.id, variant, page)
  return {
    id: `report_${job.id}`,
    filename,
    async getFile() {
      await refuseOutdated(job)
      return print()
    },
    isBeingMade: true,
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: job.id,
    isTicked: true,
  }
}
