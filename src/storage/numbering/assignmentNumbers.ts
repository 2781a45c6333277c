/*
 * Finds the next assignment number from three sources: the stored records, the counter in the
 * settings and a number shared with others. A preview only reads them; giving out takes the shared
 * number, stores the record and moves the counter, all under one lock.
 */
import { formatReportNumber } from '../../records/numbering/formatReportNumber'
import type { AppSettings } from '../../records/types/settings'
import { withKeyedLock } from '../../utils/keyedLock'
import { estimateRepo } from '../repository/estimateRepo'
import { storeSettings, useSettings } from '../stores/settings'
import { isCounter } from './highestNumbers'
import { assignmentPrefixOf } from './numberSeries'
import { readSharedNumber, takeSharedNumber } from './sharedNumbers'

async function findNumber(
  settings: AppSettings,
  askOthers: (prefix: string, next: number) => Promise<number | undefined>,
) {
  const prefix = assignmentPrefixOf(settings)
  const { max, maxPadWidth } = await estimateRepo.getMaxAssignmentNumber(prefix)
  // `isCounter` drops a missing or oversized counter, which would otherwise turn the maximum into
  // NaN or a huge number. With "ABT-275" stored, a counter of 5 gives 276 and one of 300 gives
  // 300.
  const next = Math.max(max + 1, ...[settings.assignmentNextNumber].filter(isCounter))
  const counter = Math.max(next, ...[await askOthers(prefix, next)].filter(isCounter))
  const width = Math.max(3, maxPadWidth)
  return { assignmentNumber: formatReportNumber(prefix, counter, width), counter }
}

/** Above every number that is known, so that none is given twice. It only reads. */
export const nextAssignmentNumber = (settings: AppSettings) =>
  findNumber(settings, (prefix) => readSharedNumber(prefix, settings))

/**
 * Gives out one number at a time, also between windows. `store` answers with nothing where it refuses.
 */
export const withNextAssignmentNumber = <Stored>(
  store: (assignmentNumber: string) => Promise<Stored | undefined>,
) =>
  withKeyedLock('assignment numbers', async () => {
    // The settings are read inside the lock, so that each turn sees the counter left by the one
    // before.
    const { assignmentNumber, counter } = await findNumber(useSettings.getState(), takeSharedNumber)
    const stored = await store(assignmentNumber)
    if (stored) {
      // The counter never goes down: it is compared with the settings as they are now, which may
      // have changed while `store` ran.
      storeSettings((now) => ({
        ...now,
        assignmentNextNumber: Math.max(now.assignmentNextNumber ?? 1, counter + 1),
      }))
    }
    return stored
  })
