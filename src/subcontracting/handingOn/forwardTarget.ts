import { createTarget } from '../../state/createTarget'

/** The report that another workshop is to take over. */
export const forwardTarget = createTarget<{ jobId: string }>()
