import { type DocumentStatus, isWorkReport } from '../../engine/documentTypes'
import { parseDayValue, todayIso } from '../../utils/days'
import type { EstimateRecord, JobPayload } from '../types/estimate'

/** An invalid date when the job has none that can be read. */
export function getListDisplayDate(job: EstimateRecord): Date {
  const { estimatePayload: payload, createdAt, updatedAt } = job
  const days = [payload?.listDisplayDate, payload?.repairDate, payload?.documentDate]
  for (const day of [...days, createdAt, updatedAt]) {
    const date = parseDayValue(day)
    if (date) return date
  }
  return new Date(Number.NaN)
}

/** Old imports may have none. */
export const getDocumentDate = ({ estimatePayload }: EstimateRecord) =>
  estimatePayload?.documentDate || todayIso()

/** What a change of status sets on a work report beside the status. */
export function statusDatePatch(
  payload: JobPayload | null | undefined,
  newStatus: DocumentStatus,
  day: string,
): Pick<JobPayload, 'repairDate' | 'listDisplayDate'> {
  if (!isWorkReport(payload?.documentType)) return {}
  if (newStatus === 'Erledigt') return { listDisplayDate: day }
  if (newStatus !== 'In Arbeit') return {}
  return payload?.repairDate ? { listDisplayDate: day } : { repairDate: day, listDisplayDate: day }
}
