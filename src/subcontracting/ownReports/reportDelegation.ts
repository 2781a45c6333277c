import type { JobKind } from '../../jobs/newJob'
import { followCustomer } from '../../jobs/ownReports/followCustomer'
import { takeAuftraggeberCustomer } from '../../jobs/ownReports/takeAuftraggeberCustomer'
import { startNewJob } from '../../jobs/startNewJob'
import { findDelegatedCustomer } from '../../records/subWork/openDelegations'
import { isOwnReport } from '../../records/subWork/subJobs'
import type { AuftraggeberRecord, ReceivedDelegation } from '../../records/types/auftraggeber'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { startSubOriginatedRapport } from './selectJobAuftraggeber'

type Received = { principal: AuftraggeberRecord; delegation: ReceivedDelegation }

/** Begins the report of a customer who was handed over, for his principal and with his name. */
export async function reportDelegation({ principal, delegation }: Received, kind: JobKind) {
  if (principal.id === undefined) return
  startNewJob(kind)
  const { session } = useOpenJob.getState()
  await startSubOriginatedRapport(principal.id)
  const open = useOpenJob.getState()
  const { auftraggeberCustomers } = useMasterLists.getState()
  const { customerName: company } = delegation
  // Hidden or merged meanwhile, he is still the one by whose delegation the report is paid.
  const customer =
    findDelegatedCustomer(auftraggeberCustomers, principal, delegation) ??
    (company ? { auftraggeberId: principal.id, customerType: 'company', company } : undefined)
  if (!customer || open.session !== session || !isOwnReport(open.currentEstimate)) return
  changeEstimate((job) => followCustomer(open, takeAuftraggeberCustomer(job, customer)))
}
