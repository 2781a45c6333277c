import type { AbtretungRecord } from './types/assignment'

type Signed = Pick<AbtretungRecord, 'status'> | null | undefined

/** It went to the insurer with the claim: nobody changes it any more. */
export const isAssignmentLocked = (assignment: Signed) => assignment?.status === 'Versendet'

/** The insurer accepts it. */
export const isAssignmentSigned = (assignment: Signed) =>
  assignment?.status === 'Unterschrieben' || isAssignmentLocked(assignment)
