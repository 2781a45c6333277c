/*
 * Shows one subcontractor read-only: how to reach it, what it is paid and what it may do. Sections
 * for payment and permissions appear only if the record has them. Two small components do the
 * wording, one turning the payment model into a line and one turning a permission into a tick or
 * cross.
 */
import { Check, Mail, MapPin, Phone, X } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import type { PaymentModel } from '../../records/types/paymentModel'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { SendTermsButton } from '../../subcontracting/sending/SendTermsButton'
import { Badge } from '../../ui/Badge'
import { useRegion } from '../../ui/region'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { CardLine, CardNote, CardPart, ContactCard } from '../ContactCard'
import { mailLink, mapLink, phoneLink, writeAddress } from '../contactLinks'
import type { CardProps } from '../contactTab'

export function SubcontractorCard({ row: sub, onEdit, onClose }: CardProps<SubcontractorRecord>) {
  const { t } = useI18n()
  const address = writeAddress(sub, useRegion())
  // The edit and create permissions always show a result once the object exists, while the
  // customer contact ban appears only when set. The button for sending terms depends on
  // partnerHasApp.
  const { permissions, defaultPaymentModel: model } = sub
  return (
    <ContactCard
      title={sub.companyName}
      {...{ onEdit, onClose }}
      actions={partnerHasApp(sub) && <SendTermsButton subId={sub.id} />}
    >
      <CardPart title={t['addressBook.contact']}>
        <CardLine label={t.ansprechperson} value={sub.contactPerson} />
        <CardLine label={t.phone} value={sub.phone} icon={Phone} href={phoneLink(sub.phone)} />
        <CardLine
          label={t.phoneMobile}
          value={sub.mobile}
          icon={Phone}
          href={phoneLink(sub.mobile)}
        />
        <CardLine label={t.email} value={sub.email} icon={Mail} href={mailLink(sub.email)} />
        <CardLine label={t.address} value={address} icon={MapPin} href={mapLink(address)} />
      </CardPart>
      {model && (
        <CardPart title={t.subPaymentModel}>
          <Payment model={model} />
        </CardPart>
      )}
      {permissions && (
        <section className="grid gap-1">
          <h3 className="font-semibold">{t.subPermissions}</h3>
          <Permission label={t.subCanEditRapport} isGiven={permissions.canEditRapport} />
          <Permission label={t.subCanCreateRapports} isGiven={permissions.canCreateRapports} />
          {permissions.noCustomerContact && (
            <Badge tone="amber" title={t.subPermNoCustomerContactHint}>
              {t.subPermNoCustomerContact}
            </Badge>
          )}
        </section>
      )}
      <CardNote text={sub.notiz} />
    </ContactCard>
  )
}

function Payment({ model }: { model: PaymentModel }) {
  const { t } = useI18n()
  const writeNumber = useWriteNumber()
  // 0 is written as a dash just like a missing amount, so an unfilled rate doesn't read as work
  // for nothing.
  const write = (value: number | undefined) => (value ? writeNumber(value) : '—')
  // The type picks both the label and the one amount that counts; amounts left over from another
  // type aren't shown.
  switch (model.type) {
    // A rate of 0 gives a dash before the slash and the hour text.
    case 'aw_rate':
      return (
        <CardLine
          label={t.subPayModelAwRate}
          value={`${write(model.awRate)} / ${t.perHourShort}`}
        />
      )
    case 'fixed':
      return <CardLine label={t.subPayModelFixed} value={write(model.fixedAmount)} />
    // Takes percentages and also a model without a type. An empty model therefore reads "— %".
    default:
      return <CardLine label={t.subBaseNetAfterDiscount} value={`${write(model.percentage)} %`} />
  }
}

/**
 * The type makes callers pass isGiven even when it is undefined, and the default then turns that
 * into a denial.
 */
function Permission({ label, isGiven = false }: { label: string; isGiven: boolean | undefined }) {
  const { t } = useI18n()
  const Icon = isGiven ? Check : X
  // The icon carries its own label, so the answer doesn't rest on colour and shape alone for
  // screen readers.
  return (
    <p className="flex items-center gap-1.5">
      <Icon
        aria-label={isGiven ? t.subPermissionAllowed : t.subPermissionDenied}
        className={isGiven ? 'size-4 text-emerald-700' : 'size-4 text-red-700'}
      />
      {label}
    </p>
  )
}
