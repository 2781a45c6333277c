import { formatReportNumber, reportPrefixFor } from '../../records/numbering/formatReportNumber'
import { getReportCounter } from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import { withKeyedLock } from '../../utils/keyedLock'
import { estimateRepo } from '../repository/estimateRepo'
import { isCounter } from './highestNumbers'
import { readSharedNumber, takeSharedNumber } from './sharedNumbers'

export type NextReportNumber = {
  reportNumber: string
  /** The number's counter; the settings then go on with the one after it. */
  safeCounter: number
  reused: false
}

/** Above every number that is known here; `askOthers` tells how far the other devices are. */
async function findNumber(
  settings: AppSettings,
  documentType: string,
  jobType: string | undefined,
  askOthers: (prefix: string, next: number) => Promise<number | undefined>,
): Promise<NextReportNumber> {
  const prefix = reportPrefixFor(settings, documentType, jobType) || 'DOC'
  const counted = getReportCounter(settings.reportCounters, documentType, jobType)
  const counter = Math.max(1, ...[counted].filter(isCounter))
  const next = Math.max(
    counter,
    (await estimateRepo.getMaxReportNumber(prefix, counter - 1)) + 1,
    (await estimateRepo.getMaxNumberInIndex(prefix)) + 1,
  )
  const safeCounter = Math.max(next, ...[await askOthers(prefix, next)].filter(isCounter))
  return { reportNumber: formatReportNumber(prefix, safeCounter), safeCounter, reused: false }
}

/**
 * Above every number that is known, so none is given twice. It only reads: documents take theirs
 * through `withNextReportNumber`.
 */
export const nextReportNumber = (settings: AppSettings, documentType: string, jobType?: string) =>
  findNumber(settings, documentType, jobType, (prefix) => readSharedNumber(prefix, settings))

/** Also on no other device that shares the work folder. Only for who stores a document under it now. */
export const takeReportNumber = (settings: AppSettings, documentType: string, jobType?: string) =>
  findNumber(settings, documentType, jobType, takeSharedNumber)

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
    store(await takeReportNumber(readSettings(), documentType, jobType)),
  )
