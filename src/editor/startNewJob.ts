import { showView } from '../app/state/navigation'
import { putInEditor } from '../app/state/openJob'
import { useSettings } from '../data/state/settings'
import { newJob } from '../jobs/newJob'

export function startNewHailJob() {
  putInEditor({ currentEstimate: newJob('HAGEL', useSettings.getState()) })
  showView('main')
}
