/*
 * Tells the address book how principals are listed, sorted, named, searched and edited, so that
 * shared code such as `useContacts` needs no case of its own for them.
 */
import { trimmedText } from '../../engine/values'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import { onDeleteAuftraggeber } from '../archiveRecords'
import type { ContactTab } from '../contactTab'
import { AuftraggeberEditor } from './AuftraggeberEditor'
import { DuplicatePrincipals } from './DuplicatePrincipals'
import { PrincipalCard } from './PrincipalCard'
import { getPrincipalContact } from './PrincipalFacts'

export const principalTab: ContactTab<AuftraggeberRecord> = {
  kind: 'auftraggeber',
  label: 'auftraggeber',
  countLabels: ['auftraggeber', 'auftraggeber'],
  emptyLabel: 'keineAuftraggeberGespeichert',
  emptyHint: 'aufCreateDisabledHint',
  // Only archived principals drop out here. Deactivated ones stay in, because `useContacts` splits
  // them off by `isActive` and can show them on demand.
  list: ({ auftraggeber }) => auftraggeber.filter(({ archivedAt }) => !archivedAt),
  sortKey: ({ companyName }) => trimmedText(companyName),
  name: ({ companyName = '' }) => companyName,
  details: (principal) => [
    getPrincipalContact(principal),
    principal.mobile || principal.phone,
    principal.city,
  ],
  // The search looks through these, so both numbers are in, though `details` shows the phone only
  // when there is no mobile.
  texts: (principal) => [
    principal.companyName,
    getPrincipalContact(principal),
    principal.email,
    principal.phone,
    principal.mobile,
    principal.city,
  ],
  opens: 'form',
  Card: PrincipalCard,
  Form: AuftraggeberEditor,
  remove: onDeleteAuftraggeber,
  Above: DuplicatePrincipals,
}
