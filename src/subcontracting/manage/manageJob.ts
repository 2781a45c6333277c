/*
 * Offers a job's delegation as an action on its row, labelled with its progress out of four, and
 * opens it by job id. Without a live delegation, or with subcontracting switched off, describe
 * returns undefined. The stores are read at call time, without subscribing.
 */
import { Handshake } from 'lucide-react'
import type { JobAction } from '../../jobs/jobActions'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { subWorkStepRank } from '../../records/subWork/subWorkSteps'
import { useSettings } from '../../storage/stores/settings'
import { openSubAssignment } from './subAssignmentTarget'

/** From the row of a job to all that is between the two workshops. */
export const manageJob: JobAction = {
  describe({ id }, t) {
    const { subcontractorEnabled } = useSettings.getState()
    const assignment = useSubAssignments.getState().liveAssignments.get(id)
    if (!subcontractorEnabled || !assignment) return undefined
    const { workStatus, paymentStatus } = assignment
    return {
      icon: Handshake,
      label: t.subcontractors,
      note: `${subWorkStepRank(workStatus, paymentStatus)}/4`,
    }
  },
  open: openSubAssignment,
}
