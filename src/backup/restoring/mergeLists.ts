/*
 * Joins the master lists of a backup with those here, by one rule for each list: customers are
 * added by id, and the other lists go to the merge helpers of the contacts.
 */
import { mergeNumericIdLists } from '../../records/contacts/mergeByIdNewestWins'
import {
  mergeAuftraggeberCustomerLists,
  mergeInsuranceCompanies,
} from '../../records/contacts/mergeCompanyLists'
import type { CustomerRecord } from '../../records/types/customer'
import type { MasterLists } from '../../records/types/masterLists'

type MergeLists = {
  [Name in keyof MasterLists]: (
    now: MasterLists[Name],
    file: MasterLists[Name],
  ) => MasterLists[Name]
}

/** Whom nobody has here yet, each once. */
export function listNewCustomers(now: readonly CustomerRecord[], file: readonly CustomerRecord[]) {
  const known = new Set(now.map(({ id }) => String(id)))
  // add returns the Set, which is truthy, so the filter notes an id as it lets it through: with 7
  // here, a file of '7', 8, 8 gives one 8.
  return file.filter(({ id }) => !known.has(String(id)) && known.add(String(id)))
}

/** How the lists of a backup join those that are here. */
export const MERGE_LISTS: MergeLists = {
  // A customer who is here already stays as is, whatever the file says.
  customers: (now, file) => [...now, ...listNewCustomers(now, file)],
  insuranceCompanies: (now, file) => mergeInsuranceCompanies(now, file).merged,
  subcontractors: (now, file) => mergeNumericIdLists(now, file).merged,
  auftraggeber: (now, file) => mergeNumericIdLists(now, file).merged,
  auftraggeberCustomers: (now, file) => mergeAuftraggeberCustomerLists(now, file).merged,
}
