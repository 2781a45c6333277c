import { useOpenJob } from '../../app/state/openJob'
import { CorrectionNotice } from './CorrectionNotice'

/** Above the editor, where the change was made. */
export function OpenJobCorrection() {
  const job = useOpenJob(({ openRecord }) => openRecord)
  return job && <CorrectionNotice job={job} hasDownload />
}
