import type { AbtretungRecord } from '../data/records/assignment'
import type {
  AuditEvent,
  DocumentLink,
  DocumentVersion,
  EmailLogEntry,
} from '../data/records/audit'
import type { AuftraggeberRecord } from '../data/records/auftraggeber'
import type { CustomerRecord } from '../data/records/customer'
import type { EstimateRecord } from '../data/records/estimate'
import type { InsuranceWorkflow } from '../data/records/insuranceWorkflow'
import type { InsurerRecord } from '../data/records/insurer'
import type { InvoiceRecord } from '../data/records/invoice'
import type { PhotoRecord } from '../data/records/photo'
import type { ReceiptRecord } from '../data/records/receipt'
import type { AppSettings } from '../data/records/settings'
import type { SubAssignment } from '../data/records/subAssignment'
import type { SubBillingStatement } from '../data/records/subBillingStatement'
import type { SubcontractorRecord } from '../data/records/subcontractor'

/**
 * A business to try the application with, as the application itself has stored it. It is shaped like
 * a backup. Identities and keys of the partners are missing: one that everybody has protects nothing.
 */
export type DemoDataSet = {
  version: number
  /** Whatever happened lies before it, whatever is planned after it. */
  exportedAt: string
  appVersion: 'xqb-pdr-vollbackup'
  settings: AppSettings
  customers: CustomerRecord[]
  insuranceCompanies: InsurerRecord[]
  subcontractors: SubcontractorRecord[]
  auftraggeber: AuftraggeberRecord[]
  estimates: EstimateRecord[]
  invoices: InvoiceRecord[]
  receipts: ReceiptRecord[]
  activityLogs: AuditEvent[]
  documentVersions: DocumentVersion[]
  emailLogs: EmailLogEntry[]
  documentLinks: DocumentLink[]
  photos: PhotoRecord[]
  assignments: AbtretungRecord[]
  insuranceWorkflows: InsuranceWorkflow[]
  subAssignments: SubAssignment[]
  subBillingStatements: SubBillingStatement[]
}
