import { normalizeName } from '../../utils/textMatching'
import { collapseWhitespace, removeAccents } from '../../utils/texts'
import type { CustomerRecord } from '../types/customer'
import { isCompanyCustomer } from './customerKind'
import { personFullName } from './personFullName'

export type Named = Pick<CustomerRecord, 'customerType' | 'company' | 'firstName' | 'surname'>

/** Of a company only its name counts, of a person only hers. */
export const customerMatchName = (customer: Named) =>
  normalizeName(isCompanyCustomer(customer) ? customer.company : personFullName(customer))

const UMLAUTS: { readonly [letter: string]: string } = { ä: 'ae', ö: 'oe', ü: 'ue', ß: 'ss' }

/** "Müller & Co." and "Mueller Co" are one name. */
export function customerMatchNameFolded(customer: Named) {
  const name = customerMatchName(customer).replace(/[äöüß]/g, (letter) => UMLAUTS[letter] ?? letter)
  return collapseWhitespace(removeAccents(name).replace(/[.,&/\\'`´’"()+_-]/g, ' '))
}
