import { isFiniteNumber } from '../../engine/values'
import type { AppSettings } from '../../records/types/settings'

const AUDIT_RETENTION_DEFAULT_MONTHS = 24

/** Nothing where all history stays in the database. */
export function getAuditRetentionMonths({ auditRetentionMonths }: AppSettings) {
  if (auditRetentionMonths === undefined) return AUDIT_RETENTION_DEFAULT_MONTHS
  return isFiniteNumber(auditRetentionMonths) && auditRetentionMonths > 0
    ? auditRetentionMonths
    : undefined
}

/** Nothing where the files of all sent documents stay. */
export const getSnapshotRetentionMonths = ({ snapshotFileRetentionMonths: months }: AppSettings) =>
  isFiniteNumber(months) && months > 0 ? months : undefined

/** The same day and hour that many months earlier, or as many days later as that month lacks. */
export function monthsAgoIso(months: number, now = new Date()) {
  const date = new Date(now)
  date.setMonth(date.getMonth() - months)
  return date.toISOString()
}

/** Once a calendar day. */
export function isAuditArchiveDue(lastAuditArchiveAt: string | undefined, now = new Date()) {
  const last = Date.parse(lastAuditArchiveAt ?? '')
  return !(last >= new Date(now).setHours(0, 0, 0, 0))
}
