import { findPartnerEncryptionKey } from '../../records/contacts/partnerIdentity'
import { generateEncryptionKey } from '../../records/contacts/partnerKey'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { patchSubcontractorRecord } from '../../storage/contacts/partnerRecords'
import { useMasterLists } from '../../storage/stores/masterLists'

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
