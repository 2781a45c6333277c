import type { EstimateRecord } from '../../records/types/estimate'
import { useCaseStates } from './caseStates'

/** The work is done, and a case was begun that nobody has billed yet. */
export const isNextStepOfCase = ({ id, status }: EstimateRecord) =>
  status === 'Erledigt' && useCaseStates.getState().caseStates.get(id) === 'active'
