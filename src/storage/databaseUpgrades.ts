/*
 * Carries stored records over two schema steps of the Dexie database, inside the upgrade
 * transaction handed in. One step copies the last sending of jobs and invoices into email_logs,
 * the other rewrites jobs that still hold an old document type. Both read first, write in bulk and
 * then record an entry in activity_logs. Each catches its own failure, so the promise it returns
 * still resolves and the upgrade can go on.
 */
import type { Transaction } from 'dexie'
import {
  applyLegacyDocTypeMigrationToRecord,
  isLegacyDocumentType,
} from '../records/jobs/legacyDocumentTypes'
import type { AuditEvent, EmailLogEntry } from '../records/types/audit'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
import { generateUUID } from '../utils/uuid'
import { buildMigrationActor } from './audit/auditActors'

/**
 * A step that fails is left out, and the upgrade goes on: a user who cannot open the database any
 * more has lost far more than a moved field.
 */

function addMigrationEvent(
  transaction: Transaction,
  label: string,
  summary: string,
  metadata: object,
) {
  // The table is reached through the transaction, so the entry belongs to the same upgrade. The
  // promise is returned for callers to await within their try.
  return transaction.table<AuditEvent>('activity_logs').add({
    id: generateUUID(),
    timestamp: new Date().toISOString(),
    entityType: 'settings',
    entityId: 'system',
    eventCategory: 'system',
    eventName: 'migration.completed',
    ...buildMigrationActor(label),
    region: 'CH',
    severity: 'info',
    summary,
    metadata: { ...metadata },
  })
}

type SentDocument = { id: string; emailSentAt?: string; emailSentTo?: string }

/**
 * Channel, success and the empty body are fixed values, not read from the document. Without an
 * address the recipient list holds one blank string; number 'R-7' gives the subject "(migriert)
 * R-7".
 */
export const sentMail = (
  entityType: string,
  document: SentDocument,
  number = '',
): EmailLogEntry => ({
  id: generateUUID(),
  entityType,
  entityId: document.id,
  timestamp: document.emailSentAt ?? '',
  channel: 'smtp',
  recipients: { to: [document.emailSentTo ?? ''] },
  subject: `(migriert) ${number}`,
  bodyPreview: '',
  attachments: [],
  deliveryResult: 'success',
  ...buildMigrationActor('v6'),
})

/** Jobs and invoices once knew only their last sending. */
export async function moveSendingsToEmailLog(transaction: Transaction) {
  try {
    // Gathered in memory first, so that the cursor callbacks stay synchronous and one bulk write
    // follows. The sent fields are only read and stay on the records.
    const mails: EmailLogEntry[] = []
    await transaction.table<EstimateRecord>('estimates').each((job) => {
      if (job.emailSentAt) mails.push(sentMail('estimate', job, job.reportNumber))
    })
    await transaction.table<InvoiceRecord>('invoices').each((invoice) => {
      if (invoice.emailSentAt) mails.push(sentMail('invoice', invoice, invoice.invoiceNumber))
    })
    await transaction.table<EmailLogEntry>('email_logs').bulkAdd(mails)
    await addMigrationEvent(transaction, 'v6', 'E-Mail-Daten zu email_logs migriert', {
      fromVersion: 5,
      toVersion: 6,
    })
    console.log('✅ Migration v6: emailSentAt/emailSentTo → email_logs completed')
  } catch (failure) {
    console.error('Migration v6 email_logs failed (non-fatal):', failure)
  }
}

/**
 * The type can stand on the job and in its payload; an old value in either place is enough to
 * select the job.
 */
const documentTypesOf = (job: EstimateRecord) => [
  job.documentType,
  job.estimatePayload?.documentType,
]

/** Parking-damage reports and receipts stored as jobs become work reports. */
export async function unifyDocumentTypes(transaction: Transaction) {
  try {
    const jobs = transaction.table<EstimateRecord>('estimates')
    const legacy = await jobs
      .filter((job) => documentTypesOf(job).some(isLegacyDocumentType))
      .toArray()
    const parkMigrated = legacy.filter((job) =>
      documentTypesOf(job).includes('parkschadenrapport'),
    ).length
    // The rest counts as receipts, so both numbers add up to the jobs found: 5 found with 2 park
    // reports leaves 3. A job holding both types counts as park.
    const quittungMigrated = legacy.length - parkMigrated
    await jobs.bulkPut(legacy.map((job) => applyLegacyDocTypeMigrationToRecord(job).record))
    await addMigrationEvent(
      transaction,
      'v12 (Doctype-Vereinheitlichung)',
      `Doctype-Vereinheitlichung: ${parkMigrated} Park → Arbeitsrapport, ${quittungMigrated} Quittung → Arbeitsrapport`,
      { fromVersion: 11, toVersion: 12, parkMigrated, quittungMigrated },
    )
    console.log(
      `✅ Migration v12: ${parkMigrated} parkschadenrapport + ${quittungMigrated} quittung → arbeitsrapport`,
    )
  } catch (failure) {
    console.error('Migration v12 doctype unification failed (non-fatal):', failure)
  }
}
