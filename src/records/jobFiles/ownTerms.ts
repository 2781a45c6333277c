import { each } from '../sanitizing/shape'
import type { CustomerSnapshot, JobPayload } from '../types/estimate'

/** Whether a field of the customer goes to another workshop, or is between him and this one. */
const CUSTOMER_TRAVELS = {
  ...each(
    true,
    'customerType salutation firstName surname company name email billingEmail werkstattEmail',
    'officeTel mobile phone website address deliveryAddress billingAddress country',
    'vatNumber kundeUstIdNr kostenStellNr acceptsEInvoices preferredInvoiceFormat buyerReference',
    'perDu attachRapportVersicherung attachRapportKunde showContactPersonOnInvoice',
    'hagelVorbereitungBelongsToCustomer',
  ),
  ...each(
    false,
    'id archivedAt updatedAt times omitFromAddressBook _auftraggeberSource auftraggeberCustomerId',
    'hourlyRate hourlyRateByProfile standardrabatt discountPercent pricingUnitVersion',
    'parkschadenAnsatz parkschadenRabattProzent demontageAnsatz paymentTermsDays notiz',
  ),
} satisfies { readonly [Name in keyof Required<CustomerSnapshot>]: boolean }

/** The rates of the job stand in its entries, so nobody needs the customer's terms. */
export function withoutOwnTerms(customer: CustomerSnapshot): CustomerSnapshot {
  const copy = { ...customer }
  for (const [name, travels] of Object.entries(CUSTOMER_TRAVELS)) {
    if (!travels) Reflect.deleteProperty(copy, name)
  }
  return { ...copy, discountPercent: 0 }
}

/** They stay here when a job leaves: numbers, customers and partners of the workshop that made it. */
const STAYING_ENTRIES = [
  'subJobOrigin',
  'originatedBySub',
  'previousDocumentNumber',
  'reportNumber',
  'auftragsNr',
  'status',
  'listDisplayDate',
] as const satisfies readonly (keyof JobPayload)[]

export function withoutOwnEntries(payload: JobPayload): JobPayload {
  const copy = { ...payload, customerId: null }
  for (const name of STAYING_ENTRIES) delete copy[name]
  if (copy.customerSnapshot) copy.customerSnapshot = withoutOwnTerms(copy.customerSnapshot)
  return copy
}
