import { showView } from '../app/state/navigation'
import { putInEditor } from '../app/state/openJob'
import { useSettings } from '../data/state/settings'
import { type JobKind, newJob } from './newJob'

export function startNewJob(kind: JobKind) {
  putInEditor({ currentEstimate: newJob(kind, useSettings.getState()) })
  showView('main')
}
