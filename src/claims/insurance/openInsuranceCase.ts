import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { getJobDiscount } from '../../records/jobs/jobDiscount'
import { hasTransferLink } from '../../records/jobs/jobState'
import { currentTexts } from '../../storage/stores/currentTexts'
import { readCaseFacts } from './caseFacts'
import { insuranceTarget } from './insuranceTarget'
import { removeDiscount } from './removeDiscount'

/**
 * Shows how the insurer is billed. He knows nothing of a discount, so one has to go first, unless it is
 * billed already. Throws what to tell the user.
 */
export async function openInsuranceCase(jobId: string) {
  if (!(await saveEntriesOf(jobId))) return
  const facts = await readCaseFacts(jobId)
  const { job, billing, blocked } = facts
  if (hasTransferLink(job)) throw new Error(currentTexts().jobTransferBlockInsuranceOnJob)
  const isBilled = blocked !== undefined || billing.state !== 'open'
  if (isBilled || getJobDiscount(job) <= 0) return insuranceTarget.open(facts)
  if (await removeDiscount(job)) insuranceTarget.open(await readCaseFacts(jobId))
}
