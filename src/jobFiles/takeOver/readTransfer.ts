import { withoutOwnEntries, withoutOwnTerms } from '../../data/jobFiles/ownTerms'
import type { PackedPhoto } from '../../data/jobFiles/packagePhotos'
import { readForeignJob } from '../../data/jobFiles/readForeignJob'
import type { JobFilePackage } from '../../data/jobFiles/readPackage'
import {
  JOB_TRANSFER_FORMAT_VERSION,
  readTransferManifest,
  TRANSFER_PAYLOAD_PATH,
  type TransferManifest,
} from '../../data/jobFiles/transferManifest'
import type { EstimateRecord } from '../../data/records/estimate'

export type IncomingTransfer = {
  manifest: TransferManifest
  /** Missing where a later release wrote the file. */
  job?: EstimateRecord
  photos: PackedPhoto[]
}

/** Reads and checks the whole file, so that nothing can fail once the job is stored. */
export async function readTransfer(file: JobFilePackage): Promise<IncomingTransfer> {
  const manifest = readTransferManifest(file.manifest)
  if (!manifest) throw new Error('Invalid manifest format')
  if (manifest.formatVersion > JOB_TRANSFER_FORMAT_VERSION) return { manifest, photos: [] }
  const record = await file.readRecord(TRANSFER_PAYLOAD_PATH)
  const job = readForeignJob(record, 'transfer', manifest.region || 'CH')
  if (!job) throw new Error(`Invalid .zvx file: invalid ${TRANSFER_PAYLOAD_PATH}`)
  const { estimatePayload = {}, customerSnapshot } = job
  return {
    manifest,
    job: {
      ...job,
      estimatePayload: withoutOwnEntries(estimatePayload),
      customerSnapshot: customerSnapshot && withoutOwnTerms(customerSnapshot),
    },
    photos: await file.readPhotos(),
  }
}
