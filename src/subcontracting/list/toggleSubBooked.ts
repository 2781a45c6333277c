/*
 * Adds a menu action that sets or clears the user's booked mark on a job. Here describe decides
 * from the given job whether the action is offered and how it reads, while run loads the job again
 * and flips what is stored at that time.
 */
import { BookmarkCheck, BookmarkX } from 'lucide-react'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import type { JobAction } from '../../jobs/jobActions'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import {
  getSubBookedMarkerLabel,
  isSubBooked,
  isSubBookedMarkerEnabled,
} from '../../records/subWork/subJobMarks'
import { isSubRelatedJob, resolveSubCompanyName } from '../../records/subWork/subJobs'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'

/**
 * Reads the store at the moment of the call and doesn't subscribe, so it can be used outside a
 * component.
 */
const findAssignment = (jobId: string) => useSubAssignments.getState().liveAssignments.get(jobId)

/** For the user's own books: neither status nor invoice change by it. */
export const toggleSubBooked: JobAction = {
  describe(job, t) {
    const settings = useSettings.getState()
    const isOffered =
      isSubBookedMarkerEnabled(settings) && isSubRelatedJob(job, findAssignment(job.id))
    if (!isOffered) return undefined
    const isBooked = isSubBooked(job)
    const label = getSubBookedMarkerLabel(settings, t)
    // The label is inserted through a function because replace would interpret signs such as $& in
    // a plain replacement text.
    return {
      icon: isBooked ? BookmarkX : BookmarkCheck,
      label: (isBooked ? t.subBookedMarkClear : t.subBookedMarkSet).replace('{label}', () => label),
    }
  },
  async run(id) {
    const job = await estimateRepo.get(id)
    if (!job) return
    // The direction is settled once, before the change, and the event below follows the same
    // value. Clearing stores an empty text and doesn't delete the field.
    const subBookedAt = isSubBooked(job) ? '' : new Date().toISOString()
    await changeStoredJob(id, {
      right: 'always',
      preserveUpdatedAt: true,
      // Builds on the job as it is when the change is made, not on the copy loaded above, so other
      // fields keep their latest values.
      change: (now) => ({ ...now, subBookedAt }),
      event: (now) => ({
        eventName: subBookedAt ? 'sub.booked_marked' : 'sub.booked_cleared',
        eventCategory: 'status',
        severity: 'info',
        summary: subBookedAt ? currentTexts().auditBookedMarked : currentTexts().auditBookedCleared,
        metadata: {
          label: getSubBookedMarkerLabel(useSettings.getState(), currentTexts()),
          subCompany: resolveSubCompanyName(now, findAssignment(id)),
        },
      }),
    })
  },
}
