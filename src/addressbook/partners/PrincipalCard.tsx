/*
 * Shows one principal read-only, with its own customers below. The facts from its job files are
 * left to PrincipalFacts, while the mobile number and note are drawn here.
 */
import { Phone } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import { CardLine, CardNote, CardPart, ContactCard } from '../ContactCard'
import { phoneLink } from '../contactLinks'
import type { CardProps } from '../contactTab'
import { AuftraggeberCustomerList } from './AuftraggeberCustomerList'
import { PrincipalFacts } from './PrincipalFacts'

export function PrincipalCard({ row: principal, onEdit, onClose }: CardProps<AuftraggeberRecord>) {
  const { t } = useI18n()
  const { companyName, mobile, notiz } = principal
  // The customer list gets no query and no onSelect here, unlike in the address book's choosing
  // mode, where a click hands a customer back.
  return (
    <ContactCard title={companyName} {...{ onEdit, onClose }}>
      <PrincipalFacts principal={principal} />
      <CardPart title={t.phoneMobile}>
        <CardLine label={t.phoneMobile} value={mobile} icon={Phone} href={phoneLink(mobile)} />
      </CardPart>
      <CardNote text={notiz} />
      <AuftraggeberCustomerList principal={principal} />
    </ContactCard>
  )
}
