/*
 * Takes one customer out of the address book once the user has agreed. The jobs and invoices that
 * name him are counted first, because the question shows these numbers and the audit entry repeats
 * them. An unknown id or a refused question ends the work before anything is archived or logged.
 */
import { removeCustomer } from '../../editor/customer/changeCustomer'
import { loadEstimatesList, useJobList } from '../../lists/loadEstimatesList'
import { auditLog } from '../../locales/de/auditLog'
import { customerDisplayName } from '../../records/contacts/customerNames'
import type { PartyId } from '../../records/types/stamp'
import { useOpenJob } from '../../state/openJob'
import { buildUserActor } from '../../storage/audit/auditActors'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { archiveRow, confirmDelete } from '../archiveRecords'

/** Jobs and invoices keep what they know of their customer; he is only gone from the address book. */
export async function onDeleteCustomer(id: PartyId) {
  const customer = useMasterLists.getState().customers.find((one) => one.id === id)
  if (!customer) return
  const label = customerDisplayName(customer)
  const links = await countLinks(id)
  if (!(await confirmDelete(`${label}\n\n${describeLinks(links)}`))) return
  // The arguments are evaluated first, so the open new job lets go of the customer before
  // archiveRow starts, and archiveRow receives what removeCustomer returned, or undefined.
  archiveRow('customers', { id, label }, removeFromNewJob(id))
  const { company, region = '' } = useSettings.getState()
  // Not awaited: the deletion does not wait for the log entry.
  void auditService.logActivity({
    ...buildUserActor(company),
    entityType: 'customer',
    entityId: String(id),
    eventCategory: 'lifecycle',
    eventName: 'customer.archived',
    region,
    severity: 'info',
    summary: fillPlaceholders(auditLog.logContactRemoved, { name: label }),
    metadata: { customerId: id, linkedEstimates: links.jobs, linkedInvoices: links.invoices },
  })
}

/**
 * Counts by comparing ids as text, so 17 and "17" are the same customer. If either load fails, the
 * promise rejects and the question is not asked.
 */
async function countLinks(id: PartyId) {
  const [invoices] = await Promise.all([estimateRepo.listInvoices(), loadEstimatesList()])
  // Read after the wait, so that the list is the one present once loadEstimatesList has finished.
  const { jobs = [] } = useJobList.getState()
  // An import can have turned a number into text.
  const isHis = (customerId: unknown) => String(customerId) === String(id)
  // An invoice falls back on the id in its snapshot where customerId is null or undefined.
  return {
    jobs: jobs.filter((job) => isHis(job.estimatePayload?.customerId)).length,
    invoices: invoices.filter((one) => isHis(one.customerId ?? one.customerSnapshot?.id)).length,
  }
}

/**
 * One link is enough for the longer text: 2 jobs and 0 invoices give r = 2 and i = 0, while 0 and
 * 0 give the plain question.
 */
function describeLinks({ jobs, invoices }: { jobs: number; invoices: number }) {
  const { kundeLoeschenLinkedBestaetigung, kundeLoeschenBestaetigung } = currentTexts()
  return jobs + invoices > 0
    ? fillPlaceholders(kundeLoeschenLinkedBestaetigung, { r: jobs, i: invoices })
    : kundeLoeschenBestaetigung
}

/** A stored job keeps him with his rates, or its total would change. */
function removeFromNewJob(id: PartyId) {
  const { currentEstimateId, currentEstimate } = useOpenJob.getState()
  return currentEstimateId === null && currentEstimate.customerId === id
    ? removeCustomer()
    : undefined
}
