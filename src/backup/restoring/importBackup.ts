/*
 * Restores a backup as one locked run: a restore left over from before is settled, the file is
 * read, and a file with one job or invoice goes straight to importSingle. A whole backup is
 * checked against the free space, laid aside in the database and then moved in together with lists
 * and settings; a failure up to there has the laid rows removed. Joining jobs that were here and
 * attaching folder photos come afterwards, on records already moved in. The ids collected in filed
 * while reading later give the numbers of skipped records.
 */
import { enqueueCreation } from '../../invoicing/billingQueue'
import { db } from '../../storage/database'
import { QuotaExceededWriteError } from '../../storage/quotaErrors'
import { moveLaidRecords, removeLaid } from '../../storage/repository/restoring'
import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings } from '../../storage/stores/settings'
import { withKeyedLock } from '../../utils/keyedLock'
import { attachFolderPhotos } from '../photoFolders/attachFolderPhotos'
import type { PhotoFolderMatch } from '../photoFolders/scanPhotoFolderTree'
import { admitDemo, markBrowserFolder, releaseDemoFolder } from './admitDemo'
import { finishRestore, raiseCounters } from './finishRestore'
import { importSingle } from './importSingle'
import { type Laid, layAside, type Report } from './layAside'
import { listNewCustomers } from './mergeLists'
import type { PickedFile } from './openBackupFile'
import { type BackupContent, readBackup } from './readBackup'
import { logCounters, logEnd, logReseal, logSingle, logStart } from './restoreEvents'
import { RESTORE_LOCK } from './restoreLock'
import { settleLeftRestore } from './settleLeftRestore'
import { storeListsAndSettings } from './storeListsAndSettings'
import type { BackupImportResult, RestoreProgressEvent } from './types'

/**
 * Zero for each count, so a path fills in just what it brought; the tier and the export time come
 * from the file.
 */
const emptyResult = ({ tier, exportedAt }: BackupContent): BackupImportResult => ({
  settingsRestored: false,
  areSettingsKept: false,
  custImported: 0,
  custSkipped: 0,
  estImported: 0,
  estSkipped: 0,
  invImported: 0,
  invSkipped: 0,
  recImported: 0,
  recSkipped: 0,
  rentImported: 0,
  rentSkipped: 0,
  photosImported: 0,
  photosInserted: 0,
  photosReplaced: 0,
  photosMerged: 0,
  filesMissing: 0,
  photosOversized: 0,
  documentsComplete: 0,
  documentsPartial: 0,
  partialDocumentNumbers: [],
  backupTier: tier,
  backupExportedAt: exportedAt,
})

const GIBIBYTE = 1024 ** 3

/**
 * Photos take a third more as texts, and records lie there twice for a while. Some browsers tell every
 * page the same round figure, which says nothing: there the restore ends when the disk is full.
 */
async function refuseWithoutRoom({ size }: BackupContent) {
  // A browser without this estimate, or one that refuses it, leaves both at 0; free is then 0, a
  // multiple of GIBIBYTE, and the check below lets the restore go on.
  const { quota = 0, usage = 0 } =
    (await globalThis.navigator?.storage?.estimate().catch(() => null)) ?? {}
  const free = quota - usage
  // Files of 300 MB and records of 50 MB need 300 * 4 / 3 + 50 * 2 = 500 MB.
  const needed = (size.files * 4) / 3 + size.records * 2
  if (free % GIBIBYTE !== 0 && needed > free) {
    throw new QuotaExceededWriteError('restore', new Error(`${needed} of ${free} bytes`))
  }
}

/**
 * A table that the reading never met has no key here, though the type doesn't show it; readers
 * fall back with ??.
 */
type Filed = { [table: string]: Set<string> }

/** The records appear all at once, with the lists, the settings and the next numbers. */
const moveIn = (content: BackupContent, { joining }: Laid, hadRecords: boolean) =>
  enqueueCreation(async () => {
    let kept = { areSettingsKept: false }
    // layAside lists a job twice when it gets both photos and documents; the Set passes it on
    // once.
    const moved = await moveLaidRecords([...new Set(joining)], async () => {
      kept = await storeListsAndSettings(content, hadRecords)
    })
    // Raised after the move and inside the same queued task, so the counters are worked out with
    // the new records in place.
    return { moved, ...kept, changes: await raiseCounters() }
  })

/** Nothing of what failed stays, or the next start removes it. */
async function bringAllOrNothing(
  content: BackupContent,
  filed: Filed,
  hadRecords: boolean,
  report: Report,
) {
  try {
    const laid = await layAside(content, filed.estimates ?? new Set(), report)
    report({ stage: 'finalizing', processed: 0, total: 0 })
    return { laid, ...(await moveIn(content, laid, hadRecords)) }
  } catch (failure) {
    // A failed removal is just logged, so that the caller still learns the first failure.
    await removeLaid().catch((left) => console.warn('[restore] removed by the next start', left))
    throw failure
  }
}

async function importSingleFile(content: BackupContent): Promise<BackupImportResult> {
  const { single } = content
  const result = emptyResult(content)
  if (!single) return result
  const isTaken = await importSingle(single)
  void logSingle(single)
  // The result counts one record: a job that importSingle turned down shows as estSkipped 1 and
  // estImported 0.
  if (single.type === 'single_estimate') result[isTaken ? 'estImported' : 'estSkipped'] = 1
  else result[isTaken ? 'invImported' : 'invSkipped'] = 1
  return result
}

type RestoreOptions = {
  /** What was found for its jobs in the work folder. */
  folderPhotos?: readonly PhotoFolderMatch[]
}

/** The records are there: what the folder doesn't give by now comes with its own jobs. */
const attachFound = (folderPhotos: readonly PhotoFolderMatch[]) =>
  attachFolderPhotos(folderPhotos).catch((failure) => {
    // The records are in by now, so this failure ends as an answer with no photos added.
    console.warn('[restore] photos of the work folder were not attached', failure)
    return { added: 0, jobs: new Set<string>() }
  })

/**
 * Customers or settings alone don't count as work; one job or one invoice does.
 */
const isAtWork = async () => (await db.estimates.count()) + (await db.invoices.count()) > 0

async function restore(
  file: PickedFile,
  report: Report,
  { folderPhotos = [] }: RestoreOptions,
): Promise<BackupImportResult> {
  await settleLeftRestore()
  // Asked first: whoever goes on working meanwhile may have saved a job by the end.
  const hadRecords = await isAtWork()
  report({ stage: 'reading', processed: 0, total: 0 })
  const filed: Filed = {}
  // The sets count a row that the file holds twice just once, which the skipped numbers below rely
  // on.
  const content = await readBackup(file, readStoredSettings().region, ({ table, row }) => {
    filed[table] ??= new Set()
    if (row) filed[table].add(row.id)
  })
  if (content.single) return importSingleFile(content)
  await refuseWithoutRoom(content)
  await admitDemo(content.demo)
  void logStart(content.exportedAt, file.size)

  const { customers = [] } = content.lists
  // Counted before the lists are stored, while the customers at hand are still those from before
  // the restore.
  const newCustomers = listNewCustomers(useMasterLists.getState().customers, customers).length
  const brought = await bringAllOrNothing(content, filed, hadRecords, report).catch(
    async (failure) => {
      // If this fails too, the failure of the restore is still the one thrown.
      await releaseDemoFolder().catch(() => undefined)
      throw failure
    },
  )
  const { laid, moved, changes, areSettingsKept } = brought
  if (content.demo) await markBrowserFolder().catch(() => undefined)
  const joined = await finishRestore(moved, report)
  const found = await attachFound(folderPhotos)

  const count = (table: keyof typeof moved.added) => moved.added[table]?.length ?? 0
  // With 12 different job ids in the file and 9 moved in, 3 were skipped.
  const skipped = (table: keyof typeof moved.added) => (filed[table]?.size ?? 0) - count(table)
  const { photos, documentsMissing, events } = laid
  // A job that got photos from the work folder is no longer reported as partial: of 10 new jobs
  // with 3 partial and 1 of these found, 8 are complete and 2 partial.
  const partial = laid.partial.filter(({ id }) => !found.jobs.has(id))
  const photosReplaced = photos.replaced + joined.replaced + found.added
  const result: BackupImportResult = {
    ...emptyResult(content),
    settingsRestored: content.settings !== undefined && !areSettingsKept,
    areSettingsKept,
    custImported: newCustomers,
    custSkipped: customers.length - newCustomers,
    estImported: count('estimates'),
    estSkipped: skipped('estimates'),
    invImported: count('invoices'),
    invSkipped: skipped('invoices'),
    recImported: count('receipts'),
    recSkipped: skipped('receipts'),
    rentImported: count('rentalAgreements'),
    rentSkipped: skipped('rentalAgreements'),
    photosImported: photos.inserted + photosReplaced + joined.merged,
    photosInserted: photos.inserted,
    photosReplaced,
    photosMerged: joined.merged,
    filesMissing: photos.missing + documentsMissing + joined.left,
    photosOversized: photos.oversized,
    documentsComplete: count('estimates') - partial.length,
    documentsPartial: partial.length,
    partialDocumentNumbers: partial.map(({ number }) => number),
    ...(changes.length > 0 && { counterReconciliation: { changes } }),
  }
  // Awaited, unlike the other log calls, so 'done' isn't reported before it ends.
  if (events > 0) await logReseal(events)
  if (changes.length > 0) void logCounters(changes)
  void logEnd(result)
  report({ stage: 'done', processed: 0, total: 0 })
  return result
}

/**
 * Adds what a backup holds and this device lacks: all of it, or nothing. Throws why. Photos and
 * documents that are damaged count as missing.
 */
export function importBackup(
  file: PickedFile,
  onProgress: (event: RestoreProgressEvent) => void = () => {},
  options: RestoreOptions = {},
) {
  const report: Report = (event) => {
    try {
      onProgress(event)
    } catch {
      // Whoever watches is of no concern to the data.
    }
  }
  return withKeyedLock(RESTORE_LOCK, () => restore(file, report, options))
}
