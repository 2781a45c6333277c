/*
 * Works out who receives the mail about a job. The customer is resolved from the job's payload,
 * its snapshot and the current customer list, and that result is handed to the choice of
 * recipients, which depends on who is billed. Where neither a principal nor a customer can be
 * addressed, the choice yields undefined, and a separate step tells the user and opens the choice
 * of a customer.
 */
import { chooseCustomerOf } from '../../jobs/chooseCustomerOf'
import { type ResolvedCustomer, resolveCustomer } from '../../records/contacts/customerResolution'
import {
  emailKindLabels,
  resolveAuftraggeberRecipients,
  resolveRecipientEmails,
} from '../../records/contacts/emailRecipients'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { showToast } from '../../ui/toasts'
import type { MailDraft } from '../mailDraft'

export const resolveJobCustomer = ({ estimatePayload, customerSnapshot }: EstimateRecord) =>
  resolveCustomer({
    customerId: estimatePayload?.customerId,
    snapshot: customerSnapshot,
    customers: useMasterLists.getState().customers,
  })

type Recipients = Pick<MailDraft, 'to' | 'cc' | 'availableEmails'>

/**
 * The principal gets the report of work that he pays; his customer a copy, if he may hear from us. Nothing
 * where no customer is chosen.
 */
export function findJobRecipients(
  job: EstimateRecord,
  resolved: ResolvedCustomer,
): Recipients | undefined {
  const t = currentTexts()
  // Resolved ahead of the branch because both outcomes use it: as the copy beside a principal, or
  // as the main recipient.
  const customer = resolveRecipientEmails({ resolved, labels: emailKindLabels(t) })
  // Typed by hand, it stands nowhere else.
  const { subJobOrigin: origin, emailSentTo: sentBefore = '' } = job
  // Both conditions are needed: without an origin there is no principal to look up, so such a job
  // falls through to the customer.
  if (isAuftraggeberBilledJob(job) && origin) {
    const labels = { live: t.mainEmail, frozen: t.subAuftraggeberEmailFromOrder }
    const { auftraggeber } = useMasterLists.getState()
    const principal = resolveAuftraggeberRecipients(origin, auftraggeber, labels)
    const cc = origin.permissions?.noCustomerContact ? '' : customer.toPrimary
    const { toPrimary, availableEmails } = principal
    // An empty primary address also falls back to the last one used, hence || and not ??.
    return { to: toPrimary || sentBefore, cc, availableEmails }
  }
  // Checked only after the principal's branch, so a job billed to a principal needs no chosen
  // customer.
  if (!resolved.cust) return undefined
  return { to: customer.toPrimary || sentBefore, availableEmails: customer.availableEmails }
}

/** Before the mail can be written. */
export function askForCustomer({ id }: EstimateRecord) {
  showToast({ text: currentTexts().emailNoCustomer })
  chooseCustomerOf(id)
}
