import { listProfileChanges } from '../../records/contacts/auftraggeberProfile'
import { findPartnerByIdentity } from '../../records/contacts/partnerIdentity'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { buildAuftraggeberPatchFromManifest } from '../../records/jobFiles/principalPatch'
import { auftraggeberFromManifestSender } from '../../records/jobFiles/principalProfile'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import {
  patchAuftraggeberRecord,
  readStoredAuftraggeber,
} from '../../storage/contacts/partnerRecords'
import { onSaveAuftraggeber } from '../../storage/contacts/saveRecords'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { changedPrincipalQuestion } from './principalQuestion'

/** A principal of the address book. */
export type StoredPrincipal = AuftraggeberRecord & { id: number | string }

type Patch = Partial<AuftraggeberRecord>

export function addPrincipal(fields: Patch): StoredPrincipal {
  const principals = readStoredAuftraggeber()
  let id = Date.now()
  while (principals.some((row) => row.id === id)) id += 1
  const added = { ...fields, id, isActive: true }
  onSaveAuftraggeber(added)
  return added
}

/** What the user takes over of a profile that has changed: only what he was shown. */
async function askForNewProfile(stored: AuftraggeberRecord, incoming: Patch): Promise<Patch> {
  const changes = listProfileChanges(stored, incoming)
  if (changes.length === 0) return {}
  const company = stored.companyName ?? ''
  if (!(await changedPrincipalQuestion.ask({ company, changes }))) return {}
  const hasNewLogo = changes.some(({ field }) => field === 'logoDataUrl')
  return {
    ...Object.fromEntries(changes.map(({ field, incoming: value }) => [field, value])),
    ...(hasNewLogo && { logoMaxHeight: incoming.logoMaxHeight }),
    isActive: true,
  }
}

/**
 * The principal who sent a file, as the address book knows him afterwards: with his newest rates, terms
 * and rights. One who is not there yet is added, and a deleted one comes back.
 */
export async function recognisePrincipal(manifest: PartnerManifest): Promise<StoredPrincipal> {
  const { sender } = manifest
  const profile = auftraggeberFromManifestSender(sender)
  const found = findPartnerByIdentity(readStoredAuftraggeber(), sender)
  const accepted = found ? await askForNewProfile(found, profile) : profile

  // While he was asked, the address book may have changed.
  const principals = readStoredAuftraggeber()
  const stored = found && principals.find(({ id }) => id === found.id)
  const { patch, conflictPrefix } = buildAuftraggeberPatchFromManifest(manifest, stored, principals)
  const news: Patch = {
    ...accepted,
    ...(sender.senderId && { senderId: sender.senderId }),
    ...patch,
    ...(stored?.archivedAt !== undefined && { archivedAt: undefined, isActive: true }),
  }
  if (conflictPrefix) tellPrefix(sender.company, conflictPrefix)
  if (stored?.id === undefined) return addPrincipal(news)
  patchAuftraggeberRecord(principals, stored.id, news)
  return { ...stored, ...news, id: stored.id }
}

function tellPrefix(company = '—', prefixes: { proposed: string; assigned: string }) {
  const text = fillPlaceholders(currentTexts().subPrefixCollisionToast, { company, ...prefixes })
  showToast({ text, tone: 'warning' })
}
