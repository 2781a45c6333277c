import { findPartnerByIdentity } from '../../records/contacts/partnerIdentity'
import type { OriginatedBySub } from '../../records/types/partnerWork'
import { useMasterLists } from '../../storage/stores/masterLists'

/** Who wrote a report, as the address book knows him. */
export function findAuthor({ subId, subCompany, subBranding }: OriginatedBySub) {
  const senderId = typeof subId === 'string' ? subId : undefined
  const { email, vatNumber } = subBranding ?? {}
  const identity = { senderId, company: subCompany, email, vatNumber }
  return findPartnerByIdentity(useMasterLists.getState().subcontractors, identity)
}
