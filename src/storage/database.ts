import Dexie, {
  type DBCore,
  type DBCoreMutateRequest,
  type DBCoreTable,
  type Table,
  type Transaction,
} from 'dexie'
import type { StampedRows, StampedTable } from '../records/merging/recordParts'
import { STAMPED_TABLES } from '../records/recordFacts'
import type { AppStorageRow } from '../records/types/appStorage'
import type {
  AuditEvent,
  AuditOutboxRow,
  DocumentLink,
  DocumentVersion,
  EmailLogEntry,
  PdfSnapshot,
} from '../records/types/audit'
import type { DocumentRecord } from '../records/types/document'
import type { PhotoCacheEntry, PhotoRecord } from '../records/types/photo'
import { moveSendingsToEmailLog, unifyDocumentTypes } from './databaseUpgrades'
import { keepHighestNumbers } from './numbering/highestNumbers'
import { noteWrite, type WrittenIds } from './writtenRows'

type Tables = { [Name in StampedTable]: Table<StampedRows[Name], string> } & {
  photos: Table<PhotoRecord, string>
  documents: Table<DocumentRecord, string>
  activity_logs: Table<AuditEvent, string>
  document_versions: Table<DocumentVersion, string>
  email_logs: Table<EmailLogEntry, string>
  pdf_snapshots: Table<PdfSnapshot, string>
  document_links: Table<DocumentLink, string>
  auditOutbox: Table<AuditOutboxRow, number>
  photoBlobCache: Table<PhotoCacheEntry, string>
  appStorage: Table<AppStorageRow, string>
}

export type LocalDatabase = Dexie & Tables

const ACTIVITY = 'id, timestamp, entityType, entityId, eventCategory, eventName, severity'
const VERSIONS = 'id, entityType, entityId, versionNumber, trigger, timestamp'
const MAILS = 'id, entityType, entityId, timestamp, deliveryResult'
const SNAPSHOTS = 'id, entityType, entityId, timestamp, variant'
const BY_ENTITY = '[entityType+entityId]'
/** All rows of one document in the order of time. */
const BY_ENTITY_AND_TIME = '[entityType+entityId+timestamp]'

/**
 * What each version adds or changes, from the first on; no table is ever dropped. An index needs no new
 * version: a database without it gets it at its next opening, and earlier releases go on with it.
 */
const VERSION_CHANGES: { [Name in keyof Tables]?: string }[] = [
  {
    estimates:
      'id, kvaNr, reportNumber, createdAt, updatedAt, status, customerName, rego, insurance, totalCHF, city, lastEditedByDeviceId',
  },
  {
    invoices:
      'id, invoiceNumber, invoiceStatus, customerId, createdAt, updatedAt, *jobIds, estimateId, rentalAgreementId, creditNoteForInvoiceId, lastEditedByDeviceId',
  },
  { appStorage: 'key' },
  { photos: 'id, estimateId, sortOrder' },
  {
    activity_logs: `${ACTIVITY}, ${BY_ENTITY}`,
    document_versions: `${VERSIONS}, ${BY_ENTITY}`,
  },
  {
    email_logs: `${MAILS}, ${BY_ENTITY}`,
    pdf_snapshots: `${SNAPSHOTS}, ${BY_ENTITY}`,
    document_links: 'id, sourceId, targetId, linkType, [sourceId], [targetId]',
  },
  { assignments: 'id, estimateId, assignmentNumber, status, createdAt' },
  { insurance_workflows: 'id, estimateId, createdAt' },
  {
    sub_assignments:
      'id, estimateId, subcontractorId, workStatus, paymentStatus, createdAt, [subcontractorId+workStatus]',
    sub_billing_statements: 'id, subcontractorId, status, createdAt',
  },
  { documents: 'id, estimateId, sortOrder' },
  {
    activity_logs: `${ACTIVITY}, ${BY_ENTITY_AND_TIME}`,
    document_versions: `${VERSIONS}, ${BY_ENTITY_AND_TIME}`,
    email_logs: `${MAILS}, ${BY_ENTITY_AND_TIME}`,
    pdf_snapshots: `${SNAPSHOTS}, ${BY_ENTITY_AND_TIME}`,
  },
  {},
  { receipts: 'id, receiptNumber, rapportId, status, createdAt, [status+createdAt]' },
  {
    photoBlobCache: 'relativePath, lastAccessedMs, byteSize',
    auditOutbox: '++id, kind, enqueuedAt',
  },
  {},
  { rentalAgreements: 'id, rentalNumber, rapportId, status, createdAt, [status+createdAt]' },
]

const UPGRADES: { [version: number]: (transaction: Transaction) => Promise<void> } = {
  6: moveSendingsToEmailLog,
  12: unifyDocumentTypes,
}

const REVISION_TRACKED_TABLES = [...STAMPED_TABLES, 'documents'] as const satisfies (keyof Tables)[]

export type TrackedTable = (typeof REVISION_TRACKED_TABLES)[number]

const isTracked = (name: string) => REVISION_TRACKED_TABLES.some((tracked) => tracked === name)

let dataRevision = 0

/** Changes with every write to the business records: lists read under another one are stale. */
export const getDataRevision = () => dataRevision

function getWrittenIds({ schema }: DBCoreTable, request: DBCoreMutateRequest): WrittenIds {
  if (request.type === 'deleteRange') return 'all'
  if (request.type === 'delete') return new Set(request.keys)
  return new Set(request.values.map((row) => schema.primaryKey.extractKey?.(row)))
}

/** Failed writes count too, so nothing that was read before one is trusted. */
function countingWrites(table: DBCoreTable): DBCoreTable {
  return {
    ...table,
    mutate: (request) => {
      noteWrite(request.trans as IDBTransaction, table.name, getWrittenIds(table, request))
      return table.mutate(request).finally(() => {
        dataRevision += 1
      })
    },
  }
}

/**
 * All windows write one after the other, through a table that every writing transaction names.
 * Chromium deletes the whole database when it dies while two of them are open on different tables.
 */
const WRITE_LOCK = 'appStorage'

/**
 * What a save has reported is on the disk: else a power cut takes the last half minute, and with it
 * an invoice whose number has already left by mail.
 */
const WITH_FLUSH = { durability: 'strict' } as const

/** The history and copies of files reach the disk with the next save: nobody waits for them. */
const FLUSHED_LATER: readonly string[] = [
  'activity_logs',
  'document_versions',
  'email_logs',
  'pdf_snapshots',
  'document_links',
  'auditOutbox',
  'photoBlobCache',
] satisfies (keyof Tables)[]

const writeInTurn = (core: DBCore): DBCore => ({
  ...core,
  transaction: (stores, mode, options) =>
    mode === 'readwrite'
      ? core.transaction(
          [...new Set([...stores, WRITE_LOCK])],
          mode,
          stores.every((name) => FLUSHED_LATER.includes(name)) ? options : WITH_FLUSH,
        )
      : core.transaction(stores, mode, options),
})

const trackRevision = (core: DBCore): DBCore => ({
  ...core,
  table(name) {
    const table = core.table(name)
    return isTracked(name) ? countingWrites(table) : table
  },
})

let noteLoss: () => void

/** Comes true when the browser had to delete the damaged database: it is empty, but not new. */
export const databaseLost = new Promise<void>((resolve) => {
  noteLoss = resolve
})

/** Chromium tells a loss only with the event of the first opening after it. */
const noticingLoss = (factory: IDBFactory) => ({
  open(name: string, version?: number) {
    const request = factory.open(name, version)
    request.addEventListener('upgradeneeded', (event) => {
      if ('dataLoss' in event && event.dataLoss === 'total') noteLoss()
    })
    return request
  },
  deleteDatabase: (name: string) => factory.deleteDatabase(name),
  databases: () => factory.databases(),
})

/** With a full disk no opening works; the next use tries again instead of failing for good. */
function reopenAfterFailure(database: Dexie) {
  const open = database.open.bind(database)
  database.open = () =>
    open().catch((failure) => {
      setTimeout(() => database.isOpen() || database.close({ disableAutoOpen: false }))
      throw failure
    })
}

/** An earlier last version gives a database as an old installation left it. */
export function declareDatabase(lastVersion = VERSION_CHANGES.length): LocalDatabase {
  const { indexedDB } = globalThis
  const database = new Dexie(
    'XQB_PDR_Database',
    indexedDB && { indexedDB: noticingLoss(indexedDB) },
  )
  reopenAfterFailure(database)
  VERSION_CHANGES.slice(0, lastVersion).forEach((changes, index) => {
    const version = database.version(index + 1).stores(changes)
    const upgrade = UPGRADES[index + 1]
    if (upgrade) version.upgrade(upgrade)
  })
  database.use({ stack: 'dbcore', name: 'writeLock', create: writeInTurn })
  database.use({ stack: 'dbcore', name: 'dataRevision', create: trackRevision })
  database.use({ stack: 'dbcore', name: 'highestNumbers', create: keepHighestNumbers })
  // They serve live queries, which nobody has, and cost a quarter of a save.
  for (const name of ['Observability', 'Cache']) database.unuse({ stack: 'dbcore', name })
  return database as LocalDatabase
}

/** Opened on first use and never closed. */
export const db = declareDatabase()
