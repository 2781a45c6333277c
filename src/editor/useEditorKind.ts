import { useOpenJob } from '../app/state/openJob'
import { getEditorKind } from '../jobs/editorKind'
import { useJobSettings } from '../jobs/jobSettings'

export function useEditorKind() {
  const region = useJobSettings((settings) => settings.region)
  return useOpenJob((job) => getEditorKind(job.currentEstimate, region))
}
