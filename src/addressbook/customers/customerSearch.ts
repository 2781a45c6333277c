/*
 * Adds the customers to the global search and opens the address book at the one chosen. It does so
 * by setting the tab and a search text, not by passing an id.
 */
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { createSearchGroup } from '../../records/search/searchGroup'
import { customerRule } from '../../records/search/searchRules'
import type { CustomerRecord } from '../../records/types/customer'
import { addressBookTarget } from '../../state/addressBookTarget'
import { useMasterLists } from '../../storage/stores/masterLists'

/** The customers in the search over everything; a hit opens the address book where he stands. */
export const customerSearch = createSearchGroup({
  rule: customerRule,
  // Read through getState at the time of the search, so the current list is used outside of any
  // component.
  read: async (show) => show(useMasterLists.getState().customers),
  open: showCustomer,
})

function showCustomer(customer: CustomerRecord) {
  const { company, surname, firstName } = customer
  const isCompany = isCompanyCustomer(customer)
  // The first name that is not blank becomes the search text. A private person Keller with the
  // company Huber AG is looked up as "Keller", a company as "Huber AG".
  const names = isCompany ? [company, surname, firstName] : [surname, company, firstName]
  addressBookTarget.open({
    kind: isCompany ? 'company' : 'private',
    search: names.find((name) => name?.trim())?.trim() ?? '',
  })
}
