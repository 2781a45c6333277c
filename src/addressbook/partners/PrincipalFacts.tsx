/*
 * Shows the contact and payment details of a principal without letting them be edited. Values pass
 * through helpers that turn them into links, a written address or a localized country name. The
 * region shapes the address and decides how the tax number appears.
 */
import { Globe, Mail, MapPin, Phone } from 'lucide-react'
import { getCountryLabel } from '../../engine/regions/countries'
import { useI18n } from '../../locales/LocaleProvider'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import { useRegion } from '../../ui/region'
import { formatAbn } from '../../utils/australianNumbers'
import { joinNameParts } from '../../utils/joinTexts'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'
import { CardLine, CardPart } from '../ContactCard'
import { mailLink, mapLink, phoneLink, siteLink, writeAddress } from '../contactLinks'

/**
 * The joined first and last name wins; contactPerson steps in only when that result is empty.
 */
export const getPrincipalContact = ({ firstName, lastName, contactPerson }: AuftraggeberRecord) =>
  joinNameParts(firstName, lastName) || contactPerson

/** What a principal's job files tell of it; each of them brings it up to date. */
export function PrincipalFacts({ principal }: { principal: AuftraggeberRecord }) {
  const { t, locale } = useI18n()
  const { phone, email, website, country, logoDataUrl, logoMaxHeight } = principal
  const region = useRegion()
  const isAu = region === 'AU'
  // Written once and used twice, as the text of the line and as the target of its map link, so the
  // two can't differ.
  const address = writeAddress(principal, region)
  // The logo comes with the record, so it passes through the sanitizer before it becomes an image
  // source. An empty result leaves the image out.
  const logo = sanitizeImageUrl(logoDataUrl)
  // A logoMaxHeight that is missing or 0 becomes 100 pixels, while 60 stays 60. In Australia the
  // vatNumber field is shown as a formatted ABN; elsewhere it stands as stored.
  return (
    <>
      {logo && (
        <img
          src={logo}
          alt={t.auftraggberLogo}
          className="max-w-full justify-self-start"
          style={{ maxHeight: logoMaxHeight || 100 }}
        />
      )}
      <CardPart title={t['addressBook.contact']}>
        <CardLine label={t.ansprechperson} value={getPrincipalContact(principal)} />
        <CardLine label={t.phoneLandline} value={phone} icon={Phone} href={phoneLink(phone)} />
        <CardLine label={t.email} value={email} icon={Mail} href={mailLink(email)} />
        <CardLine label={t.website} value={website} icon={Globe} href={siteLink(website)} />
        <CardLine label={t.address} value={address} icon={MapPin} href={mapLink(address)} />
        <CardLine label={t.country} value={country && getCountryLabel(country, locale)} />
      </CardPart>
      <CardPart title={t.bankDetails}>
        {isAu ? (
          <CardLine label="ABN" value={formatAbn(principal.vatNumber)} />
        ) : (
          <CardLine label={t['field.mwstNr']} value={principal.vatNumber} />
        )}
        <CardLine label={t.inhaber} value={principal.ownerName} />
        <CardLine label={t.bankName} value={principal.bankName} />
        <CardLine label={t.iban} value={principal.iban} />
        <CardLine label={t.swift} value={principal.swift} />
      </CardPart>
    </>
  )
}
