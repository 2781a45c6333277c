/*
 * Turns a job, the entered form, the declaration and the signature into the content of a stored
 * assignment. Customer and vehicle are copied field by field, so later edits of the job do not
 * reach the paper. Nothing is stored or numbered here: saveAssignment adds id and number to a new
 * record, or lays the content over an existing one.
 */
import type { Declaration } from '../../documents/claims/declaration'
import { getInsured } from '../../documents/claims/describeCustomer'
import { formatMoney } from '../../engine/format'
import type { TextTable } from '../../locales/types'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import type { readSigning } from '../../ui/SigningFields'
import { todayIso } from '../../utils/days'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { AssignmentForm } from './assignmentForm'

/** The whole declaration in one sentence. No page prints it. */
export function fillAbtretungConsentText(
  job: EstimateRecord,
  { company = '' }: AppSettings,
  t: TextTable,
) {
  const { schadenNr, insurance } = job.estimatePayload?.vehicle ?? {}
  // A missing claim number or insurer becomes a dash, and a job without a total counts as 0.
  return fillPlaceholders(t.abtretungConsentText, {
    Kundenname: customerDisplayName(getInsured(job), false),
    SchadenNr: schadenNr || '—',
    Versicherung: insurance || '—',
    Firma: company,
    Betrag: formatMoney(job.totalCHF ?? 0, getJobCurrencyFormat(job)),
  })
}

function takeCustomer(job: EstimateRecord): AbtretungRecord['customerSnapshot'] {
  // What is left in `more` still holds the address fields, from which the street, postal code and
  // city are resolved. If that gives no street, the plain address text stands in for it. The
  // surname falls back to the full name just where first name and company are both empty: a
  // customer with a company and a name but no surname keeps an empty one.
  const { salutation, firstName = '', surname, name, company = '', ...more } = getInsured(job)
  const { street, postalCode = '', city = '', state } = resolveCustomerAddress(more) ?? {}
  return {
    ...{ salutation: salutation || 'mr', firstName, company },
    surname: surname || (firstName || company ? '' : name || job.customerName || ''),
    billingAddress: {
      street: street ?? more.address ?? '',
      postalCode,
      city,
      ...(state && { state }),
    },
    // Who names none is at home.
    country: more.country || job.region || 'CH',
    email: more.email ?? '',
  }
}

function takeVehicle(job: EstimateRecord): AbtretungRecord['vehicleSnapshot'] {
  const { vehicle = {} } = job.estimatePayload ?? {}
  // These defaults replace undefined alone. The plate below uses || instead, so an empty one also
  // gives way to that of the job.
  const { make = '', model = '', year = '', color = '', chassisNr = '' } = vehicle
  return {
    make,
    model,
    year,
    color,
    chassisNr,
    licensePlate: vehicle.licensePlate || job.rego || '',
  }
}

export type SignedAssignment = {
  /** As the customer had it before him. */
  job: EstimateRecord
  /**
   * Expected as readAssignment returns it, trimmed and with an insurer; it is not checked again
   * here.
   */
  form: AssignmentForm
  declaration: Declaration
  signing: ReturnType<typeof readSigning>
}

/** All that the customer signed, so that nothing on his paper ever changes. */
export function buildAssignment(
  { job, form, declaration, signing }: SignedAssignment,
  settings: AppSettings,
  t: TextTable,
) {
  const { signature, signatureType, signedBy } = signing
  // Later entries win over earlier ones of the same name, so the order of the spreads matters. For
  // a typed signature signerName is present but undefined: laid over an older record, it removes
  // the name that belonged to a drawn one. The new signedAt is what a later save compares to
  // notice that somebody else has signed in between.
  return {
    estimateId: job.id,
    status: 'Unterschrieben',
    customerSnapshot: takeCustomer(job),
    vehicleSnapshot: takeVehicle(job),
    ...form,
    documentDate: todayIso(),
    reportNumber: job.reportNumber ?? '',
    repairAmount: job.totalCHF ?? 0,
    currency: getJobCurrencyFormat(job).code,
    ...declaration,
    selbstbehalt: job.selbstbehalt ?? 0,
    signatureType: signatureType === 'typed' ? 'typed' : 'canvas',
    signatureData: signature,
    // A typed signature stands for it.
    signerName: signatureType === 'typed' ? undefined : signedBy,
    signedAt: new Date().toISOString(),
    consentText: fillAbtretungConsentText(job, settings, t),
    region: settings.region || 'CH',
  } satisfies Partial<AbtretungRecord>
}
