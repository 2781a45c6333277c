import { createTarget } from '../../app/state/createTarget'
import type { AbtretungRecord } from '../../data/records/assignment'
import type { EstimateRecord } from '../../data/records/estimate'

type AssignmentTarget = {
  job: EstimateRecord
  /** What is signed anew, or for the first time. */
  existing?: AbtretungRecord | undefined
}

/** The job whose customer assigns his claim. */
export const assignmentTarget = createTarget<AssignmentTarget>()
