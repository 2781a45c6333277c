import { isFiniteNumber, isRecord } from '../../engine/values'
import { noteVaultWrite, prepareHeartbeat } from '../../host/workFolder/heartbeat'
import {
  readVaultFileWithEtagResult,
  writeVaultRelativeWithEtag,
} from '../../host/workFolder/vaultFiles'
import { changesFilePath } from '../../host/workFolder/workFolderLayout'
import { getDeviceId } from '../../storage/deviceIdentity'
import { readLocalStorage, setLocalStorageSafe } from '../../storage/safeLocalStorage'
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
  /** The number of the next change. */
  next: number
  /** The oldest first, numbered without a gap. */
  changes: RecordChange[]
}

/** Up to where somebody has read. */
export type ChangesMark = Pick<ChangesFile, 'series' | 'next'>

const MOST_CHANGES = 500

/** The others read it after each change, over a slow line too. */
const MOST_BYTES = 32_000

const LONGEST_WRITE_MS = 30_000

/** Short, as the file has them; the first one has the number `first`. */
type Entry = [path: string, id: string, version: number]

const isEntry = (value: unknown): value is Entry =>
  Array.isArray(value) &&
  typeof value[0] === 'string' &&
  typeof value[1] === 'string' &&
  isFiniteNumber(value[2])

function readChanges(text: string): ChangesFile | undefined {
  const file = parseJsonOrNull(text)
  if (!isRecord(file)) return undefined
  const { series, first, changes } = file
  if (typeof series !== 'string' || !isFiniteNumber(first) || !Array.isArray(changes)) {
    return undefined
  }
  if (!changes.every(isEntry)) return undefined
  return {
    series,
    next: first + changes.length,
    changes: changes.map(([path, id, version], index) => ({
      number: first + index,
      path,
      id,
      version,
    })),
  }
}

function writeText({ series, next, changes }: ChangesFile) {
  const entries = changes.map(({ path, id, version }): Entry => [path, id, version])
  let size = 0
  const kept = entries
    .slice(-MOST_CHANGES)
    .toReversed()
    .filter((entry) => {
      size += new TextEncoder().encode(JSON.stringify(entry)).length + 1
      return size < MOST_BYTES
    })
    .toReversed()
  return JSON.stringify({ series, first: next - kept.length, changes: kept })
}

/** How far this device had come when it wrote the file last. */
const WRITTEN_KEY = 'xqb_pdr_changes_written'

const readWritten = () => parseJsonOrNull(readLocalStorage(WRITTEN_KEY) ?? '') as ChangesMark | null

/** Its numbers would come again, and whoever has read them once would miss what is new. */
function isPutBack({ series, next }: ChangesFile) {
  const written = readWritten()
  return written?.series === series && written.next > next
}

/** Whether a file is the one that this device wrote last. Each folder has another series. */
export const isOwnSeries = (series: unknown) =>
  typeof series === 'string' && series === readWritten()?.series

let pending: WrittenRecord[] = []

/** Records that a window which has ended may have written without telling anybody. */
const untold = new Set<string>()

/** What still waited when this window began. */
export function noteLeftRecords(ids: Iterable<string>) {
  for (const id of ids) untold.add(id)
}

const beginAnew = (): ChangesFile => ({ series: shortRandomId(), next: 1, changes: [] })

/** One entry a record: the newest. */
function addChanges({ series, next, changes }: ChangesFile, written: readonly WrittenRecord[]) {
  const newest = [...new Map(written.map((change) => [change.path, change])).values()]
  const added = newest.map((change, index) => ({ number: next + index, ...change }))
  return { series, next: next + added.length, changes: [...changes, ...added] }
}

async function writePending() {
  // Whoever has just written a record is about to name it.
  await new Promise((resolve) => setTimeout(resolve))
  if (pending.length === 0) return
  const path = changesFilePath(getDeviceId())
  const written = pending
  pending = []
  let file: ChangesFile | undefined
  const writing = readModifyWriteWithEtag(path, (text) => {
    const stored = text === null ? undefined : readChanges(text)
    file = addChanges(stored && !isPutBack(stored) ? stored : beginAnew(), written)
    return writeText(file)
  }).then(({ kind }) => {
    if (kind === 'written' && file) setLocalStorageSafe(WRITTEN_KEY, JSON.stringify(markOf(file)))
    return kind === 'written'
  })
  const isWritten = await withinTime(writing, LONGEST_WRITE_MS, false).catch(() => false)
  if (!isWritten) pending = [...written, ...pending]
}

let writing = Promise.resolve()

/** Until this is done, a crash would leave the others without a word of what was written. */
export function writeChanges() {
  writing = writing
    .then(writePending)
    .catch((failure) => console.warn('[vault] nobody was told of what was written', failure))
  return writing
}

prepareHeartbeat(writeChanges)

export function noteWrittenRecord(written: WrittenRecord) {
  untold.delete(written.id)
  pending.push(written)
  noteVaultWrite(written.path)
}

/** The file holds all of the record already. */
export function noteFoundRecord(found: WrittenRecord) {
  if (untold.has(found.id)) noteWrittenRecord(found)
}

/** A device without the file looks like an earlier release, whose changes nobody names. */
export async function createChangesFile() {
  const path = changesFilePath(getDeviceId())
  await writeVaultRelativeWithEtag(path, writeText(beginAnew()), { createOnly: true })
}

/** Nothing where there is none, or none that can be read: then only a look through the folder helps. */
export async function readChangesFile(deviceId: string) {
  const read = await readVaultFileWithEtagResult(changesFilePath(deviceId))
  return read.kind === 'ok' ? readChanges(new TextDecoder().decode(read.bytes)) : undefined
}

export const markOf = ({ series, next }: ChangesFile): ChangesMark => ({ series, next })

/** What came since. Nothing when some of it is no longer named, or the folder was put back from a backup. */
export function changesSince(file: ChangesFile, mark: ChangesMark | undefined) {
  const first = file.next - file.changes.length
  if (mark?.series !== file.series || first > mark.next || file.next < mark.next) return undefined
  return file.changes.filter(({ number }) => number >= mark.next)
}
