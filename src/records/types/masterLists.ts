/*
 * Joins the address book's record types in one shape whose five arrays must all be present, even
 * when empty.
 */
import type { AuftraggeberCustomerRecord, AuftraggeberRecord } from './auftraggeber'
import type { CustomerRecord } from './customer'
import type { InsurerRecord } from './insurer'
import type { SubcontractorRecord } from './subcontractor'

/** The lists of the address book, archived rows included. */
export type MasterLists = {
  customers: CustomerRecord[]
  insuranceCompanies: InsurerRecord[]
  subcontractors: SubcontractorRecord[]
  auftraggeber: AuftraggeberRecord[]
  /**
   * Kept apart from `customers`; a customer taken over from a principal's list names that
   * principal in `_auftraggeberSource`.
   */
  auftraggeberCustomers: AuftraggeberCustomerRecord[]
}
