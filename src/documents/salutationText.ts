import { ownEntry } from '../engine/values'
import type { TextKey, TextTable } from '../locales/types'
import { isCompanyCustomer } from '../records/contacts/customerKind'
import type { CustomerRecord } from '../records/types/customer'

export type SalutationKind = 'neutral' | 'mr' | 'mrs'

type Addressed = Pick<CustomerRecord, 'customerType' | 'company' | 'salutation'>

/** Companies are addressed as such, whoever is named as their contact. */
export const getSalutationKind = (customer: Addressed | null | undefined): SalutationKind =>
  (customer && !isCompanyCustomer(customer) && customer.salutation) || 'neutral'

const ENDINGS = { neutral: '', mr: 'Mr', mrs: 'Mrs' } satisfies Record<SalutationKind, string>

/** Some texts have a form of their own for men and for women. */
export const pickSalutationText = (t: TextTable, key: TextKey, kind: SalutationKind) =>
  ownEntry<string>(t, key + ENDINGS[kind]) || t[key]
