import { withoutOwnEntries, withoutOwnTerms } from '../../records/jobFiles/ownTerms'
import { readForeignJob } from '../../records/jobFiles/readForeignJob'
import {
  JOB_TRANSFER_FORMAT_VERSION,
  readTransferManifest,
  TRANSFER_PAYLOAD_PATH,
  type TransferManifest,
} from '../../records/jobFiles/transferManifest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PackedPhoto } from '../../storage/jobFiles/packagePhotos'
import type { JobFilePackage } from '../../storage/jobFiles/readPackage'

export type IncomingTransfer = {
  manifest: TransferManifest
  /** Missing where a later release wrote the file. */
  job?: EstimateRecord
  photos: PackedPhoto[]
  /** Left out, since no device could show them. */
  oversizedPhotos?: number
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
  const { photos, oversized } = await file.readPhotos()
  return {
    manifest,
    job: {
      ...job,
      estimatePayload: withoutOwnEntries(estimatePayload),
      customerSnapshot: customerSnapshot && withoutOwnTerms(customerSnapshot),
    },
    photos,
    oversizedPhotos: oversized,
  }
}
