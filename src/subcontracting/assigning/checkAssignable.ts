import { isOwnWorkReport } from '../../engine/documentTypes'
import {
  isDemontagePauschalDelegationBlocked,
  isFremdleistungenDelegationBlocked,
  isNebenkostenDelegationBlocked,
  isTeileDelegationBlocked,
} from '../../engine/extras'
import type { TextKey } from '../../locales/types'
import type { JobPayload } from '../../records/types/estimate'

const BLOCKS: readonly [(job: JobPayload) => boolean, TextKey][] = [
  [isTeileDelegationBlocked, 'teileSubDelegationBlocked'],
  [isFremdleistungenDelegationBlocked, 'fremdleistungenSubDelegationBlocked'],
  [isDemontagePauschalDelegationBlocked, 'demontagePauschalSubDelegationBlocked'],
  [isNebenkostenDelegationBlocked, 'nebenkostenSubDelegationBlocked'],
]

/** What in the job no subcontractor can bill, each with a sentence of its own. */
export const listDelegationBlocks = (job: JobPayload): TextKey[] =>
  BLOCKS.flatMap(([isBlocked, text]) => (isBlocked(job) ? [text] : []))

/** Why a job can't be given away for this amount. */
export function findObstacle(job: JobPayload, amount: number, jobValue: number) {
  if (!isOwnWorkReport(job.documentType)) return 'subAssignmentRequiresArbeitsrapport'
  const [block] = listDelegationBlocks(job)
  if (block) return block
  if (!(amount > 0)) return 'subAmountRequired'
  return jobValue > 0 && amount > jobValue ? 'subAmountExceedsJob' : undefined
}
