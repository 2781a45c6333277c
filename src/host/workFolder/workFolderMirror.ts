import type { AuditStream } from '../../records/types/audit'
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
} from '../../records/types/auftraggeber'
import type { CustomerRecord } from '../../records/types/customer'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InsurerRecord } from '../../records/types/insurer'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import type { ReportCounters, ReportPrefixes } from '../../records/types/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import type { Tombstone } from '../../records/types/tombstone'
import { createLazyPort } from '../lazyPort'

export type AuditArchiveTable = 'activity_logs' | Exclude<AuditStream, 'document_links'>

export type AuditArchiveFile = {
  year: number
  table: AuditArchiveTable
  relPath: string
  sizeBytes: number
}

/** By year and number. */
type InvoiceFile = Pick<InvoiceRecord, 'createdAt' | 'invoiceNumber'>
type ReceiptFile = Pick<ReceiptRecord, 'createdAt' | 'receiptNumber'>
type RentalFile = Pick<RentalAgreementRecord, 'createdAt' | 'rentalNumber'>

/** Other devices use the folder, and this one has not heard of them for long. */
export type MultiDeviceWarning = {
  shouldWarn: boolean
  multiDevice: boolean
  heartbeatAgeMs: number | null
  countersAgeMs: number | null
}

/** The shared counters file. */
export type VaultCounters = {
  [field: string]: unknown
  invoicePrefix?: string
  invoiceNextNumber?: number
  invoiceNextNumberStr?: string
  creditNotePrefix?: string
  creditNoteNextNumber?: number
  creditNoteNextNumberStr?: string
  reportPrefixes?: ReportPrefixes
  reportCounters?: ReportCounters
  assignmentPrefix?: string
  assignmentNextNumber?: number
  /** When the next invoice number was last set by hand for all devices, and to what. */
  invoiceCounterForcedAt?: string
  invoiceCounterForcedValue?: number
  invoiceCounterForcedStr?: string
  /** By prefix, while the counters above count for whatever prefix a device has. */
  nextByPrefix?: { [prefix: string]: number }
  /** What those were then, by slot: another one is by an earlier release. */
  notedCounters?: { [slotKey: string]: number }
  /** The mark of whoever took the last number, by prefix. */
  takenBy?: { [prefix: string]: string }
  updatedAt?: string
}

export type ShardRewrite = {
  rewritten: number
  droppedLines: number
  /** Too large to be read. */
  oversizeSkipped: { relPath: string; sizeBytes: number }[]
  /** So much was done that the rest has to wait for the next run. */
  budgetSkipped: string[]
  errors: string[]
}

type ShardRewriteOptions = {
  /** Lines of document versions for which it holds stay. */
  protectLiveDocVersion?: (version: { [field: string]: unknown }) => boolean
  skipTables?: AuditArchiveTable[]
}

export type PeerSettingsFile = {
  schemaVersion: 1
  deviceId: string
  deviceName?: string
  /** Milliseconds since 1970. */
  updatedAt: number
  keys: { [key: string]: { value: string[]; updatedAt: number } }
}

/** Copies of records and audit lines in the folder that the devices share. None of it throws. */
export type WorkFolderMirror = {
  /** Each writes the record as it is stored by now. The folder follows by itself later on. */
  mirrorEstimate: (job: EstimateRecord) => Promise<boolean>
  mirrorInvoice: (invoice: InvoiceRecord) => Promise<boolean>
  /** What stands under the number of the invoice, in the year of its `createdAt`. */
  readInvoiceRecordFromVault: (invoice: InvoiceFile) => Promise<InvoiceRecord | null>
  mirrorReceipt: (receipt: ReceiptRecord) => Promise<boolean>
  readReceiptRecordFromVault: (receipt: ReceiptFile) => Promise<ReceiptRecord | null>
  mirrorRental: (rental: RentalAgreementRecord) => Promise<boolean>
  readRentalRecordFromVault: (rental: RentalFile) => Promise<RentalAgreementRecord | null>
  /** The lists of the address book are merged with what other devices wrote. */
  mirrorCustomers: (rows: readonly CustomerRecord[]) => Promise<boolean>
  mirrorInsuranceCompanies: (rows: readonly InsurerRecord[]) => Promise<boolean>
  mirrorSubcontractors: (rows: readonly SubcontractorRecord[]) => Promise<boolean>
  mirrorAuftraggeber: (rows: readonly AuftraggeberRecord[]) => Promise<boolean>
  mirrorAuftraggeberCustomers: (rows: readonly AuftraggeberCustomerRecord[]) => Promise<boolean>
  /** What a record without its number has left in the folder; of others with the number all stays. */
  removeInvoiceFromVault: (invoice: InvoiceRecord) => Promise<boolean>
  removeReceiptFromVault: (receipt: ReceiptRecord) => Promise<boolean>
  removeRentalFromVault: (rental: RentalAgreementRecord) => Promise<boolean>
  readTombstones: () => Promise<Tombstone[]>

  appendAuditArchive: (
    year: number,
    table: AuditArchiveTable,
    rows: readonly object[],
  ) => Promise<boolean>
  listAuditArchive: () => Promise<AuditArchiveFile[]>
  readAuditArchiveFile: (relPath: string) => Promise<unknown[]>
  rewriteAuditStreamShardsBelowCutoff: (
    cutoffIso: string,
    options: ShardRewriteOptions,
  ) => Promise<ShardRewrite>

  readVaultCounters: () => Promise<VaultCounters | null>
  /** Counts a number before anybody sees it: the next one under the prefix, or a higher one. */
  takeVaultNumber: (stem: string, next: number) => Promise<number>
  /** Nobody has seen the number. It is free again unless one was taken after it. */
  giveBackVaultNumber: (stem: string, number: number) => Promise<unknown>
  /** Also lowers the counter for all devices. Gives the time under which they know it. */
  forceSetInvoiceCounter: (next: number, text: string) => Promise<string | null>
  checkMultiDeviceWarning: () => Promise<MultiDeviceWarning>
  buildPeerSettingsFile: (
    settings: AppSettings,
    deviceId: string,
    deviceName: string,
    ledger: { [key: string]: number },
  ) => PeerSettingsFile | undefined
  clearContentHashCache: () => void
}

const notWritten = async () => false

/** What answers while there is none. */
export const WITHOUT_MIRROR: WorkFolderMirror = {
  mirrorEstimate: notWritten,
  mirrorInvoice: notWritten,
  readInvoiceRecordFromVault: async () => null,
  mirrorReceipt: notWritten,
  readReceiptRecordFromVault: async () => null,
  mirrorRental: notWritten,
  readRentalRecordFromVault: async () => null,
  mirrorCustomers: notWritten,
  mirrorInsuranceCompanies: notWritten,
  mirrorSubcontractors: notWritten,
  mirrorAuftraggeber: notWritten,
  mirrorAuftraggeberCustomers: notWritten,
  removeInvoiceFromVault: notWritten,
  removeReceiptFromVault: notWritten,
  removeRentalFromVault: notWritten,
  readTombstones: async () => [],
  appendAuditArchive: notWritten,
  listAuditArchive: async () => [],
  readAuditArchiveFile: async () => [],
  rewriteAuditStreamShardsBelowCutoff: async () => ({
    rewritten: 0,
    droppedLines: 0,
    oversizeSkipped: [],
    budgetSkipped: [],
    errors: [],
  }),
  readVaultCounters: async () => null,
  takeVaultNumber: async (_, next) => next,
  giveBackVaultNumber: notWritten,
  forceSetInvoiceCounter: async () => null,
  checkMultiDeviceWarning: async () => ({
    shouldWarn: false,
    multiDevice: false,
    heartbeatAgeMs: null,
    countersAgeMs: null,
  }),
  buildPeerSettingsFile: () => undefined,
  clearContentHashCache: () => undefined,
}

const mirror = createLazyPort(WITHOUT_MIRROR)

export const attachWorkFolderMirror = mirror.attach
export const workFolderMirror = mirror.use

export const isWorkFolderMirrorAttached = mirror.isAttached

/** A program that ends in the middle of a move doesn't know afterwards where the folder is. */
export type FolderMoves = {
  /** Where earlier moves were going that nobody saw through to their end. */
  leftAt: readonly string[]
  /** Called before anything goes there. */
  note: (folder: string) => PromiseLike<unknown>
}

export type JobFolderMigration = {
  /** The job's folder as it is now. */
  newRelative: string
  renamed: boolean
  /** Only when renamed. */
  oldRelative?: string
  /** Folders that are gone, so that rows of the job that name them mean the one as it is now. */
  mergedFrom: string[]
  allSucceeded: boolean
}

/** The job folders themselves. */
export type JobFolders = {
  /** Nothing for a job without number, and when the migration failed as a whole. */
  migrateJobFolder: (
    job: EstimateRecord,
    moves?: FolderMoves,
  ) => Promise<JobFolderMigration | undefined>
  writeVaultRelative: (
    path: string,
    content: string | Uint8Array,
    options?: { atomic?: boolean },
  ) => Promise<boolean>
}

const folders = createLazyPort<JobFolders>({
  migrateJobFolder: async () => undefined,
  writeVaultRelative: notWritten,
})

export const attachJobFolders = folders.attach
export const jobFolders = folders.use
