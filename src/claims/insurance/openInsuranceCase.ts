import { withoutDiscount } from '../../invoicing/split/splitDiscount'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { hasTransferLink } from '../../records/jobs/jobState'
import { currentTexts } from '../../storage/stores/currentTexts'
import { readCaseFacts } from './caseFacts'
import { insuranceTarget } from './insuranceTarget'

/**
 * Shows how the insurer is billed. Throws what to tell the user, also where nobody knows what he owes
 * without the customer's discount.
 */
export async function openInsuranceCase(jobId: string) {
  if (!(await saveEntriesOf(jobId))) return
  const facts = await readCaseFacts(jobId)
  const { job, billing, blocked } = facts
  if (hasTransferLink(job)) throw new Error(currentTexts().jobTransferBlockInsuranceOnJob)
  const isBilled = blocked !== undefined || billing.state !== 'open'
  if (!isBilled) withoutDiscount(job)
  insuranceTarget.open(facts)
}
