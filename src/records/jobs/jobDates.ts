import { type DocumentStatus, isWorkReport } from '../../engine/documentTypes'
import { parseDayValue, todayIso, toIsoDay } from '../../utils/days'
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

/** When the work was done, as far as the job tells: its bill prints it. */
export const getJobDay = ({ estimatePayload, updatedAt }: EstimateRecord) =>
  estimatePayload?.repairDate || estimatePayload?.documentDate || updatedAt

/** From then on the repair date is the day of the work; before, it is the one that is planned. */
export const isWorkBegun = (status: DocumentStatus | undefined) =>
  status === 'In Arbeit' || status === 'Erledigt'

const isPlannedAfter = (day: string, payload: JobPayload | null | undefined) =>
  (toIsoDay(payload?.repairDate) ?? '') > day

/**
 * What a change of status sets on a work report beside the status. Work that is begun or done has a
 * repair date from then on, and what is done was not done on a day that is still ahead.
 */
export function statusDatePatch(
  payload: JobPayload | null | undefined,
  newStatus: DocumentStatus,
  day: string,
  repairDay = day,
): Pick<JobPayload, 'repairDate' | 'listDisplayDate'> {
  if (!isWorkBegun(newStatus) || !isWorkReport(payload?.documentType)) return {}
  const isDayNew =
    !payload?.repairDate || (newStatus === 'Erledigt' && isPlannedAfter(repairDay, payload))
  return { ...(isDayNew && { repairDate: repairDay }), listDisplayDate: day }
}

/** As papers name it that tell of finished work: the job itself is finished once they are out. */
export function asDone(job: EstimateRecord, repairDate = todayIso()): EstimateRecord {
  const { status, estimatePayload } = job
  if (status === 'Erledigt' || !isPlannedAfter(repairDate, estimatePayload)) return job
  return { ...job, estimatePayload: { ...estimatePayload, repairDate } }
}
