/*
 * Tells the address book how subcontractors are listed, sorted, named, searched, edited and newly
 * created, in the same shape as the other contact tabs.
 */
import { trimmedText } from '../../engine/values'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { onDeleteSubcontractor } from '../archiveRecords'
import type { ContactTab } from '../contactTab'
import { SubcontractorCard } from './SubcontractorCard'
import { SubcontractorEditor } from './SubcontractorEditor'

export const subcontractorTab: ContactTab<SubcontractorRecord> = {
  kind: 'subcontractor',
  label: 'subcontractors',
  countLabels: ['subcontractor', 'subcontractors'],
  emptyLabel: 'noSubcontractors',
  // Takes an explicit true; while the setting is missing, `useContactTabs` leaves the tab out.
  isOffered: ({ subcontractorEnabled }) => subcontractorEnabled === true,
  // Deactivated ones have to stay in, as `useContacts` separates them later; only archived ones
  // are dropped.
  list: ({ subcontractors }) => subcontractors.filter(({ archivedAt }) => !archivedAt),
  sortKey: ({ companyName }) => trimmedText(companyName),
  name: ({ companyName = '' }) => companyName,
  // The phone is shown only when there is no mobile, but the search below covers both.
  details: ({ contactPerson, mobile, phone, city }) => [contactPerson, mobile || phone, city],
  texts: ({ companyName, contactPerson, email, phone, mobile, city }) => [
    companyName,
    contactPerson,
    email,
    phone,
    mobile,
    city,
  ],
  opens: 'form',
  Card: SubcontractorCard,
  Form: SubcontractorEditor,
  remove: onDeleteSubcontractor,
  create: { label: 'newSubcontractor', row: (companyName) => ({ companyName }) },
}
