import type { EstimateRecord } from '../../records/types/estimate'
import { changeStoredJob } from '../changeStoredJob'
import { saveEntriesOf } from '../saveEntriesOf'
import {
  applyIncomingSubUpdate,
  type ImportSource,
  isChangedByUpdate,
  keepBeforeImport,
} from './incomingUpdate'
import { withCopies } from './partnerPrices'

type Update = {
  /** As it stands, with what the file says of its sender. */
  job: EstimateRecord
  /** The work as the sender has it. */
  incoming: EstimateRecord
  hasNewTerms?: boolean
}

export type UpdatedJob = {
  estimateId: string
  reportNumber: string
  updated: true
  /** Its work, its price or its terms are other ones now. */
  changed: boolean
}

const isChanged = ({ job, incoming, hasNewTerms = false }: Update) =>
  hasNewTerms || isChangedByUpdate(job, incoming)

/**
 * Brings the work of a stored job to the state of a file; what this workshop knows of it stays. What
 * the user has entered there is saved first, so that it can be looked up. Nothing when that failed.
 */
export async function updateFromFile(
  id: string,
  source: ImportSource,
  describe: (job: EstimateRecord) => Update,
): Promise<UpdatedJob | undefined> {
  if (!(await saveEntriesOf(id))) return undefined
  const { before, after } = await changeStoredJob(id, {
    right: 'always',
    change(stored) {
      const update = describe(stored)
      const job = withCopies(applyIncomingSubUpdate(update.job, update.incoming, isChanged(update)))
      if (source !== 'delegated_resend_import') return job
      // By it the principal is told what was changed here.
      return { ...job, importPayloadHash: job.subUpdateBaselineHash }
    },
    keep: (stored) => (isChanged(describe(stored)) ? keepBeforeImport(source) : undefined),
    event: () => undefined,
  })
  const { reportNumber = '' } = after
  return { estimateId: id, reportNumber, updated: true, changed: isChanged(describe(before)) }
}
