import { showView } from '../app/state/navigation'
import { putInEditor } from '../app/state/openJob'
import { useSettings } from '../data/state/settings'
import { newJob } from '../jobs/newJob'

/** What was not saved of the job before is dropped without a question. */
export function startNewHailJob() {
  putInEditor({ currentEstimate: newJob('HAGEL', useSettings.getState()) })
  showView('main')
}
