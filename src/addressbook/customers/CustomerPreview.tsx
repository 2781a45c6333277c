/*
 * Shows one stored customer as a read-only card, with buttons for what can be done with him next.
 * The kind of customer is worked out from the record and decides the badge, the form of the title
 * and whether agreed terms appear. The parts of the card receive the same record and pick their
 * own lines from it; the buttons hand only the id to the customer actions. Those close the address
 * book before they go on.
 */
import { CloudHail, Globe, Mail, MapPin, Phone, SquareParking } from 'lucide-react'
import { getCountryLabel } from '../../engine/regions/countries'
import { useI18n } from '../../locales/LocaleProvider'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { customerDisplayName, customerFullName } from '../../records/contacts/customerNames'
import type { CustomerAddress, CustomerRecord } from '../../records/types/customer'
import { addressBookTarget } from '../../state/addressBookTarget'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { useRegion } from '../../ui/region'
import { CardLine, CardNote, CardPart, ContactCard } from '../ContactCard'
import { mailLink, mapLink, phoneLink, siteLink, writeAddress } from '../contactLinks'
import type { CardProps } from '../contactTab'
import { CustomerTerms } from './CustomerTerms'
import { chooseCustomer, onCreateJobWithCustomer } from './customerActions'

export function CustomerPreview({ row: customer, onEdit, onClose }: CardProps<CustomerRecord>) {
  const { t } = useI18n()
  const isCompany = isCompanyCustomer(customer)
  return (
    <ContactCard
      title={
        <span className="flex flex-wrap items-center gap-x-2">
          {customerDisplayName(customer, !isCompany)}
          <Badge>{isCompany ? t.companyCustomer : t.privateCustomer}</Badge>
        </span>
      }
      {...{ onEdit, onClose }}
      actions={<NextStep customer={customer} />}
    >
      <Reach customer={customer} />
      <Addresses customer={customer} />
      {isCompany && <CustomerTerms customer={customer} />}
      <MailHabits customer={customer} />
      <CardNote text={customer.notiz} />
    </ContactCard>
  )
}

/** What the address book was opened for. */
function NextStep({ customer: { id } }: { customer: CustomerRecord }) {
  const { t } = useI18n()
  // An onSelect on the target means that someone opened the address book to pick a customer. The
  // use() call stays above the early return, because hooks must run in the same order on every
  // render.
  const isChoosing = addressBookTarget.use()?.onSelect !== undefined
  // Both actions need an id, so a record without one gets no buttons.
  if (id === undefined) return null
  if (isChoosing) {
    return (
      <Button variant="primary" onClick={() => chooseCustomer(id)}>
        {t.selectCustomer}
      </Button>
    )
  }
  // Without a waiting onSelect the buttons start a job of the given kind and then put this
  // customer into it.
  return (
    <>
      <Button icon={SquareParking} onClick={() => onCreateJobWithCustomer(id, 'PARKSCHADEN')}>
        {t.newParkschadenAuftrag}
      </Button>
      <Button
        variant="primary"
        icon={CloudHail}
        onClick={() => onCreateJobWithCustomer(id, 'HAGEL')}
      >
        {t.newHagelAuftrag}
      </Button>
    </>
  )
}

function Reach({ customer }: { customer: CustomerRecord }) {
  const { t } = useI18n()
  // The salutation is a key into the texts, so a set one is translated and an empty one is passed
  // on as it is. The mobile number, too, gets a phone link built from the same value that is
  // shown.
  const { salutation, email, billingEmail, werkstattEmail, mobile, officeTel, website } = customer
  return (
    <CardPart title={t['addressBook.contact']}>
      <CardLine label={t.mobile} value={mobile} icon={Phone} href={phoneLink(mobile)} />
      <CardLine label={t.officeTel} value={officeTel} icon={Phone} href={phoneLink(officeTel)} />
      <CardLine label={t.email} value={email} icon={Mail} href={mailLink(email)} />
      <CardLine
        label={t.billingEmail}
        value={billingEmail}
        icon={Mail}
        href={mailLink(billingEmail)}
      />
      <CardLine
        label={t.werkstattEmail}
        value={werkstattEmail}
        icon={Mail}
        href={mailLink(werkstattEmail)}
      />
      <CardLine label={t.website} value={website} icon={Globe} href={siteLink(website)} />
      {isCompanyCustomer(customer) && (
        <CardLine label={t.ansprechperson} value={customerFullName(customer)} />
      )}
      <CardLine label={t.salutation} value={salutation && t[salutation]} />
      <CardLine label={t.perDu} value={customer.perDu && t.ja} />
    </CardPart>
  )
}

/**
 * Street, postal code or city is enough to count as an address. An extra line or a country alone
 * is not.
 */
const isFilled = (address: CustomerAddress | undefined) =>
  Boolean(address?.street || address?.postalCode || address?.city)

function Addresses({ customer }: { customer: CustomerRecord }) {
  const { t, locale } = useI18n()
  const region = useRegion()
  const { deliveryAddress, billingAddress, country } = customer
  // An address marked as the same as the billing one is not the customer's own delivery address,
  // even if its fields are filled.
  const hasOwn = isFilled(deliveryAddress) && !deliveryAddress?.sameAsBilling
  // The billing address steps in when there is no delivery address of his own. With an empty
  // delivery address and the billing city Bern, Bern stands on the delivery line, and billing
  // below becomes false, so the address is not given twice.
  const shown = hasOwn ? deliveryAddress : billingAddress
  const place = writeAddress(shown, region)
  // A separate billing text needs both a delivery address of his own and a billing address that is
  // not marked as the same.
  const billing = hasOwn && !billingAddress?.sameAsDelivery && writeAddress(billingAddress, region)
  return (
    <CardPart title={t.address}>
      <CardLine label={t.addressExtra} value={shown?.addressExtra} />
      <CardLine label={t.deliveryAddress} value={place} icon={MapPin} href={mapLink(place)} />
      <CardLine label={t.country} value={country && getCountryLabel(country, locale)} />
      <CardLine label={t.billingAddress} value={billing} />
    </CardPart>
  )
}

function MailHabits({ customer }: { customer: CustomerRecord }) {
  const { t } = useI18n()
  // A habit that is not set leaves false or undefined in the list, which the filter drops, so that
  // only labels remain. The contact person counts as hidden at an explicit false; a missing value
  // does not.
  const habits = [
    customer.attachRapportVersicherung && t.attachRapportVersicherungLabel,
    customer.attachRapportKunde && t.attachRapportKundeLabel,
    customer.hagelVorbereitungBelongsToCustomer && t.hagelVorbereitungBelongsToCustomerLabel,
    customer.showContactPersonOnInvoice === false && t.contactPersonHiddenOnInvoiceNote,
  ].filter((habit) => typeof habit === 'string')
  // Without any habit the heading would stand over an empty list.
  if (habits.length === 0) return null
  return (
    <section>
      <h3 className="pb-1 font-semibold">{t.customerAttachRapportSectionTitle}</h3>
      <ul className="list-inside list-disc">
        {habits.map((habit) => (
          <li key={habit}>{habit}</li>
        ))}
      </ul>
    </section>
  )
}
