import { patchFields } from '../../utils/patchFields'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { ManifestSender } from './partnerManifest'

/** The workshop that wrote a file, as the address book knows principals. What it leaves empty is absent. */
export function auftraggeberFromManifestSender(sender: ManifestSender): AuftraggeberRecord {
  const { company, contact, firstName, lastName, email, phone, street, postalCode } = sender
  const {
    city,
    state,
    country,
    website,
    vatNumber,
    ownerName,
    bankName,
    iban,
    swift,
    logoDataUrl,
  } = sender
  const texts = {
    companyName: company,
    contactPerson: contact,
    ...{ firstName, lastName, email, phone, street, postalCode, city, state, country },
    ...{ website, vatNumber, ownerName, bankName, iban, swift, logoDataUrl },
  }
  const told = Object.entries(texts).map(([name, text]) => [name, text || undefined])
  return patchFields<AuftraggeberRecord>(
    { logoMaxHeight: sender.logoMaxHeight || 100 },
    Object.fromEntries(told),
  )
}
