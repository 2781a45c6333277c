/*
 * Names the tiers of a backup and tells by content what a given file is: a backup of some tier, a
 * single estimate, a single invoice or a ZIP archive.
 */
import { isRecord } from '../engine/values'

/** What a backup holds, from the records alone to everything. */
export const BACKUP_TIERS = ['standard', 'ohne-fotos', 'vollstaendig', 'archiv'] as const

export type BackupTier = (typeof BACKUP_TIERS)[number]

export const tierIncludesPhotos = (tier: BackupTier) => tier === 'vollstaendig' || tier === 'archiv'

type FileFacts = {
  isZip: boolean
  hasPhotos: boolean
  hasAuditLogs: boolean
  /** Earlier releases named none. */
  declaredTier?: unknown
}

/**
 * A known declared tier wins over what the file holds. Otherwise photos decide first, then audit
 * logs: a ZIP with both gives 'vollstaendig', never 'archiv'.
 */
export function detectBackupTier({
  isZip,
  hasPhotos,
  hasAuditLogs,
  declaredTier,
}: FileFacts): BackupTier | 'unknown' {
  if (!isZip) return 'unknown'
  const declared = BACKUP_TIERS.find((tier) => tier === declaredTier)
  if (declared) return declared
  if (hasPhotos) return 'vollstaendig'
  return hasAuditLogs ? 'ohne-fotos' : 'standard'
}

type Fields = { [name: string]: unknown }

/**
 * A value with an appVersion is turned down, since the manifest of a backup carries one.
 */
const isSingleRecord = (value: unknown): value is Fields =>
  isRecord(value) &&
  typeof value.id === 'string' &&
  value.id !== '' &&
  value.appVersion === undefined

export const isSingleEstimateFile = (value: unknown) =>
  isSingleRecord(value) && isRecord(value.estimatePayload) && Boolean(value.reportNumber)

export const isSingleInvoiceFile = (value: unknown) =>
  isSingleRecord(value) &&
  Boolean(value.invoiceNumber && value.invoiceStatus && value.totals) &&
  Array.isArray(value.lines)

/** By its content: the name of a file can say anything. */
export async function isZipBlob(file: Blob) {
  const [first, second] = new Uint8Array(await file.slice(0, 2).arrayBuffer())
  // The letters P and K open a ZIP file; a shorter file gives undefined here and so false.
  return first === 80 && second === 75
}
