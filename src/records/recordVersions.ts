import { ascending } from '../utils/ascending'
import { canonicalJson } from '../utils/json'

/** They differ between devices although the record is the same. */
const FIELDS_OUTSIDE_FINGERPRINT = new Set([
  'updatedAt',
  'createdAt',
  'photos',
  'documents',
  'photoCount',
  'version',
  'lastEditedByDeviceId',
  'stamps',
])

type StampedRecord = { [field: string]: unknown }

type Copy = StampedRecord | null | undefined

export type IngestDecision =
  | { action: 'apply-vault' }
  | { action: 'keep-local'; reMirror: boolean; absorbVersion: number | null }

export function recordVersionOf(record: Copy) {
  const version = record?.version
  if (typeof version !== 'number' || !Number.isFinite(version)) return 0
  return Math.max(0, Math.floor(version))
}

export function updatedAtMs(record: Copy) {
  const time = record?.updatedAt
  if (typeof time !== 'string' && !(time instanceof Date)) return 0
  return new Date(time).getTime() || 0
}

const editorOf = (record: Copy) =>
  typeof record?.lastEditedByDeviceId === 'string' ? record.lastEditedByDeviceId : ''

/** The content of a record as text; empty when it has none. */
export function recordFingerprint(record: unknown) {
  if (typeof record !== 'object' || record === null) return ''
  const content = Object.entries(record).filter(([key]) => !FIELDS_OUTSIDE_FINGERPRINT.has(key))
  return canonicalJson(Object.fromEntries(content))
}

export function recordsEquivalent(a: unknown, b: unknown) {
  const fingerprint = recordFingerprint(a)
  return fingerprint !== '' && fingerprint === recordFingerprint(b)
}

/** 1 when a is the newer copy. The order is total, so every device keeps the same winner. */
export function compareRecordVersions(a: Copy, b: Copy) {
  return (
    ascending(recordVersionOf(a), recordVersionOf(b)) ||
    ascending(updatedAtMs(a), updatedAtMs(b)) ||
    ascending(editorOf(a), editorOf(b)) ||
    ascending(recordFingerprint(a), recordFingerprint(b))
  )
}

/** Equal content never causes a write in either direction. */
export function decideVaultIngest(local: Copy, vault: StampedRecord): IngestDecision {
  if (!local) return { action: 'apply-vault' }
  if (recordsEquivalent(local, vault)) {
    const version = recordVersionOf(vault)
    const absorbVersion = version > recordVersionOf(local) ? version : null
    return { action: 'keep-local', reMirror: false, absorbVersion }
  }
  if (compareRecordVersions(local, vault) < 0) return { action: 'apply-vault' }
  return { action: 'keep-local', reMirror: true, absorbVersion: null }
}

/** The version under which a record is saved. */
export function nextVersion(incoming: Copy, stored?: Copy) {
  return Math.max(recordVersionOf(incoming), recordVersionOf(stored)) + 1
}
