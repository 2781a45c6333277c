import { isForInsurerOfJob, readCaseInsurer } from '../../jobs/insurance/caseInsurer'
import { fieldChangedAt, timesOf } from '../../records/contacts/changedRow'
import { type ResolvedCustomer, resolveCustomer } from '../../records/contacts/customerResolution'
import {
  dedupeEmailOptions,
  emailKindLabels,
  resolveAuftraggeberRecipients,
  resolveRecipientEmails,
} from '../../records/contacts/emailRecipients'
import { withoutOffice } from '../../records/contacts/insurerAddress'
import { isInsuranceHalfInvoice } from '../../records/invoices/invoiceFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import type { MailDraft } from '../mailDraft'
import { isForCustomer, recallRecipient } from './recallRecipient'

/** Insurers and principals stand in no address book of customers: a namesake must not get their bills. */
export const resolveInvoiceCustomer = ({
  customerId,
  customerSnapshot,
  invoiceSubType,
}: InvoiceRecord) =>
  resolveCustomer({
    customerId,
    snapshot: customerSnapshot,
    customers: useMasterLists.getState().customers,
    allowIdentityMatch: isForCustomer({ invoiceSubType }),
  })

type Recipients = Pick<MailDraft, 'to' | 'availableEmails'>

/** Its bill went out before the job got another insurer, who owes nothing of it. */
const withFormerInsurer = (job: EstimateRecord, insurance: string | undefined): EstimateRecord => {
  const { estimatePayload: entries = {} } = job
  return { ...job, estimatePayload: { ...entries, vehicle: { ...entries.vehicle, insurance } } }
}

/** An insurer's bill and its reminders go where his claim went. */
export async function findInvoiceRecipients(
  invoice: InvoiceRecord,
  firstJob: EstimateRecord | undefined,
  resolved: ResolvedCustomer,
): Promise<Recipients> {
  if (!isInsuranceHalfInvoice(invoice) || !firstJob) {
    return findCustomerRecipients(invoice, firstJob, resolved)
  }
  const sentTo = recallRecipient(invoice, firstJob)
  const billed = invoice.customerName
  if (isForInsurerOfJob(firstJob, billed)) {
    const { email, availableEmails } = await readCaseInsurer(firstJob)
    return { to: email || sentTo, availableEmails }
  }
  const former = await readCaseInsurer(withFormerInsurer(firstJob, withoutOffice(billed)))
  return { to: sentTo || former.email, availableEmails: former.availableEmails }
}

/** Whether the address book has surely had these addresses when the last mail went out. */
function wasKnownBefore({ cust, via }: ResolvedCustomer, { emailSentAt = '' }: InvoiceRecord) {
  if (!cust || via === 'snapshot') return false
  const times = timesOf(cust)
  const changed = Math.max(fieldChangedAt(times, 'email'), fieldChangedAt(times, 'billingEmail'))
  return changed > 0 && changed < Date.parse(emailSentAt)
}

/** Work done for a principal is paid by him, whoever the customer is. */
function findCustomerRecipients(
  invoice: InvoiceRecord,
  firstJob: EstimateRecord | undefined,
  resolved: ResolvedCustomer,
): Recipients {
  const t = currentTexts()
  const labels = emailKindLabels(t)
  const customer = resolveRecipientEmails({ resolved, labels, prefer: 'billing' })
  const origin = invoice.invoiceSubType === 'sub_invoice' && firstJob?.subJobOrigin
  if (origin) {
    const principal = resolveAuftraggeberRecipients(
      origin,
      useMasterLists.getState().auftraggeber,
      { live: t.mainEmail, frozen: t.subAuftraggeberEmailFromOrder },
    )
    const availableEmails = [...principal.availableEmails, ...customer.availableEmails]
    if (principal.toPrimary) {
      return { to: principal.toPrimary, availableEmails: dedupeEmailOptions(availableEmails) }
    }
  }
  if (!resolved.cust) throw new Error(t.emailNoCustomer)
  const { snapshot } = resolved
  const billed = { via: 'snapshot', cust: snapshot, snapshot } as const
  const before = resolveRecipientEmails({ resolved: billed, labels, prefer: 'billing' }).toPrimary
  // Who corrected it in the last mail meant it; unless the contact has got another one since.
  const isCurrent = before === customer.toPrimary || wasKnownBefore(resolved, invoice)
  const unsentJob = firstJob && { ...firstJob, emailSentTo: '' }
  const corrected = isCurrent ? recallRecipient(invoice, unsentJob) : ''
  return {
    to: corrected || customer.toPrimary || recallRecipient(invoice, firstJob),
    availableEmails: customer.availableEmails,
  }
}
