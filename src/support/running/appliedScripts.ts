import { db } from '../../storage/database'
import { deleteAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import type { Aim } from './aimOf'
import type { SupportOperationResult } from './runSupportScript'

/** On this device alone: each one has records of its own to mend. */
const APPLIED_PREFIX = 'xqb_pdr_support_script_applied:'
const BEGUN_PREFIX = 'xqb_pdr_support_script_begun:'

type Outcome = Pick<SupportOperationResult, 'status' | 'affectedCount'>

/**
 * How far a script has come, by the place of each operation. What one aimed at first is all that it
 * ever changes: looked up again, another record could carry the same number by now.
 */
export type Steps = { [opIndex: number]: { aim?: Aim; outcome?: Outcome } }

const read = async (key: string): Promise<unknown> => (await db.appStorage.get(key))?.value

export const isApplied = async (scriptId: string) =>
  (await read(APPLIED_PREFIX + scriptId)) !== undefined

export const readSteps = async (scriptId: string) =>
  ((await read(BEGUN_PREFIX + scriptId)) as Steps | undefined) ?? {}

export const noteSteps = (scriptId: string, steps: Steps) =>
  setAppStorage(BEGUN_PREFIX + scriptId, steps)

/** Should the storage not take it, the steps still keep the script from doing anything twice. */
export async function markApplied(scriptId: string, results: readonly SupportOperationResult[]) {
  const appliedAt = new Date().toISOString()
  try {
    await setAppStorage(APPLIED_PREFIX + scriptId, {
      scriptId,
      appliedAt,
      results: results.map(({ opIndex, op, status, affectedCount }) => ({
        opIndex,
        op,
        status,
        affectedCount,
      })),
    })
    await deleteAppStorage(BEGUN_PREFIX + scriptId)
  } catch (failure) {
    console.warn('[support] the script was not marked as applied', failure)
  }
}
