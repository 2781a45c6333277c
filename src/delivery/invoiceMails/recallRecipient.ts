import { emailDomain } from '../../host/mail/mailProviders'
import { splitEmailList } from '../../records/contacts/emailRecipients'
import { hasInsurer } from '../../records/jobs/jobKind'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { useMasterLists } from '../../storage/stores/masterLists'
import { foldCase } from '../../utils/textMatching'

export const isForCustomer = ({ invoiceSubType }: Pick<InvoiceRecord, 'invoiceSubType'>) =>
  !invoiceSubType || invoiceSubType === 'customer_deductible'

/** An insurer has many addresses in one place, a principal has his own. */
function listOthers(job: EstimateRecord | undefined) {
  const { insuranceCompanies, auftraggeber } = useMasterLists.getState()
  const offices = insuranceCompanies.flatMap((insurer) => [insurer, ...(insurer.offices ?? [])])
  const places = offices.map(({ email }) => emailDomain(email)).filter(Boolean)
  const principals = [...auftraggeber.map(({ email }) => email), job?.subJobOrigin?.senderEmail]
  return [...places.map((place) => `@${place}`), ...principals.map(foldCase).filter(Boolean)]
}

/**
 * Who got the last mail about it: an address that was typed by hand stands nowhere else. Insurers and
 * principals get mails about a job too, but never the customer's bill.
 */
export function recallRecipient(invoice: InvoiceRecord, job: EstimateRecord | undefined) {
  if (!isForCustomer(invoice)) return invoice.emailSentTo ?? ''
  const isCustomersJob = job && !hasInsurer(job) && !isAuftraggeberBilledJob(job)
  const others = listOthers(job)
  const isCustomers = (address: string) =>
    !others.some((other) => foldCase(address).includes(other))
  return (
    [invoice.emailSentTo, isCustomersJob ? job.emailSentTo : undefined]
      .map((sentTo) => splitEmailList(sentTo).filter(isCustomers).join(', '))
      .find(Boolean) ?? ''
  )
}
