import { showAlert, showGoodNews } from '../../dialogs/notice'
import { writeCount } from '../../locales/writeCount'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { isSnapshotBackfillDone, markSnapshotBackfillDone } from '../../storage/runOnceMarks'
import { currentTexts } from '../../storage/stores/currentTexts'
import { whenAtRest } from '../../ui/whenAtRest'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import {
  type BackfillCandidate,
  listSnapshotBackfillCandidates,
} from './listSnapshotBackfillCandidates'
import {
  type BackfillProgress,
  type BackfillResult,
  runSnapshotBackfill,
} from './runSnapshotBackfill'
import { snapshotBackfillTarget } from './snapshotBackfillTarget'

/** Jobs whose rates could not be kept: their user was told, and is not asked about them again. */
const TOLD_KEY = 'xqb_pdr_snapshot_backfill_told'

async function readTold() {
  const told = await estimateRepo.getAppStorage(TOLD_KEY)
  return new Set(Array.isArray(told) ? told : [])
}

async function hasJobs() {
  for await (const page of estimateRepo.iterateChunked(1)) return page.length > 0
  return false
}

async function run(onProgress?: (progress: BackfillProgress) => void) {
  const result = await runSnapshotBackfill(onProgress)
  const named = [...result.left, ...result.failed].map(({ id }) => id)
  await estimateRepo.setAppStorage(TOLD_KEY, [...new Set([...(await readTold()), ...named])])
  // What failed is tried again by the next start.
  if (result.failed.length === 0) await markSnapshotBackfillDone()
  return result
}

let newest: readonly BackfillCandidate[] = []

/** Enter pins: whoever types, or answers another question, must not agree by that. */
async function ask(candidates: readonly BackfillCandidate[]) {
  newest = candidates
  await whenAtRest()
  if (newest === candidates) snapshotBackfillTarget.open(candidates)
}

/** Asks once whether older jobs are to keep their totals. Without any job there is nothing to say yet. */
export async function offerSnapshotBackfill() {
  if ((await isSnapshotBackfillDone()) || !(await hasJobs())) return
  const candidates = await listSnapshotBackfillCandidates()
  const told = await readTold()
  const news = candidates.filter(({ id }) => !told.has(id))
  if (news.length > 0) void ask(news)
  else if (candidates.length > 0) await run()
  else await markSnapshotBackfillDone()
}

const MOST_NAMED = 12

function writeNames(candidates: readonly BackfillCandidate[]) {
  const names = candidates.slice(0, MOST_NAMED).map(({ reportNumber }) => reportNumber)
  const remaining = candidates.length - names.length
  const { backupAndMore } = currentTexts()
  return [
    ...names,
    ...(remaining > 0 ? [fillPlaceholders(backupAndMore, { remaining })] : []),
  ].join('\n')
}

function writeResult({ migrated, left, failed }: BackfillResult) {
  const t = currentTexts()
  const counts = { n: migrated, errors: failed.length }
  return [
    failed.length > 0
      ? `${fillPlaceholders(t.snapshotBackfillErrorsToast, counts)}\n${writeNames(failed)}`
      : writeCount(t, 'snapshotBackfillDoneToast', migrated),
    ...(left.length > 0 ? [`${t.snapshotBackfillLeft}\n${writeNames(left)}`] : []),
  ].join('\n\n')
}

export async function confirmSnapshotBackfill(onProgress: (progress: BackfillProgress) => void) {
  const result = await run(onProgress)
  // Whoever works on meanwhile has put it into the background.
  if (!snapshotBackfillTarget.get()) await whenAtRest()
  snapshotBackfillTarget.close()
  const isAllDone = result.failed.length + result.left.length === 0
  const tell = isAllDone ? showGoodNews : showAlert
  tell(writeResult(result))
}
