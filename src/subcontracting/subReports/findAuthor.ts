/*
 * Ties a report to the subcontractor who wrote it. `authorIdentity` gathers the facts the report
 * carries, `findAuthor` matches them against the address book, and `describeAuthor` merges both
 * sources for display, the report's own facts first. Without a match its empty default applies,
 * and facts known to neither side become empty strings.
 */
import { findPartnerByIdentity, type PartnerIdentity } from '../../records/contacts/partnerIdentity'
import type { OriginatedBySub } from '../../records/types/partnerWork'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { useMasterLists } from '../../storage/stores/masterLists'
import { SUB_FACTS } from '../papers/subFacts'
import type { PaidSub } from '../statements/payTotals'

export function authorIdentity(report: OriginatedBySub): PartnerIdentity {
  const { subId, subCompany: company, subBranding } = report
  // An id of another type than string is dropped, which leaves company, email and VAT number to
  // match by.
  const senderId = typeof subId === 'string' ? subId : undefined
  const { email, vatNumber } = subBranding ?? {}
  return { senderId, company, email, vatNumber }
}

/** Who wrote a report, as the address book knows him. */
export const findAuthor = (
  report: OriginatedBySub,
  subcontractors: readonly SubcontractorRecord[] = useMasterLists.getState().subcontractors,
) => findPartnerByIdentity(subcontractors, authorIdentity(report))

/** As his file named him, else as the address book does. */
export const describeAuthor = (
  { subCompany, subBranding = {} }: OriginatedBySub,
  { companyName, senderTax, ...known }: SubcontractorRecord = {},
): PaidSub => ({
  companyName: subCompany || companyName || '',
  ...Object.fromEntries(SUB_FACTS.map((fact) => [fact, subBranding[fact] || known[fact] || ''])),
  senderTax,
})
