import { getDeviceId } from '../../data/deviceIdentity'
import { isFiniteNumber, isRecord } from '../../engine/values'
import { noteVaultWrite, prepareHeartbeat } from '../../host/workFolder/heartbeat'
import { readVaultFileWithEtagResult } from '../../host/workFolder/vaultFiles'
import { changesFilePath } from '../../host/workFolder/workFolderLayout'
import { parseJsonOrNull } from '../../utils/json'
import { shortRandomId } from '../../utils/shortRandomId'
import { withinTime } from '../../utils/withinTime'
import { readModifyWriteWithEtag } from '../readModifyWriteWithEtag'

/**
 * Which record files a device wrote last, so that the others read those instead of looking through the
 * whole folder.
 */
export type WrittenRecord = { path: string; id: string; version: number }

export type RecordChange = WrittenRecord & { number: number }

export type ChangesFile = {
  /** Another one when the file was lost and begins anew. */
  series: string
  /** The oldest first, numbered without a gap. */
  changes: RecordChange[]
}

/** Up to where somebody has read. */
export type ChangesMark = { series: string; number: number }

/** As many as fit into 100 kB. */
const MOST_CHANGES = 500

const LONGEST_WRITE_MS = 30_000

const isChange = (value: unknown): value is RecordChange =>
  isRecord(value) &&
  isFiniteNumber(value.number) &&
  isFiniteNumber(value.version) &&
  typeof value.path === 'string' &&
  typeof value.id === 'string'

function readChanges(text: string): ChangesFile | undefined {
  const file = parseJsonOrNull(text)
  if (!isRecord(file) || typeof file.series !== 'string' || !Array.isArray(file.changes)) {
    return undefined
  }
  return file.changes.every(isChange) ? { series: file.series, changes: file.changes } : undefined
}

let pending: WrittenRecord[] = []

/** One line a record: the newest. */
function addChanges({ series, changes }: ChangesFile, written: readonly WrittenRecord[]) {
  const newest = new Map(written.map((change) => [change.path, change]))
  const last = changes.at(-1)?.number ?? 0
  const added = [...newest.values()].map((change, index) => ({
    number: last + index + 1,
    ...change,
  }))
  return { series, changes: [...changes, ...added].slice(-MOST_CHANGES) }
}

async function writeChanges() {
  // Whoever has just written a record is about to name it.
  await new Promise((resolve) => setTimeout(resolve))
  if (pending.length === 0) return
  const written = pending
  pending = []
  const writing = readModifyWriteWithEtag(changesFilePath(getDeviceId()), (text) => {
    const stored = text === null ? undefined : readChanges(text)
    return JSON.stringify(addChanges(stored ?? { series: shortRandomId(), changes: [] }, written))
  }).then(({ kind }) => kind === 'written')
  const isWritten = await withinTime(writing, LONGEST_WRITE_MS, false).catch(() => false)
  if (!isWritten) pending = [...written, ...pending]
}

prepareHeartbeat(writeChanges)

export function noteWrittenRecord(written: WrittenRecord) {
  pending.push(written)
  noteVaultWrite(written.path)
}

/** Nothing where there is none, or none that can be read: then only a look through the folder helps. */
export async function readChangesFile(deviceId: string) {
  const read = await readVaultFileWithEtagResult(changesFilePath(deviceId))
  return read.kind === 'ok' ? readChanges(new TextDecoder().decode(read.bytes)) : undefined
}

export const markOf = ({ series, changes }: ChangesFile): ChangesMark => ({
  series,
  number: changes.at(-1)?.number ?? 0,
})

/** What came since. Nothing when some of it is no longer named. */
export function changesSince({ series, changes }: ChangesFile, mark: ChangesMark | undefined) {
  const first = changes[0]?.number ?? 1
  if (!mark || mark.series !== series || first > mark.number + 1) return undefined
  return changes.filter(({ number }) => number > mark.number)
}
