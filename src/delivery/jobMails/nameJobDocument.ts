import type { TextTable } from '../../locales/types'
import { isParkingJob } from '../../records/jobs/jobKind'
import type { EstimateRecord } from '../../records/types/estimate'

/** What the document of a job is called in mails and in the history. */
export function nameJobDocument(job: EstimateRecord, t: TextTable) {
  const type = job.estimatePayload?.documentType
  if (type === 'kostenvoranschlag') return t.kostenvoranschlag
  if (type === 'quittung') return t.quittung
  return isParkingJob(job) ? t.parkschadenRapport : t.arbeitsrapport
}
