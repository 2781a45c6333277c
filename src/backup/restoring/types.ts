import type { RECORD_FACTS } from '../../records/recordFacts'
import type { NumberingChange } from '../../storage/numbering/numberingChange'
import type { ManifestTable } from '../archivePaths'
import type { BackupTier } from '../tiers'

export type FileTier = BackupTier | 'unknown'

export type BackupConflict = {
  /** The last one: it was deleted here and comes back. */
  type: 'same_report_number' | 'same_invoice_number' | 'deleted_here'
  entityType: (typeof RECORD_FACTS)[ManifestTable]['marker']
  entityId: string
  /** Its number. */
  label: string
  description: string
  resolution: string
}

/** What a restore of a file would do, before it does anything. */
export type BackupAnalysis = {
  exportedAt: string
  tier: FileTier
  /** It comes back as a demo business. */
  isDemo: boolean
  /** Whose it is, and whose this device is where that is somebody else. */
  business: { name: string; otherHere?: string }
  singleImport?: {
    type: 'single_estimate' | 'single_invoice'
    id: string
    label: string
    isDuplicate: boolean
  }
  backup: {
    customers: number
    estimates: number
    invoices: number
    receipts: number
    rentals: number
    photosEmbedded: number
    photosReferenced: number
    hasAuditTrail: boolean
  }
  existing: { customers: number; estimates: number; invoices: number; photos: number }
  /** Of the jobs that are here too. */
  age: {
    estimatesNewer: number
    estimatesOlder: number
    estimatesSame: number
    estimatesNew: number
  }
  merge: {
    customersNew: number
    customersDuplicate: number
    estimatesNew: number
    estimatesDuplicate: number
    estimatesNumberOverlap: number
    invoicesNew: number
    invoicesDuplicate: number
    receiptsNew: number
    receiptsDuplicate: number
    rentalsNew: number
    rentalsDuplicate: number
    /** Those that are not here yet. */
    photosToRestore: number
    estimatesIncompleteAfter: number
  }
  /** Also of the address book, the history and whatever else the numbers above leave out. */
  hasNews: boolean
  /** Nobody knows whether photos and documents still lie in the work folder. */
  isFolderAway: boolean
  conflicts: BackupConflict[]
  warnings: string[]
}

export type BackupImportResult = {
  settingsRestored: boolean
  /** Those of the file would have changed a business at work. */
  areSettingsKept: boolean
  custImported: number
  custSkipped: number
  estImported: number
  estSkipped: number
  invImported: number
  invSkipped: number
  recImported: number
  recSkipped: number
  rentImported: number
  rentSkipped: number
  photosImported: number
  /** Of jobs that are not in the database. */
  photosInserted: number
  /** Given to jobs that had none. */
  photosReplaced: number
  /** Added to those of their job. */
  photosMerged: number
  /** Photos and documents that the backup names and doesn't hold whole. */
  filesMissing: number
  /** Photos that no device could show. */
  photosOversized: number
  documentsComplete: number
  documentsPartial: number
  /** Report numbers of the jobs that lack photos. */
  partialDocumentNumbers: string[]
  backupTier: FileTier
  backupExportedAt: string
  counterReconciliation?: { changes: NumberingChange[] }
}

const RESTORE_STAGES = [
  'reading',
  'customers',
  'estimates',
  'invoices',
  'receipts',
  'rentals',
  'photos',
  'documents',
  'stamping',
  'audit',
  'tables',
  'finalizing',
  'done',
] as const

export type RestoreStage = (typeof RESTORE_STAGES)[number]

export type RestoreProgressEvent = {
  stage: RestoreStage
  processed: number
  total: number
  currentLabel?: string
}
