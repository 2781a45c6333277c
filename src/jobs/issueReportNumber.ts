import { setReportCounter } from '../records/numbering/reportNumbering'
import { type NextReportNumber, withNextReportNumber } from '../storage/numbering/nextReportNumber'
import { storeSettings, useSettings } from '../storage/stores/settings'

/** The next number is above this one. */
export const countPast = (
  { safeCounter }: Pick<NextReportNumber, 'safeCounter'>,
  documentType: string,
  jobType?: string,
) =>
  storeSettings((now) => ({
    ...now,
    reportCounters: setReportCounter(now.reportCounters, documentType, jobType, safeCounter + 1),
  }))

/**
 * Gives a document its number. `store` saves it under that number; the counter goes on only then,
 * and nobody else is given a number meanwhile. So `store` must not wait for the user.
 */
export const issueReportNumber = <Result>(
  documentType: string,
  jobType: string | undefined,
  store: (reportNumber: string) => Promise<Result>,
) =>
  withNextReportNumber(documentType, jobType, useSettings.getState, async (next) => {
    const result = await store(next.reportNumber)
    countPast(next, documentType, jobType)
    return result
  })
