/*
 * Gives the stages of a restore their labels and works out which ones count as steps for a given
 * backup. The label table covers the whole stage type, while the list is shorter and depends on
 * what the backup holds.
 */
import type { TextKey, TextTable } from '../../locales/types'
import type { BackupAnalysis, RestoreStage } from '../restoring/types'

/**
 * Typed over the full union, so a new stage without a label fails to compile.
 */
const LABELS: { readonly [Stage in RestoreStage]: TextKey } = {
  reading: 'backupRestoreStageReading',
  customers: 'vaultSeedStageCustomers',
  estimates: 'vaultSeedStageEstimates',
  invoices: 'vaultSeedStageInvoices',
  receipts: 'vaultSeedStageReceipts',
  rentals: 'vaultSeedStageRentals',
  photos: 'vaultSeedStagePhotos',
  documents: 'backupRestoreStageDocuments',
  stamping: 'backupRestoreStageStamping',
  audit: 'demoImportPhaseAudit',
  tables: 'demoImportPhaseExtras',
  finalizing: 'backupRestoreStageFinalizing',
  done: 'vaultSeedStageDone',
}

export const restoreStageLabel = (stage: RestoreStage, t: TextTable) => t[LABELS[stage]]

/** Those that a restore of this backup passes, in their order. */
export const listRestoreStages = ({ backup }: BackupAnalysis): readonly RestoreStage[] => [
  'reading',
  ...(backup.photosEmbedded + backup.photosReferenced > 0 ? (['photos'] as const) : []),
  ...(backup.hasAuditTrail ? (['audit'] as const) : []),
  ...(backup.estimates > 0 ? (['estimates'] as const) : []),
  'finalizing',
]
