import { listWaitingFiles, noteWaitingFiles } from '../../storage/repository/waitingFiles'
import { joinRun } from '../../utils/joinedRuns'
import { askNamesakes } from '../records/askOwners'
import { forgetContents } from '../records/contentHashes'
import { RECORD_TABLES } from '../records/recordKinds'
import { deleteByMarkers } from '../scan/deleteByMarkers'
import { followTakenCopies } from '../scan/followTakenCopies'
import { readMarkers } from '../upkeep/readMarkers'
import { type FolderGap, findMissingFiles } from './findMissingFiles'
import { tellOnceWritten } from './tellRecovered'

export type GapCheckResult = { missing: number; old: number; deleted: number }

/** Clocks differ, also by the hour that summer time makes on some drives. */
const CLOCKS_DIFFER_MS = 3 * 60 * 60 * 1000

/** Those whose age was told before: a clock that is ahead costs one look at each file, not one each time. */
const looked = new Set<string>()

/** One file that is surely too old tells of a folder that was put back from a backup. */
function findOld(gaps: readonly FolderGap[]) {
  if (!gaps.some((gap) => gap.oldBy > CLOCKS_DIFFER_MS)) return []
  return gaps.filter((gap) => {
    const key = `${gap.id} ${gap.oldBy}`
    const isNew = gap.oldBy > 0 && !looked.has(key)
    if (isNew) looked.add(key)
    return isNew
  })
}

/** Lets go of what other devices have deleted, now that nothing of it is in the folder. */
async function applyDeletions(missing: readonly FolderGap[]) {
  const ids = new Set(missing.map(({ id }) => id))
  const markers = await readMarkers([])
  if (!markers.some(({ id }) => ids.has(id))) return new Set<string>()
  const { deleted } = await deleteByMarkers(markers, { ids, readFile: async () => undefined })
  await followTakenCopies(deleted, markers)
  const ended = deleted.filter(({ taken }) => taken.outcome === 'deleted')
  return new Set(ended.flatMap(({ taken }) => taken.before?.id ?? []))
}

async function check(reason: string): Promise<GapCheckResult | null> {
  const found = await findMissingFiles()
  // A folder without any record is new, or not the one that it was: only the user has it filled.
  if (!found?.hasRecords) return null
  const missing = found.gaps.filter((gap) => gap.missing === 'record')
  const deleted = await applyDeletions(missing)
  const lost = missing.filter(({ id }) => !deleted.has(id))
  const old = findOld(found.gaps)
  if (lost.length + old.length > 0) forgetContents()
  for (const table of RECORD_TABLES) {
    const waiting = new Set((await listWaitingFiles(table)).map(({ id }) => id))
    const idsIn = (gaps: readonly FolderGap[]) =>
      gaps.flatMap((gap) => (gap.table === table && !waiting.has(gap.id) ? gap.id : []))
    const recovered = idsIn(lost)
    await noteWaitingFiles(table, [...recovered, ...idsIn(old)])
    void tellOnceWritten(table, recovered, reason)
  }
  await askNamesakes()
  const result = { missing: lost.length, old: old.length, deleted: deleted.size }
  console.log('[vault:gapCheck] complete', reason, result)
  return result
}

/**
 * Finds what the work folder lacks although nobody has noted it: somebody has removed files, or put
 * back an old backup. It waits then, as what was just saved does. Nothing when the folder can't be
 * read to its end.
 */
export const gapCheckMirror = (reason: string) => joinRun('gap check', () => check(reason))
