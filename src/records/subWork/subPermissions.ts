import type { SubPermissions } from '../types/paymentModel'

/** What a subcontractor may do unless somebody has said otherwise. */
export const DEFAULT_SUB_PERMISSIONS: Required<SubPermissions> = {
  canEditRapport: true,
  canCreateRapports: true,
  canCreateNewJobs: true,
  canInvoiceCustomerDirect: false,
  noCustomerContact: false,
}
