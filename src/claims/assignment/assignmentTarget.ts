import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import { createTarget } from '../../state/createTarget'

type AssignmentTarget = {
  job: EstimateRecord
  /** What is signed anew, or for the first time. */
  existing?: AbtretungRecord | undefined
}

/** The job whose customer assigns his claim. */
export const assignmentTarget = createTarget<AssignmentTarget>()
