/*
 * Copies a principal's address, bank details, logo and language out of a manifest into the
 * branding kept with a job's origin.
 */
import type { ForwardOrigin, ManifestSender } from '../../records/jobFiles/partnerManifest'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { patchFields } from '../../utils/patchFields'

type Branding = NonNullable<SubJobOrigin['senderBranding']>

/** What stands on papers in the name of a principal. */
export function brandingOf(principal: ManifestSender | ForwardOrigin): Branding {
  const { street, postalCode, city, state, country, phone, website, vatNumber } = principal
  const { ownerName, bankName, iban, swift, logoDataUrl, logoMaxHeight, language } = principal
  const place = { street, postalCode, city, state, country, phone, website, vatNumber }
  const money = { ownerName, bankName, iban, swift }
  // Only the language changes its name on the way, to senderLanguage; the other entries keep
  // theirs.
  return patchFields<Branding>(
    {},
    { ...place, ...money, logoDataUrl, logoMaxHeight, senderLanguage: language },
  )
}
