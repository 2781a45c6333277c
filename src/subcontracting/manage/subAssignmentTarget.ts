import { createTarget } from '../../state/createTarget'

/** The job whose delegation is looked after. */
export const subAssignmentTarget = createTarget<{ jobId: string }>()

export const openSubAssignment = (jobId: string) => subAssignmentTarget.open({ jobId })
