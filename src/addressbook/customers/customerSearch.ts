import { addressBookTarget } from '../../app/state/addressBookTarget'
import { isCompanyCustomer } from '../../data/contacts/customerKind'
import type { CustomerRecord } from '../../data/records/customer'
import { createSearchGroup } from '../../data/search/searchGroup'
import { customerRule } from '../../data/search/searchRules'
import { useMasterLists } from '../../data/state/masterLists'

/** The customers in the search over everything; a hit opens the address book where he stands. */
export const customerSearch = createSearchGroup({
  rule: customerRule,
  read: async (show) => show(useMasterLists.getState().customers),
  open: showCustomer,
})

function showCustomer(customer: CustomerRecord) {
  const { company, surname, firstName } = customer
  const isCompany = isCompanyCustomer(customer)
  const names = isCompany ? [company, surname, firstName] : [surname, company, firstName]
  addressBookTarget.open({
    kind: isCompany ? 'company' : 'private',
    search: names.find((name) => name?.trim())?.trim() ?? '',
  })
}
