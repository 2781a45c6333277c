import { withNextReportNumber } from '../data/numbering/nextReportNumber'
import { setReportCounter } from '../data/numbering/reportNumbering'
import { storeSettings, useSettings } from '../data/state/settings'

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
    const nextCounter = next.safeCounter + 1
    storeSettings((now) => ({
      ...now,
      reportCounters: setReportCounter(now.reportCounters, documentType, jobType, nextCounter),
    }))
    return result
  })
