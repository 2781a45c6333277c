import type { InsuranceWorkflow } from '../../records/types/insuranceWorkflow'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'

/** The screen shows the choice already; nobody waits for it. */
export const storeInCase = (jobId: string, change: Partial<InsuranceWorkflow>) =>
  void estimateRepo
    .changeInsuranceCase(jobId, (stored) => ({ ...stored, ...change }))
    .catch((failure) => showToast({ text: errorText(failure), tone: 'error' }))
