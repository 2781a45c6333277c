/*
 * Keeps the encryption keys of partners in step with the files that they send. Both exported
 * functions look the sender up among principals and subcontractors alike: storePartnerKey writes a
 * key to whichever records it finds, or adds one, while confirmPartnerKey only dates a key that is
 * already there. That date, keyConfirmedAt, is set on subcontractors alone.
 */
import { showConfirm } from '../../dialogs/confirm'
import { findPartnerByIdentity, type PartnerIdentity } from '../../records/contacts/partnerIdentity'
import {
  patchAuftraggeberRecord,
  patchSubcontractorRecord,
} from '../../storage/contacts/partnerRecords'
import { onSaveAuftraggeber, onSaveSubcontractor } from '../../storage/contacts/saveRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import type { PartnerRole } from '../files/partnerHandlers'

/** A company may stand on both sides. */
function findPartner(sender: PartnerIdentity) {
  const { auftraggeber, subcontractors } = useMasterLists.getState()
  return {
    principal: findPartnerByIdentity(auftraggeber, sender),
    sub: findPartnerByIdentity(subcontractors, sender),
  }
}

function addPartner(sender: PartnerIdentity, encryptionKey: string, role: PartnerRole) {
  const { company: companyName, email, senderId, vatNumber } = sender
  // A record needs a name; a sender without one is dropped silently.
  if (!companyName) return
  const partner = {
    id: Date.now(),
    companyName,
    ...(email && { email }),
    ...(senderId && { senderId }),
    ...(vatNumber && { vatNumber }),
    encryptionKey,
    isActive: true,
  }
  // The role matters only for a new record; a known partner is updated on whichever side he
  // stands.
  if (role === 'principal') onSaveAuftraggeber(partner)
  else onSaveSubcontractor({ ...partner, keyConfirmedAt: new Date().toISOString() })
}

/** Somebody else's file could bring another key: it takes no one's place unasked. */
export async function storePartnerKey(sender: PartnerIdentity, key: string, role: PartnerRole) {
  const { principal, sub } = findPartner(sender)
  if (!principal && !sub) return addPartner(sender, key, role)
  const stored = [principal?.encryptionKey, sub?.encryptionKey]
  // Asks if either side holds a different key. An empty one is filled without a question.
  if (stored.some((one) => one && one !== key)) {
    const t = currentTexts()
    const partner = sender.company || sender.email || ''
    // The name goes in through a function, so that a $ in it isn't read as a replacement pattern.
    const isWanted = await showConfirm({
      title: t.subKeyChangedTitle,
      message: t.subKeyChangedMessage.replace('{partner}', () => partner),
      confirmLabel: t.subKeyChangedConfirm,
      cancelLabel: t.subKeyChangedCancel,
      variant: 'danger',
    })
    if (!isWanted) return
  }
  // Read again, because the lists may have changed while the dialog was open.
  const { auftraggeber, subcontractors } = useMasterLists.getState()
  if (principal?.id !== undefined) {
    patchAuftraggeberRecord(auftraggeber, principal.id, { encryptionKey: key })
  }
  if (sub?.id !== undefined) {
    const keyConfirmedAt = sub.keyConfirmedAt ?? new Date().toISOString()
    patchSubcontractorRecord(subcontractors, sub.id, { encryptionKey: key, keyConfirmedAt })
  }
}

/** Who sends a file that this very key opens has it, and it need not go along any more. */
export function confirmPartnerKey(sender: PartnerIdentity, key: string) {
  const { sub } = findPartner(sender)
  // A first confirmation keeps its date: later files with the same key write nothing.
  if (sub?.id === undefined || sub.encryptionKey !== key || sub.keyConfirmedAt) return
  const { subcontractors } = useMasterLists.getState()
  patchSubcontractorRecord(subcontractors, sub.id, { keyConfirmedAt: new Date().toISOString() })
}
