import { getJobPdfName } from '../../documents/jobPdf/jobFileNames'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { MailAttachment } from '../mailAttachment'
import { printReport } from './attachReport'
import { nameJobDocument } from './nameJobDocument'

/** A report that the user may add. Those that this customer always gets are ticked. */
export function offerReport(
  job: EstimateRecord,
  customer: CustomerSnapshot | null,
  withDiscount: boolean,
  // It goes along with the bill by which work for a principal is done.
  isDone = isAuftraggeberBilledJob(job),
): MailAttachment {
  const t = currentTexts()
  const { attachRapportKunde, attachRapportVersicherung } = customer ?? {}
  const isWanted = withDiscount ? attachRapportKunde : attachRapportVersicherung
  const variant = hasDiscount(job) && (withDiscount ? t.variantKunde : t.variantVersicherung)
  const name = `${nameJobDocument(job, t)} ${job.reportNumber || job.id}`
  const label = variant ? `${name} (${variant})` : name
  return {
    id: `${withDiscount ? 'rapport_disc' : 'rapport'}_${job.id}`,
    filename: getJobPdfName(job, withDiscount),
    getFile: printReport(job.id, { withDiscount, isDone }),
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: job.id,
    isTicked: Boolean(isWanted) && !isAuftraggeberBilledJob(job),
  }
}
