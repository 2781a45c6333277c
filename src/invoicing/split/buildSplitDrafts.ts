/*
 * Builds the invoice records for an insured repair in memory, without storing or numbering them.
 * The insurer's bill comes first and the customer's follows only if the split asks for one;
 * callers rely on this order to tell them apart. Amounts come ready from the split, and lines and
 * car details from the description of the repair, so nothing is priced here. Both records share a
 * creation time, the job and the agreement on the car.
 */
import type { BillingContext } from '../../jobs/pricing/priceStoredJob'
import { pickTaxFacts } from '../../jobs/pricing/vat'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { buildInvoiceTermsFields } from '../../records/invoices/invoiceTermsFields'
import type { InvoiceCustomerSnapshot, InvoiceRecord } from '../../records/types/invoice'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'
import { findCustomer } from '../fromJobs/buildInvoiceDraft'
import { describeRepair, linesOfCustomer, linesOfInsurer, type SplitBill } from './splitLines'

/** VAT is in the amounts of both: neither adds any. */
const totalOf = (amount: number) => ({ netTotal: amount, vatAmount: 0, gross: amount, vatRate: 0 })

/** The bills for a repair that an insurer pays: his, and that of the customer if he owes anything. */
export function buildSplitDrafts(bill: SplitBill, context: BillingContext): InvoiceRecord[] {
  const { job, insurer, split, currency, car } = bill
  const { userSettings } = context
  const customer = findCustomer(job, context)
  const repair = describeRepair(bill)
  const now = new Date().toISOString()
  // Both ids are made before either record, because each half names the other as its pair.
  const [insuranceId, customerId] = [generateUUID(), generateUUID()]
  const hasPair = split.needsCustomerInvoice
  // The numbers stay empty in a draft. The agreement is named on both halves, even if only one of
  // them bills the car.
  const common: Partial<InvoiceRecord> = {
    invoiceNumber: '',
    invoiceStatus: 'Rechnung erstellt',
    jobIds: [job.id],
    currency,
    createdAt: now,
    updatedAt: now,
    splitPairInvoiceNumber: '',
    ...(car && { rentalAgreementId: car.rental.id }),
  }
  // The terms start from the same moment as createdAt. The insurer's bill passes only the tax
  // facts of the customer, the customer's bill the whole customer.
  const termsFor = (payer: typeof customer) =>
    buildInvoiceTermsFields({ customer: payer, userSettings, createdAtIso: now })
  const { company, firstName, surname, showContactPersonOnInvoice, salutation, country } =
    customer ?? {}
  // The name on the job steps in only if the customer has no name, company or first name. With a
  // company alone this stays undefined, so that the job's name doesn't stand beside it.
  const name = customer?.name || (company || firstName ? undefined : job.customerName)
  // The insurer is no customer in the records, hence the null id with his name beside it. The
  // snapshot still describes the customer, with claim and policy added. A deductible of 0 makes
  // the subtype 'insurance_full', any above it 'insurance_direct'. Without a second bill the pair
  // id is empty, so it never names a record that doesn't exist.
  const insurance: InvoiceRecord = {
    ...common,
    id: insuranceId,
    customerId: null,
    customerName: insurer.name,
    kostenStellNr: '',
    invoiceSubType: split.deductible > 0 ? 'insurance_direct' : 'insurance_full',
    splitPairInvoiceId: hasPair ? customerId : '',
    // Whose car it is stands in the window; the address of the insurer is on the letter.
    customerSnapshot: {
      ...patchFields<InvoiceCustomerSnapshot>(
        {},
        {
          company,
          firstName,
          surname,
          showContactPersonOnInvoice,
          name,
          salutation,
          country,
          billingAddress: resolveCustomerAddress(customer, true),
        },
      ),
      claimNumber: insurer.claimNumber,
      policyNumber: insurer.policyNumber,
      deductibleAmount: split.deductible,
      ...repair.snapshot,
      ...repair.describeCar(split.rentalIncludedInInsurance, split.rentalVatOnInsuranceHalf),
    },
    lines: linesOfInsurer(bill, repair),
    totals: totalOf(split.insuranceAmount),
    ...termsFor(pickTaxFacts(customer)),
  }
  if (!hasPair) return [insurance]
  // Here the deductible is what the split leaves to the customer, which is a separate figure from
  // the one on the insurer's bill. What the insurer pays directly is added only when the repair
  // carries the full VAT.
  return [
    insurance,
    {
      ...common,
      id: customerId,
      customerId: job.estimatePayload?.customerId ?? null,
      customerName: customerDisplayName(customer),
      kostenStellNr: customer?.kostenStellNr ?? '',
      invoiceSubType: 'customer_deductible',
      splitPairInvoiceId: insuranceId,
      customerSnapshot: {
        ...customer,
        insuranceAmount: split.insuranceAmount,
        insuranceName: insurer.name,
        deductibleAmount: split.sbForCustomer,
        ...repair.snapshot,
        ...(repair.hasFullVat && {
          directInsurancePayment: split.insuranceAmount,
          directInsuranceInvoiceNumber: '',
        }),
        ...repair.describeCar(split.rentalIncludedInCustomer, split.rentalVatOnCustomerHalf),
      },
      lines: linesOfCustomer(bill, repair),
      totals: totalOf(split.effectiveCustomerAmount),
      ...termsFor(customer),
    },
  ]
}
