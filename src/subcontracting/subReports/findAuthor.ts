import { findPartnerByIdentity } from '../../records/contacts/partnerIdentity'
import type { OriginatedBySub } from '../../records/types/partnerWork'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { useMasterLists } from '../../storage/stores/masterLists'
import { SUB_FACTS } from '../papers/subFacts'
import type { PaidSub } from '../statements/payTotals'

/** Who wrote a report, as the address book knows him. */
export function findAuthor(
  { subId, subCompany, subBranding }: OriginatedBySub,
  subcontractors: readonly SubcontractorRecord[] = useMasterLists.getState().subcontractors,
) {
  const senderId = typeof subId === 'string' ? subId : undefined
  const { email, vatNumber } = subBranding ?? {}
  const identity = { senderId, company: subCompany, email, vatNumber }
  return findPartnerByIdentity(subcontractors, identity)
}

/** As his file named him, else as the address book does. */
export const describeAuthor = (
  { subCompany, subBranding = {} }: OriginatedBySub,
  { companyName, senderTax, ...known }: SubcontractorRecord = {},
): PaidSub => ({
  companyName: subCompany || companyName || '',
  ...Object.fromEntries(SUB_FACTS.map((fact) => [fact, subBranding[fact] || known[fact] || ''])),
  senderTax,
})
