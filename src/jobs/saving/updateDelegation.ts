import { isFinancialChange } from '../classifyChange'
import { refreshAgreedAmount } from '../subWork/refreshAgreedAmount'
import type { SaveContext } from './saveContext'

/** The job is safe by now: a failure here never fails its save. */
export async function updateDelegation({ written, change }: SaveContext) {
  if (!written?.subcontractorAssignmentId || !isFinancialChange(change)) return
  try {
    await refreshAgreedAmount(written)
  } catch (failure) {
    console.warn('[subcontracting] the delegation of a saved job was not updated', failure)
  }
}
