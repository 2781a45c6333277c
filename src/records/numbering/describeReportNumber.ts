/*
 * Splits a job's report number into prefix and counter, leaving out what can't be told from the
 * settings.
 */
import { escapeRegExp } from '../../utils/texts'
import type { EstimateRecord } from '../types/estimate'
import type { AppSettings } from '../types/settings'
import type { Tombstone } from '../types/tombstone'
import { reportPrefixFor } from './formatReportNumber'

type ReportNumberDescription = Pick<
  Tombstone,
  'reportNumber' | 'documentType' | 'prefix' | 'numericPart' | 'reusable'
>

function numericPartOf(reportNumber = '', prefix = '') {
  // With the prefix KOST both "KOST-012" and "KOST012" give 12, while "PKOST-012" gives undefined
  // because the whole text has to match. "KOST-000" gives 0, as the digits are tested as text.
  const digits = new RegExp(`^${escapeRegExp(prefix)}-?(\\d+)$`).exec(reportNumber)?.[1]
  return digits ? Number(digits) : undefined
}

/** What the marker of a deleted job tells of its number. */
export function describeReportNumber(
  job: EstimateRecord,
  settings: AppSettings,
  reusable: boolean,
): ReportNumberDescription {
  const { documentType, jobType, reportNumber: own } = job.estimatePayload ?? {}
  // An empty number in the payload also falls back to the job's.
  const reportNumber = own || job.reportNumber
  const prefix = documentType ? reportPrefixFor(settings, documentType, jobType) : undefined
  const numericPart = prefix ? numericPartOf(reportNumber, prefix) : undefined
  return { reportNumber, documentType, prefix, numericPart, reusable }
}
