import { isRecord } from '../../engine/values'
import { type PartnerManifest, readPartnerManifest } from '../../records/jobFiles/partnerManifest'
import { computePayloadHash } from '../../records/jobFiles/payloadHash'
import { readForeignJob } from '../../records/jobFiles/readForeignJob'
import { TRANSFER_PAYLOAD_PATH } from '../../records/jobFiles/transferManifest'
import type { JobFileKind } from '../../records/jobFiles/travels'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PackedPhoto } from '../../storage/jobFiles/packagePhotos'
import type { JobFilePackage } from '../../storage/jobFiles/readPackage'
import { useSettings } from '../../storage/stores/settings'
import { stringOrEmpty } from '../../utils/texts'

export type PartnerFileKind =
  'delegation' | 'terms' | 'job' | 'sub_originated' | 'completion' | 'forward' | 'correction'

/** A file of a principal or a subcontractor that was read and checked as a whole. */
export type PartnerFile = {
  kind: PartnerFileKind
  manifest: PartnerManifest
  /** Missing where the file is about a customer or about terms. */
  job?: EstimateRecord
  /** Of the entries as they lay in the file, by which their sender knows them again. */
  payloadHash?: string
  photos: PackedPhoto[]
  /** Left out, since no device could show them. */
  oversizedPhotos?: number
  /** As many as the file announces. */
  photoCount: number
  /** False where the sender, or this device, could not read some of them. */
  hasAllPhotos: boolean
  hasWorkOrderPdf: boolean
}

/** A file that carries a job. */
export type PartnerJobFile = PartnerFile & { job: EstimateRecord }

export const ESTIMATE_PATH = 'estimate.json'
export const WORK_ORDER_PATH = 'work-order.pdf'

function kindOf(manifest: PartnerManifest): PartnerFileKind {
  if (manifest.isDelegation) return manifest.isTermsUpdate ? 'terms' : 'delegation'
  if (manifest.isSubForward) return 'forward'
  if (manifest.isAuftraggeberCorrection) return 'correction'
  if (manifest.isSubOriginated) return 'sub_originated'
  return manifest.isCompletionReport ? 'completion' : 'job'
}

type Carried = { travels: JobFileKind; path: string; region: string | undefined }

/** What goes along with the job, where it lies, and in whose region it is. */
function findCarriedJob(kind: PartnerFileKind, manifest: PartnerManifest): Carried | undefined {
  const { sender, senderTax, forwardOrigin } = manifest
  switch (kind) {
    case 'delegation':
    case 'terms':
      return undefined
    case 'job':
      return { travels: 'order', path: ESTIMATE_PATH, region: senderTax?.region }
    case 'sub_originated':
    case 'completion':
      return { travels: 'report', path: ESTIMATE_PATH, region: useSettings.getState().region }
    case 'forward': {
      const region = forwardOrigin?.senderTax?.region || forwardOrigin?.rateSnapshot?.region
      return { travels: kind, path: TRANSFER_PAYLOAD_PATH, region }
    }
    case 'correction':
      return { travels: kind, path: TRANSFER_PAYLOAD_PATH, region: sender.rateSnapshot?.region }
  }
}

async function readJob(file: JobFilePackage, { travels, path, region }: Carried) {
  if (!file.has(path)) {
    const ending = path === ESTIMATE_PATH ? '.zelvano' : '.zvx'
    throw new Error(`Invalid ${ending} file: missing ${path}`)
  }
  const record = await file.readRecord(path)
  // Older releases tell it in the job alone.
  const own = isRecord(record) ? stringOrEmpty(record.region) : ''
  const job = readForeignJob(record, travels, region || own || 'CH')
  if (!job) throw new Error(`Invalid .zvx file: invalid ${path}`)
  const payload = isRecord(record) && isRecord(record.estimatePayload) ? record.estimatePayload : {}
  return { job, payloadHash: computePayloadHash(payload) }
}

/** Throws for a file that nobody could import. */
export async function readPartnerFile(file: JobFilePackage): Promise<PartnerFile> {
  const manifest = readPartnerManifest(file.manifest)
  if (!manifest) throw new Error('Invalid manifest format')
  const kind = kindOf(manifest)
  const carried = findCarriedJob(kind, manifest)
  const photoCount = carried ? await file.countPhotos() : 0
  const { photos, oversized } = carried ? await file.readPhotos() : { photos: [], oversized: 0 }
  return {
    kind,
    manifest,
    ...(carried && (await readJob(file, carried))),
    photos,
    oversizedPhotos: oversized,
    photoCount,
    hasAllPhotos: photos.length === photoCount && !manifest.arePhotosMissing,
    hasWorkOrderPdf: file.has(WORK_ORDER_PATH),
  }
}

export function requireJob(file: PartnerFile): PartnerJobFile {
  if (!file.job) throw new Error(`Invalid .zvx file: missing ${ESTIMATE_PATH}`)
  return { ...file, job: file.job }
}
