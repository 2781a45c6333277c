/*
 * Writes the steps of a restore to the audit log. Each of the exported functions builds the part
 * that is its own, and `log` lays it over shared defaults and passes the whole to
 * `auditService.logActivity`, whose result goes back to the caller. Nothing is kept between the
 * calls, so their order is up to whoever restores.
 */
import { auditLog } from '../../locales/de/auditLog'
import type { AuditActor } from '../../records/types/audit'
import { auditService } from '../../storage/audit/auditService'
import type { NewAuditEvent } from '../../storage/audit/logActivity'
import { AUDIT_CHAIN_RESEALED_EVENT } from '../../storage/audit/verifyChain'
import type { NumberingChange } from '../../storage/numbering/numberingChange'
import { currentTexts, writeForAll } from '../../storage/stores/currentTexts'
import { readStoredSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { SingleRecord } from './readBackup'
import type { BackupImportResult } from './types'

export const RESTORE_ACTOR: AuditActor = {
  actorId: 'system:restore',
  actorName: auditLog.actorRestore,
  actorType: 'system',
}

/**
 * Three fields have to be given; any other may be given to replace a default of `log`.
 */
type Told = Pick<NewAuditEvent, 'eventName' | 'summary' | 'metadata'> & Partial<NewAuditEvent>

/**
 * `event` is spread last and so wins: `logSingle` turns the entity type from `settings` into
 * `estimate` or `invoice`. The region is read anew for each event.
 */
const log = (event: Told) =>
  auditService.logActivity({
    entityType: 'settings',
    entityId: 'backup-import',
    eventCategory: 'system',
    severity: 'info',
    region: readStoredSettings().region ?? 'CH',
    ...RESTORE_ACTOR,
    ...event,
  })

/**
 * An empty date is replaced in the summary only; the metadata keeps it empty.
 */
export const logStart = (exportedAt: string, fileSize: number) =>
  log({
    eventName: 'restore.import_started',
    summary: fillPlaceholders(auditLog.logRestoreStarted, {
      date: exportedAt || auditLog.logUnknown,
    }),
    metadata: { exportedAt, fileSize },
  })

/** What joined the log is no break of it. */
export const logReseal = (importedAuditEntries: number) =>
  log({
    entityId: 'audit-chain-reseal',
    eventName: AUDIT_CHAIN_RESEALED_EVENT,
    severity: 'audit',
    summary: fillPlaceholders(auditLog.logSealedAfterRestore, { n: importedAuditEntries }),
    metadata: { cause: 'backup_restore', importedAuditEntries },
  })

/**
 * Next numbers of 12 and 40 stand in the summary as "12, 40"; the metadata has the changes in
 * full.
 */
export const logCounters = (changes: readonly NumberingChange[]) =>
  log({
    eventName: 'settings.counters_reconciled',
    summary: fillPlaceholders(auditLog.logNumbersFromBackup, {
      numbers: changes.map(({ nextNumber }) => nextNumber).join(', '),
    }),
    metadata: { source: 'backup-import', changes },
  })

/**
 * Names the four fields that stay out of the log. All others land in `counts` and so in the
 * metadata, also a field that is added to the result later, unless it is named here.
 */
export function logEnd({
  settingsRestored: _,
  areSettingsKept: __,
  partialDocumentNumbers: ___,
  counterReconciliation: ____,
  ...counts
}: BackupImportResult) {
  const { estImported, invImported, recImported, rentImported, photosImported } = counts
  return log({
    eventName: 'restore.import_completed',
    summary: fillPlaceholders(auditLog.logRestoreEnded, {
      jobs: estImported,
      invoices: invImported,
      receipts: recImported,
      rentals: rentImported,
      photos: photosImported,
    }),
    metadata: counts,
  })
}

export function logSingle({ type, row, label }: SingleRecord) {
  const isJob = type === 'single_estimate'
  return log({
    entityType: isJob ? 'estimate' : 'invoice',
    entityId: row.id,
    eventCategory: 'lifecycle',
    eventName: 'document.imported',
    ...writeForAll(() => {
      // Fetched inside the callback, so that each run of it takes the texts that are current at
      // that moment.
      const { auditJobImported, auditInvoiceImported } = currentTexts()
      return fillPlaceholders(isJob ? auditJobImported : auditInvoiceImported, { nr: label })
    }),
    metadata: { source: 'single_json', [isJob ? 'reportNumber' : 'invoiceNumber']: label },
  })
}
