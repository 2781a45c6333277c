import { formatReportNumber, reportPrefixFor } from '../../records/numbering/formatReportNumber'
import { getReportCounter } from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import { withKeyedLock } from '../../utils/keyedLock'
import { estimateRepo } from '../repository/estimateRepo'
import { isCounter } from './highestNumbers'
import { readSharedNumber } from './sharedNumbers'

export type NextReportNumber = {
  reportNumber: string
  /** The number's counter; the settings then go on with the one after it. */
  safeCounter: number
  reused: false
}

/**
 * Above every number that is known, so none is given twice. It only reads: documents take theirs
 * through `withNextReportNumber`.
 */
export async function nextReportNumber(
  settings: AppSettings,
  documentType: string,
  jobType?: string,
): Promise<NextReportNumber> {
  const prefix = reportPrefixFor(settings, documentType, jobType) || 'DOC'
  const counters = [
    getReportCounter(settings.reportCounters, documentType, jobType),
    await readSharedNumber(prefix, settings),
  ]
  const counter = Math.max(1, ...counters.filter(isCounter))
  const safeCounter = Math.max(
    counter,
    (await estimateRepo.getMaxReportNumber(prefix, counter - 1)) + 1,
    (await estimateRepo.getMaxNumberInIndex(prefix)) + 1,
  )
  return { reportNumber: formatReportNumber(prefix, safeCounter), safeCounter, reused: false }
}

/** While it runs, no document gets a number, in any window. So it must not wait for the user. */
export const holdReportNumbers = <Result>(run: () => Promise<Result>) =>
  withKeyedLock('report numbers', run)

/**
 * Gives out one number at a time, also between windows. `store` saves the document and the advanced
 * counter; until it is done, nobody else gets a number, so it must not wait for the user.
 */
export const withNextReportNumber = <Result>(
  documentType: string,
  jobType: string | undefined,
  readSettings: () => AppSettings,
  store: (next: NextReportNumber) => Promise<Result>,
) =>
  holdReportNumbers(async () =>
    store(await nextReportNumber(readSettings(), documentType, jobType)),
  )
