import { INVOICE_BACKUP_SUFFIX } from '../../host/jobFolders/documentFolders'
import { RECORD_FILE_NAME } from '../../host/jobFolders/jobFolderPath'
import { baseNameOf, parentOf } from '../../host/workFolder/vaultPaths'
import { type RecordTable, recordTableOf } from '../records/recordKinds'

export type RecordPath = {
  table: RecordTable
  path: string
  /** The file of which this one is a copy. */
  copyOf?: string
}

const JSON_ENDING = '.json'

/**
 * Where two devices wrote one file at once, the client of a cloud sets one of both beside it: "_record
 * (PC-2's conflicted copy 2026-01-05).json", "_record-PC-2.json", "_record.sync-conflict-….json".
 */
function findOriginal(name: string) {
  if (!name.endsWith(JSON_ENDING)) return undefined
  for (const original of [RECORD_FILE_NAME, INVOICE_BACKUP_SUFFIX]) {
    const stem = original.slice(0, -JSON_ENDING.length)
    const end = name.indexOf(stem) + stem.length
    const isCopy = name.includes(stem) && /^[ .(-]/.test(name.slice(end, -JSON_ENDING.length))
    if (isCopy) return name.slice(0, end) + JSON_ENDING
  }
  return undefined
}

/** Nothing for any other file. */
export function readRecordPath(path: string): RecordPath | undefined {
  const table = recordTableOf(path)
  if (table) return { table, path }
  const original = findOriginal(baseNameOf(path))
  const copyOf = original && `${parentOf(path)}/${original}`
  const tableOfOriginal = copyOf && recordTableOf(copyOf)
  return tableOfOriginal ? { table: tableOfOriginal, path, copyOf } : undefined
}

/**
 * The numbers that the record at a path may have: also a file that nobody can read tells so whose it
 * could be.
 */
export function listNumbers(path: string) {
  const file = baseNameOf(path)
  const name = file.endsWith(INVOICE_BACKUP_SUFFIX)
    ? file.slice(0, -INVOICE_BACKUP_SUFFIX.length)
    : baseNameOf(parentOf(path))
  const words = name.split(' ')
  return words.map((_, index) => words.slice(0, index + 1).join(' '))
}
