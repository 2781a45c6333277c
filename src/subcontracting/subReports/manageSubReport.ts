import { Handshake } from 'lucide-react'
import type { JobAction } from '../../jobs/jobActions'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { isReportPaid } from '../../records/subWork/subState'
import { SUB_PAYMENT_STEPS } from '../../records/subWork/subWorkSteps'
import { openSubReport } from './subReportTarget'

/** From the row of a report that a subcontractor wrote to what he gets for it. */
export const manageSubReport: JobAction = {
  describe({ id, originatedBySub: origin }, t) {
    if (!origin || useSubAssignments.getState().liveAssignments.has(id)) return undefined
    const steps = SUB_PAYMENT_STEPS.length
    return {
      icon: Handshake,
      label: t.subcontractors,
      note: `${isReportPaid(origin) ? steps : 1}/${steps}`,
    }
  },
  open: openSubReport,
}
