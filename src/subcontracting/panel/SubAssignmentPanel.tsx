/*
 * Decides whether the open job can be given away, and which of two views it gets. It needs the
 * subcontractor setting switched on and a work report of this business; then a live assignment for
 * the job leads to its management, and a missing one to the form for assigning.
 */
import { isOwnWorkReport } from '../../engine/documentTypes'
import { useSubAssignments } from '../../jobs/subWork/subAssignmentList'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { Section } from '../../ui/Section'
import { AssignedView } from './AssignedView'
import { AssignForm } from './AssignForm'
import type { JobFigures } from './termsForm'

type OpenJob = ReturnType<typeof useOpenJob.getState>

/** Work that came from another workshop, or back from one, isn't given away here. */
function isOwnJob({ openRecord, currentEstimate }: OpenJob) {
  // The stored record and the current entries are both checked, because choosing a principal
  // changes the entries before anything is saved.
  const isFromOthers =
    openRecord?.subJobOrigin || openRecord?.originatedBySub || currentEstimate.subJobOrigin
  return isOwnWorkReport(currentEstimate.documentType) && !isFromOthers
}

/** Gives the open job to a subcontractor, and says how far he has come with it. */
export function SubAssignmentPanel({ figures }: { figures: JobFigures }) {
  const { t } = useI18n()
  const isOn = useSettings((settings) => settings.subcontractorEnabled === true)
  // The selector returns a plain boolean, so typing in the job renders the panel again only when
  // the answer flips.
  const isOwn = useOpenJob(isOwnJob)
  const jobId = useOpenJob((job) => job.currentEstimateId)
  const assignment = useSubAssignments(({ liveAssignments }) => liveAssignments.get(jobId ?? ''))
  // This has to stay below the hooks: React needs them called in the same order on each render,
  // also when nothing is shown.
  if (!isOn || !isOwn) return null
  return (
    <Section
      title={assignment?.subcontractorSnapshot?.companyName ?? t.subcontractor}
      detail={assignment ? t.subcontractor : t.noSubAssigned}
      defaultOpen
    >
      {assignment ? (
        <AssignedView key={assignment.id} assignment={assignment} figures={figures} />
      ) : (
        <AssignForm figures={figures} />
      )}
    </Section>
  )
}
