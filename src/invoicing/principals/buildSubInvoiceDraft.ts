/*
 * Turns jobs that were passed on by a principal into one invoice record addressed to him. The jobs
 * are sorted first, and the origin of the first one then supplies customer, currency and payment
 * terms for the whole bill, so callers have to make sure beforehand that the jobs belong together.
 * Each job becomes a line priced through the shared pricing context, and the totals are summed
 * from those lines at a single VAT rate. The record is returned with a fresh id and an empty
 * number and isn't stored here, which lets the same code serve a preview and the real bill.
 */
import { formatDate } from '../../engine/format'
import { countryCodeOrEmpty } from '../../engine/regions/countries'
import { getDefaultVatRate } from '../../engine/regions/regions'
import { listAddressLines } from '../../engine/regions/regionTexts'
import { isVatExempt } from '../../engine/taxTreatment'
import { positiveRate } from '../../engine/values'
import { computeBilledAmount } from '../../jobs/pricing/agreedShare'
import type { SubPricing } from '../../jobs/pricing/subAmountOfJob'
import { buildTaxContext } from '../../records/invoices/invoiceTaxes'
import { buildInvoiceTermsFields } from '../../records/invoices/invoiceTermsFields'
import { sumUpLines } from '../../records/invoices/sumUpLines'
import { asDone, getJobDay } from '../../records/jobs/jobDates'
import { isParkJob } from '../../records/subPayment/paymentModel'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import { getOutsideNumber } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import type {
  InvoiceCustomerSnapshot,
  InvoiceLine,
  InvoiceRecord,
} from '../../records/types/invoice'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { joinNameParts } from '../../utils/joinTexts'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'
import { sortByDay } from '../fromJobs/buildInvoiceDraft'

/** The principal, as the newest of his jobs names him. */
function describePrincipal(
  origin: SubJobOrigin,
  region: string | undefined,
): InvoiceCustomerSnapshot {
  const { senderCompany, senderContact, senderEmail, senderBranding, senderTax } = origin
  // These defaults keep the address fields strings even without any branding. `state` has none, so
  // that it can be left out of the billing address when it is missing.
  const { street = '', postalCode = '', city = '', state, vatNumber } = senderBranding ?? {}
  // His taxes tell where he is when he has chosen no country.
  const country = countryCodeOrEmpty(senderBranding?.country) || senderTax?.region || ''
  // An unknown country is an empty string inside `billingAddress` but undefined in the field
  // beside it. Without branding there is no `billingAddress` at all.
  return patchFields<InvoiceCustomerSnapshot>(
    {
      company: senderCompany ?? '',
      name: senderContact ?? '',
      email: senderEmail ?? '',
      address: listAddressLines(senderBranding, region).join('\n'),
    },
    {
      kundeUstIdNr: vatNumber,
      country: country || undefined,
      ...(senderBranding && {
        billingAddress: {
          ...{ street, postalCode, city, country, sameAsDelivery: false },
          ...(state && { state }),
        },
      }),
    },
  )
}

/** Of work that isn't finished yet, the date of the job tells when it was ordered. */
const getRepairDay = (job: EstimateRecord) =>
  job.status === 'Erledigt' ? getJobDay(job) : asDone(job).estimatePayload?.repairDate

/**
 * Amount and figures come from one call, so they can't disagree about how the job was priced. Make
 * and model fall back separately to the older flat fields, also where they are empty strings. A
 * job without any day is dated today.
 */
function buildLine(job: EstimateRecord, context: SubPricing): InvoiceLine {
  const { estimatePayload: payload = {}, id: jobId } = job
  const { amount, subFigures: figures } = computeBilledAmount(job, context)
  const { make, model } = payload.vehicle ?? {}
  return {
    jobId,
    date: formatDate(getRepairDay(job) || new Date()),
    vehicle: joinNameParts(make || payload.vehicleMake, model || payload.vehicleModel),
    reportNumber: getOutsideNumber(job),
    amount,
    damageKind: isParkJob(job) ? 'park' : 'hagel',
    ...(Object.keys(figures).length > 0 && { figures }),
  }
}

/** What the bill for a single job says of the report that the principal already has. */
function describeReport(jobs: readonly EstimateRecord[]): Partial<InvoiceRecord> {
  const [job, ...others] = jobs
  // The empty object adds no field when the caller spreads it. With two or more jobs a single
  // sending date couldn't speak for all of them, so `subCompletionInfo` is left out even if each
  // report was sent.
  if (others.length > 0 || !job?.completionReportSentAt) return {}
  const { completionReportSentAt: sentAt, completionReportSentTo: sentTo = '' } = job
  const { completionChangeNote: changeNote = '' } = job
  return { subCompletionInfo: { sentAt, sentTo, changeNote, rapportModified: changeNote !== '' } }
}

/** The bill to a principal: one line a job, the newest first, each for what was agreed with him. */
export function buildSubInvoiceDraft(
  jobs: readonly EstimateRecord[],
  context: SubPricing,
  replaced?: InvoiceRecord,
): InvoiceRecord {
  const { userSettings } = context
  const { region } = userSettings
  // Customer, currency, `jobIds` and `lines` all depend on this order; reading from `jobs` further
  // down could name another job's terms.
  const sorted = sortByDay(jobs)
  const origin = sorted[0]?.subJobOrigin ?? {}
  const customer = describePrincipal(origin, region)
  const currency = getTermsCurrency(origin)
  // A replacement keeps the rate of the bill it replaces: one at 7.7 stays at 7.7 though the
  // settings say 8.1 by now. The default of the region counts when neither gives a usable rate.
  const vatRate =
    positiveRate(replaced?.totals?.vatRate) ??
    positiveRate(userSettings.vatRate) ??
    getDefaultVatRate(region)
  const taxContext = buildTaxContext(userSettings, customer)
  // Both conditions must hold: the seller is liable for VAT and this sale isn't exempt. The rate
  // is handed to `sumUpLines` either way, and this flag decides whether it is charged.
  const chargesVat = taxContext.sellerIsMwstPflichtig && !isVatExempt(taxContext)
  const lines = sorted.map((job) => buildLine(job, context))
  const now = new Date().toISOString()
  const { paymentTermsDays } = origin.assignmentTerms ?? {}
  // The agreed days go into a copy that serves to work out the terms fields; `customerSnapshot`
  // below keeps the principal without them. Zero or missing days leave the choice to
  // `buildInvoiceTermsFields`.
  const terms = paymentTermsDays ? { ...customer, paymentTermsDays } : customer
  return {
    id: generateUUID(),
    invoiceNumber: '',
    invoiceStatus: 'Rechnung erstellt',
    invoiceSubType: 'sub_invoice',
    customerId: null,
    customerName: origin.senderCompany ?? '',
    customerSnapshot: customer,
    kostenStellNr: '',
    jobIds: sorted.map(({ id }) => id),
    lines,
    totals: sumUpLines(lines, { vatRate, chargesVat, currency, region }),
    currency,
    createdAt: now,
    updatedAt: now,
    ...buildInvoiceTermsFields({ customer: terms, userSettings, createdAtIso: now }),
    ...describeReport(sorted),
    ...(replaced && {
      replacesInvoiceId: replaced.id,
      replacesInvoiceNumber: replaced.invoiceNumber,
    }),
  }
}
