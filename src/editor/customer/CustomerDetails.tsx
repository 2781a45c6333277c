import { isParkingPayload } from '../../engine/documentTypes'
import { getCustomerHourlyRate } from '../../engine/regions/regionDefaults'
import { formatCityLine } from '../../engine/regions/regionTexts'
import { positiveRate } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { customerDisplayName, customerFullName } from '../../records/contacts/customerNames'
import { getCustomerPhone } from '../../records/contacts/customerPhone'
import type { CustomerSnapshot } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { Badge } from '../../ui/Badge'
import { useRegion } from '../../ui/region'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { useJobMoney } from '../shared/useJobMoney'

export function CustomerDetails({ customer }: { customer: CustomerSnapshot }) {
  const name = customerDisplayName(customer)
  const person = customerFullName(customer)
  const { street, postalCode, city, state } = resolveCustomerAddress(customer) ?? {}
  const place = formatCityLine(city, postalCode, state, useRegion())
  const lines = [person !== name && person, street, place, getCustomerPhone(customer)]
  return (
    <>
      <p className="font-semibold wrap-break-word">{name}</p>
      {lines.map(
        (line) =>
          line && (
            <p key={line} className="text-ink-soft wrap-break-word">
              {line}
            </p>
          ),
      )}
      <Terms customer={customer} />
    </>
  )
}

/** What is agreed with this customer, since it explains the total. */
function Terms({ customer }: { customer: CustomerSnapshot }) {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const write = useWriteNumber()
  const profileId = useOpenJob((job) => job.currentEstimate.profileId)
  const isParking = useOpenJob((job) => isParkingPayload(job.currentEstimate))
  const rate = isParking
    ? positiveRate(customer.parkschadenAnsatz)
    : getCustomerHourlyRate(customer, profileId)
  const discount = isParking ? customer.parkschadenRabattProzent : customer.standardrabatt
  const isPrivate = customer.customerType === 'private'
  if (!rate && !discount && !isPrivate) return null
  return (
    <p className="mt-1.5 flex flex-wrap gap-1.5">
      {isPrivate && <Badge>{t.privatkundeLabel}</Badge>}
      {discount ? <Badge>{`${t.rabatt} ${write(discount)} %`}</Badge> : null}
      {rate ? <Badge>{`${t.hourlyRate} ${currency.code} ${write(rate)}`}</Badge> : null}
    </p>
  )
}
