import { enqueueCreation } from '../../invoicing/billingQueue'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import {
  isChangedByUpdate,
  markReimportChangedAfterIssue,
} from '../../jobs/partnerFiles/incomingUpdate'
import { mergeCopies } from '../../records/merging/mergeCopies'
import { reviveCopy } from '../../records/merging/reviveCopy'
import { newReviver } from '../../records/merging/revivers'
import type { EstimateRecord } from '../../records/types/estimate'
import { isDatabaseRefusal } from '../../storage/quotaErrors'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { addRestored } from '../../storage/repository/restoring'
import { errorText } from '../../utils/errorText'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import { finishRestore, raiseCounters } from './finishRestore'
import type { SingleRecord } from './readBackup'
import { readMarkersById } from './restoreMarkers'

const isNewer = (file: EstimateRecord, job: EstimateRecord | undefined) =>
  Boolean(file.updatedAt && job?.updatedAt && file.updatedAt > job.updatedAt)

/** The file is fine: its message tells why the job stays as it is. */
export class LockedJobError extends Error {}

const CONFIRMED_BY_BILL = [
  ...(['status', 'statusBeforeInvoiced', 'cancelledAt', 'cancellationReason'] as const),
  ...(['invoiceId', 'quittungId', 'emailSentAt'] as const),
] as const

/** No file takes back what a bill confirms, and whoever holds the job as it was is told of. */
function besideItsBill(job: EstimateRecord, merged: EstimateRecord): EstimateRecord {
  const isBilled = Boolean(job.invoiceId || job.quittungId)
  const { estimatePayload = {} } = merged
  const kept = isBilled
    ? patchFields(merged, {
        ...pickFields(job, CONFIRMED_BY_BILL),
        estimatePayload: patchFields(
          estimatePayload,
          pickFields(job.estimatePayload ?? {}, ['status']),
        ),
      })
    : merged
  return isChangedByUpdate(job, kept) ? markReimportChangedAfterIssue(kept) : kept
}

/** What is newer in the file joins the job, unless that is locked; the state before can be looked up. */
async function mergeIntoStored(file: EstimateRecord) {
  if (!isNewer(file, await estimateRepo.get(file.id))) return false
  let isChanged = false
  await changeStoredJob(file.id, {
    right: 'canEdit',
    change(job) {
      if (!isNewer(file, job)) return job
      const { record } = mergeCopies('estimates', job, file)
      isChanged = record !== job
      return { ...besideItsBill(job, record), version: job.version, stamps: job.stamps }
    },
    event: () => undefined,
  }).catch((failure) => {
    throw isDatabaseRefusal(failure) ? failure : new LockedJobError(errorText(failure))
  })
  return isChanged
}

/** Takes in one job or one invoice. False when it was here already, and nothing in the file is newer. */
export async function importSingle({ type, row }: SingleRecord) {
  const table = type === 'single_estimate' ? 'estimates' : 'invoices'
  const markersOf = await readMarkersById()
  const writer = newReviver()
  const wanted = reviveCopy(table, row, markersOf(row.id), writer)
  const isAdded = await enqueueCreation(async () => {
    const isNew = await addRestored(table, wanted)
    if (isNew) await raiseCounters()
    return isNew
  })
  if (!isAdded && !(type === 'single_estimate' && (await mergeIntoStored(row)))) return false
  await finishRestore({ jobs: [], added: { [table]: [row.id] } })
  return true
}
