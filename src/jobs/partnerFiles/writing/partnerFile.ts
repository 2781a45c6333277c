import { customerDisplayName } from '../../../records/contacts/customerNames'
import { sanitizeFilename } from '../../../records/jobFiles/fileNames'
import type { ManifestVehicle, PartnerManifest } from '../../../records/jobFiles/partnerManifest'
import type { EstimateRecord, JobPayload } from '../../../records/types/estimate'
import { packPhotos } from '../../../storage/jobFiles/packagePhotos'
import { writePackage } from '../../../storage/jobFiles/writePackage'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { confirmPhotoShortfall } from '../../photoShortfall'

/** How a file is locked. Without a key it is open to everybody. */
export type FileKey = {
  encryptionKey?: string | undefined
  /** The partner has not confirmed the key yet, so it goes along in the clear. */
  embedKey?: boolean | undefined
}

type Content = Omit<Parameters<typeof writePackage>[0], 'manifest' | 'key' | 'isKeyEmbedded'> & {
  manifest: PartnerManifest
}

/** Blanks stay; everything that a system could take for a path goes. */
const cleanPart = (part: string) => part.split(' ').map(sanitizeFilename).join(' ')

export async function writePartnerFile(
  nameParts: readonly (string | undefined)[],
  content: Content,
  { encryptionKey: key, embedKey: isKeyEmbedded }: FileKey,
) {
  const file = await writePackage({ ...content, key, isKeyEmbedded })
  const name = nameParts.flatMap((part) => (part ? cleanPart(part) : [])).join(' ')
  return new File([file], `${name}.zvx`, { type: file.type })
}

/** Older records carry the car in fields of their own. */
export function describeVehicle(payload: JobPayload = {}): ManifestVehicle {
  const { make, model, licensePlate, year, color } = payload.vehicle ?? {}
  return {
    make: payload.vehicleMake || make,
    model: payload.vehicleModel || model,
    plate: payload.vehiclePlate || licensePlate,
    year,
    color,
  }
}

export const nameCustomer = ({ customerSnapshot, customerName = '' }: EstimateRecord) =>
  customerDisplayName(customerSnapshot) || customerName

export async function readJobToSend(jobId: string) {
  const job = await estimateRepo.get(jobId)
  if (!job) throw new Error('Estimate not found')
  return job
}

/** Nothing when the user would rather look for the missing ones first. */
export async function readPhotosToSend(job: EstimateRecord) {
  const { photos: rows } = await estimateRepo.readAttachments(job.id)
  const photos = await packPhotos(rows)
  const missing = rows.length - photos.length
  if (!(await confirmPhotoShortfall(job, missing, rows.length))) return undefined
  return { photos, arePhotosMissing: missing > 0 }
}
