/*
 * Describes insurers to the address book: which rows are listed, how they are sorted, named and
 * searched, and which components show and edit them. A click opens the card first, not the form.
 */
import { trimmedText } from '../../engine/values'
import type { InsurerRecord } from '../../records/types/insurer'
import { onDeleteInsuranceCompany } from '../archiveRecords'
import type { ContactTab } from '../contactTab'
import { InsuranceCompanyEditor } from './InsuranceCompanyEditor'
import { InsurerCard } from './InsurerCard'

export const insurerTab: ContactTab<InsurerRecord> = {
  kind: 'insurance',
  label: 'versicherungen',
  countLabels: ['insurerSingle', 'versicherungen'],
  emptyLabel: 'keineVersicherungenGespeichert',
  // Archived insurers stay in the store and are only left out here.
  list: ({ insuranceCompanies }) => insuranceCompanies.filter(({ archivedAt }) => !archivedAt),
  sortKey: ({ companyName }) => trimmedText(companyName),
  name: ({ companyName = '' }) => companyName,
  details: ({ contactPerson, phone, city }) => [contactPerson, phone, city],
  // Former names are searched too, so an insurer can be found by the name that an older job still
  // carries. Branches count with name, city and phone.
  texts: ({ companyName, formerNames = [], city, contactPerson, phone, email, offices = [] }) => [
    companyName,
    ...formerNames,
    city,
    contactPerson,
    phone,
    email,
    ...offices.flatMap((office) => [office.name, office.city, office.phone]),
  ],
  opens: 'card',
  Card: InsurerCard,
  Form: InsuranceCompanyEditor,
  remove: onDeleteInsuranceCompany,
  create: { label: 'neueVersicherung', row: (companyName) => ({ companyName }) },
}
