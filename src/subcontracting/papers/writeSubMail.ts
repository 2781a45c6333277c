/*
 * Composes mails to subcontractors. describeVisit supplies blocks about appointment, place and
 * vehicle; writeSubMail loads the texts, has its callback write the words and puts greeting and
 * regards around them. Facts that are absent travel as undefined or empty strings and are filtered
 * out on joining, so they leave neither a bare heading nor a gap.
 */
import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { formatDate } from '../../engine/format'
import { formatCityLine } from '../../engine/regions/regionTexts'
import type { TextTable } from '../../locales/types'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { getCustomerPhone } from '../../records/contacts/customerPhone'
import type { CustomerSnapshot, EstimateRecord } from '../../records/types/estimate'
import type { SubAssignment } from '../../records/types/subAssignment'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { joinNameParts } from '../../utils/joinTexts'

type Lines = readonly (string | undefined)[]

/** Nothing where none of its lines tells anything. */
function writeBlock(title: string, lines: Lines) {
  // Lines made only of spaces are dropped as well; those that stay are not trimmed.
  const told = lines.filter((line) => line?.trim())
  return told.length > 0 ? [`${title}:`, ...told].join('\n') : ''
}

function describePlace(job: EstimateRecord, t: TextTable) {
  const { customerSnapshot, estimatePayload, region } = job
  const { customers } = useMasterLists.getState()
  // The check for an id keeps a listed customer without one from matching a job that has no
  // customerId, since undefined equals undefined.
  const listed = customers.find(({ id }) => id && id === estimatePayload?.customerId)
  // What the job itself recorded of the customer wins; the master list only helps out where there
  // is no snapshot.
  const customer: CustomerSnapshot | undefined = customerSnapshot ?? listed
  if (!customer) return ''
  // If no address can be resolved, these are all undefined and customer.address takes the place of
  // the street.
  const { street, addressExtra, postalCode, city, state } = resolveCustomerAddress(customer) ?? {}
  return writeBlock(t.subEmailLocationTitle, [
    customer.company,
    joinNameParts(customer.firstName, customer.surname) || customer.name,
    street ?? customer.address,
    addressExtra,
    formatCityLine(city, postalCode, state, region),
    getCustomerPhone(customer),
  ])
}

function describeVehicle({ estimatePayload }: EstimateRecord, t: TextTable) {
  const { make, model, year, color, licensePlate, kmStand, chassisNr, schadenNr } =
    estimatePayload?.vehicle ?? {}
  const facts: readonly [label: string, value: string | undefined][] = [
    [t.fahrzeug, joinNameParts(make, model)],
    [t.jahr, year],
    [t.farbe, color],
    [t.kennzeichen, licensePlate],
    [t.kmStand, kmStand],
    [t.chassisNr, chassisNr],
    [t.schadenNr, schadenNr],
  ]
  // A missing value removes its whole line, label included. A vehicle with only the year 2019
  // gives the title and one line, and one without facts gives an empty string.
  return writeBlock(
    t.subEmailVehicleTitle,
    facts.map(([label, value]) => (value ? `${label}: ${value}` : undefined)),
  )
}

/** What the subcontractor has to know before he sets out, as far as the job tells it. */
export function describeVisit(
  job: EstimateRecord,
  { appointmentDate, appointmentTime }: Pick<SubAssignment, 'appointmentDate' | 'appointmentTime'>,
  t: TextTable,
) {
  // Used only if there is a date; a time alone writes no appointment line.
  const when = joinNameParts(formatDate(appointmentDate), appointmentTime)
  return [
    appointmentDate ? `${t.subAppointmentEmailLine}: ${when}` : '',
    describePlace(job, t),
    describeVehicle(job, t),
  ]
}

type Words = {
  subject: string
  text: string
  /** Below the text, each on its own. Empty ones are left out. */
  blocks?: readonly string[]
}

/** A mail to a subcontractor, in the language of the documents that go with it. */
export async function writeSubMail(write: (t: TextTable) => Words) {
  const settings = useSettings.getState()
  // Loaded before write is called, so that its words come in the same language as the greeting and
  // the regards.
  const { t } = await loadDocumentTexts(resolveDocumentLanguage(settings))
  const { subject, text, blocks = [] } = write(t)
  const regards = [t.subEmailRegards, settings.company].filter(Boolean).join('\n')
  const paragraphs = [t.subEmailGreeting, text, ...blocks, regards]
  // Paragraphs are set apart by a blank line. Empty ones must go first, or each would add another
  // blank line.
  return { subject: subject.trim(), body: paragraphs.filter(Boolean).join('\n\n') }
}
