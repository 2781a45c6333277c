import type { AbtretungRecord } from '../records/types/assignment'
import type {
  AuditEvent,
  DocumentLink,
  DocumentVersion,
  EmailLogEntry,
} from '../records/types/audit'
import type { AuftraggeberRecord } from '../records/types/auftraggeber'
import type { CustomerRecord } from '../records/types/customer'
import type { EstimateRecord } from '../records/types/estimate'
import type { InsuranceWorkflow } from '../records/types/insuranceWorkflow'
import type { InsurerRecord } from '../records/types/insurer'
import type { InvoiceRecord } from '../records/types/invoice'
import type { PhotoRecord } from '../records/types/photo'
import type { ReceiptRecord } from '../records/types/receipt'
import type { AppSettings } from '../records/types/settings'
import type { SubAssignment } from '../records/types/subAssignment'
import type { SubBillingStatement } from '../records/types/subBillingStatement'
import type { SubcontractorRecord } from '../records/types/subcontractor'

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
