/*
 * Gives a label and a click handler for the customer or issuer details that are still empty; an
 * empty list means that neither is lacking.
 */
import { chooseCustomerOf } from '../../jobs/chooseCustomerOf'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import { listIssuerSteps } from '../../settings/issuerSteps'
import { openSettings } from '../../settings/openSettings'
import { readJobs } from './billedJobs'
import { findCustomer } from './buildInvoiceDraft'

/** What an invoice for the jobs would lack, and where it is entered. */
export async function findMissingData(jobIds: readonly string[]) {
  const context = getBillingContext()
  const { t, userSettings } = context
  const jobs = await readJobs(jobIds)
  // Jobs billed to a principal are passed over. Of several jobs without a customer name just the
  // first is offered, so the next one shows up when this is called again.
  const nobodys = jobs.find(
    (job) => !isAuftraggeberBilledJob(job) && !customerDisplayName(findCustomer(job, context)),
  )
  // A step counts as missing when its value is empty.
  const ofIssuer = listIssuerSteps(userSettings).filter(({ value }) => !value)
  return [
    ...(nobodys ? [{ label: t.kunde, onClick: () => chooseCustomerOf(nobodys.id) }] : []),
    ...ofIssuer.map(({ tab, section, label }) => ({
      label: t[label],
      onClick: () => openSettings(tab, section, label),
    })),
  ]
}
