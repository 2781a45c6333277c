import { showConfirm } from '../../dialogs/confirm'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { patchSubcontractorRecord } from '../../storage/contacts/partnerRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'

/** Whatever changes about a key, the partner has to confirm it anew. */
export function changePartnerKey({ id }: SubcontractorRecord, encryptionKey: string | undefined) {
  if (id === undefined) return
  const { subcontractors } = useMasterLists.getState()
  const unconfirmed = { keyConfirmedAt: undefined, keyDeliveredAt: undefined }
  patchSubcontractorRecord(subcontractors, id, { encryptionKey, ...unconfirmed })
}

/** He has lost it: the next file brings it along again. */
export async function retransmitKey(sub: SubcontractorRecord) {
  const { subKeyRetransmit: title, subKeyRetransmitConfirm: message } = currentTexts()
  if (await showConfirm({ title, message, variant: 'warning' })) {
    changePartnerKey(sub, sub.encryptionKey)
  }
}
