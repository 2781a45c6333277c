import type { AuftraggeberCustomerRecord } from '../records/types/auftraggeber'
import type { PartyId } from '../records/types/stamp'
import { createTarget } from './createTarget'

export type ContactKind = 'company' | 'private' | 'insurance' | 'subcontractor' | 'auftraggeber'

export type AddressBookTarget = {
  kind?: ContactKind
  search?: string
  /** The address book is opened to choose a customer, and closes once this has him. */
  onSelect?: (customerId: PartyId) => void
  /** For whom the job is done; one of his customers can be chosen too. */
  principal?: { id: PartyId; onSelect: (customer: AuftraggeberCustomerRecord) => void }
}

export const addressBookTarget = createTarget<AddressBookTarget>()
