import { useOpenJob } from '../app/state/openJob'
import { hasEditor } from '../jobs/hasEditor'
import { useJobSettings } from '../jobs/jobSettings'

export function useHasEditor() {
  const { region } = useJobSettings()
  return useOpenJob((job) => hasEditor(job.currentEstimate, region))
}
