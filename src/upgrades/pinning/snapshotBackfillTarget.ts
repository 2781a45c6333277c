import { createTarget } from '../../state/createTarget'
import type { BackfillCandidate } from './listSnapshotBackfillCandidates'

/** The jobs that the question is about. */
export const snapshotBackfillTarget = createTarget<readonly BackfillCandidate[]>()
