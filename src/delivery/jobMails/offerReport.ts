import { hasDiscount } from '../../data/jobs/jobDiscount'
import type { CustomerSnapshot, EstimateRecord } from '../../data/records/estimate'
import { currentTexts } from '../../data/state/currentTexts'
import { isAuftraggeberBilledJob } from '../../data/subWork/subJobs'
import { generateJobPdfFile } from '../../documents/jobPdf/generateJobPdfFile'
import { getJobPdfName } from '../../documents/jobPdf/jobFileNames'
import type { MailAttachment } from '../mailAttachment'
import { nameJobDocument } from './nameJobDocument'

/** A report that the user may add. Those that this customer always gets are ticked. */
export function offerReport(
  job: EstimateRecord,
  customer: CustomerSnapshot | null,
  withDiscount: boolean,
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
    getFile: async () => (await generateJobPdfFile(job.id, withDiscount))?.file ?? null,
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: job.id,
    isTicked: Boolean(isWanted) && !isAuftraggeberBilledJob(job),
  }
}
