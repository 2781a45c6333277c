import type { useOpenJob } from '../app/state/openJob'
import type { CustomerRecord } from '../data/records/customer'
import type { CustomerSnapshot, JobPayload } from '../data/records/estimate'
import { getSubFlags } from './subFlags'

type OpenJob = ReturnType<typeof useOpenJob.getState>

function findCustomer({ customerId }: JobPayload, customers: readonly CustomerRecord[]) {
  return customerId ? customers.find(({ id }) => id === customerId) : undefined
}

/** Whose own rates and discount apply: nobody's where a principal is billed. */
export function getJobCustomer(job: OpenJob, customers: readonly CustomerRecord[]) {
  return getSubFlags(job).isSubDevice ? undefined : findCustomer(job.currentEstimate, customers)
}

/** Whom the job is for. Customers of other workshops are not in the own address book. */
export function getSelectedCustomer(
  job: OpenJob,
  customers: readonly CustomerRecord[],
): CustomerSnapshot | undefined {
  const { isSubDevice, isVonSub } = getSubFlags(job)
  const { customerSnapshot } = job.currentEstimate
  const own = findCustomer(job.currentEstimate, customers)
  return own ?? (((isSubDevice || isVonSub) && customerSnapshot) || undefined)
}
