import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import { AUFTRAGGEBER_PROFILE_FIELDS } from '../contacts/auftraggeberProfile'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { ManifestSender } from './partnerManifest'

const SAME_NAMES = [
  ...AUFTRAGGEBER_PROFILE_FIELDS.map(({ field }) => field),
  'country',
  'logoDataUrl',
] as const

/** The workshop that wrote a file, as the address book knows principals. What it leaves empty is absent. */
export function auftraggeberFromManifestSender(sender: ManifestSender): AuftraggeberRecord {
  const texts = {
    companyName: sender.company,
    contactPerson: sender.contact,
    ...pickFields(sender, SAME_NAMES),
  }
  const told = Object.entries(texts).map(([name, text]) => [name, text || undefined])
  return patchFields<AuftraggeberRecord>(
    { logoMaxHeight: sender.logoMaxHeight || 100 },
    Object.fromEntries(told),
  )
}
