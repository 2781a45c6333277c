import { CopyPlus } from 'lucide-react'
import type { EstimateRecord } from '../data/records/estimate'
import { estimateRepo } from '../data/repository/estimateRepo'
import { currentTexts } from '../data/state/currentTexts'
import { STORED_JOBS } from './changeStoredJob'
import { issueReportNumber } from './issueReportNumber'
import type { JobAction } from './jobActions'
import { getLoggedLabel } from './lifecycle/statusHistory'
import { openRecordInEditor } from './openRecord'
import { type HistoryLine, logHistory } from './writeChange'

const describeCopy = (job: EstimateRecord, copy: EstimateRecord): HistoryLine => ({
  eventCategory: 'lifecycle',
  eventName: 'document.duplicated',
  severity: 'info',
  summary: `${getLoggedLabel(job)} → ${copy.reportNumber}`,
  metadata: { duplicatedFrom: job.id },
})

async function copyJob(id: string) {
  const job = await estimateRepo.get(id)
  if (!job) throw new Error(currentTexts().estimateNotFound)
  const { documentType = 'kostenvoranschlag', jobType } = job.estimatePayload ?? {}
  const copy = await issueReportNumber(documentType, jobType, (reportNumber) =>
    estimateRepo.duplicate(id, reportNumber),
  )
  logHistory(STORED_JOBS, copy.id, () => describeCopy(job, copy))
  return copy
}

export const duplicateJob: JobAction = {
  describe: (_, t) => ({ icon: CopyPlus, label: t.parkDuplicate }),
  run: async (id) => openRecordInEditor((await copyJob(id)).id),
}
