import type { EstimateRecord } from '../../data/records/estimate'
import { currentTexts } from '../../data/state/currentTexts'
import type { JobPdfFile } from '../../documents/jobPdf/generateJobPdfFile'
import type { MailAttachment } from '../mailAttachment'
import { nameJobDocument } from './nameJobDocument'

/** The document that the mail is about. Two of one car and day are told apart by their numbers. */
export function attachReport(job: EstimateRecord, { file, filename }: JobPdfFile): MailAttachment {
  const label = `${nameJobDocument(job, currentTexts())} ${job.reportNumber || job.id}`
  return {
    id: `report_${job.id}`,
    filename,
    getFile: async () => file,
    sizeBytes: file.size,
    label,
    historyLabel: label,
    ownerId: job.id,
    isTicked: true,
  }
}
