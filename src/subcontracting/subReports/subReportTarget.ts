import { createTarget } from '../../state/createTarget'

/** The report of a subcontractor that is looked through and paid. */
export const subReportTarget = createTarget<{ jobId: string }>()

export const openSubReport = (jobId: string) => subReportTarget.open({ jobId })
