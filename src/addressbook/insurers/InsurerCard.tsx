/*
 * Shows an insurer read-only: how to reach the head office, then its branches, then the note. Head
 * office and branches share the lines for phone, email and address, because both carry these
 * fields under the same names. The links for calling, writing and finding the place are built from
 * the same values that are shown.
 */
import { Globe, Mail, MapPin, Phone } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { InsurerOffice, InsurerRecord } from '../../records/types/insurer'
import { useRegion } from '../../ui/region'
import { CardLine, CardNote, CardPart, ContactCard } from '../ContactCard'
import { mailLink, mapLink, phoneLink, siteLink, writeAddress } from '../contactLinks'
import type { CardProps } from '../contactTab'

/**
 * The part with the branches depends on the list being there, not on its length. That works
 * because finishInsurer stores no list at all when no branch is left; an empty one would show a
 * heading with nothing below it.
 */
export function InsurerCard({ row: insurer, onEdit, onClose }: CardProps<InsurerRecord>) {
  const { t } = useI18n()
  return (
    <ContactCard title={insurer.companyName} {...{ onEdit, onClose }}>
      <CardPart title={t['addressBook.contact']}>
        <CardLine label={t.kontaktperson} value={insurer.contactPerson} />
        <ReachLines place={insurer} />
        <CardLine
          label={t.website}
          value={insurer.website}
          icon={Globe}
          href={siteLink(insurer.website)}
        />
      </CardPart>
      {insurer.offices && <Offices offices={insurer.offices} />}
      <CardNote text={insurer.notiz} />
    </ContactCard>
  )
}

/**
 * A branch may be stored with an empty name, as finishInsurer keeps one that has only an email,
 * for example. It then gets the general label instead. Its list of lines is hidden when it has no
 * content.
 */
function Offices({ offices }: { offices: readonly InsurerOffice[] }) {
  const { t } = useI18n()
  return (
    <section className="grid gap-2">
      <h3 className="font-semibold">{t.insuranceOfficesHeading}</h3>
      {offices.map((office) => (
        <div
          key={office.id}
          className="border-rule bg-quiet grid gap-1 rounded-md border px-3 py-2"
        >
          <p className="font-medium">{office.name || t.insuranceOfficeUnnamed}</p>
          <dl className="grid gap-1 empty:hidden">
            <ReachLines place={office} />
          </dl>
        </div>
      ))}
    </section>
  )
}

/** Head office and branches are reached alike. */
function ReachLines({ place }: { place: Omit<InsurerOffice, 'id'> }) {
  const { t } = useI18n()
  // Written once for both the text and the map link, so that the map looks for exactly the address
  // that is read. The region has a say in how it is written.
  const address = writeAddress(place, useRegion())
  return (
    <>
      <CardLine label={t.phone} value={place.phone} icon={Phone} href={phoneLink(place.phone)} />
      <CardLine label={t.email} value={place.email} icon={Mail} href={mailLink(place.email)} />
      <CardLine label={t.address} value={address} icon={MapPin} href={mapLink(address)} />
    </>
  )
}
