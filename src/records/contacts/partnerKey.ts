import { isRecord } from '../../engine/values'
import { parseJsonOrNull } from '../../utils/json'
import type { SubcontractorRecord } from '../types/subcontractor'

/** The key with which job files between two workshops are encrypted; both keep it. */
const PREFIX = 'PDR-'
const KEY_BYTES = 32
const FILE_FORMAT = 'zelvano-encryption-key'

export function generateEncryptionKey() {
  const bytes = crypto.getRandomValues(new Uint8Array(KEY_BYTES))
  const base64 = btoa(String.fromCharCode(...bytes))
  return PREFIX + base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '')
}

/** As long as the keys that the cipher takes: one that was cut off in copying opens nothing. */
export function isPartnerKey(text: string) {
  const key = /^PDR-([\w-]+)=*$/.exec(text.trim())?.[1] ?? ''
  return [16, 24, 32].includes(Math.floor((key.length * 3) / 4))
}

export type KeyStatus = 'none' | 'pending' | 'confirmed' | 'active'

/** A principal's key needs no confirmation: it came from there. */
export function keyStatusOf(
  { encryptionKey, keyConfirmedAt }: Pick<SubcontractorRecord, 'encryptionKey' | 'keyConfirmedAt'>,
  isConfirmationTracked = true,
): KeyStatus {
  if (!encryptionKey) return 'none'
  if (!isConfirmationTracked) return 'active'
  return keyConfirmedAt ? 'confirmed' : 'pending'
}

/** `company` is the workshop that gives the jobs. */
export type EncryptionKeyFile = { company: string; key: string }

export const writeKeyFile = ({ company, key }: EncryptionKeyFile) =>
  JSON.stringify({ format: FILE_FORMAT, v: 1, company, key }, null, 2)

/** Nothing for any other file. */
export function readKeyFile(text: string): EncryptionKeyFile | undefined {
  const file = parseJsonOrNull(text)
  if (!isRecord(file) || file.format !== FILE_FORMAT) return undefined
  const { key, company } = file
  if (typeof key !== 'string' || !isPartnerKey(key)) return undefined
  return { key: key.trim(), company: typeof company === 'string' ? company.trim() : '' }
}

export const nameKeyFile = (company: string) =>
  `${(company || 'zelvano').replace(/[^A-Za-z0-9]+/g, '-').toLowerCase()}-schluessel.pdrkey`
