import { getEditorKind } from '../jobs/editorKind'
import { useJobSettings } from '../jobs/jobSettings'
import { useOpenJob } from '../state/openJob'

export function useEditorKind() {
  const region = useJobSettings((settings) => settings.region)
  return useOpenJob((job) => getEditorKind(job.currentEstimate, region))
}
