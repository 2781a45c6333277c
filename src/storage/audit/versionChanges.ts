/*
 * Helps to tell whether a document has really changed. One function gives a copy without the
 * fields that do not count for a version, the other names the paths at which two values differ,
 * bounded in number and depth.
 */
import { isRecord } from '../../engine/values'

type Fields = { [name: string]: unknown }

/** A change of these alone makes no other version of a document. */
const VERSION_VOLATILE_FIELDS = [
  'updatedAt',
  'createdAt',
  'currentVersion',
  'emailSentAt',
  'emailSentTo',
  'deliveredAt',
  'printedAt',
  'emailSendCount',
  'firstReminderSentAt',
  'mahnstufe',
  'lastFolderPath',
  'writtenFiles',
  'changedAfterSend',
  'changedAfterInvoice',
  'changedAfterApproval',
  'restoreState',
  'lastAssetRepairAt',
  'paymentRecordedAt',
  'fixedNames',
  'version',
  'lastEditedByDeviceId',
  'stamps',
  'status',
  'invoiceStatus',
  'invoiceId',
  'subRapportEdited',
  'completionReportSentAt',
  'previousDocumentNumber',
]

/**
 * Parent and field of volatile values one level down; the names in the list above are removed at
 * the top level alone.
 */
const VERSION_VOLATILE_PATHS = [
  ['estimatePayload', 'repairDate'],
  ['estimatePayload', 'listDisplayDate'],
  ['estimatePayload', 'parkDentTableSettings'],
] as const

/** A copy in the form in which it is stored. */
export function stripVolatileVersionFields(document: Fields): Fields {
  // The round trip through JSON drops undefined members and turns dates into text. It also keeps
  // the deletions below away from the caller's document.
  const copy: Fields = JSON.parse(JSON.stringify(document))
  for (const field of VERSION_VOLATILE_FIELDS) delete copy[field]
  for (const [parent, field] of VERSION_VOLATILE_PATHS) {
    const fields = copy[parent]
    if (isRecord(fields)) delete fields[field]
  }
  return copy
}

const MAX_DIFFS = 10
const MAX_DEPTH = 6

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null

/**
 * True when two values can't be compared member by member: one is no object, just one is an array,
 * or two arrays differ in length.
 */
function hasOtherShape(a: unknown, b: unknown) {
  if (!isObject(a) || !isObject(b)) return true
  if (!Array.isArray(a) && !Array.isArray(b)) return false
  return !Array.isArray(a) || !Array.isArray(b) || a.length !== b.length
}

function memberPath(parent: Fields, path: string, name: string) {
  if (Array.isArray(parent)) return `${path}[${name}]`
  return path ? `${path}.${name}` : name
}

/** Where two records differ, for the log. */
export function diffPaths(a: unknown, b: unknown, path = '', depth = 0): string[] {
  // Members are followed down to depth 6; what differs deeper is not reported.
  if (depth > MAX_DEPTH || a === b) return []
  // {x: [1, 2]} against {x: [1, 3]} gives "x[1]", but against {x: [1]} just "x", as the lengths
  // differ.
  if (!isObject(a) || !isObject(b) || hasOtherShape(a, b)) return [path || '<root>']
  const paths: string[] = []
  for (const name of new Set([...Object.keys(a), ...Object.keys(b)])) {
    if (paths.length >= MAX_DIFFS) break
    paths.push(...diffPaths(a[name], b[name], memberPath(a, path, name), depth + 1))
  }
  // With 9 paths found, one more member can add 10, so the 19 are cut back to 10.
  return paths.slice(0, MAX_DIFFS)
}
