/*
 * Turns a picked file into a `BackupContent`. Settings, contact lists and the rows of photos and
 * documents are held in memory, while records and history are generators that read the file anew
 * at each call. `readBackup` first tries a plain file as a single job or invoice, then reads the
 * manifest, whose settings give the region that the later row checks need. Last it runs both
 * generators once, so that a file that fails midway is refused before anything is handed over, and
 * fills in the job folders and the history count on the way.
 */
import { isRecord } from '../../engine/values'
import { jobFolderPathOf } from '../../host/jobFolders/jobFolderOf'
import { dataUrlToBlobLocal } from '../../host/photos/imageBytes'
import { upgradeCustomer } from '../../records/contacts/upgradeCustomer'
import type { StampedTable } from '../../records/merging/recordParts'
import { fitPhotoRow } from '../../records/sanitizing/attachmentShapes'
import { fitPartnerLists } from '../../records/sanitizing/partnerShapes'
import { sanitizeImportedCustomer } from '../../records/sanitizing/sanitizeCustomer'
import { sanitizeImportedSettings } from '../../records/sanitizing/sanitizeSettings'
import { stripCredentialFields } from '../../records/settingsSecrets'
import type { AuditEvent } from '../../records/types/audit'
import type { DocumentRecord } from '../../records/types/document'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { MasterLists } from '../../records/types/masterLists'
import type { PhotoRecord } from '../../records/types/photo'
import type { AppSettings } from '../../records/types/settings'
import { type DemoMark, readFiledMark } from '../../storage/demoMark'
import type { StampedRecord } from '../../storage/repository/stampedPut'
import { currentTexts } from '../../storage/stores/currentTexts'
import { upgradeSettings } from '../../storage/stores/upgradeSettings'
import { safeJsonParse } from '../../utils/json'
import {
  BACKUP_MARKER,
  HISTORY_PATHS,
  MANIFEST_PATH,
  MANIFEST_TABLES,
  SIDE_PATHS,
  SNAPSHOTS_PATH,
} from '../archivePaths'
import { detectBackupTier, isSingleEstimateFile, isSingleInvoiceFile } from '../tiers'
import { checkRow } from './checkRow'
import { type BackupFile, openBackupFile, type PickedFile } from './openBackupFile'
import { type FiledRow, isPhotoPath, readDocumentIndex, readPhotoIndex } from './readPhotos'
import type { FileTier } from './types'

export type HistoryTable = keyof typeof HISTORY_PATHS | 'pdf_snapshots'

/** Nothing stands for one that nobody could use. */
type FiledRecord = { table: StampedTable; row: StampedRecord | undefined }

type HistoryRow = { id: string; timestamp?: string; metadata?: AuditEvent['metadata'] }

export type SingleRecord =
  | { type: 'single_estimate'; row: EstimateRecord; label: string }
  | { type: 'single_invoice'; row: InvoiceRecord; label: string }

/** What a file holds, checked and as this release reads its own. Nothing was written. */
export type BackupContent = {
  isZip: boolean
  /** Of the records and of the photos and documents, in bytes. */
  size: { records: number; files: number }
  tier: FileTier
  exportedAt: string
  /** Its documents know only their last sending. */
  isBeforeMailLog: boolean
  /** The file is one job or one invoice, and nothing else. */
  single?: SingleRecord
  settings?: AppSettings
  /** The business is one to try the application with. */
  demo?: DemoMark
  lists: Partial<MasterLists>
  hasHistory: boolean
  /**
   * Stays 0 until the last pass of `readBackup`; rows without a usable id are not counted.
   */
  historyCount: number
  /** Where the jobs have their files in the work folder. */
  jobFolders: Map<string, string>
  /** One after the other, since not all fit into the memory. */
  records: () => AsyncGenerator<FiledRecord>
  history: () => AsyncGenerator<{ table: HistoryTable; row: HistoryRow }>
  /**
   * A row stands here whether or not its picture was found, and `photoFiles` counts pictures
   * whether or not a row belongs to them, so the two numbers may differ. For a plain JSON file
   * `photoFiles` is 0, even with photos in the manifest.
   */
  photos: readonly FiledRow<PhotoRecord>[]
  photoFiles: number
  documents: readonly FiledRow<DocumentRecord>[]
}

const PARTNER_LISTS = [
  'insuranceCompanies',
  'subcontractors',
  'auftraggeber',
  'auftraggeberCustomers',
] as const

const CONTACT_LISTS: readonly string[] = ['customers', ...PARTNER_LISTS]

const hasId = (value: unknown): value is HistoryRow =>
  isRecord(value) && typeof value.id === 'string' && value.id !== ''

/**
 * Contacts may have a number as id, which `hasId` would turn down for a row of the history.
 */
const isParty = (value: unknown): value is { id: string | number } =>
  isRecord(value) && (typeof value.id === 'string' || typeof value.id === 'number')

const NOT_A_BACKUP = 'Not a full backup file'

/** What stands in the manifest beside the records. */
type Manifest = { fields: { [name: string]: unknown }; lists: Map<string, unknown[]> }

async function readManifest(file: BackupFile): Promise<Manifest> {
  const fields: Manifest['fields'] = {}
  const lists: Manifest['lists'] = new Map()
  for await (const { name, isRow, value } of file.readRows(MANIFEST_PATH)) {
    // `readRecords` streams these later; keeping them here would hold all records in memory at
    // once.
    if (MANIFEST_TABLES.some((list) => list === name)) continue
    if (!isRow) fields[name] = value
    // Others would fill the memory for nothing.
    else if (CONTACT_LISTS.includes(name)) {
      const rows = lists.get(name) ?? []
      rows.push(value)
      lists.set(name, rows)
    }
  }
  // The marker may stand anywhere in the manifest, so it can be judged only after the last row. An
  // empty manifest fails here too.
  if (fields.appVersion !== BACKUP_MARKER) throw new Error(NOT_A_BACKUP)
  return { fields, lists }
}

function readSettings(value: unknown): AppSettings | undefined {
  // Without settings `readBackup` leaves the key out and checks the rows with the caller's region.
  if (!isRecord(value)) return undefined
  const settings = stripCredentialFields(sanitizeImportedSettings(value))
  return upgradeSettings(settings, currentTexts().kunde)
}

function readLists({ fields, lists }: Manifest, region: string): Partial<MasterLists> {
  const rowsOf = (name: string) => (lists.get(name) ?? []).filter(isParty)
  // Only lists that the file has come into the result, so a missing one can be told from an empty
  // one. A file with `subcontractors` alone gives that list and `customers`, which is always set,
  // and none of the other three.
  const named = PARTNER_LISTS.filter((name) => lists.has(name) || Array.isArray(fields[name]))
  const partners = Object.fromEntries(PARTNER_LISTS.map((name) => [name, rowsOf(name)]))
  // Called for its effect on `partners`, as its result is not used. It gets all four lists, so the
  // choice by `named` has to come after it.
  fitPartnerLists(partners as Omit<MasterLists, 'customers'>)
  // `flatMap` lets the empty array drop a customer of whom sanitizing leaves nothing.
  const customers = rowsOf('customers').flatMap((value) => {
    const customer = sanitizeImportedCustomer(value)
    return customer ? upgradeCustomer(customer, region) : []
  })
  return { ...Object.fromEntries(named.map((name) => [name, partners[name]])), customers }
}

async function* readRecords(file: BackupFile, region: string): AsyncGenerator<FiledRecord> {
  for await (const { name, isRow, value } of file.readRows(MANIFEST_PATH)) {
    const table = MANIFEST_TABLES.find((list) => list === name)
    // A row that `checkRow` turns down is still yielded, with `row` undefined, so that `onRecord`
    // learns of it.
    if (table && isRow) yield { table, row: checkRow(table, value, region) }
  }
  for (const [name, path] of Object.entries(SIDE_PATHS)) {
    const table = name as StampedTable
    // Each of these files holds one table, so the name of a row doesn't matter here. A file that
    // the archive lacks yields nothing and is no error.
    for await (const { isRow, value } of file.readRows(path)) {
      if (isRow) yield { table, row: checkRow(table, value, region) }
    }
  }
}

async function* readHistory(file: BackupFile): ReturnType<BackupContent['history']> {
  const paths = { ...HISTORY_PATHS, pdf_snapshots: SNAPSHOTS_PATH }
  for (const [table, path] of Object.entries(paths)) {
    for await (const { isRow, value } of file.readRows(path)) {
      if (isRow && hasId(value)) yield { table: table as HistoryTable, row: value }
    }
  }
}

/** A plain JSON file has its photos in the manifest. */
async function readInlinePhotos(file: BackupFile) {
  const photos: FiledRow<PhotoRecord>[] = []
  for await (const { name, isRow, value } of file.readRows(MANIFEST_PATH)) {
    const photo = name === 'photos' && isRow ? fitPhotoRow(value) : undefined
    if (!photo) continue
    // The picture is taken off the row, which would otherwise carry it as text beside the blob.
    const { compressedDataUrl = '', relativePath: _, ...row } = photo
    const image = dataUrlToBlobLocal(compressedDataUrl)
    // The empty blob is never read: `read` is handed out only where there is an image. Without one
    // the row stands alone, as it does in an archive that lacks the picture.
    const read = async () => new Uint8Array(await (image ?? new Blob()).arrayBuffer())
    photos.push(image ? { row, read } : { row })
  }
  return photos
}

/** Larger files are backups, or nothing that anybody could use. */
const LARGEST_RECORD = 20 * 1024 * 1024

async function readSingle(file: PickedFile, region: string): Promise<SingleRecord | undefined> {
  // Asked before `text()`, which loads the whole file into memory.
  if (file.size > LARGEST_RECORD) return undefined
  const value = safeJsonParse(await file.text())
  if (isSingleEstimateFile(value)) {
    // A job that `checkRow` turns down gives undefined as well. `readBackup` then goes on to the
    // manifest, where the file fails unless it has the marker of a backup.
    const row = checkRow('estimates', value, region) as EstimateRecord | undefined
    return row && { type: 'single_estimate', row, label: row.reportNumber ?? '' }
  }
  if (!isSingleInvoiceFile(value)) return undefined
  const row = checkRow('invoices', value, region) as InvoiceRecord | undefined
  return row && { type: 'single_invoice', row, label: row.invoiceNumber ?? '' }
}

/**
 * For a single record both streams are empty: its row is found in `single` alone.
 */
const noRows = async function* () {}

const singleContent = (single: SingleRecord, size: number): BackupContent => ({
  isZip: false,
  size: { records: size, files: 0 },
  tier: 'unknown',
  exportedAt: single.row.updatedAt || single.row.createdAt || '',
  isBeforeMailLog: false,
  single,
  lists: {},
  hasHistory: false,
  historyCount: 0,
  jobFolders: new Map(),
  records: noRows,
  history: noRows,
  photos: [],
  photoFiles: 0,
  documents: [],
})

type OnRecord = (record: FiledRecord) => void

/**
 * Reads a backup and checks all that must be whole, row by row. Photos and documents are read when
 * they are wanted: a damaged one costs no more than itself. `onRecord` sees each record while it is
 * checked.
 */
export async function readBackup(
  picked: PickedFile,
  ownRegion = 'CH',
  onRecord: OnRecord = () => {},
): Promise<BackupContent> {
  const file = await openBackupFile(picked)
  // Without this check `readManifest` would find no rows and report a wrong kind of file instead
  // of a missing manifest.
  if (file.isZip && !file.paths.includes(MANIFEST_PATH)) {
    throw new Error('Invalid backup archive: backup.json not found')
  }
  const single = file.isZip ? undefined : await readSingle(picked, ownRegion)
  if (single) return singleContent(single, picked.size)
  const manifest = await readManifest(file)
  const settings = readSettings(manifest.fields.settings)
  // The region of the backup goes before that of the device, since the rows were written under it.
  const region = settings?.region ?? ownRegion
  const { exportedAt, tier } = manifest.fields
  const photoFiles = file.paths.filter(isPhotoPath).length
  // A damaged index stops the reading here, a damaged picture in an archive only the call of its
  // own `read`.
  const photos = file.isZip ? await readPhotoIndex(file) : await readInlinePhotos(file)
  const hasHistory = file.paths.includes(HISTORY_PATHS.activity_logs)
  const hasPhotos = photoFiles > 0 || photos.length > 0
  // The second slash decides: `photos/a/1.jpg` counts as a file, while an index such as
  // `photos/list.json` counts with the records.
  const isAttached = (path: string) => /^(photos|documents)\/.*\//.test(path)
  const content: BackupContent = {
    isZip: file.isZip,
    size: { records: file.sizeOf((path) => !isAttached(path)), files: file.sizeOf(isAttached) },
    tier: detectBackupTier({
      isZip: file.isZip,
      hasPhotos,
      hasAuditLogs: hasHistory,
      declaredTier: tier,
    }),
    exportedAt: typeof exportedAt === 'string' ? exportedAt : '',
    // Since there is one, files name their tier.
    isBeforeMailLog: tier === undefined && !file.paths.includes(HISTORY_PATHS.email_logs),
    ...(settings && { settings }),
    ...(isRecord(manifest.fields.demo) && { demo: readFiledMark(manifest.fields.demo) }),
    lists: readLists(manifest, region),
    hasHistory,
    historyCount: 0,
    jobFolders: new Map(),
    // Each call starts again from the beginning of the file, so the pass below takes nothing away
    // from the caller.
    records: () => readRecords(file, region),
    history: () => readHistory(file),
    photos,
    photoFiles,
    documents: await readDocumentIndex(file),
  }
  // Must run to its end before the content is returned: `jobFolders` is complete only then, and an
  // error while reading rejects the whole backup. Of two jobs with the same id the later one sets
  // the folder.
  for await (const record of content.records()) {
    const { table, row } = record
    if (row && table === 'estimates')
      content.jobFolders.set(row.id, jobFolderPathOf(row as EstimateRecord))
    onRecord(record)
  }
  for await (const _ of content.history()) content.historyCount += 1
  return content
}
