import { isRecord } from '../../engine/values'
import { readStatus } from '../../records/jobs/normalizeEstimate'
import type { StampedTable } from '../../records/merging/recordParts'
import { fitAssignmentShape } from '../../records/sanitizing/assignmentShape'
import { fitInsuranceCaseShape } from '../../records/sanitizing/insuranceCaseShape'
import { normalizeEstimateOnRead } from '../../records/sanitizing/normalizeEstimateOnRead'
import { normalizeInvoiceOnRead } from '../../records/sanitizing/normalizeInvoiceOnRead'
import { fitReceiptShape } from '../../records/sanitizing/receiptShape'
import { fitRentalShape } from '../../records/sanitizing/rentalShape'
import { sanitizeImportedEstimate } from '../../records/sanitizing/sanitizeEstimate'
import { sanitizeImportedInvoice } from '../../records/sanitizing/sanitizeInvoice'
import type { StampedRecord } from '../../storage/repository/stampedPut'

/** Nothing for what is no such record. May change the given value. */
type Check = (value: unknown, region: string) => StampedRecord | undefined

const isText = (value: unknown) => typeof value === 'string' && value !== ''

/** Without these fields nobody finds the record again. */
const needing =
  (names: readonly string[], shape: (value: object) => object = (value) => value): Check =>
  (value) =>
    isRecord(value) && names.every((name) => isText(value[name]))
      ? (shape(value) as StampedRecord)
      : undefined

function checkJob(value: unknown) {
  const job = sanitizeImportedEstimate(value)
  if (!job) return undefined
  // In the work folder they stand with their job; here they are rows of their own.
  const {
    photos: _,
    documents: __,
    ...row
  } = normalizeEstimateOnRead({
    ...job,
    status: readStatus(job),
  }) as StampedRecord & { photos?: unknown; documents?: unknown }
  return row
}

function checkInvoice(value: unknown, region: string) {
  const invoice = sanitizeImportedInvoice(value, region)
  return invoice ? normalizeInvoiceOnRead(invoice) : undefined
}

const CHECKS: { readonly [Table in StampedTable]: Check } = {
  estimates: checkJob,
  invoices: checkInvoice,
  receipts: needing(['id', 'receiptNumber', 'rapportId'], fitReceiptShape),
  rentalAgreements: needing(['id', 'rentalNumber', 'rapportId'], fitRentalShape),
  assignments: needing(['id', 'estimateId'], fitAssignmentShape),
  insurance_workflows: needing(['id', 'estimateId'], fitInsuranceCaseShape),
  sub_assignments: needing(['id', 'estimateId']),
  sub_billing_statements: needing(['id']),
}

/** What print has left in a work folder is no part of a record that comes back without its files. */
const withoutPrinted = ({
  writtenFiles: _,
  ...row
}: StampedRecord & { writtenFiles?: unknown }): StampedRecord => row

/** Lists show only what has a time. */
function withTimes(row: StampedRecord): StampedRecord {
  const updatedAt = row.updatedAt || row.createdAt || new Date().toISOString()
  return { ...row, updatedAt, createdAt: row.createdAt || updatedAt }
}

/** A record of a file as this release reads its own. */
export function checkRow(table: StampedTable, value: unknown, region: string) {
  const row = CHECKS[table](value, region)
  return row && withTimes(withoutPrinted(row))
}
