/*
 * Hands a customer from the address book to a subcontractor, as an exported file in a mail. The
 * request brings the terms, the appointment and two ids; the customer is looked up in the master
 * lists and cut down to the fields that travel, while preparePartner supplies the partner and his
 * key. One new delegation id then runs through the file, the mail and the data recorded with it.
 * The customer has to be found before preparePartner runs, since that step can store a new key.
 */
import { exportSubDelegation } from '../../jobs/partnerFiles/writing/exportSubDelegation'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { getCustomerPhone } from '../../records/contacts/customerPhone'
import type { DelegationCustomer } from '../../records/jobFiles/partnerManifest'
import type { CustomerRecord } from '../../records/types/customer'
import type { PartyId } from '../../records/types/stamp'
import type { SubAssignment } from '../../records/types/subAssignment'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'
import type { AssignmentTermsForm } from '../assigning/assignmentOrder'
import { describeVisit } from '../papers/writeSubMail'
import { mailPartnerFile } from './mailPartnerFile'
import { preparePartner } from './sendTerms'

export type DelegationRequest = AssignmentTermsForm &
  Pick<SubAssignment, 'notes' | 'appointmentDate' | 'appointmentTime'> & {
    subId: PartyId
    customerId: PartyId
    /**
     * Has two effects: it overrides the partner's own permission of that name in the file, and it
     * keeps both report choices below out of the customer data.
     */
    noCustomerContact: boolean
    /** Which reports the customer gets of the subcontractor. */
    attachRapportKunde: boolean
    attachRapportVersicherung: boolean
  }

/** What of the address book travels along; nothing else of it. */
function describeCustomer(customer: CustomerRecord, request: DelegationRequest) {
  const { customerType, company, firstName, surname, country } = customer
  const address = resolveCustomerAddress(customer, true) ?? {}
  const { attachRapportKunde, attachRapportVersicherung, noCustomerContact } = request
  const fields: DelegationCustomer = {}
  // Fields given as undefined do not end up in the result. As || is used, an empty text or a rate
  // of 0 is left out as well, so a discountPercent of 0 travels as no discount field at all.
  return patchFields(fields, {
    customerType: customerType ?? (company ? 'company' : 'private'),
    company: company || undefined,
    firstName: firstName || undefined,
    surname: surname || undefined,
    email: customer.billingEmail || customer.email || undefined,
    phone: getCustomerPhone(customer) || undefined,
    street: address.street || undefined,
    postalCode: address.postalCode || undefined,
    city: address.city || undefined,
    state: address.state || undefined,
    country: country || address.country || undefined,
    discountPercent: customer.discountPercent || undefined,
    hourlyRate: customer.hourlyRate || undefined,
    parkschadenAnsatz: customer.parkschadenAnsatz || undefined,
    demontageAnsatz: customer.demontageAnsatz || undefined,
    standardrabatt: customer.standardrabatt || undefined,
    ...(!noCustomerContact && { attachRapportKunde, attachRapportVersicherung }),
  })
}

/** A customer goes to a subcontractor before there is a report: he writes it himself, at the car. */
export async function sendDelegation(request: DelegationRequest, onCancelled: () => void) {
  const { subId, customerId, noCustomerContact, notes, appointmentDate, appointmentTime } = request
  const found = useMasterLists.getState().customers.find(({ id }) => id === customerId)
  // Stops before anything is prepared for the partner, so an unknown customer leaves his record as
  // it was.
  if (!found) throw new Error(currentTexts().manualInvoiceErrorNoCustomer)
  const { sub, key, embeddedKey, partnerFile } = preparePartner(subId)
  const customer = describeCustomer(found, request)
  // Built from the reduced customer, so the subject and the recorded name draw on the same fields
  // that are in the file.
  const customerName = customerDisplayName(customer)
  const delegationId = generateUUID()
  const { paymentModel, parkPaymentModel, paymentTermsDays } = request
  // Optional parts are spread in only where they have a value, so empty notes give no notes field.
  // The key object adds encryptionKey and embedKey under those names.
  const file = await exportSubDelegation({
    delegationId,
    customer,
    paymentModel,
    ...(parkPaymentModel && { parkPaymentModel }),
    currency: paymentModel.currency ?? 'CHF',
    paymentTermsDays,
    permissions: { ...sub.permissions, noCustomerContact },
    subRecord: sub,
    ...(notes && { notes }),
    ...(appointmentDate && { appointmentDate }),
    ...(appointmentTime && { appointmentTime }),
    ...key,
  })
  await mailPartnerFile({
    id: delegationId,
    file,
    to: sub.email,
    key: embeddedKey,
    // There is no job to describe yet, hence the blank id; the visit details come from the
    // request, which carries the appointment fields.
    write: (t) => ({
      subject: `${t.subJobExportSubject} — ${customerName}`,
      text: `${t.subDelegationEmailBody}\n\n${t.subNewCustomerEmailLine}`,
      blocks: describeVisit({ id: '' }, request, t),
    }),
    partnerFile: { ...partnerFile, delegation: { delegationId, customerName, customerId } },
    onCancelled,
  })
}
