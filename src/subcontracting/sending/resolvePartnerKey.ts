import { findPartnerEncryptionKey } from '../../data/contacts/partnerIdentity'
import { generateEncryptionKey } from '../../data/contacts/partnerKey'
import { patchSubcontractorRecord } from '../../data/contacts/partnerRecords'
import type { SubcontractorRecord } from '../../data/records/subcontractor'
import { useMasterLists } from '../../data/state/masterLists'

/**
 * The key for files to a subcontractor, made with the first one. As long as he has not confirmed it, it
 * goes along; one that his company has as a principal he knows already.
 */
export function resolvePartnerKey(sub: SubcontractorRecord) {
  if (sub.encryptionKey) {
    return { encryptionKey: sub.encryptionKey, embedKey: !sub.keyConfirmedAt }
  }
  const { subcontractors, auftraggeber } = useMasterLists.getState()
  const known = findPartnerEncryptionKey(sub.companyName, sub.email, subcontractors, auftraggeber)
  const encryptionKey = known ?? generateEncryptionKey()
  if (sub.id !== undefined) {
    patchSubcontractorRecord(subcontractors, sub.id, {
      encryptionKey,
      keyConfirmedAt: known && new Date().toISOString(),
    })
  }
  return { encryptionKey, embedKey: !known }
}
