/*
 * Builds the label and value pairs printed above the table of a report: who it is for, which case
 * it belongs to and which vehicle. The functions only read the context and return facts in the
 * order of printing. Missing entries stay in the list with a blank value instead of being left out
 * here.
 */
import { formatMoney } from '../../engine/format'
import {
  getCountryLabel,
  isCustomerCountryForeign,
  normalizeCountry,
} from '../../engine/regions/countries'
import { listAddressLines } from '../../engine/regions/regionTexts'
import { numberOrZero } from '../../engine/values'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import type { CustomerSnapshot } from '../../records/types/estimate'
import { joinNameParts } from '../../utils/joinTexts'
import type { Fact } from '../page/FactList'
import type { JobReportContext } from './jobReportModel'
import type { SubRecipient } from './jobReportOptions'

/** A customer who was typed on the job has one text for it. */
function writeAddress(customer: CustomerSnapshot, { settings, texts }: JobReportContext) {
  // Without a resolved address the single text typed on the job is used unchanged, and no country
  // is added to it.
  const address = resolveCustomerAddress(customer)
  if (!address) return customer.address
  // The country is named only for a customer abroad, seen from the issuer's region, and in the
  // language of the document.
  const isForeign = isCustomerCountryForeign(settings.region, customer.country)
  return [
    address.addressExtra,
    ...listAddressLines(address, settings.region),
    isForeign && getCountryLabel(normalizeCountry(customer.country), texts.locale),
  ]
    .filter(Boolean)
    .join('\n')
}

export function getCustomerFacts(context: JobReportContext): Fact[] {
  const { customer, texts } = context
  const { t } = texts
  // The notice takes the place of all other facts and has no label.
  if (!customer) return [{ label: '', value: t.keinKundeAusgewaehlt }]
  const { salutation, company, phone } = customer
  const person = joinNameParts(customer.firstName, customer.surname)
  // Any salutation other than 'mrs' gives the form for men; without a salutation this stays blank.
  // The title is used only in front of a person's name, so a customer known by name alone is
  // printed without it.
  const title = salutation && (salutation === 'mrs' ? t.mrs : t.mr)
  return [
    { label: t.ansprechperson, value: person ? joinNameParts(title, person) : customer.name },
    { label: t.company, value: company },
    { label: t.address, value: writeAddress(customer, context) },
    { label: t.phone, value: phone },
  ]
}

/**
 * Takes just the settings and texts, as a recipient comes from the options and not from the job.
 * The address lines follow the issuer's region, and no country is added.
 */
export function getRecipientFacts(
  recipient: SubRecipient,
  { settings, texts: { t } }: Pick<JobReportContext, 'settings' | 'texts'>,
): Fact[] {
  const { companyName, contactPerson, email, phone } = recipient
  return [
    { label: t.company, value: companyName },
    { label: t.ansprechperson, value: contactPerson },
    { label: t.address, value: listAddressLines(recipient, settings.region).join('\n') },
    { label: t.email, value: email },
    { label: t.phone, value: phone },
  ]
}

/** What the insurer and the customer know the damage by. */
export function getCaseFacts({ job, payload, currency, texts: { t } }: JobReportContext): Fact[] {
  const { insurance, schadenNr, policyNumber, customFieldLabel, customFieldValue } =
    payload.vehicle ?? {}
  // Read from the job itself, unlike its neighbours, which come from the payload. Zero and
  // negative amounts give a blank value, so 0 is never printed as a deductible.
  const deductible = numberOrZero(job.selbstbehalt)
  return [
    { label: t.auftragsNr, value: payload.auftragsNr },
    { label: t.insurance, value: insurance },
    { label: t.schadenNr, value: schadenNr },
    { label: t.policenNr, value: policyNumber },
    { label: t.selbstbehalt, value: deductible > 0 ? formatMoney(deductible, currency) : '' },
    { label: customFieldLabel ?? '', value: customFieldLabel && customFieldValue },
  ]
}

/**
 * The region changes only two labels. The values are passed on as entered, without converting the
 * distance or the year. A job without a vehicle yields the same seven labels with undefined
 * values.
 */
export function getVehicleFacts({ payload, settings, texts: { t } }: JobReportContext): Fact[] {
  const { make, model, year, color, licensePlate, chassisNr, kmStand } = payload.vehicle ?? {}
  const isAu = settings.region === 'AU'
  return [
    { label: t.make, value: make },
    { label: t.model, value: model },
    { label: isAu ? t.erstzulassungAu : t.erstzulassung, value: year },
    { label: t.color, value: color },
    { label: t.licensePlate, value: licensePlate },
    { label: t.chassisNr, value: chassisNr },
    { label: isAu ? t.kmStandAu : t.kmStand, value: kmStand },
  ]
}
