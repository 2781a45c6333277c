import { currentTexts } from '../../data/state/currentTexts'
import type { JobPage } from '../../documents/jobPdf/generateJobPdfFile'
import { makePdf } from '../../documents/makePdf'
import type { MailAttachment } from '../mailAttachment'
import { makeAhead } from '../makeAhead'
import { nameJobDocument } from './nameJobDocument'

/** The document that the mail is about. Two of one car and day are told apart by their numbers. */
export function attachReport(page: JobPage): MailAttachment {
  const { job, filename } = page
  const label = `${nameJobDocument(job, currentTexts())} ${job.reportNumber || job.id}`
  return {
    id: `report_${job.id}`,
    filename,
    getFile: makeAhead(() => makePdf(page)),
    isBeingMade: true,
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: job.id,
    isTicked: true,
  }
}
