import type { TextKey, TextTable } from '../locales/types'
import { isCompanyCustomer } from '../records/contacts/customerKind'
import type { CustomerRecord } from '../records/types/customer'

export type SalutationKind = 'neutral' | 'mr' | 'mrs'

type Addressed = Pick<CustomerRecord, 'customerType' | 'company' | 'salutation'>

/** Companies are addressed as such, whoever is named as their contact. */
export const getSalutationKind = (customer: Addressed | null | undefined): SalutationKind =>
  (customer && !isCompanyCustomer(customer) && customer.salutation) || 'neutral'

const ENDINGS = { neutral: '', mr: 'Mr', mrs: 'Mrs' } as const satisfies Record<
  SalutationKind,
  string
>

/** Texts that have a form of their own for men and for women. */
type SalutationKey = {
  [Key in TextKey]: `${Key}Mr` | `${Key}Mrs` extends TextKey ? Key : never
}[TextKey]

export const pickSalutationText = (t: TextTable, key: SalutationKey, kind: SalutationKind) =>
  t[`${key}${ENDINGS[kind]}`]
