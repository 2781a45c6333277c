/*
 * Works out the VAT exemption, payment term, due date and buyer reference to be kept on an
 * invoice. The customer's own term goes before that of the settings, and the due date follows from
 * whichever of them was found.
 */
import { positiveRate, trimmedText } from '../../engine/values'
import { addDaysIso } from '../../utils/days'
import type { CustomerSnapshot } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import type { AppSettings } from '../types/settings'
import { buildTaxContext, findVatExemption } from './invoiceTaxes'

type Terms = {
  customer: CustomerSnapshot | null | undefined
  userSettings: AppSettings
  createdAtIso: string
  /** Typed for this invoice. */
  buyerReferenceOverride?: string
}

type TermsFields = Pick<
  InvoiceRecord,
  'vatExemptionType' | 'paymentTermsDays' | 'dueDate' | 'buyerReference'
>

/** What is agreed on once and for all when an invoice is made. Only what there is. */
export function buildInvoiceTermsFields({
  customer,
  userSettings,
  createdAtIso,
  buyerReferenceOverride,
}: Terms): TermsFields {
  const vatExemptionType = findVatExemption(buildTaxContext(userSettings, customer))
  const paymentTermsDays =
    positiveRate(customer?.paymentTermsDays) ?? positiveRate(userSettings.paymentTermsDays)
  // Counts from the day of creation. Without a term there is no due date either.
  const dueDate = paymentTermsDays && addDaysIso(createdAtIso, paymentTermsDays)
  // An empty typed reference falls back to the customer's too, hence || and not ??.
  const buyerReference =
    trimmedText(buyerReferenceOverride) || trimmedText(customer?.buyerReference)
  // Spreading a falsy value adds no key, so a field without a value is absent from the record.
  return {
    ...(vatExemptionType && { vatExemptionType }),
    ...(paymentTermsDays && { paymentTermsDays }),
    ...(dueDate && { dueDate }),
    ...(buyerReference && { buyerReference }),
  }
}
