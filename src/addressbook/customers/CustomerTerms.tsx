/*
 * Lists the terms agreed with a company on its preview card, or nothing at all if there are none.
 * A first check over the record decides whether the part appears; after that the lines are filled
 * from the same fields. The region supplies the currency and says whether cost centers are in use.
 */
import { getRegionCapabilities, getRegionCurrency } from '../../engine/regions/regions'
import type { Maybe } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import type { CustomerRecord } from '../../records/types/customer'
import { useRegion } from '../../ui/region'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { CardLine, CardPart } from '../ContactCard'
import { getTableName } from './tableRates'

/**
 * Unlike a plain truth test, this lets 0 count as given: payment within 0 days is a term, and so
 * is a parking rate of 0.
 */
const isGiven = (value: unknown) => value !== undefined && value !== null && value !== ''

/** A hourly rate or discount of 0 alone is no agreement. */
function hasTerms(customer: CustomerRecord, hasCostCenter: boolean) {
  // The split between the two tests matters. An hourlyRate of 0 with nothing else hides the part,
  // a demontageAnsatz of 0 shows it. A cost center number counts only where the region has cost
  // centers, as its line is left out elsewhere.
  const { hourlyRate, standardrabatt, parkschadenRabattProzent, hourlyRateByProfile } = customer
  const { parkschadenAnsatz, demontageAnsatz, paymentTermsDays } = customer
  return (
    Boolean(hourlyRate || standardrabatt || parkschadenRabattProzent) ||
    Object.keys(hourlyRateByProfile ?? {}).length > 0 ||
    [parkschadenAnsatz, demontageAnsatz, paymentTermsDays].some(isGiven) ||
    [customer.buyerReference, customer.kundeUstIdNr].some(isGiven) ||
    (hasCostCenter && isGiven(customer.kostenStellNr))
  )
}

/** What is agreed with a company. */
export function CustomerTerms({ customer }: { customer: CustomerRecord }) {
  const { t } = useI18n()
  const region = useRegion()
  const writeNumber = useWriteNumber()
  const { hasCostCenter } = getRegionCapabilities(region)
  if (!hasTerms(customer, hasCostCenter)) return null
  const perHour = `${getRegionCurrency(region).code}/${t.perHourShort}`
  // Tests for null and undefined, not for 0, so a discount of 0 is written as "0 %" once some
  // other term has brought up the part.
  const write = (value: Maybe<number>, unit: string) =>
    value != null && `${writeNumber(value)} ${unit}`
  return (
    <CardPart title={t.customerSpecificRates}>
      <CardLine label={t.ansatzAusbeulLabel} value={write(customer.hourlyRate, perHour)} />
      {Object.entries(customer.hourlyRateByProfile ?? {}).map(([id, rate]) => (
        <CardLine key={id} label={getTableName(id)} value={write(rate, perHour)} />
      ))}
      <CardLine label={t.standardrabatt} value={write(customer.standardrabatt, '%')} />
      <CardLine label={t.ansatzDemontageLabel} value={write(customer.demontageAnsatz, perHour)} />
      <CardLine
        label={t.ansatzParkschadenLabel}
        value={write(customer.parkschadenAnsatz, perHour)}
      />
      <CardLine
        label={t.parkschadenRabatt}
        value={customer.parkschadenRabattProzent && writeNumber(customer.parkschadenRabattProzent)}
      />
      <CardLine label={t.paymentTermsDays} value={customer.paymentTermsDays} />
      {hasCostCenter && <CardLine label={t.kstNrLabel} value={customer.kostenStellNr} />}
      <CardLine label={t.kundeUstIdNr} value={customer.kundeUstIdNr} />
      <CardLine label={t.buyerReferenceLabel} value={customer.buyerReference} />
    </CardPart>
  )
}
