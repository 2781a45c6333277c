/*
 * Describes and reads what the file of a hand-over says of itself. Raw fields go through
 * fitManifest, which brings them to the declared types, and readTransferManifest then refuses the
 * result or completes it. It sets the kind itself without looking at the one given, so
 * isTransferManifest has to be asked beforehand.
 */
import { isFiniteNumber } from '../../engine/values'
import type { Fields } from '../sanitizing/fieldCleaning'
import { each, flag, number, record, text } from '../sanitizing/shape'
import type { TransferMode } from '../types/partnerWork'

export const JOB_TRANSFER_FORMAT_VERSION = 1
export const TRANSFER_PAYLOAD_PATH = 'payload/estimate.json'
export const TRANSFER_MESSAGE_MAX_LENGTH = 2000

type Sender = {
  senderId?: string
  appVersion?: string
  company?: string
  contact?: string
  email?: string
  phone?: string
}

type Car = { make?: string; model?: string; plate?: string; year?: string; color?: string }

type TransferredJob = {
  documentType?: string
  jobType?: string
  originalReportNumber?: string
  customerName?: string
  vehicle?: Car
  photoCount?: number
  /** As the sender shows it. */
  frozenGrossTotal?: number
  frozenCurrency?: string
  /** He bills hail in francs, though his region has the euro. */
  billsInChf?: boolean
}

/** What the file of a hand-over says of itself. */
export type TransferManifest = {
  kind: 'transfer'
  formatVersion: number
  transferId: string
  mode: TransferMode
  exportedAt?: string
  region?: string
  message?: string
  sender: Sender
  job: TransferredJob
}

export const isTransferManifest = ({ kind }: Fields) => kind === 'transfer'

/**
 * The names stand in one string separated by spaces and have to match the types above.
 */
const fitManifest = record<TransferManifest>({
  ...each(text, 'kind transferId mode exportedAt region message'),
  formatVersion: number,
  sender: record<Sender>(each(text, 'senderId appVersion company contact email phone')),
  job: record<TransferredJob>({
    ...each(text, 'documentType jobType originalReportNumber customerName frozenCurrency'),
    vehicle: record<Car>(each(text, 'make model plate year color')),
    ...each(number, 'photoCount frozenGrossTotal'),
    billsInChf: flag,
  }),
})

/** Nothing where something is missing without which no hand-over can be told from another. */
export function readTransferManifest(fields: Fields): TransferManifest | undefined {
  // Fitting works on a copy, so the caller's object stays as it was.
  const manifest = fitManifest(structuredClone(fields)) as Partial<TransferManifest>
  const { formatVersion, transferId, sender, job, message } = manifest
  // The version only has to be a finite number; it is not compared with
  // JOB_TRANSFER_FORMAT_VERSION here.
  if (!isFiniteNumber(formatVersion) || !transferId || !sender || !job) return undefined
  // Any mode but 'full' becomes 'shared', a missing one too, and a message of 2500 characters is
  // cut to its first 2000.
  return {
    ...manifest,
    kind: 'transfer',
    formatVersion,
    transferId,
    sender,
    job,
    mode: manifest.mode === 'full' ? 'full' : 'shared',
    ...(message && { message: message.slice(0, TRANSFER_MESSAGE_MAX_LENGTH) }),
  }
}
