import { groupBy } from '../../engine/groupBy'
import { listWholeFolder } from '../../host/workFolder/vaultListing'
import { baseNameOf, parentOf } from '../../host/workFolder/vaultPaths'
import { currentShardYear, parseShardFileName } from '../jsonLines'
import { readAppendedLines } from '../upkeep/readAppendedLines'
import { appendToShardOfYear } from './appendLines'

export type LogRow = { id: string; timestamp?: string; createdAt?: string }

async function list(folder: string) {
  const entries = await listWholeFolder(folder)
  if (!entries) throw new Error(`${folder} was not listed`)
  return entries
}

/** What stands in a log, also where an earlier release kept it in one file. */
async function readIds(folder: string) {
  const beside = await list(parentOf(folder))
  const isThere = beside.some(({ relativePath }) => relativePath === folder)
  const shards = (isThere ? await list(folder) : []).filter(({ relativePath }) =>
    parseShardFileName(baseNameOf(relativePath)),
  )
  const ids = new Set<unknown>()
  const flat = beside.filter(({ relativePath }) => relativePath === `${folder}.jsonl`)
  for (const file of [...shards, ...flat]) {
    for await (const { lines } of readAppendedLines(file)) {
      for (const { row } of lines) ids.add(row?.id)
    }
  }
  return ids
}

const OLDEST_YEARS = 25

/** A clock that was wrong makes no files of its own. */
function yearOf({ timestamp, createdAt }: LogRow) {
  const now = Number(currentShardYear())
  const year = new Date(timestamp ?? createdAt ?? '').getUTCFullYear()
  return String(year >= now - OLDEST_YEARS && year <= now + 1 ? year : now)
}

/** A server gets the whole file again with each append. */
const ENOUGH_FOR_ONE = 1024 * 1024
const READ_AT_ONCE = 20

/** Adds the stored rows that a log lacks. Throws when it can't be read or written. */
export async function fillLog(
  folder: string,
  stored: readonly string[],
  read: (ids: readonly string[]) => Promise<LogRow[]>,
) {
  const present = await readIds(folder)
  const missing = stored.filter((id) => !present.has(id))
  let rows: LogRow[] = []
  let size = 0
  for (let start = 0; start < missing.length; start += READ_AT_ONCE) {
    const next = await read(missing.slice(start, start + READ_AT_ONCE))
    rows.push(...next)
    size += JSON.stringify(next).length
    if (size < ENOUGH_FOR_ONE && start + READ_AT_ONCE < missing.length) continue
    for (const [year, ofYear] of groupBy(rows, yearOf)) {
      const lines = ofYear.map((row) => JSON.stringify(row))
      if (!(await appendToShardOfYear(folder, year, lines))) {
        throw new Error(`${folder} was not continued`)
      }
    }
    rows = []
    size = 0
  }
}
