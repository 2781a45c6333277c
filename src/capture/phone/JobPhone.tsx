import { MAX_PHOTOS_PER_JOB } from '../../engine/photoBudget'
import { findJob } from '../../state/openJob'
import { jobPhoneTarget } from './jobPhoneTarget'
import { openJobInbox } from './openJobInbox'
import { PhotoCompanionModal } from './PhotoCompanionModal'

/** Takes photos from phones into a job, as many as it still has room for. */
export function JobPhone() {
  const { session = 0 } = jobPhoneTarget.use() ?? {}
  const job = findJob(session)
  return (
    <PhotoCompanionModal
      jobId={job?.currentEstimateId ?? 'new'}
      remainingSlots={Math.max(1, MAX_PHOTOS_PER_JOB - (job?.attachedPhotos?.length ?? 0))}
      openInbox={() => openJobInbox(session)}
      onClose={jobPhoneTarget.close}
    />
  )
}
