import { useNavigation } from '../../state/navigation'
import { hasUnsavedEntries, useOpenJob, useWaitingJobs } from '../../state/openJob'

/** The jobs outside the editor with entries that nobody has saved, the newest first. */
export function useUnsavedJobs() {
  const isInEditor = useNavigation((place) => place.activeView === 'main')
  const open = useOpenJob()
  const { jobs } = useWaitingJobs()
  return isInEditor || !hasUnsavedEntries(open) ? jobs : [open, ...jobs]
}
