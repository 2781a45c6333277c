import { formatReportNumber } from '../../records/numbering/formatReportNumber'
import type { AppSettings } from '../../records/types/settings'
import { withKeyedLock } from '../../utils/keyedLock'
import { estimateRepo } from '../repository/estimateRepo'
import { storeSettings, useSettings } from '../stores/settings'
import { isCounter } from './highestNumbers'
import { assignmentPrefixOf } from './numberSeries'
import { readSharedNumber } from './sharedNumbers'

/** Above every number that is known, so that none is given twice. It only reads. */
export async function nextAssignmentNumber(settings: AppSettings) {
  const prefix = assignmentPrefixOf(settings)
  const { max, maxPadWidth } = await estimateRepo.getMaxAssignmentNumber(prefix)
  const shared = await readSharedNumber(prefix, settings)
  const counters = [settings.assignmentNextNumber, shared].filter(isCounter)
  const counter = Math.max(max + 1, ...counters)
  const width = Math.max(3, maxPadWidth)
  return { assignmentNumber: formatReportNumber(prefix, counter, width), counter }
}

/**
 * Gives out one number at a time, also between windows. What `store` refuses, by answering with
 * nothing, keeps the number free.
 */
export const withNextAssignmentNumber = <Stored>(
  store: (assignmentNumber: string) => Promise<Stored | undefined>,
) =>
  withKeyedLock('assignment numbers', async () => {
    const { assignmentNumber, counter } = await nextAssignmentNumber(useSettings.getState())
    const stored = await store(assignmentNumber)
    if (stored) {
      storeSettings((now) => ({
        ...now,
        assignmentNextNumber: Math.max(now.assignmentNextNumber ?? 1, counter + 1),
      }))
    }
    return stored
  })
