import { createTarget } from '../../state/createTarget'

/** The job of a principal that is looked after. */
export const receivedJobTarget = createTarget<{ jobId: string }>()

export const openReceivedJob = (jobId: string) => receivedJobTarget.open({ jobId })
