/*
 * Compares a backup with what is stored here and reports what a restore would bring, without
 * writing. While the file is read, a short note of each record is filed by table and id; the
 * file's notes are then split into those whose id is stored here and those that are new. Counts,
 * ages and conflicts come from this split. Photos, documents, lists and history are looked up
 * apart, since they can bring something even when no record is new.
 */
import { writeCount } from '../../locales/writeCount'
import { isDeleted } from '../../records/merging/isDeleted'
import type { StampedTable } from '../../records/merging/recordParts'
import { isOtherBusiness, nameBusiness } from '../../records/otherBusiness'
import { numberOfRecord, RECORD_FACTS } from '../../records/recordFacts'
import type { AppSettings } from '../../records/types/settings'
import { db } from '../../storage/database'
import { countPhotos } from '../../storage/repository/photos'
import type { StampedRecord } from '../../storage/repository/stampedPut'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings } from '../../storage/stores/settings'
import { canonicalJson } from '../../utils/json'
import { MANIFEST_TABLES, type ManifestTable, SIDE_PATHS } from '../archivePaths'
import { refuseBesideOwn } from './admitDemo'
import { createFileLookup, type FileLookup } from './fileLookup'
import { createDocumentLookup } from './knownDocuments'
import { createPhotoLookup } from './knownPhotos'
import { listNewCustomers, MERGE_LISTS } from './mergeLists'
import type { PickedFile } from './openBackupFile'
import { createFolderPhotoLookup } from './photosInFolder'
import { type BackupContent, type HistoryTable, readBackup } from './readBackup'
import { readMarkersById } from './restoreMarkers'
import type { BackupAnalysis, BackupConflict } from './types'

/** What is looked up of a record, since not all fit into the memory. */
type Filed = { id: string; number: string; updatedAt: string | undefined; isDeletedHere: boolean }

/**
 * By table, then by record id. A table of which the file has no record has no map.
 */
type FiledRecords = { [Table in StampedTable]?: Map<string, Filed> }

/**
 * Reads the primary keys alone, so that no whole record has to be loaded.
 */
const storedIds = async (table: string) =>
  new Set<unknown>(await db.table(table).toCollection().primaryKeys())

/**
 * Sorts by id alone: a record with the same number but another id is news, and one with the same
 * id is known even if its content differs.
 */
async function splitByStored(table: StampedTable, filed: FiledRecords) {
  const rows = [...(filed[table]?.values() ?? [])]
  const stored = rows.length > 0 ? await storedIds(table) : new Set()
  return {
    known: rows.filter(({ id }) => stored.has(id)),
    news: rows.filter(({ id }) => !stored.has(id)),
  }
}

/**
 * Read from the index of the number field, again without loading records.
 */
const storedNumbers = async (table: 'estimates' | 'invoices') =>
  new Set<unknown>(await db.table(table).orderBy(RECORD_FACTS[table].numberField).uniqueKeys())

/** Of jobs that are here too: whose copy was saved later. */
async function compareAges(known: readonly Filed[]) {
  // The three counts add up to the number of known jobs.
  const age = { estimatesNewer: 0, estimatesOlder: 0, estimatesSame: 0 }
  const byTime = db.estimates.orderBy('updatedAt')
  // Both lists follow the same index, so the same position in each belongs to the same job. A job
  // without updatedAt is not in that index and gets no time here.
  const [times, ids] = [await byTime.keys(), await byTime.primaryKeys()]
  const timeOf = new Map(ids.map((id, index) => [id, String(times[index])]))
  for (const { id, updatedAt } of known) {
    const stored = timeOf.get(id)
    // Without a time on either side nobody can say which is later, so it counts as the same. The
    // others are compared as text: '2026-03-02' > '2026-03-01' makes the copy in the file the
    // newer one.
    if (!updatedAt || !stored || updatedAt === stored) age.estimatesSame += 1
    else if (updatedAt > stored) age.estimatesNewer += 1
    else age.estimatesOlder += 1
  }
  return age
}

type Split = { [Table in ManifestTable]: { known: Filed[]; news: Filed[] } }

/**
 * Looks at new records only, for a known one meets itself and not another record. A record can be
 * listed twice, once for its number and once because it was deleted here.
 */
async function findConflicts(split: Split): Promise<BackupConflict[]> {
  const t = currentTexts()
  const sameNumber = async (table: 'estimates' | 'invoices') => {
    const numbers = await storedNumbers(table)
    // Records without a number would otherwise all seem to share one.
    return split[table].news.filter(({ number }) => number && numbers.has(number))
  }
  const invoices = await sameNumber('invoices')
  // The marker name of the table goes along, since the rows of all tables end up in one list and
  // could not be told apart later.
  const deleted = MANIFEST_TABLES.flatMap((table) =>
    split[table].news.flatMap((row) =>
      row.isDeletedHere ? { ...row, entityType: RECORD_FACTS[table].marker } : [],
    ),
  )
  return [
    ...(await sameNumber('estimates')).map(({ id, number }) => ({
      type: 'same_report_number' as const,
      entityType: 'estimate' as const,
      entityId: id,
      label: number,
      description: `${number} existiert bereits auf diesem Gerät als ein anderer Rapport.`,
      resolution: t.backupBothReportsStay,
    })),
    ...invoices.map(({ id, number }) => ({
      type: 'same_invoice_number' as const,
      entityType: 'invoice' as const,
      entityId: id,
      label: number,
      description: writeCount(t, 'backupSameInvoiceNumber', invoices.length),
      resolution: t.backupBothInvoicesStay,
    })),
    ...deleted.map(({ id, number, entityType }) => ({
      type: 'deleted_here' as const,
      entityType,
      entityId: id,
      label: number,
      description: writeCount(t, 'backupDeletedHere', deleted.length),
      resolution: t.backupBackEverywhere,
    })),
  ]
}

/** How many come, and for which jobs there are photos that only have a name. */
async function lookThroughPhotos(content: BackupContent, files: FileLookup) {
  const findOwn = await createPhotoLookup(files)
  const isInFolder = createFolderPhotoLookup(content, files)
  // Holds job ids and not photos: a job that lacks five photos stands here once, as it makes one
  // incomplete job.
  const lacking = new Set<string>()
  let coming = 0
  for (const { row, read } of content.photos) {
    const own = await findOwn(row)
    // A photo whose entry is here but whose file is lost counts as missing, so the backup can
    // bring it back.
    if (own && !own.isLost) continue
    // The folder is asked only for photos without content in the file. One that is found there is
    // neither coming nor lacking.
    if (read) coming += 1
    else if (!(await isInFolder(row))) lacking.add(row.estimateId)
  }
  return { coming, lacking }
}

async function bringsDocuments({ documents }: BackupContent, files: FileLookup) {
  const findOwn = createDocumentLookup(files)
  for (const { row, read } of documents) {
    // A document without content in the file can bring nothing, so it is not looked up. The first
    // one that is missing or lost here settles the answer.
    const own = read ? await findOwn(row) : undefined
    if (read && (!own || own.isLost)) return true
  }
  return false
}

/** Whether the lists, the history or the records beside the jobs bring something. */
async function hasOtherNews({ lists, history }: BackupContent, filed: FiledRecords) {
  const now = useMasterLists.getState()
  // Merges on trial and throws the result away: if the merged list reads the same as the stored
  // one, the file adds nothing to it.
  const bringsContacts = Object.entries(lists).some(([name, rows]) => {
    const list = now[name as keyof typeof now]
    const merge = MERGE_LISTS[name as keyof typeof now] as (a: unknown, b: unknown) => unknown
    return canonicalJson(merge(list, rows)) !== canonicalJson(list)
  })
  if (bringsContacts) return true
  for (const table of Object.keys(SIDE_PATHS) as StampedTable[]) {
    if ((await splitByStored(table, filed)).news.length > 0) return true
  }
  // The ids of a table are kept after their first use, or they would be read again for each row of
  // the history.
  const stored = new Map<HistoryTable, Set<unknown>>()
  // Goes through the history row by row and stops at the first unknown id, so the whole of it is
  // read only when nothing is new.
  for await (const { table, row } of history()) {
    const ids = stored.get(table) ?? (await storedIds(table))
    stored.set(table, ids)
    if (!ids.has(row.id)) return true
  }
  return false
}

/**
 * Records are counted by distinct id, as they were filed. In a zip the photo files are counted,
 * elsewhere the photos that have content.
 */
const countAll = (content: BackupContent, filed: FiledRecords): BackupAnalysis['backup'] => ({
  customers: content.lists.customers?.length ?? 0,
  estimates: filed.estimates?.size ?? 0,
  invoices: filed.invoices?.size ?? 0,
  receipts: filed.receipts?.size ?? 0,
  rentals: filed.rentalAgreements?.size ?? 0,
  photosEmbedded: content.isZip
    ? content.photoFiles
    : content.photos.filter(({ read }) => read).length,
  photosReferenced: content.photos.length,
  hasAuditTrail: content.hasHistory,
})

function describeSingle({ single }: BackupContent, isDuplicate: boolean) {
  if (!single) return {}
  const { type, row, label } = single
  return { singleImport: { type, id: row.id, label, isDuplicate } }
}

/**
 * otherHere is set only when the file is of another business; its presence is the sign for that.
 */
function compareBusiness(file: AppSettings = {}): BackupAnalysis['business'] {
  const own = readStoredSettings()
  const name = nameBusiness(file)
  return isOtherBusiness(own, file) ? { name, otherHere: nameBusiness(own) } : { name }
}

/** What a restore of this file would do. Changes nothing, and throws for what is no backup. */
export async function analyzeBackupFile(file: PickedFile): Promise<BackupAnalysis> {
  // Must be there before reading starts: note runs as a plain callback and cannot wait for the
  // markers of a record.
  const markersOf = await readMarkersById()
  const filed: FiledRecords = {}
  const note = (table: StampedTable, row: StampedRecord) => {
    const rows = filed[table] ?? new Map<string, Filed>()
    filed[table] = rows
    // The first copy of an id counts. A second one changes neither the counts nor the time that is
    // compared.
    if (rows.has(row.id)) return
    rows.set(row.id, {
      id: row.id,
      number: numberOfRecord(table, row),
      updatedAt: row.updatedAt,
      isDeletedHere: isDeleted(row, markersOf(row.id)),
    })
  }
  const content = await readBackup(file, readStoredSettings().region, ({ table, row }) => {
    if (row) note(table, row)
  })
  const { single, lists, tier, demo } = content
  // Known only after reading. Throws if a demo may not come in beside what is here, before the
  // stored records are compared.
  if (demo) await refuseBesideOwn()
  // A file with a single record is filed like the others. This must come before the split, or the
  // record would be missing from all counts below.
  if (single) note(single.type === 'single_estimate' ? 'estimates' : 'invoices', single.row)

  const split: Split = {
    estimates: await splitByStored('estimates', filed),
    invoices: await splitByStored('invoices', filed),
    receipts: await splitByStored('receipts', filed),
    rentalAgreements: await splitByStored('rentalAgreements', filed),
  }
  const { estimates, invoices, receipts, rentalAgreements } = split
  const customers = lists.customers ?? []
  const stored = useMasterLists.getState().customers
  // What is left of the file's customers counts as duplicate: 10 in the file and 3 new ones make
  // 7.
  const customersNew = listNewCustomers(stored, customers).length
  const conflicts = await findConflicts(split)
  // One lookup serves photos and documents, and is asked at the end whether the folder was away.
  const files = await createFileLookup()
  const { coming: photosToRestore, lacking } = await lookThroughPhotos(content, files)
  // In the 'standard' tier each new job counts as incomplete, in the others only one with a photo
  // that is neither here, in the file nor in the folder.
  const isIncomplete = ({ id }: Filed) => tier === 'standard' || lacking.has(id)
  // Comes first in hasNews, then the photos: documents, lists and history are searched only if
  // both bring nothing.
  const isNew = Object.values(split).some(({ news }) => news.length > 0)
  // Meant for a file with a single record, where one known job or invoice is the whole content;
  // describeSingle drops it for other files.
  const isDuplicate = estimates.known.length + invoices.known.length > 0
  return {
    exportedAt: content.exportedAt,
    tier,
    isDemo: demo !== undefined,
    business: compareBusiness(content.settings),
    ...describeSingle(content, isDuplicate),
    backup: countAll(content, filed),
    existing: {
      customers: stored.length,
      estimates: await db.estimates.count(),
      invoices: await db.invoices.count(),
      photos: single ? 0 : await countPhotos(),
    },
    age: { ...(await compareAges(estimates.known)), estimatesNew: estimates.news.length },
    merge: {
      customersNew,
      customersDuplicate: customers.length - customersNew,
      estimatesNew: estimates.news.length,
      estimatesDuplicate: estimates.known.length,
      estimatesNumberOverlap: conflicts.filter(({ type }) => type === 'same_report_number').length,
      invoicesNew: invoices.news.length,
      invoicesDuplicate: invoices.known.length,
      receiptsNew: receipts.news.length,
      receiptsDuplicate: receipts.known.length,
      rentalsNew: rentalAgreements.news.length,
      rentalsDuplicate: rentalAgreements.known.length,
      photosToRestore,
      estimatesIncompleteAfter: estimates.news.filter(isIncomplete).length,
    },
    hasNews:
      isNew ||
      photosToRestore > 0 ||
      (await bringsDocuments(content, files)) ||
      (await hasOtherNews(content, filed)),
    isFolderAway: files.isAway(),
    conflicts,
    warnings: [
      ...(tier === 'standard' ? ['Dieses Backup enthält keine Fotos (Schnellbackup).'] : []),
      ...(conflicts.length > 0
        ? [`${conflicts.length} Konflikt${conflicts.length > 1 ? 'e' : ''} gefunden.`]
        : []),
    ],
  }
}
