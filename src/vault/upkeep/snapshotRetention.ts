/*
 * Deletes PDFs of sent documents once they are older than the settings allow, and marks the audit
 * entries whose files are gone. runSnapshotRetention checks setting and weekly interval, works out
 * the cutoff and hands it to sweepSnapshotFiles. That lists the folder, deletes what is older and
 * passes the set of files still there to the marking step. Age comes from the file name, not from
 * the disk. A listing that failed or is incomplete stops the sweep before anything is deleted.
 */
import { hasHostFileSystem } from '../../host/detect'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { removeVaultPath } from '../../host/workFolder/vaultMoving'
import { VAULT_SNAPSHOTS_DIR } from '../../host/workFolder/workFolderLayout'
import { auditLog } from '../../locales/de/auditLog'
import type { AppSettings } from '../../records/types/settings'
import { auditService } from '../../storage/audit/auditService'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { toIsoDay } from '../../utils/days'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { getSnapshotRetentionMonths, monthsAgoIso } from './retentionMonths'

/** PDFs as they were sent. Younger ones are never deleted. */
const SNAPSHOT_MIN_RETENTION_MONTHS = 12
const SNAPSHOT_SWEEP_LIST_CAP = 400_000
const SNAPSHOT_SWEEP_AT_KEY = 'last_snapshot_file_sweep_at'
const SNAPSHOT_SWEEP_INTERVAL_MS = 7 * 24 * 60 * 60 * 1000
const MOST_ERRORS = 8

export type SnapshotSweepResult = {
  /** Why nothing was done. */
  blocked?: 'not-vault' | 'cutoff-too-young' | 'listing-failed' | 'partial-listing'
  filesDeleted: number
  bytesFreed: number
  skippedUnparseable: number
  markedAbsent: number
  errors: string[]
}

/**
 * Gives a new object with its own error list for each call, since the sweep counts up in it.
 * Without a reason the key `blocked` is left out altogether.
 */
const emptySweepResult = (blocked?: SnapshotSweepResult['blocked']): SnapshotSweepResult => ({
  ...(blocked && { blocked }),
  filesDeleted: 0,
  bytesFreed: 0,
  skippedUnparseable: 0,
  markedAbsent: 0,
  errors: [],
})

const SNAPSHOT_FILE_NAME_PATTERN = /^(\d{4}-\d\d-\d\d)T(\d\d)-(\d\d)-(\d\d)-(\d{3})Z_.*\.pdf$/

/**
 * Exactly four path segments, counted from the start of the path: a PDF lying higher or deeper is
 * neither deleted nor marked.
 */
const isSnapshotFilePath = (path: string) =>
  path.startsWith(`${VAULT_SNAPSHOTS_DIR}/`) && path.split('/').length === 4

/** When the document was sent, from its path; nothing for a day that never was. */
export function parseSnapshotFileTime(path: string) {
  const name = path.slice(path.lastIndexOf('/') + 1)
  const [, day, ...clock] = SNAPSHOT_FILE_NAME_PATTERN.exec(name) ?? []
  if (!day) return undefined
  // 2025-03-04T09-15-30-123Z_x.pdf gives 2025-03-04T09:15:30.123Z.
  const time = `${day}T${clock.slice(0, 3).join(':')}.${clock[3]}Z`
  const date = new Date(time)
  // A date such as 2025-02-30 may be rolled over into March instead of being refused; then the
  // text no longer matches and the file counts as unparseable.
  return !Number.isNaN(date.getTime()) && date.toISOString() === time ? time : undefined
}

const isOlder = (path: string, cutoffIso: string) => {
  const time = parseSnapshotFileTime(path)
  // Both are UTC times of the same fixed width, so comparing text compares time. A name without a
  // readable time is never older, and a file exactly at the cutoff stays.
  return time !== undefined && time < cutoffIso
}

/** Marks the entries whose files are gone by now. What is younger may just be on its way. */
async function markAbsent(cutoffIso: string, present: ReadonlySet<string>) {
  const refs = await auditService.listPdfSnapshotFileRefs()
  const absent = refs.filter(
    ({ filePath, fileDeletedAt }) =>
      !fileDeletedAt &&
      isSnapshotFilePath(filePath) &&
      !present.has(filePath) &&
      isOlder(filePath, cutoffIso),
  )
  return auditService.markPdfSnapshotFilesDeleted(absent.map(({ id }) => id))
}

/**
 * The error texts are taken out here, so that the metadata holds only the counts.
 */
async function tellHistory(cutoffIso: string, { errors, ...result }: SnapshotSweepResult) {
  const { filesDeleted, bytesFreed } = result
  const size = (bytesFreed / 1024 / 1024).toFixed(1)
  await auditService.logActivity({
    entityType: 'settings',
    entityId: 'snapshot-file-sweep',
    eventCategory: 'system',
    eventName: 'snapshot.files_reclaimed',
    actorId: 'system:retention',
    actorName: auditLog.actorRetention,
    actorType: 'system',
    region: 'CH',
    severity: 'audit',
    summary: fillPlaceholders(auditLog.logPdfsRemoved, {
      date: toIsoDay(cutoffIso) ?? cutoffIso,
      n: filesDeleted,
      size,
    }),
    metadata: { cutoffIso, ...result },
  })
}

/** Deletes the files of documents that were sent before; their entries and checksums stay. */
export async function sweepSnapshotFiles(cutoffIso: string): Promise<SnapshotSweepResult> {
  if (!hasHostFileSystem()) return emptySweepResult('not-vault')
  // A setting of 6 months ends here, as its cutoff lies later than the one of 12 months ago. An
  // empty cutoff is refused too.
  if (!cutoffIso || cutoffIso > monthsAgoIso(SNAPSHOT_MIN_RETENTION_MONTHS)) {
    return emptySweepResult('cutoff-too-young')
  }
  const { entries, partialFailureCount, failed } = await listVaultDirectoryDelta(
    VAULT_SNAPSHOTS_DIR,
    { recursive: true, maxEntries: SNAPSHOT_SWEEP_LIST_CAP },
  )
  if (failed) return emptySweepResult('listing-failed')
  // Ends before the marking step: a folder that shows nothing at all is no proof that each file
  // was deleted.
  if (entries.length === 0) return emptySweepResult()
  // Files missing from an incomplete listing would be marked as deleted although they still exist.
  if (partialFailureCount > 0) return emptySweepResult('partial-listing')

  const result = emptySweepResult()
  // Files that stay, including those whose deletion failed. A deleted one is not added, so its
  // entry is marked in this same sweep.
  const present = new Set<string>()
  for (const { isFile, relativePath: path, size } of entries) {
    if (!isFile || !isSnapshotFilePath(path)) continue
    // Only counted: isOlder is false for such a file, so it goes on to the files that stay.
    if (!parseSnapshotFileTime(path)) result.skippedUnparseable += 1
    if (isOlder(path, cutoffIso)) {
      if (await removeVaultPath(path)) {
        result.filesDeleted += 1
        result.bytesFreed += size
        continue
      }
      if (result.errors.length < MOST_ERRORS) result.errors.push(`delete failed: ${path}`)
    }
    present.add(path)
  }
  // The files are already deleted by now. A failure here must not keep that from the history;
  // entries left unmarked can be caught by a later sweep, which no longer finds their files.
  try {
    result.markedAbsent = await markAbsent(cutoffIso, present)
  } catch (failure) {
    result.errors.push(`marker pass: ${errorText(failure)}`)
  }
  if (result.filesDeleted > 0) await tellHistory(cutoffIso, result)
  return result
}

async function isDue(now: Date) {
  // Without a stored time this is NaN, which fails both comparisons and so counts as due. A time
  // in the future gives a negative number and is due as well.
  const ago = now.getTime() - Date.parse(String(await getAppStorage(SNAPSHOT_SWEEP_AT_KEY)))
  return !(ago >= 0 && ago < SNAPSHOT_SWEEP_INTERVAL_MS)
}

/** Null when it was not due. The next try comes after a week, whatever came of this one. */
export async function runSnapshotRetention({
  userSettings,
  now = new Date(),
}: {
  userSettings: AppSettings
  now?: Date
}) {
  const months = getSnapshotRetentionMonths(userSettings)
  if (!months || !(await isDue(now))) return null
  try {
    const result = await sweepSnapshotFiles(monthsAgoIso(months, now))
    const { filesDeleted, markedAbsent, blocked } = result
    if (filesDeleted + markedAbsent > 0 || blocked) console.log('[snapshotRetention] sweep', result)
    return result
  } catch (failure) {
    console.error('[snapshotRetention] failed:', failure)
    return null
  } finally {
    // A failure to store the time is swallowed, or it would replace the result that is being
    // returned.
    await setAppStorage(SNAPSHOT_SWEEP_AT_KEY, new Date().toISOString()).catch(() => undefined)
  }
}
