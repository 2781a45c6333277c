import { isCompanyCustomer } from '../../records/contacts/customerKind'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import type { PartyId } from '../../records/types/stamp'
import type { ContactKind } from '../../state/addressBookTarget'

/** Those whom a principal has sent, also hidden ones; of a kind they stand with the own ones of it. */
export const listPrincipalCustomers = (
  all: readonly AuftraggeberCustomerRecord[],
  principalId: PartyId | undefined,
  kind?: ContactKind,
) =>
  all.filter(
    (row) =>
      principalId !== undefined &&
      row.auftraggeberId === principalId &&
      (!kind || kind === (isCompanyCustomer(row) ? 'company' : 'private')),
  )
