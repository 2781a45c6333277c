/*
 * Copies job, customer, car and legal texts into one flat object, choosing for each value between
 * the places where it may stand.
 */
import { describeRecipient } from '../../documents/invoicePdf/recipient'
import { acceptanceLegalFooter } from '../../documents/protocol/protocolTexts'
import { normalizeCountry } from '../../engine/regions/countries'
import type { TextTable } from '../../locales/types'
import type { AcceptanceSnapshot } from '../../records/types/acceptanceProtocol'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import { filledFields } from '../../utils/filledFields'

/** What the customer signs: later changes of job, address book or language never reach his paper. */
export function buildAcceptanceSnapshot(
  job: EstimateRecord,
  acceptanceText: string,
  settings: AppSettings,
  t: TextTable,
): AcceptanceSnapshot {
  const { vehicle = {}, privateCustomer } = job.estimatePayload ?? {}
  const customer = job.customerSnapshot ?? privateCustomer ?? undefined
  // The job's own region goes before that of the settings, and serves both the recipient and the
  // legal footer, so that the two agree.
  const region = job.region || settings.region
  const recipient = describeRecipient(customer, t, region)
  // The default reads customerCompany, which therefore has to be unpacked first. With a company
  // and no person the name stays empty; job.customerName steps in only when both are missing.
  const { customerCompany, customerName = customerCompany ? '' : job.customerName } = recipient
  const { make, model, year, color, chassisNr } = vehicle
  // Number and name are there even when empty. The plate of the vehicle goes before job.rego.
  return {
    reportNumber: job.reportNumber ?? '',
    customerName: customerName ?? '',
    ...filledFields({
      customerCompany,
      customerAddress: recipient.customerAddress,
      customerCountry:
        recipient.customerCountry ||
        normalizeCountry(job.customerSnapshot?.billingAddress?.country),
      ...{ make, model, year, color, chassisNr },
      licensePlate: vehicle.licensePlate || job.rego,
    }),
    acceptanceText,
    legalFooter: acceptanceLegalFooter(t, region),
  }
}
