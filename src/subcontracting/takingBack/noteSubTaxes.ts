import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { patchSubcontractorRecord } from '../../storage/contacts/partnerRecords'
import { useMasterLists } from '../../storage/stores/masterLists'
import { canonicalJson } from '../../utils/json'

/** How a subcontractor taxes his bills, for the statements that he gets. Older releases don't tell it. */
export function noteSubTaxes(sub: SubcontractorRecord | undefined, { senderTax }: PartnerManifest) {
  const isNews = senderTax && canonicalJson(sub?.senderTax) !== canonicalJson(senderTax)
  if (sub?.id === undefined || !isNews) return
  patchSubcontractorRecord(useMasterLists.getState().subcontractors, sub.id, { senderTax })
}
